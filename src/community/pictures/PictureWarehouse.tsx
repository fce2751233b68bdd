/*
 * Lets the user look through charts by lottery, colour and name, and opens one in the detail page.
 * The lotteries come from the service config. What is searched for lives in one object, which is
 * the question that useFreshPage loads, while the text being typed stays apart until it is
 * submitted. Changes to the search go through find, directly or by way of choose, and the page
 * state then picks the spinner, the retry view, the empty text or the wall.
 */
import { useState } from "react";
import { Keyboard, ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { json, list, record, text } from "@/common/logic/shape";
import { EmptyText } from "@/common/ui/EmptyText";
import { Icon } from "@/common/ui/Icon";
import { LoadingView } from "@/common/ui/LoadingView";
import { Screen } from "@/common/ui/Screen";
import { Text, TextInput } from "@/common/ui/Text";
import { useFreshPage } from "@/common/ui/usePage";
import { Wall } from "@/common/ui/Wall";
import { ApiqueryPic, type Picture } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { TabScreenProps } from "@/shell/routes";
import { RetryView } from "@/shell/ui/RetryView";
import { useAppSelector } from "@/store";
import { useTheme } from "@/store/config/theme";
import { PictureCell, pictureHeight } from "./PictureCell";

/**
 * The keys are sent as the color of a search and also compared with it to mark the chosen button.
 * The first search starts with "colorful", so that key has to stay in step with the initial state
 * below.
 */
const colours = [
  { key: "colorful", title: "彩图" },
  { key: "black_white", title: "黑白" },
];

/** The lotteries that the warehouse has charts of. */
const pictureLotteries = json(
  list(
    record({
      label: text.or(""),
      /** Its code there. */
      value: text.needed,
      lotteryTypeCode: text,
      /** The lottery's own code. */
      lotteryType: text,
    }),
  ),
).or([]);

const emptyText = "空空如也～";

/**
 * The question of the page. The whole object tells one search from another, but load takes turn
 * off before the request, so only the other three fields are sent.
 */
interface Search {
  lotteryCode: string;
  color: string;
  pictureName: string;
  /** The same search once more loads anew. */
  turn: number;
}

/** All that fit come at once. */
const load = async ({ turn: _turn, ...search }: Search) =>
  dataOf(await ApiqueryPic(search))?.pictures ?? [];

/** The charts that the site publishes about its mark-six lotteries. */
export function PictureWarehouse({ isBottomIndex }: TabScreenProps) {
  const theme = useTheme();
  const lotteries = pictureLotteries.read(
    useAppSelector((state) => state.App.serviceConfig.picture_search_button),
  );
  // An index into lotteries, not a code. It marks the button and yields the label and codes for
  // the title and the detail page, while the request uses search.lotteryCode; whoever changes one
  // must change the other.
  const [place, setPlace] = useState(0);
  const lottery = lotteries[place];
  const [typed, setTyped] = useState("");
  // Whether the search box is open as an input. When it is closed, a pill of the same style shows
  // typed, or the hint if nothing was typed.
  const [types, setTypes] = useState(false);
  // useState takes this value on the first render alone; afterwards the search changes through
  // find. With no lottery configured the code is an empty string.
  const [search, setSearch] = useState<Search>({
    lotteryCode: lottery?.value ?? "",
    color: "colorful",
    pictureName: "",
    turn: 0,
  });
  // Every period brings new ones, and as a tab the page stays.
  const { data: pictures = [], pageState, retry } = useFreshPage({ question: search, load });

  // Merges the changes into the latest search and raises turn. Submitting the same name twice
  // therefore still makes a new question: turn goes from 3 to 4 and the list is loaded again.
  const find = (changes: Partial<Search>) =>
    setSearch((now) => ({ ...now, ...changes, turn: now.turn + 1 }));
  // For a new lottery or colour: the name is dropped and the input closed, but the other choice
  // stays. Picking "black_white" keeps the lotteryCode. The empty name stands before the spread,
  // so a caller that passes pictureName would win.
  const choose = (changes: Partial<Search>) => {
    setTyped("");
    setTypes(false);
    find({ pictureName: "", ...changes });
  };
  // The chart is identified by the picture's own lottery_type, color and code, whereas the label
  // and the draw codes come from the lottery chosen here.
  const open = ({ lottery_type, color, code, picture_name, year }: Picture) =>
    NavigationUtil.goPage("PictureWarehouseDetail", {
      lotteryCode: lottery_type,
      ...{ color, code, picture_name, year },
      lotteryName: lottery?.label ?? "",
      lotteryTypeCode: lottery?.lotteryTypeCode ?? "",
      lotteryType: lottery?.lotteryType ?? "",
    });

  // As a bottom tab the page passes null for the left side; otherwise undefined, which counts as
  // not given. Up to four lottery buttons share the row: three are 718 / 3 - 16, about 223 units
  // wide. From five on the divisor stays 4.2, giving about 155, so the row runs past the edge and
  // has to scroll. The wall is keyed by turn, so each new search mounts a new one instead of
  // reusing the scroll position of the last. A picture without a numeric height weighs 200.
  return (
    <PageView
      title={`${lottery?.label ?? ""}图库`}
      content="normal"
      left={isBottomIndex ? null : undefined}
      right={
        <View style={styles.colours}>
          {colours.map(({ key, title }) => (
            <TouchableOpacity
              key={key}
              testID={`colour-${key}`}
              style={[styles.colour, key === search.color && styles.chosenColour]}
              onPress={() => choose({ color: key })}
            >
              <Text
                style={[
                  styles.colourText,
                  { color: key === search.color ? theme.buttonColor : theme.headerColor },
                ]}
              >
                {title}
              </Text>
            </TouchableOpacity>
          ))}
        </View>
      }
    >
      {lotteries.length > 1 ? (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.bar}
          contentContainerStyle={styles.lotteries}
        >
          {lotteries.map(({ value, label }, position) => (
            <TouchableOpacity
              key={value}
              style={[
                styles.lottery,
                { width: Screen.width(718 / Math.min(4.2, lotteries.length) - 16) },
                { borderColor: theme.buttonColor },
                position === place && { backgroundColor: theme.buttonColor },
              ]}
              onPress={() => {
                // Both calls belong together: the title and the marked button follow place, the
                // list follows the search.
                setPlace(position);
                choose({ lotteryCode: value });
              }}
            >
              <Text numberOfLines={1} style={[styles.text, position === place && styles.white]}>
                {label}
              </Text>
            </TouchableOpacity>
          ))}
        </ScrollView>
      ) : null}
      <View style={styles.search}>
        {types ? (
          <TextInput
            testID="picture-name"
            autoFocus
            style={[styles.pill, styles.text]}
            placeholder="图纸搜索"
            returnKeyType="search"
            value={typed}
            onChangeText={setTyped}
            onBlur={() => setTypes(false)}
            onSubmitEditing={() => find({ pictureName: typed })}
          />
        ) : (
          <TouchableOpacity
            testID="type-picture-name"
            style={styles.pill}
            onPress={() => setTypes(true)}
          >
            <Icon name="search" size={Screen.width(32)} color="#666" />
            <Text numberOfLines={1} style={styles.pillText}>
              {typed || "图纸搜索"}
            </Text>
          </TouchableOpacity>
        )}
        <TouchableOpacity
          testID="search-pictures"
          hitSlop={10}
          onPress={() => {
            // Dismissing the keyboard takes the focus from the input, whose onBlur closes it. The
            // text stays in typed, so the pill goes on showing what was searched for.
            Keyboard.dismiss();
            find({ pictureName: typed });
          }}
        >
          <Text style={styles.searchText}>搜索</Text>
        </TouchableOpacity>
      </View>
      {pageState === 1 ? <LoadingView /> : null}
      {pageState === 3 ? <RetryView onPress={retry} /> : null}
      {pageState === 2 && pictures.length === 0 ? <EmptyText>{emptyText}</EmptyText> : null}
      {pageState === 2 && pictures.length > 0 ? (
        <Wall
          key={search.turn}
          items={pictures}
          keyOf={({ id }) => String(id)}
          columns={2}
          width={Screen.width(363)}
          heightOf={pictureHeight}
          weigh={({ height }) => Number(height) || 200}
          renderItem={(picture) => <PictureCell picture={picture} open={() => open(picture)} />}
          contentContainerStyle={styles.wall}
        />
      ) : null}
    </PageView>
  );
}

