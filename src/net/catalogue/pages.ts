import {
  code,
  type Fields,
  list,
  number,
  type RecordOf,
  record,
  Shape,
  text,
  wholeList,
} from "@/common/logic/shape";

const counts = { currPage: number, totalPage: number, totalCount: number, pageSize: number };

/** One page of a list. Each operation sends some of the counts. */
export type Page<Row> = RecordOf<typeof counts> & { list: Row[] };
type PageShape<Row, More extends Fields, Absent> = Shape<Page<Row> & RecordOf<More>, Absent>;

/** A page of the entries that fit, and what else comes with it. */
export const pageOf = <Row, More extends Fields>(row: Shape<Row, unknown>, more?: More) =>
  record({ ...counts, ...more, list: list(row).or([]) }) as unknown as PageShape<
    Row,
    More,
    Page<Row> & RecordOf<More>
  >;

/** What a record of the member's own doesn't tell is shown as a dash. */
export const shown = text.or("-");
export const shownAmount = code.or("-");

/** The same, where no entry may be missing. No list is an empty one, unless the count says more. */
export const ownPageOf = <Row, More extends Fields>(row: Shape<Row, unknown>, more?: More) => {
  const page = record({ ...counts, ...more });
  const rows = wholeList(row);
  return new Shape((data) => {
    const read = page.fit(data) as (Page<unknown> & RecordOf<More>) | undefined;
    const held = read?.list ?? (Number(read?.totalCount ?? 0) > 0 ? undefined : []);
    const list = rows.fit(held);
    return read && list && { ...read, list };
  }, undefined) as unknown as PageShape<Row, More, undefined>;
};
