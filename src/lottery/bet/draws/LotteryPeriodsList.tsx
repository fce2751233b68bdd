import { useState } from "react";
import { LayoutAnimation, Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { useConfig } from "@/store/config/read";
import type { BetCore } from "../core/useBetCore";
import { DrawLine, DrawTable, listedDraws } from "./DrawTable";

/** The latest draw of a lottery, and the ones before it when the member unfolds the list. */
export function LotteryPeriodsList({ core }: { core: BetCore }) {
  const { lottery, look } = core;
  const [isMore, setMore] = useState(false);
  const count = useConfig("lotteryHall").lotteryPeriodsListCount;
  const rows = listedDraws(core);
  const [newest] = rows;
  if (!newest) return null;

  const showMore = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.spring);
    setMore(!isMore);
  };
  return (
    <View style={styles.list} testID="recent-draws">
      {isMore ? (
        <DrawTable lottery={lottery} rows={rows} count={count} />
      ) : (
        <DrawLine lottery={lottery} draw={newest} index={0} />
      )}
      <Pressable testID="more-draws" style={styles.touch} onPress={showMore}>
        <View style={styles.fold}>
          <Icon
            name={isMore ? "chevron-up" : "chevron-down"}
            size={Screen.width(28)}
            color={look.accent}
          />
        </View>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  // The fold button stands half over what follows. An open keyboard leaves little room for draws.
  list: { zIndex: 1, flexShrink: 1 },
  // Above the button lie draws, which take no touches; below it lie other buttons.
  touch: {
    position: "absolute",
    bottom: -Screen.width(18),
    alignSelf: "center",
    zIndex: 2,
    minWidth: 42,
    minHeight: 42,
    alignItems: "center",
    justifyContent: "flex-end",
  },
  fold: {
    width: Screen.width(80),
    height: Screen.width(36),
    borderWidth: 1,
    borderColor: "#eee",
    borderRadius: Screen.width(18),
    backgroundColor: "#fff",
    alignItems: "center",
    justifyContent: "center",
  },
});
