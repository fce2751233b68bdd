/*
 * Lets a member type a game's name and lists the matches for the platform and kind given by the
 * route. Typing changes only the text in the field; the submit key copies it into a separate
 * search state, and that state feeds the query and makes the grid appear. Before the first submit
 * the query is disabled and the page below the header is empty. Tapping a result opens that game
 * with the same platform code the search used.
 */
import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { keepFocus } from "@/common/ui/keepFocus";
import { Screen } from "@/common/ui/Screen";
import { Text, TextInput } from "@/common/ui/Text";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { useCloseScreen } from "@/shell/useCloseScreen";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { GameGrid } from "../lists/GameGrid";
import { openListedGame } from "../lists/openListedGame";
import { useGames } from "../lists/useGames";

/** Finds games of one platform and kind by name. */
export function GameSearch({ route }: ScreenProps<"GameSearch">) {
  // The route may come without params, so both can be undefined; the query then carries no kind or
  // platform code.
  const { gameTypeCode, platform } = route.params ?? {};
  // The name defaults to an empty string because it is set into the placeholder and the result
  // line, where undefined would be printed as a word.
  const { platformCode, platformName = "" } = platform ?? {};
  const close = useCloseScreen();
  const theme = useTheme();
  // Decides the header's background and, with it, the status bar: dark content over the light
  // header, the page's default over the dark one.
  const isDark = Boolean(useConfig("app_config").isDarkMode);
  // Kept apart from the submitted search, so editing or clearing the field leaves the results on
  // screen as they are.
  const [keyword, setKeyword] = useState("");
  // What is typed counts from the submit key on. Each search loads anew.
  const [search, setSearch] = useState({ gameName: "", turn: 0 });
  // The turn counts submits. Sending the same word twice takes it from 1 to 2, so the second
  // search differs from the first although the name is equal. An empty field can be submitted too
  // and searches with an empty name.
  const games = useGames(
    {
      kind: gameTypeCode,
      query: { gameName: search.gameName, platformCode },
      turn: search.turn,
    },
    { enabled: search.turn > 0 },
  );
  // Undefined until a page has arrived, and the result line stays blank for that time. A total of
  // 0 is not blank: the line then says that 0 games were found.
  const { totalCount } = games.lastPage ?? {};

  // The arrow on the left and the cancel text on the right do the same thing. Both sides are 100
  // wide, which keeps the search box in the middle.
  return (
    <PageView
      content="normal"
      appBackgroundColor={theme.bg2}
      // An operator may keep light grey sections on a dark site, where these texts are light too.
      headerBgColor={isDark ? theme.bg1 : theme.bgeee}
      noShowColor
      barStyle={isDark ? undefined : "dark-content"}
      left={
        <TouchableOpacity testID="back" style={styles.side} onPress={close}>
          <Icon name="jiantou-left" size={Screen.size(40)} color={theme.text333} />
        </TouchableOpacity>
      }
      center={
        <View style={[styles.box, { backgroundColor: theme.bg4 }]}>
          <Icon name="U+E6CC" size={Screen.size(32)} color="#999" />
          <TextInput
            testID="game-name"
            style={[styles.field, { color: theme.text333 }]}
            placeholder={`请输入${platformName}的游戏名称`}
            autoFocus
            autoCorrect={false}
            autoCapitalize="none"
            returnKeyType="search"
            value={keyword}
            onChangeText={setKeyword}
            onSubmitEditing={() => setSearch({ gameName: keyword, turn: search.turn + 1 })}
          />
          {keyword ? (
            <TouchableOpacity
              testID="clear-name"
              hitSlop={Screen.width(20)}
              onPress={() => setKeyword("")}
              {...keepFocus}
            >
              <Icon name="close-circle" size={Screen.size(34)} color="#bbb" />
            </TouchableOpacity>
          ) : null}
        </View>
      }
      right={
        <TouchableOpacity style={styles.side} onPress={close}>
          <Text style={[styles.cancel, { color: theme.text333 }]}>取消</Text>
        </TouchableOpacity>
      }
    >
      {search.turn > 0 ? (
        <GameGrid
          list={games}
          header={
            <Text testID="found" style={[styles.found, { color: theme.text757575 }]}>
              {totalCount == null
                ? ""
                : `搜索结果:找到${platformName}的${Number(totalCount)}款游戏`}
            </Text>
          }
          onPress={(game) => openListedGame(game, platformCode)}
        />
      ) : null}
    </PageView>
  );
}

/**
 * The field's minWidth of 0 lets it shrink inside the row, so a long name scrolls within it and
 * does not push the clear button out of the box.
 */
const styles = StyleSheet.create({
  side: {
    width: Screen.width(100),
    height: Screen.height(88),
    alignItems: "center",
    justifyContent: "center",
  },
  cancel: { fontSize: Screen.size(30) },
  box: {
    width: "100%",
    height: Screen.width(64),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: Screen.width(18),
    borderRadius: Screen.width(32),
  },
  field: {
    flex: 1,
    minWidth: 0,
    height: "100%",
    marginHorizontal: Screen.width(12),
    padding: 0,
    fontSize: Screen.size(27),
  },
  found: { padding: Screen.width(24), fontSize: Screen.size(26) },
});
