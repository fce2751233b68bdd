/** A step of a lesson: its picture under "/app/help/usdt/", and what to do. */
export interface Slide {
  /**
   * File name with its extension. Some lessons share pictures, so it doesn't identify a slide
   * across lessons.
   */
  picture: string;
  /**
   * Already begins with the number of the step.
   */
  text: string;
}

interface Lesson {
  title: string;
  slides: readonly Slide[];
}

/**
 * The characters for one to ten, at indexes 0 to 9.
 */
const ordinals = "一二三四五六七八九十".split("");
/**
 * Takes a place counted from 0: 0 gives 一, 9 gives 十, and 16 gives 十 followed by the character at
 * index 6, 十七. This way of writing numbers holds up to nineteen steps; the longest lesson here has
 * seventeen.
 */
const ordinal = (place: number): string =>
  place < 10 ? (ordinals[place] ?? "") : `十${ordinals[place - 10]}`;

/**
 * Builds a lesson from short pairs, adding the file extension and the number of each step. The
 * number comes from the position in the list, so steps can be moved or inserted without touching
 * their texts: the second pair of a lesson becomes 第二步.
 */
const lesson = (title: string, steps: readonly (readonly [picture: string, text: string])[]) => ({
  title,
  slides: steps.map(([picture, text], place) => ({
    picture: `${picture}.jpg`,
    text: `第${ordinal(place)}步：${text}`,
  })),
});

/** From the first coin to the first withdrawal. */
export const usdtLessons: readonly Lesson[] = [
  lesson("安装注册", [
    ["A1.77dec683", "在交易所官网下载并安装手机应用"],
    ["A2.8a2e3c77", "打开应用，选择用手机号码注册"],
    ["A3.43a5c3ad", "填写短信验证码，设置密码，完成注册"],
  ]),
  lesson("如何购买", [
    ["B1.a7088096", "登录后进入“法币交易”"],
    ["B3.abe2823d", "选择USDT，填写要购买的金额"],
    ["A3.43a5c3ad", "按提示验证手机号码"],
    ["B4.68f2dbcb", "用银行转账向卖家付款，并点击“我已付款”，等待对方放币"],
  ]),
  lesson("快速划转", [
    ["C1.a5725be1", "在“资产”中打开法币账户，点击“划转”"],
    ["C2.ab27102a", "选择USDT，从法币账户划转到币币账户"],
  ]),
  lesson("提币方式", [
    ["D1.09d20863", "在币币账户中选择USDT，点击“提币”"],
    ["D2.23aa9a0d", "选择与本站收币地址相同的链名称"],
    ["D3.faf8bd49", "粘贴本站的收币地址，或扫描收币二维码，填写数量"],
    ["D4.b7589cd8", "填写短信验证码，确认提币"],
  ]),
  lesson("汇款提交", [
    ["D1.09d20863", "在交易所的“财务记录”中找到这笔提币"],
    ["D2.23aa9a0d", "打开详情，查看数量和区块链交易ID"],
    ["D3.faf8bd49", "回到本站，提交转账数量和交易ID的后六位"],
  ]),
  lesson("提款流程", [
    ["F1.def944c2", "下载并安装imToken钱包"],
    ["F2.87811f1c", "打开钱包，选择“创建身份”"],
    ["F3.b991866c", "填写名称，设置钱包密码"],
    ["F4.898779c9", "选择备份助记词"],
    ["F5.016ba778", "把助记词按顺序抄在纸上，不要截图，也不要告诉任何人"],
    ["F6.f2f5ac13", "按顺序点选助记词，完成备份"],
    ["F7.93718039", "在钱包中添加USDT"],
    ["F8.db0a11b5", "点击“收款”，复制您的USDT地址"],
    ["F9.c8b7674d", "在本站的提现方式中选择USDT，粘贴地址完成绑定"],
    ["F10.f5b7be9d", "进入提现页面，选择USDT提现"],
    ["F11.36736426", "填写提现金额和交易密码，提交申请"],
    ["F12.f3081bea", "等待审核，USDT到账后可以在钱包中看到"],
    ["F13.52671062", "打开交易所，点击“充币”，复制充币地址"],
    ["F14.72b029fd", "回到钱包，点击“转账”，粘贴充币地址"],
    ["F15.2d40436d", "填写数量，确认转账"],
    ["F16.a8beb0f7", "到账后，把USDT划转到法币账户"],
    ["F17.0d559812", "在“法币交易”中卖出USDT，收到人民币后再确认放币"],
  ]),
];
