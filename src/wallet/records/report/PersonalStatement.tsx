/*
 * Shows what a member or a team has played over a chosen range of days. The outer component reads
 * the route and waits for the server's time, then hands type and member to Report, which owns the
 * days and the request. One answer feeds both the team tiles and the game figures, but they treat
 * loading differently: the tiles keep the previous figures, while the game part shows a loader.
 * Choosing a game merely picks another part of the same answer, without a new request.
 */
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { getSomeDay } from "@/common/logic/dates";
import { quietText } from "@/common/ui/colours";
import { LoadingView } from "@/common/ui/LoadingView";
import { Screen } from "@/common/ui/Screen";
import { TabBar } from "@/common/ui/TabBar";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { useAppReturn } from "@/common/ui/useReturn";
import { DayPresetBar, DayRangeBar } from "@/domain/days/DayRangeBar";
import { type DayRange, sameRange } from "@/domain/days/dayRange";
import { useDayRange } from "@/domain/days/useDayRange";
import { getGameAccess } from "@/domain/games/gameAccess";
import { useFreshMember } from "@/domain/money/useFreshMember";
import {
  ApigetMyReport,
  ApigetMyTeamReport,
  type MemberReport,
  type ReportParams,
} from "@/net/catalogue";
import { dataOf, hasCode } from "@/net/reply";
import { useMember } from "@/shell/member";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { ListRow } from "@/shell/ui/ListRow";
import { RetryView } from "@/shell/ui/RetryView";
import { whiteTabLook } from "@/shell/ui/tabLook";
import { dispatch, useAppSelector } from "@/store";
import { serverMoment } from "@/store/app/clock";
import { getServerTime } from "@/store/app/operations";
import { useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { isGuest } from "@/store/member";
import { getProxyRp } from "@/store/user/operations";
import { signColour } from "../signColour";
import { ReportMember } from "./ReportMember";
import { gameFigures, type ReportType } from "./reportFigures";
import { TeamOverview } from "./TeamOverview";
import type { Lower } from "./useReportMember";

const titles = { personal: "个人报表", team: "团队报表" };

/** What a member, or a team with everybody below, has played in some days. */
export function PersonalStatement({ route }: ScreenProps<"PersonalStatement">) {
  // Anything but "team", including missing params, means the personal report.
  const type = route.params?.type === "team" ? "team" : "personal";
  const { lowerMember } = route.params ?? {};
  // A lowerMember that is not an object is dropped, and the report is then the member's own.
  const lower: Lower = typeof lowerMember === "object" ? lowerMember : undefined;
  // The page's loading state and retry hang on this request alone. The report has its own loader
  // and retry further down.
  const clock = usePage({ load: () => dispatch(getServerTime()) });
  useFreshMember();
  useEffect(() => {
    // Guests don't ask for this. Nothing waits for the answer, so a failure is swallowed and
    // doesn't become an unhandled rejection.
    if (!isGuest()) dispatch(getProxyRp()).catch(() => undefined);
  }, []);
  // The key of Report joins type and member, so a change of either mounts it afresh. Without it
  // the figures kept in last could show up under another member's name.
  return (
    <PageView
      title={lower ? `【${lower.memberAccount ?? ""}】的${titles[type]}` : titles[type]}
      content="normal"
      pageLoadingState={clock.pageState}
      reloadHandle={clock.retry}
    >
      <Report key={`${type}/${lower?.memberId}`} type={type} lower={lower} />
    </PageView>
  );
}

interface Overview {
  report?: MemberReport;
  /** What the server says in place of a report. */
  refusal?: string;
}

/**
 * Code 15001 is an answer and not a failure: it resolves with the server's message, so the page
 * shows that text and no retry. An answer without data becomes an empty report, whose figures come
 * out as 0.
 */
async function loadReport(type: ReportType, params: ReportParams): Promise<Overview> {
  const answer = await (type === "team" ? ApigetMyTeamReport : ApigetMyReport)(params);
  if (hasCode(answer, 15001)) return { refusal: answer?.msg ?? "" };
  return { report: dataOf(answer) ?? {} };
}

function Report({ type, lower }: { type: ReportType; lower: Lower }) {
  const days = useDayRange();
  // A setting that is missing or not numeric gives NaN here, which the || 1 at the day bar turns
  // into a single day. With 7 on offer the offset is 1 - 7 = -6, today and the six days before;
  // with 1 it is 0, today alone.
  const daysOnOffer = useAppSelector(({ App: { serviceConfig } }) =>
    Number(
      type === "team"
        ? serviceConfig.team_bet_report_query_date_range
        : serviceConfig.presonal_bet_report_query_date_range,
    ),
  );
  // The moving end is worked out in load and kept out of the question, which therefore depends on
  // the chosen days and the member and not on the passing time. An end later than the server's
  // moment is cut to that moment, and an earlier one stays as it is.
  const overview = usePage({
    question: { ...days.sent, lowerMemberId: lower?.memberId },
    // Days that reach up to now go on while their figures are looked at.
    load: (params) =>
      loadReport(type, {
        ...params,
        endDate: days.range && Math.min(days.range.end, serverMoment()),
      }),
  });
  useAppReturn(overview.reload);
  // The team's figures stand until those of the next range are there.
  const [last, setLast] = useState<Overview>();
  // Setting state while rendering is allowed here because the comparison stops it: once last
  // equals the data, the next render sets nothing. Missing data is not stored, so the previous
  // figures survive a change of range.
  if (overview.data && overview.data !== last) setLast(overview.data);
  // The old figures fill in during state 1 only. If the request fails without data they go, so
  // they can't be taken for those of the new range.
  const team = overview.data ?? (overview.pageState === 1 ? last : undefined);

  // Both bars get this wrapper in place of days, so choosing the same range again works alike in
  // either.
  const chosenDays = {
    ...days,
    // Picking the same past days again leaves the question as it was, so the reload has to be
    // asked for. Yesterday tapped twice ends before now and is reloaded here.
    choose: (range: DayRange) => {
      // Days that reach up to now ask for something new by themselves.
      if (sameRange(range, days.range) && range.end < days.now) overview.reload();
      // This runs in both cases, also after a reload.
      days.choose(range);
    },
  };
  return (
    <>
      <DayPresetBar days={chosenDays} />
      <DayRangeBar
        days={chosenDays}
        earliest={getSomeDay(days.now, 1 - Math.max(1, daysOnOffer || 1))}
        crosses
      />
      <ScrollView testID="report">
        <ReportMember type={type} lower={lower} />
        {type === "team" ? <TeamOverview report={team?.report} lower={lower} /> : null}
        <GameReports
          type={type}
          overview={overview.data}
          hasFailed={overview.pageState === 3}
          onRetry={overview.retry}
        />
      </ScrollView>
    </>
  );
}

interface GameReportsProps {
  type: ReportType;
  /** Absent while it loads. */
  overview: Overview | undefined;
  /**
   * Failure and data are judged separately: if a reload fails while an overview is still there,
   * the retry stands above the old figures.
   */
  hasFailed: boolean;
  onRetry: () => void;
}

/** The figures of one kind of game at a time. */
function GameReports({ type, overview, hasFailed, onRetry }: GameReportsProps) {
  const theme = useTheme();
  // The two words go to different places: amount.name into the labels that gameFigures builds,
  // amountUnit.name behind each value.
  const { amount, amountUnit } = useTranslateText();
  // This is the type of whoever is looking, not of the lower member in the report. It decides
  // whether the agents' rows are added.
  const { memberType } = useMember();
  // The list is read once per mount, so the index in selected keeps pointing at the same game.
  const [games] = useState(() => getGameAccess());
  const [selected, setSelected] = useState(0);
  // Without games the code is undefined. The tab bar and the figures are then left out, but
  // loader, retry and refusal still work.
  const code = games[selected]?.code;
  // A refusal is compared with undefined, so an empty message still counts as one. The colour goes
  // by the sign of each value, which makes a 0 green like a loss.
  return (
    <>
      {games.length > 0 ? (
        <TabBar
          tabs={games.map((game) => ({ key: game.code, title: game.name }))}
          selected={selected}
          onSelect={setSelected}
          look={{
            ...whiteTabLook(theme),
            shareBar: games.length <= 5,
            fitTitles: true,
          }}
        />
      ) : null}
      {hasFailed ? (
        <View style={styles.state}>
          <RetryView onPress={onRetry} />
        </View>
      ) : null}
      {!overview && !hasFailed ? (
        <View style={styles.state}>
          <LoadingView />
        </View>
      ) : null}
      {overview?.refusal === undefined ? null : (
        <Text style={styles.refusal}>{overview.refusal}</Text>
      )}
      {overview?.report && code !== undefined
        ? gameFigures(overview.report, { code, type, memberType, amount: amount.name }).map(
            ({ label, value }) => (
              <ListRow key={label} testID="figure" showIcon={false} contentBoxStyle={styles.row}>
                <Text style={styles.label}>{label}</Text>
                <Text style={[styles.value, { color: signColour(value) }]}>
                  {`${value}${amountUnit.name}`}
                </Text>
              </ListRow>
            ),
          )
        : null}
    </>
  );
}

/**
 * Loader and retry share one height, so the layout doesn't jump when one replaces the other.
 */
const styles = StyleSheet.create({
  state: { height: Screen.width(400) },
  refusal: {
    padding: Screen.width(60),
    textAlign: "center",
    color: quietText,
    fontSize: Screen.size(28),
  },
  row: { flexDirection: "row", justifyContent: "space-between" },
  label: { color: "#333", fontSize: Screen.size(28) },
  value: { fontSize: Screen.size(28) },
});
