import { StyleSheet, View } from "react-native";
import { isOn } from "@/common/logic/isOn";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { VerticalLoopScroller } from "@/common/ui/VerticalLoopScroller";
import { maskedAccount, wonText } from "@/domain/winners/winnerTexts";
import { useConfig, useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { useHomeState } from "../frame/homeState";
import { homeTexts } from "../frame/homeTexts";

/** Latest winners as the server names them, running by. */
export function WinnersList({ amountColor = "#ffa800" }: { amountColor?: string }) {
  const theme = useTheme();
  const config = useConfig("app_config");
  const texts = useTranslateText();
  const winners = useHomeState((home) => home.looprewardList);
  if (winners.length === 0 || !isOn(config.isShowHeroList)) return null;

  const { heroListTitle } = homeTexts(config);
  const color = String(config.template?.heroThemeColor || amountColor);
  const text = [styles.text, { color: theme.text757575 }];
  return (
    <View testID="winners" style={[styles.box, { backgroundColor: theme.bg3 }]}>
      <View
        style={[styles.bar, { backgroundColor: theme.bg4, borderBottomColor: theme.borderColor }]}
      >
        <View style={styles.mark} />
        <Text style={[styles.title, { color: theme.text333 }]}>{heroListTitle}</Text>
      </View>
      <VerticalLoopScroller
        data={winners}
        height={Screen.width(320)}
        slidesPerView={8}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <View style={[styles.column, styles.account]}>
              <Icon name="trophy-outline" size={Screen.size(24)} color="#888" />
              <Text numberOfLines={1} style={text}>
                {maskedAccount(item.memberAccount)}
              </Text>
            </View>
            <Text numberOfLines={1} style={[styles.column, styles.text, { color }]}>
              {wonText(item.amount, texts)}
            </Text>
            <Text numberOfLines={1} style={[styles.column, text, styles.reward]}>
              {item.rewardName}
            </Text>
          </View>
        )}
      />
    </View>
  );
}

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
  row: { flex: 1, flexDirection: "row", alignItems: "center" },
  column: { flex: 1 },
  account: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(12),
    paddingLeft: Screen.width(24),
  },
  text: { fontSize: Screen.size(24) },
  reward: { textAlign: "center" },
});
