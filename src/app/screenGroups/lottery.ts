export { LotteryHall } from "@/lottery/hall/LotteryHall";
export { LotteryOrderList } from "@/lottery/official/basket/LotteryOrderList";
export { LotteryOrderSuccess } from "@/lottery/official/basket/LotteryOrderSuccess";
export { Changlong } from "@/lottery/official/changlong/Changlong";
export { LotteryOrderChase } from "@/lottery/official/chase/LotteryOrderChase";
export { LotteryPurchase } from "@/lottery/official/screen/LotteryPurchase";
export { OpenRecords } from "@/lottery/results/OpenRecords";
