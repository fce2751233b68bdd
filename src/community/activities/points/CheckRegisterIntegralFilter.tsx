/*
 * Lets the member choose a kind of change and a first and last day, then sends the choice to the
 * points list as route parameters. The outer component loads the kinds and the server's time; the
 * form is mounted once they are there and keeps the choice in its own state. Nothing reaches the
 * list before the button is pressed, so leaving the page drops the changes.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { endOfDay, Format } from "@/common/logic/dates";
import { RT } from "@/common/overlay/RT";
import { Screen } from "@/common/ui/Screen";
import { usePage } from "@/common/ui/usePage";
import { lastDays } from "@/domain/days/dayRange";
import { useDayPicker } from "@/domain/days/useDayPicker";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { RouteParams, ScreenProps } from "@/shell/routes";
import { ChoiceRow } from "@/shell/ui/FormRow";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { loadPointsBasis, type PointsQuery, readQuery, writeQuery } from "./pointsQuery";
import { useLinePicker } from "./useLinePicker";

/** The platform has no older records. */
const earliest = new Date(1989, 11, 26);

const day = (time: number) => Format(new Date(time), "yyyy-MM-dd");

/**
 * Taken from what loadPointsBasis resolves to, so a field added there reaches the form without a
 * second declaration.
 */
type FilterFormProps = Awaited<ReturnType<typeof loadPointsBasis>> & {
  given: RouteParams["CheckRegisterIntegralFilter"];
};

/** Which changes of points are listed: the list beneath gets the answer. */
export function CheckRegisterIntegralFilter({ route }: ScreenProps<"CheckRegisterIntegralFilter">) {
  const basis = usePage({ load: loadPointsBasis });
  return (
    <PageView
      title="积分记录筛选"
      content="normal"
      pageLoadingState={basis.pageState}
      reloadHandle={basis.retry}
    >
      {basis.data ? <FilterForm {...basis.data} given={route.params} /> : null}
    </PageView>
  );
}

function FilterForm({ types, now, given }: FilterFormProps) {
  // Read once, on mount, which is why the form must not be rendered before the basis is in.
  // Parameters written by the list carry its range, and that wins; the seven days apply only where
  // they give none.
  const [{ type, range }, setQuery] = useState(() => readQuery(given, lastDays(now, 7)));
  const change = (changes: Partial<PointsQuery>) => setQuery({ type, range, ...changes });
  const askType = useLinePicker();
  const askDay = useDayPicker();
  // A key that is no longer among the kinds finds nothing: the row then shows no name, but the key
  // itself stays in the query.
  const chosen = types.find(({ key }) => key === type);

  const submit = () => {
    // The end is the close of its day, so picking one day for both passes, while a start on the
    // 5th with an end on the 4th is refused. Equal moments are refused too.
    if (range.start >= range.end) return RT.toast("结束时间必须在开始时间之后");
    NavigationUtil.goPage("CheckRegisterIntegral", writeQuery({ type, range }));
  };
  return (
    <>
      <View style={styles.form}>
        <ChoiceRow
          testID="points-type"
          label="状态"
          value={chosen?.name}
          onPress={() => askType(types, chosen, ({ key }) => change({ type: key }))}
        />
        <ChoiceRow
          testID="points-start"
          label="开始时间"
          value={day(range.start)}
          onPress={() =>
            askDay({
              ...{ from: earliest, to: now, chosen: range.start },
              onChoose: (first) => change({ range: { ...range, start: first.getTime() } }),
            })
          }
        />
        <ChoiceRow
          testID="points-end"
          label="结束时间"
          value={day(range.end)}
          onPress={() =>
            askDay({
              ...{ from: earliest, to: now, chosen: range.end },
              // A picked day has to count in full: without endOfDay, the records from later on the
              // last day would fall outside the range.
              onChoose: (last) => change({ range: { ...range, end: endOfDay(last).getTime() } }),
            })
          }
        />
      </View>
      <LoadingButton
        testID="points-query"
        title="查询"
        containerStyle={styles.button}
        onClick={submit}
      />
    </>
  );
}

const styles = StyleSheet.create({
  form: { flex: 1, paddingTop: Screen.width(24) },
  button: { width: Screen.width(702), alignSelf: "center", marginBottom: Screen.width(24) },
});
