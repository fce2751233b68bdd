/**
 * Lists the OKPAY lessons as plain data, in a fixed order, each with its written steps and the
 * folder of its screenshots.
 */
interface Lesson {
  title: string;
  steps: readonly string[];
  /** Of its screenshots, under "/pay_icon/okpay/". */
  folder: string;
}

/**
 * The ordinals are written into the steps by hand, so a step put in between means renumbering
 * those after it.
 */
export const okpayLessons: readonly Lesson[] = [
  {
    title: "实名认证",
    steps: ["第一步：点击用户中心", "第二步：完善信息"],
    folder: "auth",
  },
  { title: "收付款", steps: ["第一步：添加收付款", "第二步：完善信息"], folder: "cash" },
  {
    title: "卖币教程",
    steps: ["第一步：首页-卖币", "第二步：输入数量", "第三步：确认订单"],
    folder: "sale",
  },
  {
    title: "买币教程",
    steps: [
      "第一步：首页-买币",
      "第二步：选择订单",
      "第三步：购买数量",
      "第四步：创建订单",
      "第五步：转账成功",
    ],
    folder: "buy",
  },
  {
    title: "充值教程",
    steps: ["第一步：选择OKPAY钱包充值，填充值金额", "第二步：打开OKPAY", "第三步：确认支付"],
    folder: "charge",
  },
  {
    title: "提币教程",
    steps: [
      "第一步：选择OKPAY钱包提现",
      "第二步：复制OKPAY钱包地址",
      "第三步：粘贴OKPAY钱包地址，添加钱包",
      "第四步：输入提现金额，提交申请",
    ],
    folder: "withdraw",
  },
];
