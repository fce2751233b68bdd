/*
 * Shows two groups of tiles for a team: the rebates of its head, and the totals of the team. The
 * rebates come from useReportMember and don't depend on the report, so they can stand before it
 * has arrived. The totals are named and cleaned by teamFigures and appear only with a report. Both
 * groups go through the same Tiles, which differ just in how wide a tile is.
 */
import { StyleSheet, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { MemberReport } from "@/net/catalogue";
import { useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { type Figure, teamFigures } from "./reportFigures";
import { type Lower, useReportMember } from "./useReportMember";

interface TeamOverviewProps {
  /** Absent while nothing is known. */
  report: MemberReport | undefined;
  /**
   * Undefined means the viewer heads the team.
   */
  lower: Lower;
}

/** The rebates of a team's head, and how the team stands. */
export function TeamOverview({ report, lower }: TeamOverviewProps) {
  const { amountUnit } = useTranslateText();
  // ReportMember calls the same hook with the same lower, so the head and these tiles agree.
  const { rebates } = useReportMember(lower);
  // Ten totals at a third of the width make three full rows and one tile in a fourth.
  return (
    <>
      {rebates.length > 0 ? (
        <Tiles figures={rebates.map(({ name, rate }) => ({ label: name, value: rate }))} />
      ) : null}
      {report ? (
        <>
          <Text style={styles.title}>团队统计</Text>
          <Tiles figures={teamFigures(report, amountUnit.name)} width="33.33%" />
        </>
      ) : null}
    </>
  );
}

/** Each a value above its label; without a width they share one row. */
function Tiles({ figures, width }: { figures: readonly Figure[]; width?: "33.33%" }) {
  // Three tiles of 33.33% come to 99.99%, which just fits a row before it wraps. Labels serve as
  // keys, so they have to differ within one group.
  const { themeColor } = useTheme();
  return (
    <View style={styles.tiles}>
      {figures.map(({ label, value }) => (
        <View
          key={label}
          testID="team-figure"
          style={[styles.tile, width ? { width } : styles.share]}
        >
          <Text style={[styles.value, { color: themeColor }]}>{value}</Text>
          <Text style={styles.label}>{label}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  title: {
    paddingHorizontal: Screen.width(24),
    paddingVertical: Screen.width(18),
    color: "#666",
    fontSize: Screen.size(28),
  },
  tiles: {
    flexDirection: "row",
    flexWrap: "wrap",
    paddingVertical: Screen.width(10),
    marginBottom: Screen.width(16),
    backgroundColor: "#fff",
  },
  tile: {
    alignItems: "center",
    paddingVertical: Screen.width(14),
    paddingHorizontal: Screen.width(6),
    rowGap: Screen.width(8),
  },
  share: { flex: 1 },
  value: { fontSize: Screen.size(30), textAlign: "center" },
  label: { color: quietText, fontSize: Screen.size(22), textAlign: "center" },
});
