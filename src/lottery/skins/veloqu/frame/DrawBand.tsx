/*
 * Puts the newest draw and the period on sale side by side in a band, with the picks below it.
 * Pressing the draw flips `isOpen`, which lays a table of recent draws over the picks. The band
 * and the table both take their rows from `listedDraws(core)`, so the draw in the band is the
 * first of that same list. The table closes through a second press on the band, a press below it,
 * or the callback given to `useClosedByBack`.
 */
import { type ReactNode, useState } from "react";
import { Pressable, StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { lotteryTraits } from "@/domain/lotteries/lotteryTraits";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { DrawNumbers } from "@/lottery/bet/draws/DrawCells";
import { DrawTable, listedDraws } from "@/lottery/bet/draws/DrawTable";
import { useClosedByBack } from "@/lottery/bet/frame/useClosedByBack";
import { NavigationUtil } from "@/shell/navigation";
import type { SkinLook } from "../look";
import { shortPeriod } from "../sheets/periodNotice";
import { drawColumns } from "./drawColumns";
import { PeriodBox } from "./PeriodBox";

export interface BandProps {
  core: BetCore;
  look: SkinLook;
  /** Below the band; what drops from it lies over this. */
  children: ReactNode;
}

/** The newest draw and the period on sale. The draws before it drop down over the picks. */
export function DrawBand({ core, look, children }: BandProps) {
  // `Drop` is mounted only while this is true, so its back handling exists only while the table is
  // open.
  const [isOpen, setOpen] = useState(false);
  const { lottery } = core;
  const rows = listedDraws(core);
  // Undefined when the list is empty. The press is then disabled and a notice stands in for the
  // number, so an empty table can't be opened.
  const [draw] = rows;
  // `Drop` comes after `children` inside the lower view and fills just that view. The band stays
  // uncovered, which keeps it pressable for closing.
  return (
    <>
      <View style={[styles.band, { backgroundColor: look.band }]}>
        <Pressable
          testID="recent-draws"
          disabled={!draw}
          style={[styles.draw, { width: `${drawWidth(core)}%` }]}
          onPress={() => setOpen(!isOpen)}
        >
          <Text numberOfLines={1} style={[styles.text, { color: look.quiet }]}>
            {draw ? `${shortPeriod(draw.periodsNumber)}期开奖号码 ` : "暂无开奖记录"}
            {draw && (
              <Icon
                name={isOpen ? "caret-up" : "caret-down"}
                size={Screen.width(20)}
                color={look.quiet}
              />
            )}
          </Text>
          {draw && (
            <View style={styles.numbers} testID="draw-line">
              <DrawNumbers
                lottery={lottery}
                draw={draw}
                isNewest
                size={symbolSize(core)}
                textColor={look.onBand}
              />
            </View>
          )}
        </Pressable>
        <PeriodBox core={core} look={look} />
      </View>
      <View style={styles.fill}>
        {children}
        {isOpen && <Drop core={core} look={look} close={() => setOpen(false)} />}
      </View>
    </>
  );
}

const isWide = ({ lottery }: BetCore) => lotteryTraits(lottery.lotteryTypeCode).hasWideDraw;
/**
 * Percent of the band's width. `PeriodBox` stretches over what remains: 34 beside a wide draw, 48
 * beside any other.
 */
const drawWidth = (core: BetCore) => (isWide(core) ? 66 : 52);
/** Ten cars stand closer than seven balls. */
const symbolSize = (core: BetCore) =>
  core.lottery.lotteryTypeCode === "PK10" ? 38 : isWide(core) ? 48 : 52;

/**
 * Splits the height 5 to 2 between the table and an empty strip, where a press closes it.
 */
function Drop({ core, look, close }: Omit<BandProps, "children"> & { close: () => void }) {
  const { lottery } = core;
  // The type decides the columns and whether the trend button appears, while the code tells the
  // trend page which lottery to show. For SSC, K3 and PK10 `drawColumns` gives undefined, which
  // leaves the table to its usual columns.
  const { lotteryCode, lotteryTypeCode } = lottery;
  useClosedByBack(close);
  // A look without `draws` gets a white ground here, and the table receives no tone.
  return (
    <View style={styles.drop} testID="draws-drop">
      <View style={[styles.table, { backgroundColor: look.draws?.head ?? "#fff" }]}>
        <DrawTable
          lottery={lottery}
          rows={listedDraws(core)}
          periods={{ title: "期号", shorten: shortPeriod }}
          columns={drawColumns(lotteryTypeCode)}
          tone={look.draws}
        />
        {lotteryTraits(lotteryTypeCode).hasTrend && (
          <TouchableOpacity
            testID="whole-trend"
            style={[styles.trend, { backgroundColor: look.band }]}
            onPress={() => NavigationUtil.goPage("Trend", { back: true, lotteryCode })}
          >
            <Icon name="trending-up-outline" size={Screen.width(32)} color={look.accent} />
            <Text style={[styles.text, { color: look.onBand }]}>查看更多走势</Text>
          </TouchableOpacity>
        )}
      </View>
      <Pressable testID="close-drop" style={styles.rest} onPress={close} />
    </View>
  );
}

/**
 * `drop` is half-transparent black, so the picks show through dimmed in the strip below the table.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  band: {
    flexDirection: "row",
    minHeight: Screen.width(136),
    borderBottomWidth: 1,
    borderBottomColor: "rgba(0,0,0,0.08)",
  },
  draw: {
    paddingVertical: Screen.width(10),
    alignItems: "center",
    justifyContent: "center",
    gap: Screen.width(10),
    borderRightWidth: 1,
    borderRightColor: "rgba(0,0,0,0.08)",
  },
  text: { fontSize: Screen.size(24) },
  numbers: { flexDirection: "row", alignItems: "center" },
  drop: { ...StyleSheet.absoluteFill, zIndex: 10, backgroundColor: "rgba(0,0,0,0.5)" },
  table: { flex: 5 },
  trend: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: Screen.width(12),
    height: Screen.width(80),
  },
  rest: { flex: 2 },
});
