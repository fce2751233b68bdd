export {
  RuleGuide as PlaywaySSC,
  RuleGuide as PlaywayCreditSSC,
  RuleGuide as PlaywayK3,
  RuleGuide as PlaywayCreditK3,
  RuleGuide as PlaywayPK10,
  RuleGuide as PlaywayCreditPK10,
  RuleGuide as Playway11X5,
  RuleGuide as PlaywayCredit11X5,
  RuleGuide as PlaywayLHC,
  RuleGuide as PlaywayCreditLHC,
  RuleGuide as PlaywayLSC,
  RuleGuide as PlaywayCreditLSC,
  RuleGuide as PlaywayPCDD,
  RuleGuide as PlaywayCreditPCDD,
  RuleGuide as PlaywayPL3,
  RuleGuide as PlaywayCreditPL3,
  RuleGuide as Playway3D,
  RuleGuide as PlaywayCredit3D,
  RuleGuide as PlaywaySSQ,
  RuleGuide as PlaywayCreditSSQ,
  RuleGuide as PlaywayDLT,
  RuleGuide as PlaywayCreditDLT,
  RuleGuide as PlaywayZHISHU,
  RuleGuide as PlaywayCreditZHISHU,
} from "@/lottery/guides/RuleGuide";
export { LotteryHall } from "@/lottery/hall/LotteryHall";
export { LotteryMiddlePage } from "@/lottery/hall/LotteryMiddlePage";
export { LotteryOrderList } from "@/lottery/official/basket/LotteryOrderList";
export { LotteryOrderSuccess } from "@/lottery/official/basket/LotteryOrderSuccess";
export { Changlong } from "@/lottery/official/changlong/Changlong";
export { LotteryOrderChase } from "@/lottery/official/chase/LotteryOrderChase";
export { Openlobby } from "@/lottery/results/Openlobby";
export { OpenRecords } from "@/lottery/results/OpenRecords";
export { BetrebaloingCarDf } from "@/lottery/skins/veloqu/basket/BetrebaloingCarDf";
export { Trend } from "@/lottery/trends/Trend";
export { LotteryCredit, LotteryPurchase } from "../betScreens";
