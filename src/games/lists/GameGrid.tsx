/*
 * Draws a paged list of games as a grid of pictures with a one-line name under each. The list goes
 * on to PagedList as it came, and a tap hands the whole game record back through onPress, so how a
 * game starts is left to the caller.
 */
import type { ReactElement } from "react";
import { Pressable, StyleSheet } from "react-native";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { PagedRecords } from "@/common/ui/usePagedList";
import type { Game } from "@/net/catalogue";
import { PagedList } from "@/shell/ui/PagedList";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";

/** Games, four to a row. What stands above them scrolls along. */
export function GameGrid({
  list,
  header,
  onPress,
}: {
  /**
   * Rows are keyed by platform code and game code together, the same pair that useGames builds in
   * keyOf, so one game code on two platforms makes two keys.
   */
  list: PagedRecords<Game>;
  header: ReactElement;
  onPress: (game: Game) => void;
}) {
  return (
    <PagedList
      testID="games"
      list={list}
      headerStays
      numColumns={4}
      windowSize={7}
      onEndReachedThreshold={0.1}
      empty="没有更多的数据了"
      keyExtractor={({ platformCode, gameCode }) => `${platformCode} ${gameCode}`}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      ListHeaderComponent={header}
      renderItem={({ item }) => <GameCell game={item} onPress={onPress} />}
    />
  );
}

/**
 * The test id carries the game code alone, without the platform.
 */
function GameCell({ game, onPress }: { game: Game; onPress: (game: Game) => void }) {
  // The picture path is joined to this host with a slash, unlike the banner paths of the lobbies,
  // which begin with their own. A game without a path passes no source at all.
  const { cdn } = useConfig("site_config");
  const { text333 } = useTheme();
  return (
    <Pressable
      testID={`game-${game.gameCode}`}
      style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
      onPress={() => onPress(game)}
    >
      <PlaceholderImage
        source={game.mainPicUrl ? { uri: `${cdn}/${game.mainPicUrl}` } : undefined}
        placeholderColor="#d5d9de"
        style={styles.picture}
      />
      <Text numberOfLines={1} style={[styles.name, { color: text333 }]}>
        {game.gameName}
      </Text>
    </Pressable>
  );
}

/**
 * Shared by the picture and the name, so that a long name is cut off at the width of the picture.
 */
const side = Screen.width(160);

const styles = StyleSheet.create({
  cell: { width: "25%", alignItems: "center", paddingVertical: Screen.width(12) },
  pressed: { opacity: 0.6 },
  picture: { width: side, height: side, borderRadius: Screen.width(24) },
  name: {
    maxWidth: side,
    marginTop: Screen.width(10),
    fontSize: Screen.size(24),
    lineHeight: Screen.size(34),
  },
});
