/*
 * Shows a lottery's past draws as a paged list, with a search form that opens from the header and
 * a button that leads to betting. The form edits a draft filter, and only a confirmed search
 * copies it into the state that the list loads by. A watch refreshes the first page quietly, but
 * rests while the reader is away from the top of the current list.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { usePagedList } from "@/common/ui/usePagedList";
import { useListWatch } from "@/common/ui/useWatch";
import { VerticalSpacer } from "@/common/ui/VerticalSpacer";
import { openLottery } from "@/domain/lotteries/openLottery";
import { ApigetLatelyDrawedPeriods } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { HeaderTextButton } from "@/shell/header/HeaderTextButton";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { PagedList } from "@/shell/ui/PagedList";
import { useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { RecordRow } from "./RecordRow";
import { type RecordFilter, RecordSearch } from "./RecordSearch";

/** The drawn periods of one lottery, newest first. */
export function OpenRecords({ route }: ScreenProps<"OpenRecords">) {
  // Every parameter has a fallback, as the screen may be opened without any. What isn't named here
  // stays in `way` and is passed on to `openLottery` by the bet button.
  const { lotteryCode = "", lotteryName = "", lotteryTypeCode = "", ...way } = route.params ?? {};
  const theme = useTheme();
  const texts = useTranslateText();
  const [searching, setSearching] = useState(false);
  const [draft, setDraft] = useState<RecordFilter>({});
  // What the member types counts from the next "确定" on. Each search loads anew.
  const [search, setSearch] = useState({ filter: draft, turn: 0 });
  // The filter has the shape `{ lotteryCode, filter, turn }`. `turn` makes it differ after each
  // search, even if the member changed nothing.
  const records = usePagedList({
    filter: { lotteryCode, ...search },
    // The inner `filter` holds only what the member searched for, so `turn` is not sent.
    // `lotteryCode` comes after the spread and can't be overridden by it.
    load: async (page, { filter }) =>
      dataOf(await ApigetLatelyDrawedPeriods({ ...filter, lotteryCode, limit: 20, page })),
    // A record without an id is its own key, so two such records are never taken for the same one.
    keyOf: (record) => record.periodsId ?? record,
    shows: ({ drawingNumber }) => Boolean(drawingNumber),
  });
  // Names the list on screen by lottery and search: for lottery "X" it is "X/0" at first and "X/1"
  // after one search.
  const shown = `${lotteryCode}/${search.turn}`;
  /** The list that stands away from its top. Another one begins there. */
  const scrolled = useRef<string>(undefined);
  // Further down, new draws would move what is being read.
  useListWatch(async () => scrolled.current === shown || records.refreshQuietly(1));

  return (
    <PageView
      title={`${lotteryName}-${texts.drawLottery2.name}历史`}
      content="normal"
      bottomColor={theme.bg2}
      right={
        <HeaderTextButton
          testID="show-search"
          title="自定义"
          onPress={() => setSearching(!searching)}
        />
      }
    >
      {searching ? (
        <RecordSearch
          filter={draft}
          onChange={setDraft}
          onSearch={() => {
            setSearching(false);
            // The form closes and the draft takes effect together. With the higher `turn`, `shown`
            // no longer equals an old mark in `scrolled`, so the watch refreshes again even if no
            // scroll event has reset it.
            setSearch({ filter: draft, turn: search.turn + 1 });
          }}
        />
      ) : null}
      <PagedList
        testID="records"
        list={records}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => {
          // Stores which list was scrolled and not just that one was. Back at the top the mark is
          // removed and the quiet refresh resumes.
          scrolled.current = nativeEvent.contentOffset.y > 0 ? shown : undefined;
        }}
        keyExtractor={({ periodsNumber }) => periodsNumber}
        renderItem={({ item }) => (
          <RecordRow
            record={item}
            lotteryTypeCode={lotteryTypeCode}
            lotteryCode={lotteryCode}
            unit={texts.allotedName.name}
          />
        )}
        ListHeaderComponent={<VerticalSpacer size={Screen.width(10)} />}
      />
      <View style={[styles.bottom, { backgroundColor: theme.bg2 }]}>
        <LoadingButton
          testID="bet"
          title="立即投注"
          onClick={() => openLottery(lotteryCode, way)}
          textStyle={[styles.buttonText, { color: theme.buttonFrontColor }]}
        />
      </View>
    </PageView>
  );
}

const styles = StyleSheet.create({
  bottom: { padding: Screen.width(20) },
  buttonText: { fontSize: Screen.size(32) },
});