/**
 * The bar neither grows nor shrinks, so the horizontal ScrollView keeps to the height of its
 * buttons and leaves the rest to the wall. The input and the closed search box share pill, which
 * keeps the row from jumping when one replaces the other.
 */
const styles = StyleSheet.create({
  colours: {
    flexDirection: "row",
    marginRight: Screen.width(16),
    borderWidth: 1,
    borderColor: "#ddd",
  },
  colour: {
    width: Screen.width(76),
    height: Screen.width(52),
    alignItems: "center",
    justifyContent: "center",
  },
  chosenColour: { backgroundColor: "#fff" },
  colourText: { fontSize: Screen.size(26) },
  bar: { flexGrow: 0, flexShrink: 0 },
  lotteries: { padding: Screen.width(24), paddingBottom: 0, columnGap: Screen.width(16) },
  lottery: {
    height: Screen.width(64),
    borderWidth: 1,
    borderRadius: Screen.width(10),
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#fff",
  },
  text: { color: "#333", fontSize: Screen.size(28) },
  white: { color: "#fff" },
  search: {
    flexDirection: "row",
    alignItems: "center",
    padding: Screen.width(24),
    columnGap: Screen.width(24),
  },
  pill: {
    flex: 1,
    height: Screen.width(76),
    paddingHorizontal: Screen.width(28),
    borderRadius: Screen.width(38),
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(12),
    backgroundColor: "#ddd",
  },
  pillText: { flex: 1, color: "#666", fontSize: Screen.size(28) },
  searchText: { color: "#FA7F81", fontSize: Screen.size(30) },
  wall: { paddingHorizontal: Screen.width(12), paddingBottom: Screen.width(200) },
});
