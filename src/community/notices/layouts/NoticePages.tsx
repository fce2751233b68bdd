/*
 * Puts the notices into a sideways carousel with a row of dots beneath. The place lives in the
 * popup: the carousel starts from it and reports each turn, and the new value comes back to colour
 * the dot and to decide which pages hold a web view. A look with a bar drops title and time from
 * the pages and keeps the carousel from going round.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { Carousel } from "@/common/ui/Carousel";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { Notice } from "@/net/catalogue";
import { useConfig } from "@/store/config/read";
import { NoticeBody } from "../NoticeBody";
import type { NoticeLook } from "../NoticeFrame";
import { showsTimes } from "../noticeRules";

/**
 * The single layout extends these, so the popup can hand the same parts to either.
 */
export interface NoticeParts {
  notices: readonly Notice[];
  /** Of the notice in view. */
  place: number;
  setPlace: (place: number) => void;
  look: NoticeLook;
  close: () => void;
}

/**
 * Taken off the carousel's height and given to the dots, so both together fill the frame's
 * content, which clips anything beyond.
 */
const dotsHeight = Screen.width(60);

/** Notices side by side. Where a bar names the one in view, the pages don't. */
export function NoticePages({ notices, place, setPlace, look, close }: NoticeParts) {
  const { showNoticePopupCreatTime } = useConfig("notice_config");
  const withTime = !look.bar && showsTimes(showNoticePopupCreatTime);
  // In layout units, as the carousel needs it. A page of 700 leaves its web view 700 - 2 × 20 =
  // 660.
  const width = Screen.width(look.width);
  const count = notices.length;
  /** Only what is in view or next to it holds a page. */
  const isNear = (other: number) => {
    // Folds an index just past either end back into range: with 5 notices, -1 becomes 4 and 5
    // becomes 0.
    const distance = Math.abs(((other + count) % count) - place);
    // Takes the shorter way round. With 5 notices and place 0, page 4 is min(4, 1) = 1 away and
    // gets its body, while page 2 is min(2, 3) = 2 away and stays empty.
    return Math.min(distance, count - distance) <= 1;
  };
  return (
    <>
      <Carousel
        items={notices}
        width={width}
        height={look.height - dotsHeight}
        start={place}
        goesRound={!look.bar}
        onTurn={setPlace}
        renderMarks={() => null}
        renderItem={(notice, other) => (
          <View testID={other === place ? "notice" : undefined} style={[styles.page, { width }]}>
            {look.bar ? null : (
              <Text numberOfLines={2} style={styles.title}>
                {notice.noticeTitle}
              </Text>
            )}
            <ScrollView style={styles.body} nestedScrollEnabled>
              {isNear(other) ? (
                <NoticeBody notice={notice} close={close} width={width - 2 * inset} />
              ) : null}
            </ScrollView>
            {withTime ? <Text style={styles.time}>{notice.creationTime}</Text> : null}
          </View>
        )}
      />
      <View style={styles.dots}>
        {notices.map((_notice, other) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: one mark for each place
            key={other}
            style={[styles.dot, other === place && { backgroundColor: look.dot ?? "#DB443C" }]}
          />
        ))}
      </View>
    </>
  );
}

/**
 * Serves as the page's padding and is subtracted twice from the body's width; separate values
 * would let the text overflow or fall short.
 */
const inset = Screen.width(20);

/**
 * Title and time take the height they need, and the scrolling body gets what remains of the page.
 */
const styles = StyleSheet.create({
  page: { height: "100%", paddingHorizontal: inset },
  title: {
    color: "#333",
    fontSize: Screen.size(30),
    lineHeight: Screen.size(42),
    paddingVertical: Screen.width(18),
    textAlign: "center",
  },
  body: { flex: 1, marginTop: Screen.width(10) },
  time: {
    paddingVertical: Screen.width(8),
    color: quietText,
    fontSize: Screen.size(28),
    textAlign: "right",
  },
  dots: {
    height: dotsHeight,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    columnGap: Screen.width(14),
  },
  dot: {
    width: Screen.width(16),
    height: Screen.width(16),
    borderRadius: Screen.width(8),
    backgroundColor: "#DDDED6",
  },
});
