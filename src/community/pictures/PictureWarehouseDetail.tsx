/*
 * Shows one chart for one period, with chips for years and periods and the period's draw above the
 * picture. The years are loaded first; the periods of the chosen year and the period shown are
 * derived from them on each render. Both then go to PeriodDraw and PeriodPicture, which load on
 * their own. Two codes run side by side: lotteryCode belongs to the chart, lotteryType to the
 * draws.
 */
import { useState } from "react";
import { ActivityIndicator, Pressable, StyleSheet, View } from "react-native";
import { same } from "@/common/logic/isOn";
import { PictureViewer } from "@/common/overlay/PictureViewer";
import { AutoHeightImage } from "@/common/ui/AutoHeightImage";
import { EmptyText } from "@/common/ui/EmptyText";
import { Screen } from "@/common/ui/Screen";
import { usePage } from "@/common/ui/usePage";
import { useAppReturn } from "@/common/ui/useReturn";
import { ApiqueryDetail, ApiqueryPeriodc, type Num, type PictureYear } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { HeaderTextButton } from "@/shell/header/HeaderTextButton";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { RetryView } from "@/shell/ui/RetryView";
import { groundForWhite, useTheme } from "@/store/config/theme";
import { ChipRow } from "./ChipRow";
import { fullPeriod } from "./fullPeriod";
import { PeriodDraw } from "./PeriodDraw";

interface Chart {
  lotteryCode: string;
  color: string;
  code: string;
}

/**
 * Reply data without a list becomes an empty one, which leaves no period and so leads to the empty
 * text.
 */
const loadYears = async (chart: Chart): Promise<PictureYear[]> =>
  dataOf(await ApiqueryPeriodc(chart))?.data ?? [];

/** One chart of the warehouse, which is published anew for every period. */
export function PictureWarehouseDetail({ route }: ScreenProps<"PictureWarehouseDetail">) {
  // The route may come without params; the chart's fields then fall back to empty strings instead
  // of throwing here.
  const params = route.params ?? {};
  const { lotteryName, lotteryTypeCode, lotteryType } = params;
  const theme = useTheme();
  const chart = {
    lotteryCode: params.lotteryCode ?? "",
    color: String(params.color ?? ""),
    code: String(params.code ?? ""),
  };
  const { data: years = [], pageState, retry } = usePage({ question: chart, load: loadYears });
  // Meanwhile the next period's chart may be out.
  useAppReturn(retry);
  const [year, setYear] = useState<Num | undefined>(params.year);
  // Undefined means that the first period of the list is followed. If a reload puts 121 before
  // 120, the page moves on to 121, unless the user has picked a period, which then stays.
  const [chosen, setChosen] = useState<Num>();
  const periods = years.find((one) => same(one.year, year))?.period ?? [];
  const period = chosen ?? periods[0];

  // The test is against undefined, so a year or period of 0 would still count as given. The row of
  // periods is keyed by year and starts afresh when the year changes. For the draw, year 2024 and
  // period 7 are joined to "2024007"; the picture gets the two apart.
  return (
    <PageView
      title={params.picture_name}
      pageLoadingState={pageState}
      reloadHandle={retry}
      right={
        <HeaderTextButton
          testID="draw-records"
          title="开奖记录"
          onPress={() =>
            NavigationUtil.goPage("OpenRecords", {
              back: true,
              lotteryName,
              lotteryTypeCode,
              lotteryCode: String(lotteryType ?? ""),
            })
          }
        />
      }
    >
      {period === undefined || year === undefined ? (
        <EmptyText />
      ) : (
        <>
          <ChipRow
            items={years.map((one) => one.year)}
            selected={year}
            nameOf={(one) => `${one}年`}
            colour={groundForWhite(theme)}
            select={(one) => {
              // A period belongs to its year. Without the reset, period 120 would stay selected in
              // a year that may have no such period; cleared, the first period of the new year
              // applies.
              setYear(one);
              setChosen(undefined);
            }}
          />
          <ChipRow
            key={year}
            items={periods}
            selected={period}
            nameOf={(one) => `第${one}期`}
            colour={theme.themeColor}
            select={setChosen}
          />
          <PeriodDraw lotteryCode={String(lotteryType ?? "")} number={fullPeriod(year, period)} />
          <PeriodPicture chart={chart} year={year} period={period} />
        </>
      )}
    </PageView>
  );
}

/** An operator may replace a picture under its old address: each visit asks for it anew. */
async function loadPicture(question: Chart & { year: Num; period: Num }) {
  const address = dataOf(await ApiqueryDetail(question))?.picture_url;
  // The time is joined with "?" or, if the address already has a query, with "&": "a.jpg?v=2"
  // becomes "a.jpg?v=2&" and the milliseconds. It is set once per load, so drawing again doesn't
  // change the address. An absent address passes through and ends in the empty text.
  return address && `${address}${address.includes("?") ? "&" : "?"}${Date.now()}`;
}

function PeriodPicture({ chart, year, period }: { chart: Chart; year: Num; period: Num }) {
  const { themeColor } = useTheme();
  // Opens the viewer only together with a loaded picture; if either is lacking, the viewer gets
  // undefined instead of a list.
  const [isViewed, setIsViewed] = useState(false);
  const {
    data: picture,
    pageState,
    retry,
  } = usePage({ question: { ...chart, year, period }, load: loadPicture });
  return (
    <View style={styles.area}>
      {pageState === 1 ? <ActivityIndicator size="large" color={themeColor} /> : null}
      {pageState === 3 ? <RetryView onPress={retry} /> : null}
      {picture ? (
        <Pressable testID="period-picture" onPress={() => setIsViewed(true)}>
          <AutoHeightImage
            source={{ uri: picture }}
            width={Screen.width(650)}
            defaultHeight={Screen.width(400)}
            showPlaceholder={false}
          />
        </Pressable>
      ) : null}
      {pageState === 2 && !picture ? <EmptyText /> : null}
      <PictureViewer
        pictures={isViewed && picture ? [[picture]] : undefined}
        onClose={() => setIsViewed(false)}
      />
    </View>
  );
}

/**
 * The minimum height holds the area open while the spinner stands in it, before the picture's own
 * height is known.
 */
const styles = StyleSheet.create({
  area: {
    width: Screen.width(700),
    minHeight: Screen.width(500),
    marginVertical: Screen.width(24),
    paddingVertical: Screen.width(30),
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#f3f7fd",
  },
});
