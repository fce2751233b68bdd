import { number } from "@/common/logic/shape";
import type { TipPage } from "@/net/catalogue";

/** How many tips there are: the platform counts them under one of three names, also as text. */
export const tipTotal = (page: TipPage | undefined): number | undefined =>
  number.fit(page?.totalCount) ?? number.fit(page?.total) ?? number.fit(page?.count);

/** The same for a counter: without a total, there are as many as the list holds. */
export const tipCount = (page: TipPage | undefined): number =>
  tipTotal(page) ?? page?.list?.length ?? 0;
