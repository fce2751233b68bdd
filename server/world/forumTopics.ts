/** What stands in the forum when the server opens. */

export const forumAreas = [
  { areaId: 11, areaName: "综合讨论" },
  { areaId: 12, areaName: "走势统计" },
  { areaId: 13, areaName: "新手问答" },
];

/**
 * A post as the seed tells it. Forum.begin() turns it into a stored one that is approved from the
 * start, so these texts never wait for the staff.
 */
export interface Topic {
  /**
   * Must be the account of an existing member, otherwise the whole topic is skipped.
   */
  account: string;
  lotteryCode: string;
  /**
   * One of the ids in `forumAreas`. The seed goes through publish(), which takes the number as it
   * is, while save() compares it with that list.
   */
  areaId: number;
  title: string;
  /** Paragraphs; one that names a picture shows it. */
  lines: string[];
  /**
   * Counted back from the start of the server, and fractions are allowed: 0.3 is 18 minutes. It
   * also sets how far apart the comments lie.
   */
  hoursAgo: number;
  /**
   * This and the flags below are either 1 or left out; publish() fills in 0 for what is missing.
   */
  type?: 1;
  isTop?: 1;
  isHot?: 1;
  isEssence?: 1;
  isCommentShow?: 1;
  /**
   * In order of time, since the place in the list decides when a comment was made. Accounts that
   * are not found drop the comment with its replies, or just the one reply.
   */
  comments?: [account: string, content: string, replies?: [account: string, content: string][]][];
}

/**
 * The leading slash matters: it is how Forum.begin() tells a picture from a paragraph of text.
 */
const chart = (code: string) => `/charts/colorful/${code}/HKLHC/latest.png`;

/**
 * The lottery is added in `topics`. The order counts, because ids are given along it and views and
 * likes are derived from the ids; a topic put in the middle changes those of the later ones.
 */
const hongKong: Omit<Topic, "lotteryCode">[] = [
  {
    account: "agent66",
    areaId: 11,
    title: "论坛发帖须知：友善交流，不留联系方式",
    lines: [
      "欢迎来到论坛。发帖和评论经审核后公开，请勿发布联系方式、代投或收费信息。",
      "开奖结果每一期都是独立的，过去的统计不能预测下一期。请量力而行。",
    ],
    hoursAgo: 400,
    isTop: 1,
    isEssence: 1,
    comments: [
      ["sunny08", "支持，论坛清净最重要。"],
      ["lotus19", "请问图片可以发几张？", [["agent66", "没有张数限制，单张不超过15MB。"]]],
    ],
  },
  {
    account: "river21",
    areaId: 12,
    title: "近三十期波色统计，自己整理的一张表",
    lines: [
      "把最近三十期的特码按波色数了一遍，红波十一期，蓝波十期，绿波九期，差别不大。",
      chart("wave"),
      "只是记录，不构成任何建议。",
    ],
    hoursAgo: 0.3,
    isHot: 1,
    comments: [
      [
        "panda66",
        "整理得很清楚，能不能把上个月的也发一下？",
        [
          ["river21", "周末补上。"],
          ["cloud_88", "同求，谢谢楼主。"],
        ],
      ],
      ["jasmine1", "三十期的样本还是太少了，三波接近很正常。"],
      ["tiger520", "表格一目了然，收藏了。"],
      ["willow12", "请问是从哪一期开始算的？"],
    ],
  },
  {
    account: "panda66",
    areaId: 13,
    title: "特码和正码有什么区别？",
    lines: ["刚开始接触六合彩，分不清特码和正码，开奖的时候七个号码是按顺序看吗？"],
    hoursAgo: 2,
    comments: [
      ["maple23", "前六个是正码，最后一个是特码，开奖页面里加号后面那个就是。"],
      ["coral55", "玩法说明里写得很详细，可以先看一遍。"],
    ],
  },
  {
    account: "jasmine1",
    areaId: 12,
    title: "今年生肖对照表，打印出来贴墙上用",
    lines: ["新年以后号码对应的生肖会变，这张是今年的。", chart("zodiac"), "有错请指出。"],
    hoursAgo: 5,
    isEssence: 1,
    comments: [["ocean360", "正好需要，谢谢分享。"]],
  },
  {
    account: "sunny08",
    areaId: 11,
    title: "给自己定了一个每月上限，坚持半年了",
    lines: [
      "每个月固定拿出一百块当娱乐，用完就停，不追。半年下来心态好了很多。",
      "大家有没有类似的办法？",
    ],
    hoursAgo: 8,
    isHot: 1,
    isCommentShow: 1,
    comments: [
      ["honey99", "这个习惯值得学习。"],
      ["cedar18", "我是把提醒写在手机桌面上，看到就会停一下。"],
    ],
  },
  {
    account: "cloud_88",
    areaId: 12,
    title: "特码大小单双，最近二十期手工记录",
    lines: ["大十一期，小九期；单九期，双十一期。连续出现同一边的最长是四期。"],
    hoursAgo: 20,
  },
  {
    account: "maple23",
    areaId: 13,
    title: "开奖时间是几点？错过了在哪里看结果",
    lines: ["晚上经常加班赶不上，想知道开奖后在哪里可以补看。"],
    hoursAgo: 26,
    comments: [["river21", "首页点开奖，选香港六合彩，往期都在里面。"]],
  },
  {
    account: "swift45",
    areaId: 11,
    title: "大家平时是看开奖直播，还是第二天再查？",
    lines: ["我以前一定要守着看，现在都是第二天早上顺手看一眼。"],
    hoursAgo: 49,
  },
  {
    account: "peach168",
    areaId: 12,
    title: "尾数出现次数，一年的数据都在这里",
    lines: ["从年初统计到现在，零到九尾的次数相差不超过八次，越到后面越平均。", chart("recent")],
    hoursAgo: 75,
    isEssence: 1,
  },
  {
    account: "ruby888",
    areaId: 13,
    title: "五行是怎么对应号码的？",
    lines: ["图上写着金木水火土，完全看不懂，求解释。"],
    hoursAgo: 120,
  },
  {
    account: "demo88",
    areaId: 11,
    title: "新人报到，请多关照",
    lines: ["注册有一阵子了，第一次发帖，和大家打个招呼。"],
    hoursAgo: 170,
    comments: [["sunny08", "欢迎欢迎！"]],
  },
  {
    account: "orchid33",
    areaId: 12,
    title: "正码总和的分布，中间多两头少",
    lines: ["统计了一百期，总和落在一百五十上下的最多，和书上说的一样。"],
    hoursAgo: 260,
  },
];

