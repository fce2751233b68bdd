/*
 * Shows the current lottery as a head above a scrolling list of the store's lotteries, and swaps
 * the bet screen for the one that is tapped. The list comes from the store, while the lottery on
 * screen, its look and its kind of play come in as props. A tap runs `jump`, which closes the
 * panel and then hands the lottery to `_lotteryJumpTo`.
 */
import { FlatList, Pressable, StyleSheet, useWindowDimensions, View } from "react-native";
import { same } from "@/common/logic/isOn";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { recordOf } from "@/domain/betting/order";
import { LotteryImage } from "@/domain/lotteries/LotteryImage";
import { _lotteryJumpTo } from "@/shell/lotteryJump";
import { useAppSelector } from "@/store";
import type { LotteryItem } from "@/store/lottery/types";
import type { BetLook } from "../core/look";
import type { Lottery } from "../core/useBetCore";
import type { BetType } from "../frame/PlaywayGroup";

interface LotteryListLeftPopProps {
  lottery: Lottery;
  look: BetLook;
  betType: BetType;
  close: () => void;
}

/** Every lottery, to put in the place of the one on screen. Its kind of play stays, if it has it. */
export function LotteryListLeftPop({ lottery, look, betType, close }: LotteryListLeftPopProps) {
  const { lotteryCode, lotteryName } = lottery;
  const lotteries = useAppSelector((state) => state.Lottery.lotteryList);
  // The panel gets its height inline, since the hook renders it anew when the window changes size,
  // which a style sheet built once could not follow.
  const { height } = useWindowDimensions();
  // `replace` puts the new screen in the place of this one, so that switching does not pile up bet
  // screens. The kind of play is passed on only when `supportPlayway` is 3: from a credit screen
  // such a lottery gets "credit", from one of another type "lottery". With another value
  // `jumpType` is undefined, and the choice is left to `_lotteryJumpTo`.
  const jump = (item: LotteryItem) => {
    close();
    const kind = betType === "credit" ? "credit" : "lottery";
    _lotteryJumpTo({
      item,
      replace: true,
      jumpType: same(item.supportPlayway, 3) ? kind : undefined,
    });
  };
  // A lottery that is missing from the list still gets its head: the picture is asked for by the
  // code alone, and the name comes from the props. Its row is tinted when it is listed, but takes
  // taps like the others.
  return (
    <View style={[styles.panel, { height }]} testID="lotteries">
      <View style={styles.head}>
        <LotteryImage
          lottery={recordOf(lotteries, lotteryCode) ?? { lotteryCode }}
          style={styles.picture}
          placeholderColor="#cfd8dc"
        />
        <Text style={styles.title}>{lotteryName}</Text>
      </View>
      <FlatList
        data={lotteries}
        keyExtractor={(lottery) => lottery.lotteryCode}
        renderItem={({ item }) => (
          <Pressable
            testID={`lottery-${item.lotteryCode}`}
            accessible={false}
            style={[
              styles.row,
              item.lotteryCode === lotteryCode && { backgroundColor: look.faint },
            ]}
            onPress={() => jump(item)}
          >
            <LotteryImage lottery={item} style={styles.icon} placeholderColor="#cfd8dc" />
            <Text numberOfLines={1} style={styles.name}>
              {item.lotteryName}
            </Text>
          </Pressable>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { width: Screen.width(350), backgroundColor: "#fff" },
  head: {
    height: Screen.width(300),
    borderBottomWidth: 1,
    borderBottomColor: "#eee",
    alignItems: "center",
    justifyContent: "center",
  },
  picture: {
    width: Screen.width(140),
    height: Screen.width(140),
    borderRadius: Screen.width(70),
  },
  title: { marginTop: Screen.width(20), color: "#333", fontSize: Screen.size(32) },
  row: {
    flexDirection: "row",
    alignItems: "center",
    height: Screen.width(88),
    paddingHorizontal: Screen.width(24),
  },
  icon: { width: Screen.width(56), height: Screen.width(56), borderRadius: Screen.width(28) },
  name: { flex: 1, marginLeft: Screen.width(16), color: "#333", fontSize: Screen.size(28) },
});
