/*
 * Lays out the bet screen for dice around the shared `BetFrame`, adding a header with the newest
 * draw and a short table of recent draws that folds in and out. `DiceFrame` owns the open state;
 * `NewestDraw` in the header shows it as a chevron and flips it through `toggle`, and the table
 * appears in the frame's `draws` slot. Header and table both take their draws from
 * `listedDraws(core)`.
 */
import { useState } from "react";
import { LayoutAnimation, Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { DrawNumbers, DrawSum, isAwaited } from "@/lottery/bet/draws/DrawCells";
import { type DrawColumn, DrawTable, listedDraws } from "@/lottery/bet/draws/DrawTable";
import { BetFrame, type BetFrameProps } from "@/lottery/bet/frame/BetFrame";
import { LotteryHeader } from "@/lottery/bet/header/LotteryHeader";
import { useTranslateText } from "@/store/config/read";

/** The bet screen of a dice lottery: the newest draw stands beside the countdown. */
export function DiceFrame(props: BetFrameProps) {
  const { core, betType } = props;
  const { lottery, look, isFocused } = core;
  // Kept here because header and table are separate slots of the frame and must agree. While it is
  // false the table is not mounted at all.
  const [isOpen, setOpen] = useState(false);
  const columns = useDiceColumns();
  const toggle = () => {
    // Has to come before the state change, as it animates the next layout that follows.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.spring);
    setOpen(!isOpen);
  };
  // `header` and `draws` stand after the spread, so they replace any that came in with the props.
  return (
    <BetFrame
      {...props}
      showsBalance={betType === "official"}
      header={
        <LotteryHeader lotteryCode={lottery.lotteryCode} look={look} isFocused={isFocused}>
          <NewestDraw core={core} isOpen={isOpen} toggle={toggle} />
        </LotteryHeader>
      }
      draws={
        isOpen && (
          <View testID="recent-draws" style={styles.draws}>
            <DrawTable lottery={lottery} rows={listedDraws(core)} count={3} columns={columns} />
          </View>
        )
      }
    />
  );
}

interface NewestDrawProps {
  core: BetCore;
  isOpen: boolean;
  toggle: () => void;
}

/** A tap unfolds the draws before it. */
function NewestDraw({ core, isOpen, toggle }: NewestDrawProps) {
  const texts = useTranslateText();
  // The first listed draw counts as the newest. With an empty list `draw` is undefined, and a
  // plain line of text appears that can't be tapped, so the table can't be unfolded from it.
  const [draw] = listedDraws(core);
  if (!draw) return <Text style={styles.text}>暂无历史开奖</Text>;
  // Numbers and sum share these props, so both show the same draw at the same size. Neither is
  // shown while the draw is awaited.
  const cell = { lottery: core.lottery, draw, size: 40 };
  return (
    <Pressable testID="more-draws" style={styles.newest} onPress={toggle}>
      <Text numberOfLines={1} style={styles.text}>
        {draw.periodsNumber}
        {texts.allotedName.name}开奖结果{" "}
        <Icon
          name={isOpen ? "chevron-up" : "chevron-down"}
          size={Screen.width(24)}
          color={core.look.accent}
        />
      </Text>
      <View style={styles.result} testID="newest-draw">
        {isAwaited(draw) ? (
          <Text style={[styles.awaited, { color: core.look.accent }]}>开奖中</Text>
        ) : (
          <>
            <DrawNumbers {...cell} isNewest />
            <DrawSum {...cell} showTotal={false} />
          </>
        )}
      </View>
    </Pressable>
  );
}

/**
 * The two columns show one cell type with opposite parts switched off: `showDs` here, `showDx` in
 * the next. Both leave out the total.
 */
const Size: DrawColumn["Cell"] = (cell) => <DrawSum {...cell} showTotal={false} showDs={false} />;
const Parity: DrawColumn["Cell"] = (cell) => <DrawSum {...cell} showTotal={false} showDx={false} />;

/** The dice, and what they mean for the bets on offer, in the operator's words. */
function useDiceColumns(): DrawColumn[] {
  // The titles are put together from configured names: if `k3DA` were named "A" and `k3XIAO` "B",
  // the second column would read "A/B".
  const { k3DA, k3XIAO, k3DAN, k3SHUANG } = useTranslateText();
  return [
    { title: "开奖结果", width: 250, Cell: DrawNumbers },
    { title: `${k3DA.name}/${k3XIAO.name}`, width: 130, Cell: Size },
    { title: `${k3DAN.name}/${k3SHUANG.name}`, width: 130, Cell: Parity },
  ];
}

const styles = StyleSheet.create({
  // An open keyboard leaves little room for them.
  draws: { flexShrink: 1 },
  newest: { flexShrink: 1, alignItems: "flex-end" },
  text: { color: "#666", fontSize: Screen.size(24) },
  result: {
    flexDirection: "row",
    alignItems: "center",
    height: Screen.width(44),
    marginTop: Screen.width(6),
  },
  awaited: { fontSize: Screen.size(28) },
});
