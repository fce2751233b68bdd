/*
 * Shows the latest winners from the home state in a vertical loop, in one of two layouts. The
 * configuration decides whether the block appears at all and may supply the title and the colour
 * of the amounts. The table layout has a head and equal columns and remains with an empty text
 * when there are no winners, while the plain layout vanishes in that case. Both layouts draw their
 * lines through the same row component.
 */
import { StyleSheet, View } from "react-native";
import { isOn } from "@/common/logic/isOn";
import { EmptyText } from "@/common/ui/EmptyText";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { VerticalLoopScroller } from "@/common/ui/VerticalLoopScroller";
import { maskedAccount, wonText } from "@/domain/winners/winnerTexts";
import type { Winner } from "@/net/catalogue";
import { useConfig, useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { useHomeState } from "../frame/homeState";
import { homeTexts } from "../frame/homeTexts";

interface WinnersListProps {
  /**
   * Used when the template brings no colour of its own; the template's takes precedence.
   */
  amountColor?: string;
  /** Under a title that also stands without any, with a head over the columns, and fewer rows at once. */
  isTable?: boolean;
}

/** Latest winners as the server names them, running by. */
export function WinnersList({ amountColor = "#ffa800", isTable = false }: WinnersListProps) {
  const theme = useTheme();
  const config = useConfig("app_config");
  const winners = useHomeState((home) => home.looprewardList);
  const isShown = winners.length > 0;
  // With no winners, the plain list returns nothing, whereas the table goes on to draw its title
  // and the empty text, without the column head. The switch in the configuration hides both.
  if (!isOn(config.isShowHeroList) || !(isShown || isTable)) return null;

  // The || also passes over an empty string in the template, which ?? would keep as the colour.
  const color = String(config.template?.heroThemeColor || amountColor);
  const title = isTable ? "中奖排行榜" : homeTexts(config).heroListTitle;
  // Height and number of rows are chosen as a pair: the table has 420 / 6 = 70 units for a row,
  // the plain list 320 / 8 = 40. Changing one without the other changes the row height.
  return (
    <View testID="winners" style={[styles.box, { backgroundColor: theme.bg3 }]}>
      <View
        style={[styles.bar, { backgroundColor: theme.bg4, borderBottomColor: theme.borderColor }]}
      >
        <View style={styles.mark} />
        <Text style={[styles.title, { color: theme.text333 }]}>{title}</Text>
      </View>
      {isShown && isTable ? (
        <View style={styles.head}>
          {["用户名称", "游戏名称", "中奖金额"].map((column) => (
            <Text
              key={column}
              style={[styles.column, styles.centred, styles.headText, { color: theme.text333 }]}
            >
              {column}
            </Text>
          ))}
        </View>
      ) : null}
      {isShown ? (
        <VerticalLoopScroller
          data={winners}
          height={Screen.width(isTable ? 420 : 320)}
          slidesPerView={isTable ? 6 : 8}
          renderItem={({ item }) => <Row winner={item} color={color} isTable={isTable} />}
        />
      ) : (
        <EmptyText />
      )}
    </View>
  );
}

/**
 * The colour applies to the amount alone; the other texts take theirs from the theme.
 */
interface RowProps {
  winner: Winner;
  color: string;
  isTable: boolean;
}

function Row({ winner, color, isTable }: RowProps) {
  const texts = useTranslateText();
  // An array that is nested into further style arrays below; React Native flattens them, and later
  // entries win.
  const text = [styles.text, { color: useTheme().text757575 }];
  // The account is masked before the layouts part, so neither of them draws the full one.
  const account = maskedAccount(winner.memberAccount);
  // Made once because both layouts use it, though in different places: in the middle of the table,
  // to match its head, and at the end of the plain row.
  const reward = (
    <Text numberOfLines={1} style={[styles.column, text, styles.centred]}>
      {winner.rewardName}
    </Text>
  );
  // The table prints the bare amount behind a currency sign, since its head already names the
  // column. The plain row has no head, so wonText puts the amount into words.
  return isTable ? (
    <View style={styles.row}>
      <Text numberOfLines={1} style={[styles.column, text, styles.centred]}>
        {account}
      </Text>
      {reward}
      <Text numberOfLines={1} style={[styles.column, styles.text, styles.centred, { color }]}>
        ¥{winner.amount}
      </Text>
    </View>
  ) : (
    <View style={styles.row}>
      <View style={[styles.column, styles.account]}>
        <Icon name="trophy-outline" size={Screen.size(24)} color="#888" />
        <Text numberOfLines={1} style={text}>
          {account}
        </Text>
      </View>
      <Text numberOfLines={1} style={[styles.column, styles.text, { color }]}>
        {wonText(winner.amount, texts)}
      </Text>
      {reward}
    </View>
  );
}

/**
 * Head and rows use the same column style with equal shares of the width, which keeps the titles
 * above their values. A row fills the height its slot in the scroller gives it, and the box clips
 * its content to the rounded corners.
 */
const styles = StyleSheet.create({
  box: { borderRadius: Screen.width(12), overflow: "hidden" },
  bar: {
    height: Screen.width(72),
    paddingLeft: Screen.width(24),
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  mark: {
    width: Screen.width(4),
    height: Screen.width(24),
    marginRight: Screen.width(24),
    backgroundColor: "#e71516",
  },
  title: { fontSize: Screen.size(32) },
  head: { height: Screen.width(64), flexDirection: "row", alignItems: "center" },
  headText: { fontSize: Screen.size(26) },
  row: { flex: 1, flexDirection: "row", alignItems: "center" },
  column: { flex: 1 },
  account: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(12),
    paddingLeft: Screen.width(24),
  },
  text: { fontSize: Screen.size(24) },
  centred: { textAlign: "center" },
});
