/*
 * Shows the jackpot of the slots above a row of up to five games that can be started from it. The
 * amount comes from useJackpot and the games from a request for the platform named in the config,
 * and neither waits for the other. Colours come from the caller through look, so the same block
 * can be used in differently coloured homes.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { fittingSize } from "@/common/ui/fittingSize";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { showDsfGameEnterMode } from "@/domain/games/launch/enterGame";
import { ofPlatform } from "@/domain/games/ofPlatform";
import { ApiGetElegameRow, type Game } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { hostedPicture } from "@/shell/imageUrls";
import { useConfig } from "@/store/config/read";
import { useJackpot } from "./useJackpot";

export interface SlotJackpotLook {
  /**
   * Fills the box behind everything, while text below colours the names of the games.
   */
  ground: string;
  title: string;
  amount: string;
  text: string;
}

const load = async (platformCode: string): Promise<Game[]> => {
  // The limit applies before the two filters, so fewer than five may be left: if one of five rows
  // is a hall, four games are shown.
  const page = dataOf(await ApiGetElegameRow({ platformCode, limit: 5 }));
  const games = ofPlatform(page?.list ?? [], platformCode);
  // Drops the entries whose subtype is "hall", so that the row holds none of them.
  return games.filter(({ gameSubTypeCode }) => gameSubTypeCode !== "hall");
};

/** The jackpot of the slots, and a few of them. */
export function SlotJackpot({ look }: { look: SlotJackpotLook }) {
  const { cdn } = useConfig("site_config");
  const offered = useConfig("dsf_elegame");
  // The words for "fetching" stand in only while the amount is undefined, and are then drawn and
  // measured behind the ¥ like a number.
  const { totalJackpotAmount = "获取中" } = useJackpot(10);
  // The question is handed to load as its platform code. Until the config has an entry for the
  // slots the request stays off, and games falls back to an empty list, so the head is shown
  // alone.
  const { data: games = [] } = usePage({
    question: offered?.tesavoHomeElePlatformCode ?? "",
    enabled: offered !== undefined,
    load,
  });
  // The size is worked out for the same text that is drawn, ¥ included, from a font size of 36 and
  // a width of 390. Whoever changes the text must change both places, or a long amount may be cut
  // off by numberOfLines.
  return (
    <View testID="slot-jackpot" style={[styles.box, { backgroundColor: look.ground }]}>
      <View style={styles.head}>
        <Text style={[styles.title, { color: look.title }]}>电子游戏奖金池</Text>
        <Text
          numberOfLines={1}
          style={[
            styles.amount,
            {
              color: look.amount,
              fontSize: fittingSize(`¥${totalJackpotAmount}`, Screen.size(36), Screen.width(390)),
            },
          ]}
        >
          ¥{totalJackpotAmount}
        </Text>
      </View>
      <View style={styles.games}>
        {games.map((game) => (
          <Pressable
            key={game.gameCode}
            testID={`slot-${game.gameCode}`}
            style={({ pressed }) => [styles.game, pressed && styles.pressed]}
            onPress={() =>
              showDsfGameEnterMode({ platform: game, gameCode: game.gameCode, gameItem: game })
            }
          >
            <PlaceholderImage
              source={{ uri: hostedPicture(cdn, game.mainPicUrl ?? "") }}
              placeholderColor="#cfd8dc"
              style={styles.picture}
            />
            <Text numberOfLines={1} style={[styles.name, { color: look.text }]}>
              {game.gameName}
            </Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

/**
 * Five games of 120 take 600 of the row, and space-evenly shares out what is left, so a shorter
 * list spreads over the same width.
 */
const styles = StyleSheet.create({
  box: {
    marginTop: Screen.width(24),
    marginHorizontal: Screen.width(24),
    padding: Screen.width(24),
    borderRadius: Screen.width(16),
    rowGap: Screen.width(20),
  },
  head: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(16) },
  title: { fontSize: Screen.size(30), fontWeight: "bold" },
  amount: { flex: 1, textAlign: "center", fontWeight: "bold" },
  games: { flexDirection: "row", justifyContent: "space-evenly" },
  game: { width: Screen.width(120), alignItems: "center", rowGap: Screen.width(10) },
  pressed: { opacity: 0.6 },
  picture: { width: Screen.width(96), height: Screen.width(96), borderRadius: Screen.width(16) },
  name: { fontSize: Screen.size(24) },
});
