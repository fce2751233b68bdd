/*
 * Gives the app's features, columns and units their standard words and reads an operator's
 * replacements, one key at a time. Most keys go through `named`, which falls back to the standard
 * word of that key alone. The words for big, small, odd and even go through `k3Word`, which keeps
 * an unreadable entry apart from one that was not sent.
 */
import { record, Shape, text } from "@/common/logic/shape";

/**
 * The standard belongs to this key only: `drawLottery` and `drawLottery2` both start as 开奖, yet
 * renaming one leaves the other.
 */
const named = (standard: string) => record({ name: text.or(standard) });

/**
 * Falls back to an empty name, not a standard one, so that `k3Word` can pass the failure on. With
 * `named("大")` a `k3DA` of `{ name: 5 }` would read as 大 and could stand beside an operator's own
 * word for small.
 */
const anyName = record({ name: text.or("") });
/**
 * The five words of big, small, odd and even hold together: where one is set, but can't be read, it is
 * empty, and `readK3Words` then takes the built-in ones for all.
 */
const k3Word = (standard: string) =>
  new Shape((value) => (value === undefined ? undefined : (anyName.fit(value) ?? { name: "" })), {
    name: standard,
  });

/** Names of features, columns and units; operators rename them key by key. */
export const texts = record({
  wallet: named("充值"),
  withdrawal: named("提现"),
  transfer: named("额度转换"),
  balanceIncome: named("余额生金"),
  yeb: named("储蓄钱包"),
  bettingplatform: named("投注记录"),
  rechargeWithdrawalRecord: named("充提记录"),
  billChangeRecord: named("账变记录"),
  personalReport: named("个人报表"),
  integralExchange: named("积分兑换"),
  redbag: named("红包"),
  checkRegister: named("签到"),
  activity: named("活动办理"),
  memberActivity: named("活动大厅"),
  PrizeWheel: named("大转盘"),
  userManage: named("用户管理"),
  openingAccountCenter: named("开户中心"),
  proxyCommission: named("代理佣金"),
  teamReport: named("团队报表"),
  clearStorage: named("清除缓存"),
  feedback: named("意见反馈"),
  safeCenter: named("安全中心"),
  preferential: named("优惠活动"),
  kefu: named("在线客服"),
  messageCenter: named("消息中心"),
  walletCourse: named("如何充值"),
  withdrawalCourse: named("如何提款"),
  transferCourse: named("如何转账"),
  lotteryBetHelp: named("购彩助手"),
  walletRechargeButton: named("立即充值"),
  vmoreGame: named("更多游戏"),
  vmoreGame2: named("更多游戏玩法"),
  herolistRtext1: named("喜中"),
  gameRules: named("游戏规则"),
  lottery: named("彩票"),
  lotteryGame: named("彩票游戏"),
  lotteryGameOrder: named("彩票注单"),
  bets: named("投注"),
  drawLottery: named("开奖"),
  drawLottery2: named("开奖"),
  drawLotteryIng: named("开奖中"),
  drawLotteryNumber: named("开奖号码"),
  drawLotteryTime: named("开奖时间"),
  lotteryOrder: named("注单"),
  lotteryTypes: named("彩种"),
  bonus: named("奖金"),
  winPrize: named("中奖"),
  periods: named("期数"),
  allotedName: named("期"),
  betsTotal: named("注数"),
  betsUnit: named("注"),
  orderRollBack: named("派彩回滚"),
  lotteryPlayway: named("玩法"),
  guan: named("(官)"),
  xin: named("(信)"),
  buyLottery: named("购彩"),
  amount: named("金额"),
  amountUnit: named("元"),
  k3DA: k3Word("大"),
  k3XIAO: k3Word("小"),
  k3DAN: k3Word("单"),
  k3SHUANG: k3Word("双"),
  k3DXDSPickerTitle: k3Word("大小单双"),
  backBetLotteryBasket: named("返回购彩篮"),
  withdrawalTips: named("正在排队，等待客服进行确认"),
});
