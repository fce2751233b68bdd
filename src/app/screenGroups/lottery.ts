export { LotteryOrderList } from "@/lottery/betting/basket/LotteryOrderList";
export { LotteryOrderSuccess } from "@/lottery/betting/basket/LotteryOrderSuccess";
export { Changlong } from "@/lottery/betting/changlong/Changlong";
export { LotteryOrderChase } from "@/lottery/betting/chase/LotteryOrderChase";
export { LotteryPurchase } from "@/lottery/betting/screen/LotteryPurchase";
export { LotteryHall } from "@/lottery/hall/LotteryHall";
export { OpenRecords } from "@/lottery/results/OpenRecords";
