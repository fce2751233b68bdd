/*
 * Turns the operator's recommendations into places and lays these out in rows, either all at once
 * or on pages in a carousel. A place that is an object becomes a cell, a "waiting" one an empty
 * box in the cell's style, and any other an empty spot that still keeps its width. Paging needs
 * both perPage and rowHeight, because the carousel is given a fixed height. Looks that the grid
 * doesn't use itself are handed on to each cell.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Carousel } from "@/common/ui/Carousel";
import { Screen } from "@/common/ui/Screen";
import type { RecommendItem } from "@/store/config/types";
import { RecommendCell, type RecommendLook } from "./RecommendCell";
import type { GoneRule } from "./recommend";
import { useRecommendPlaces } from "./useRecommendPlaces";

/** Recommendations side by side, or on pages that the member turns. Sizes are design units. */
export interface RecommendGridLook extends RecommendLook {
  /**
   * Each place is 100 / columns percent wide: 25% with the default of 4.
   */
  columns?: number;
  /** Of a row; as high as its recommendations without one. */
  rowHeight?: number;
  /**
   * What becomes of recommendations whose target is gone; leavesGaps where nothing is given.
   */
  gone?: GoneRule;
  /** How many stand on a page. The row needs a height then. */
  perPage?: number;
  /** Of the mark for the page in view. */
  pageMark?: string;
  containerStyles?: StyleProp<ViewStyle>;
}

const leavesGaps: GoneRule = { lottery: "gap", dsf: "gap" };

export function RecommendGrid({
  items,
  columns = 4,
  rowHeight,
  gone = leavesGaps,
  perPage,
  pageMark,
  containerStyles,
  ...look
}: RecommendGridLook & { items: readonly RecommendItem[] }) {
  // This hook has to run before the early return below, so that the order of hooks stays the same
  // when the list becomes empty.
  const places = useRecommendPlaces(gone)(items);
  if (places.length === 0) return null;

  // Stays undefined without a rowHeight, which also switches paging off.
  const height = rowHeight && Screen.width(rowHeight);
  // Without `to` the slice runs to the end. The last page may ask for more places than there are;
  // slice just stops.
  const grid = (from: number, to?: number) => (
    <View style={styles.grid}>
      {places.slice(from, to).map((place, at) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a recommendation is known by its place
          key={at}
          style={[
            styles.cell,
            { width: `${100 / columns}%` },
            height ? { height, minHeight: height } : null,
          ]}
        >
          {typeof place === "object" ? <RecommendCell shown={place} look={look} /> : null}
          {place === "waiting" ? <View style={[look.cell, styles.fill]} /> : null}
        </View>
      ))}
    </View>
  );
  if (!perPage || !height) {
    return (
      <View testID="recommended" style={containerStyles}>
        {grid(0)}
      </View>
    );
  }
  const pages = Array.from({ length: Math.ceil(places.length / perPage) }, (_, page) => page);
  // Rows of the fullest page, so that all pages are equally high. With 10 places, 8 per page and 4
  // columns there are 2 pages of 2 rows; with 3 places one row is enough.
  const rows = Math.ceil(Math.min(places.length, perPage) / columns);
  // A width in containerStyles must be a number here: a percentage would become NaN in
  // Number(width) below. Without one, the full 750 units are used.
  const { width = Screen.width(750) } = StyleSheet.flatten(containerStyles) ?? {};
  return (
    <View testID="recommended" style={containerStyles}>
      <Carousel
        // Other pages begin anew.
        key={pages.length}
        items={pages}
        width={Number(width)}
        height={rows * height + (pages.length > 1 ? marksHeight : 0)}
        goesRound={false}
        renderItem={(page) => (
          <View style={{ width }}>{grid(page * perPage, (page + 1) * perPage)}</View>
        )}
        renderMarks={(current) => (
          <View style={styles.marks}>
            {pages.map((page) => (
              <View
                key={page}
                style={[styles.mark, page === current && { backgroundColor: pageMark ?? "#999" }]}
              />
            ))}
          </View>
        )}
      />
    </View>
  );
}

/**
 * Room under the rows for the marks, added only when there is more than one page.
 */
const marksHeight = Screen.width(40);

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap" },
  cell: { minHeight: Screen.width(196), padding: Screen.width(4) },
  fill: { flex: 1 },
  marks: {
    position: "absolute",
    bottom: Screen.width(12),
    alignSelf: "center",
    flexDirection: "row",
    columnGap: Screen.width(12),
    pointerEvents: "none",
  },
  mark: {
    width: Screen.width(12),
    height: Screen.width(12),
    borderRadius: Screen.width(6),
    backgroundColor: "#ddd",
  },
});
