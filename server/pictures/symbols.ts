/** Line drawings on a 24 × 24 field. */
const symbols = {
  home: "M4 11 12 4l8 7M6 10v9h12v-9M10 19v-5h4v5",
  user: "M12 12a4 4 0 1 0 0-8 4 4 0 0 0 0 8ZM4.5 20c.8-4 3.7-5.5 7.5-5.5s6.7 1.5 7.5 5.5",
  wallet: "M4 7h14a2 2 0 0 1 2 2v9H4ZM4 7l11-3v3M15 12.5h5",
  list: "M6 4h12v16H6ZM9 8.5h6M9 12h6M9 15.5h4",
  gift: "M4 9h16v4H4ZM5.5 13v7h13v-7M12 9v11M12 9C9 9 7 7.5 8.5 5.5S12 6 12 9c0-3 2-5.5 3.5-3.5S15 9 12 9",
  service: "M5 14v-2a7 7 0 0 1 14 0v2M5 13h2.5v5H5ZM16.5 13H19v5h-2.5ZM18 18c0 2-2 2.5-4.5 2.5",
  ticket: "M4 7h16v3a2 2 0 0 0 0 4v3H4v-3a2 2 0 0 0 0-4ZM14 7v10",
  trophy: "M8 4h8v6a4 4 0 0 1-8 0ZM8 6H5c0 3 1 4 3 4M16 6h3c0 3-1 4-3 4M12 14v4M8.5 20h7",
  chart: "M4 4v16h16M7 15l4-5 3 3 5-7",
  cards: "M5 7l8-2 3 12-8 2ZM14 6h5v12h-3",
  fish: "M3 12c3-5 9-6 13-2l4-3v10l-4-3c-4 4-10 3-13-2ZM8 11h.1",
  ball: "M12 4a8 8 0 1 0 0 16 8 8 0 0 0 0-16ZM12 8.5l3.5 2.5-1.3 4H9.8L8.5 11ZM12 4v4.5M4.5 10l4 1M19.5 10l-4 1M7.5 18.5l2.3-3.5M16.5 18.5 14.2 15",
  game: "M7 8h10a4 4 0 0 1 4 5l-1 4-4-2H8l-4 2-1-4a4 4 0 0 1 4-5ZM8 10.5v3M6.5 12h3M15.5 12h.1M17.5 11h.1",
  live: "M4 6h16v10H4ZM9 20h6M12 16v4M10.5 9v4l3.5-2Z",
  message: "M4 5h16v11H10l-4 4v-4H4ZM8 9h8M8 12h5",
  calendar: "M5 6h14v14H5ZM5 10h14M9 4v4M15 4v4M9.5 15l2 2 3.5-4",
  compass: "M12 4a8 8 0 1 0 0 16 8 8 0 0 0 0-16ZM15.5 8.5l-2 5-5 2 2-5Z",
  download: "M12 4v11M8 11.5l4 4 4-4M5 19.5h14",
  transfer: "M5 9h13l-3-3M19 15H6l3 3",
  people:
    "M9 11a3 3 0 1 0 0-6 3 3 0 0 0 0 6ZM3 19c.5-3.5 2.5-5 6-5s5.5 1.5 6 5M16 11.5a2.5 2.5 0 1 0-1-4.8M17 14c2.5.3 3.7 2 4 5",
  photo: "M4 5h16v14H4ZM4 16l5-5 4 4 2.5-2.5L20 17M15.5 9h.1",
  shield: "M12 3l7 3v5c0 5-3 8-7 10-4-2-7-5-7-10V6ZM9 12l2 2 4-4",
} as const;

/**
 * Taken from the keys of the table above, so a name added to the word list below without a path in
 * that table fails to compile. That is also why symbol can index the table directly, with no check
 * for a missing path.
 */
export type SymbolName = keyof typeof symbols;

/** Which drawing a picture's file name asks for; the first fitting word wins. */
const words: [RegExp, SymbolName][] = [
  [/shouye|home|main|index/i, "home"],
  [/wode|-my|user(?!s)|about|personal/i, "user"],
  [/drawing|recharge|money|wallet|withdraw|deposit|UNION|ZFB|WX/i, "wallet"],
  [/bet|record|order/i, "list"],
  [/discount|preferential|youhui|activit|gift|redbag/i, "gift"],
  [/service|kefu|-cs/i, "service"],
  [/goucai|-gc|kind|lottery/i, "ticket"],
  [/kaijiang|-kj|trophy|draw/i, "trophy"],
  [/zoushi|-zs|trend|report/i, "chart"],
  [/chess|qipai|-qp/i, "cards"],
  [/fish|buyu|-by/i, "fish"],
  [/sport/i, "ball"],
  [/egame|dianzi|-dz|game/i, "game"],
  [/realman|live|video/i, "live"],
  [/message|xiaoxi|-im|notice|forum/i, "message"],
  [/sign|calendar/i, "calendar"],
  [/faxian|-fx|discover/i, "compass"],
  [/download/i, "download"],
  [/transfer|-hz/i, "transfer"],
  [/yonghu|contact|agent|proxy|opening|代理/i, "people"],
  [/safe/i, "shield"],
  [/photo/i, "photo"],
  [/yeb|income/i, "wallet"],
  [/integral|vip/i, "trophy"],
  [/feedback/i, "message"],
  [/wheel/i, "compass"],
  [/course|帮助/i, "list"],
];

/**
 * Walks the word list from the top and returns the name beside the first pattern found anywhere in
 * the file name, in either case, or undefined when none fits. The order of the list therefore
 * carries meaning. "drawing.png" gives wallet, since that row comes before the trophy row whose
 * "draw" fits too, and "fishgame.png" gives fish, since the game row comes later. A new short
 * pattern placed high up takes over file names that lower rows serve now. The patterns have no g
 * flag, so test keeps no position from one call to the next.
 */
export const symbolFor = (fileName: string): SymbolName | undefined =>
  words.find(([word]) => word.test(fileName))?.[1];

/** The drawing in a square of `size` with its corner at x, y. */
export const symbol = (name: SymbolName, x: number, y: number, size: number, colour = "#fff") =>
  `<path d="${symbols[name]}" transform="translate(${x} ${y}) scale(${size / 24})" fill="none" stroke="${colour}" stroke-width="1.7" stroke-linecap="round" stroke-linejoin="round"/>`;
