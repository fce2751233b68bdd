/*
 * Draws a card with a ribbon for its title and up to three places under it, side by side, from the
 * list of winners in the home state. Podium turns that list into pairs of rank and winner, and the
 * order it returns them in is the order from left to right. The rank then decides the mark and
 * which step is higher. All colours come in through the look, while sizes are fixed once when the
 * module loads.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { fittingSize } from "@/common/ui/fittingSize";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { podium } from "@/domain/winners/podium";
import { RankMark } from "@/domain/winners/RankMark";
import { maskedAccount } from "@/domain/winners/winnerTexts";
import { useHomeState } from "../frame/homeState";

/**
 * Colours only: a home can repaint the podium, but not move or resize its parts.
 */
export interface PodiumLook {
  ground: string;
  ribbon: { colours: readonly [string, string]; text: string };
  /** From the top of a place to its foot. */
  place: { colours: readonly [string, string]; border: string };
  /**
   * For the masked account and the word under it; the amount has its own colour.
   */
  text: string;
  amount: string;
}

/**
 * The usual size of words in a place, and also the size that fitting starts from for the amount,
 * so both change together here.
 */
const letters = Screen.size(26);
/** Within a place. */
const room = Screen.width(190);

/** The three who have won most, the first between the others. */
export function WinnersPodium({ look }: { look: PodiumLook }) {
  const places = podium(useHomeState((home) => home.looprewardList));
  // Without winners the ribbon goes too, so no empty card is left on the page.
  if (places.length === 0) return null;
  return (
    <View testID="podium" style={[styles.box, { backgroundColor: look.ground }]}>
      <LinearGradient colors={look.ribbon.colours} style={styles.ribbon}>
        <Text style={[styles.title, { color: look.ribbon.text }]}>今日盈利排名</Text>
      </LinearGradient>
      <View style={styles.places}>
        {places.map(({ rank, winner }) => (
          <View key={rank} testID={`podium-${rank}`} style={styles.place}>
            <RankMark rank={rank} />
            <LinearGradient
              colors={look.place.colours}
              style={[
                styles.step,
                rank === 1 && styles.highest,
                { borderColor: look.place.border },
              ]}
            >
              <Text numberOfLines={1} style={[styles.text, { color: look.text }]}>
                {maskedAccount(winner.memberAccount)}
              </Text>
              <Text style={[styles.text, { color: look.text }]}>盈利</Text>
              <Text
                numberOfLines={1}
                style={[
                  styles.text,
                  styles.amount,
                  { color: look.amount, fontSize: fittingSize(`¥${winner.amount}`, letters, room) },
                ]}
              >
                ¥{winner.amount}
              </Text>
            </LinearGradient>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Widths in design units: 750 less two margins of 24 and two paddings of 12 leaves 678, a third of
 * which is about 226. Paddings of 8 on both sides of the place and of its step take 32, leaving
 * about 194, and the borders a little more. The room of 190 for an amount rests on this, so change
 * them together. Places are aligned at their feet, so the first step rises 36 above the others.
 */
const styles = StyleSheet.create({
  box: {
    marginTop: Screen.width(24),
    marginHorizontal: Screen.width(24),
    paddingBottom: Screen.width(24),
    borderRadius: Screen.width(16),
  },
  ribbon: {
    alignSelf: "center",
    paddingHorizontal: Screen.width(48),
    height: Screen.width(60),
    justifyContent: "center",
    borderBottomLeftRadius: Screen.width(30),
    borderBottomRightRadius: Screen.width(30),
  },
  title: { fontSize: Screen.size(30), fontWeight: "bold" },
  places: {
    marginTop: Screen.width(24),
    paddingHorizontal: Screen.width(12),
    flexDirection: "row",
    alignItems: "flex-end",
    justifyContent: "center",
  },
  place: { width: "33.3%", paddingHorizontal: Screen.width(8), alignItems: "center" },
  step: {
    width: "100%",
    height: Screen.width(158),
    marginTop: Screen.width(8),
    paddingHorizontal: Screen.width(8),
    borderWidth: 1,
    borderRadius: Screen.width(12),
    alignItems: "center",
    justifyContent: "space-evenly",
  },
  highest: { height: Screen.width(194) },
  text: { fontSize: letters },
  amount: { fontWeight: "bold" },
});
