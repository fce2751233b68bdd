/*
 * Shows the member's sign-in statistics and, under them, a paged list of the days signed. The page
 * number is the only thing the user changes here: it goes into the request, and the answer brings
 * the rows and the number of pages. That number is copied into state of its own, and together with
 * the page it decides which arrows work. Statistics come from the caller and are not loaded here.
 */
import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Format } from "@/common/logic/dates";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { ApigetMemberSignInRecord, type SignIn, type SignInStatistics } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import type { SignInLook } from "./looks";

/**
 * The order here is the order on the screen. A field is the key into the statistics and also the
 * React key and testID, so it may stand only once in a list. "three" leaves out the count of this
 * month.
 */
const figures: Record<SignInLook["figures"], [title: string, field: keyof SignInStatistics][]> = {
  four: [
    ["连续签到", "signCountContinuous"],
    ["本月签到", "signCountOfThisMonth"],
    ["总共签到数", "totalSignCount"],
    ["累计签到奖励", "totalAward"],
  ],
  three: [
    ["连续签到", "signCountContinuous"],
    ["总共签到数", "totalSignCount"],
    ["累计签到奖励", "totalAward"],
  ],
};

interface SignInRecordsProps {
  shown: SignInLook["figures"];
  statistics: SignInStatistics;
  /** The list ends with this day. */
  until: Date;
  onClose: () => void;
}

/** What the member has signed so far, ten days a page. */
export function SignInRecords({ shown, statistics, until, onClose }: SignInRecordsProps) {
  const [page, setPage] = useState(1);
  // Below every real page number, so the forward arrow stays off until the first answer: 1 < -1 is
  // false.
  const [pages, setPages] = useState(-1);
  const records = usePage({
    question: page,
    // The range starts at a fixed early day and ends with the last second of the day given: for 5
    // March 2024 endDate is "2024-03-05 23:59:59".
    load: async () =>
      dataOf(
        await ApigetMemberSignInRecord({
          ...{ limit: 10, page, startDate: "2000-01-01 00:00:00" },
          endDate: `${Format(until, "yyyy-MM-dd")} 23:59:59`,
        }),
      ),
  });
  const counted = records.data?.totalPage;
  // Set while rendering, so React renders again at once with the new count; the comparison keeps
  // that from going round forever. An undefined count leaves the last known one standing, so the
  // pager does not lose it while there is no data.
  if (counted !== undefined && counted !== pages) setPages(counted);

  // Takes the target page as it is, without checking it; isActive is what keeps the page in range.
  // On page 3 of 3 the forward arrow is disabled, as 3 < 3 is false, and the one back leads to 2.
  const turn = (name: string, testID: string, to: number, isActive: boolean) => (
    <TouchableOpacity
      testID={testID}
      hitSlop={10}
      disabled={!isActive}
      style={!isActive && styles.inactive}
      onPress={() => setPage(to)}
    >
      <Icon name={name} size={Screen.width(36)} color="#333" />
    </TouchableOpacity>
  );
  return (
    <View testID="sign-ins" style={styles.box}>
      <TouchableOpacity testID="close-sign-ins" hitSlop={10} style={styles.close} onPress={onClose}>
        <Icon name="close" size={Screen.width(44)} color="#999" />
      </TouchableOpacity>
      <View style={styles.figures}>
        {figures[shown].map(([title, field]) => (
          <View key={field} style={shown === "four" ? styles.half : styles.third}>
            <Text style={styles.figureTitle}>{title}</Text>
            <Text testID={field} style={styles.figure}>
              {statistics[field] ?? 0}
            </Text>
          </View>
        ))}
      </View>
      <View style={[styles.row, styles.head]}>
        <Text style={[styles.text, styles.date]}>签到日期</Text>
        <Text style={[styles.text, styles.amount]}>奖励</Text>
      </View>
      <View style={styles.list}>
        <Rows records={records} />
      </View>
      <View style={styles.pager}>
        {turn("chevron-back", "sign-ins-before", page - 1, page > 1)}
        <Text testID="sign-ins-page" style={styles.text}>
          <Text style={styles.page}>{page}</Text>/{pages}
        </Text>
        {turn("chevron-forward", "sign-ins-after", page + 1, page < pages)}
      </View>
    </View>
  );
}

interface RowsProps {
  records: {
    pageState: 1 | 2 | 3;
    data?: { list: SignIn[] };
    retry: () => void;
  };
}

/**
 * Looks at pageState before the data: 1 gives the loading note, 3 a note that loads again when
 * touched, and only after that is the list read. A missing list and an empty one both read as no
 * data.
 */
function Rows({ records: { pageState, data, retry } }: RowsProps) {
  if (pageState === 1) return <Text style={styles.note}>加载中...</Text>;
  if (pageState === 3) {
    return (
      <Text testID="retry-sign-ins" style={styles.note} onPress={retry}>
        加载失败 点击重试！
      </Text>
    );
  }
  if (!data?.list?.length) return <Text style={styles.note}>暂无数据</Text>;
  return data.list.map(({ signDate, signAmount }, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the page shows them as they come
    <View key={place} testID="sign-in-record" style={styles.row}>
      <Text style={[styles.text, styles.date]}>{signDate}</Text>
      <Text style={[styles.text, styles.amount]}>{signAmount}</Text>
    </View>
  ));
}

/**
 * Shared by the rows and the minimum height of the list, which is ten rows because a request asks
 * for at most 10 records. Change that limit and the factor below has to follow.
 */
const rowHeight = Screen.width(60);
const styles = StyleSheet.create({
  box: {
    width: Screen.width(650),
    padding: Screen.width(30),
    borderRadius: Screen.width(20),
    backgroundColor: "#fff",
  },
  close: { alignSelf: "flex-end" },
  figures: { flexDirection: "row", flexWrap: "wrap", paddingVertical: Screen.width(20) },
  half: { width: "50%", paddingVertical: Screen.width(12), alignItems: "center" },
  third: { width: `${100 / 3}%`, alignItems: "center" },
  figureTitle: { color: quietText, fontSize: Screen.size(26) },
  figure: {
    marginTop: Screen.width(8),
    color: "#11b682",
    fontSize: Screen.size(36),
    fontWeight: "bold",
  },
  row: { height: rowHeight, flexDirection: "row", alignItems: "center" },
  head: { borderRadius: Screen.width(8), backgroundColor: "#f5f5f5" },
  date: { width: "70%" },
  amount: { width: "30%" },
  text: { color: "#333", fontSize: Screen.size(26), textAlign: "center" },
  // As high as a full page, so that the pager stays where it is.
  list: { minHeight: rowHeight * 10 },
  note: {
    paddingVertical: Screen.width(80),
    color: quietText,
    fontSize: Screen.size(28),
    textAlign: "center",
  },
  pager: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
    columnGap: Screen.width(16),
    paddingTop: Screen.width(16),
  },
  page: { color: "#e6472b" },
  inactive: { opacity: 0.3 },
});
