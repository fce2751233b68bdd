import { Pressable, StyleSheet, View } from "react-native";
import { same } from "@/common/logic/isOn";
import { PopView } from "@/common/overlay/PopView";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { NavigationUtil } from "@/shell/navigation";
import type { BetCore } from "../core/useBetCore";

export type BetType = "official" | "credit";

interface PlaywayGroupProps {
  visible: boolean;
  close: () => void;
  /** The kind of play on the screen that shows it. */
  betType: BetType;
  core: BetCore;
}

/** Each kind of play with the `supportPlayway` of lotteries that lack it. */
const kinds = [
  { betType: "official", name: "官方玩法", lackedBy: 2, route: "LotteryPurchase" },
  { betType: "credit", name: "信用玩法", lackedBy: 1, route: "LotteryCredit" },
] as const;

/** Under the title of a bet screen: the lottery's other kind of play. */
export function PlaywayGroup({ core, visible, close, betType }: PlaywayGroupProps) {
  const { lottery, look, item } = core;
  return (
    <PopView
      visible={visible}
      testID="playway-group"
      overlayOpacity={0.3}
      KeyboardViewStyles={styles.place}
      onTouchOutside={close}
    >
      <View style={styles.panel}>
        {kinds
          .filter(({ lackedBy }) => !same(item?.supportPlayway, lackedBy))
          .map((kind) => {
            const isShown = kind.betType === betType;
            return (
              <Pressable
                key={kind.betType}
                testID={`bet-type-${kind.betType}`}
                accessible={false}
                style={[styles.button, isShown && [styles.shown, { borderColor: look.accent }]]}
                onPress={() => {
                  if (isShown) return;
                  close();
                  NavigationUtil.replace(kind.route, lottery);
                }}
              >
                <Text style={[styles.text, isShown && { color: look.accent }]}>{kind.name}</Text>
              </Pressable>
            );
          })}
      </View>
    </PopView>
  );
}

const styles = StyleSheet.create({
  place: { justifyContent: "flex-start", paddingTop: Screen.height(88) },
  panel: {
    flexDirection: "row",
    justifyContent: "center",
    gap: Screen.width(32),
    width: Screen.width(750),
    paddingVertical: Screen.width(36),
    backgroundColor: "#fff",
  },
  button: {
    width: Screen.width(280),
    height: Screen.width(88),
    borderWidth: 1,
    borderColor: "#eee",
    borderRadius: Screen.width(12),
    backgroundColor: "#eee",
    alignItems: "center",
    justifyContent: "center",
  },
  shown: { backgroundColor: "#fff" },
  text: { color: "#666", fontSize: Screen.size(32) },
});
