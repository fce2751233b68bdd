import { number } from "@/common/logic/shape";
import type { TipPage } from "@/net/catalogue";

/** How many tips there are: the platform counts them under one of three names, also as text. */
export const tipCount = (page: TipPage | undefined): number | undefined =>
  number.fit(page?.totalCount) ?? number.fit(page?.total) ?? number.fit(page?.count);
