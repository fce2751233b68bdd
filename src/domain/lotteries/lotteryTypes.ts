/**
 * The lottery types the app knows, in the order in which lists offer them. A new one begins with a
 * line here: `npm test types` then names what else it needs, from its plays to the practice server.
 */
export const lotteryTypeRoutes = [
  { title: "全部彩种", key: "all" },
  { title: "时时彩", key: "SSC" },
  { title: "快三", key: "K3" },
  { title: "六合彩", key: "LHC" },
  { title: "六十彩", key: "LSC" },
  { title: "PK拾", key: "PK10" },
  { title: "11选5", key: "11X5" },
  { title: "PC蛋蛋", key: "PCDD" },
  { title: "排列三", key: "PL3" },
  { title: "3D", key: "3D" },
  { title: "指数", key: "ZHISHU" },
  { title: "双色球", key: "SSQ" },
  { title: "大乐透", key: "DLT" },
] as const;

/** "all" stands for every type. */
export type LotteryTypeKey = (typeof lotteryTypeRoutes)[number]["key"];

/** The `lotteryTypeCode` of a lottery record. */
export type LotteryTypeCode = Exclude<LotteryTypeKey, "all">;