/**
 * Each title becomes a whole post, 60 hours older than the one before: 12, 72, 132 and so on up to
 * 312 hours.
 */
const headlines: Omit<Topic, "lotteryCode">[] = [
  "本周开奖时间安排",
  "图库新增生肖对照大字版",
  "论坛版规更新说明",
  "如何查看历史开奖记录",
  "打赏功能使用说明",
  "审核时间说明",
].map((title, place) => ({
  account: "agent66",
  areaId: 11,
  title,
  lines: [`${title}：请以平台公告为准，如有疑问请联系在线客服。`],
  hoursAgo: 12 + place * 60,
  type: 1,
}));

/**
 * chart() builds its path for HKLHC, so the entry with a picture swaps that code for AMLHC.
 */
const macau: Omit<Topic, "lotteryCode">[] = [
  {
    account: "lotus19",
    areaId: 11,
    title: "澳门这边的帖子好少，我来开个头",
    lines: ["每天一期，节奏和香港不一样，欢迎一起记录。"],
    hoursAgo: 3,
  },
  {
    account: "amber21",
    areaId: 12,
    title: "最近十期开奖号码汇总",
    lines: ["整理了最近十期，方便没时间翻记录的朋友。", chart("recent").replace("HKLHC", "AMLHC")],
    hoursAgo: 30,
    isHot: 1,
  },
];

/**
 * The first entry is both a headline and kept at the top, so listed() puts it ahead of the second
 * although it is 39 hours older.
 */
const everyMinute: Omit<Topic, "lotteryCode">[] = [
  {
    account: "agent66",
    areaId: 11,
    title: "一分六合彩开奖时间说明",
    lines: ["全天每分钟一期，开奖前五秒停止投注。"],
    hoursAgo: 40,
    type: 1,
    isTop: 1,
  },
  {
    account: "river21",
    areaId: 12,
    title: "一分钟一期，盯久了眼睛会累",
    lines: ["给自己定个闹钟，到点就休息。"],
    hoursAgo: 1,
  },
];

/**
 * Each group gets its lottery code here, on copies of its entries. The groups follow one another,
 * so the HKLHC posts receive the lowest ids.
 */
export const topics: Topic[] = [
  ...[...hongKong, ...headlines].map((topic) => ({ ...topic, lotteryCode: "HKLHC" })),
  ...macau.map((topic) => ({ ...topic, lotteryCode: "AMLHC" })),
  ...everyMinute.map((topic) => ({ ...topic, lotteryCode: "FFLHC" })),
];
