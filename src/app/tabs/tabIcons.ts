/** Name of a tab's icon: in the icon font and in the operators' pictures, and for `losafa`. */
const iconNames: Record<string, readonly [string, string]> = {
  IndexPage: ["shouye", "df-home"],
  Discovery: ["faxian", "df-fx"],
  LotteryHall: ["goucai", "df-gc"],
  Trend: ["zoushi", "df-zs"],
  Openlobby: ["kaijianglishi", "df-kj"],
  Elegame: ["dianzi", "df-dz"],
  Chess: ["qipai1", "df-qp"],
  Fish: ["buyudaren2", "df-by"],
  My: ["wode", "df-my"],
  message: ["xiaoxizhongxin", "df-im"],
  IM: ["IM", "IM"],
  Kefu: ["Kefu", "Kefu"],
  contacts: ["yonghuliebiao", "df-yonghuliebiao"],
  BetRecord: ["betRecord", "betRecord"],
  Preferential: ["youhuixinxi", "df-youhuixinxi"],
  Forum: ["youhuixinxi", "df-youhuixinxi"],
  GameTab: ["zonghegame", "df-zonghegame"],
  DsfPlatformList: ["zonghegame", "df-zonghegame"],
  MemberActivity: ["memberActivity", "df-memberActivity"],
  memberActivity: ["memberActivity", "df-memberActivity"],
  OpeningAccountCenter: ["OpeningAccountCenter", "OpeningAccountCenter"],
  PictureWarehouse: ["liuhe", "liuhe"],
  Transfer: ["posaga-pc-hz", "posaga-pc-hz"],
};

/** Operators write the names of screens in either case. */
const namesOf = (tab = ""): readonly [string, string] | undefined =>
  Object.entries(iconNames).find(([name]) => name.toLowerCase() === tab.toLowerCase())?.[1];

export interface TabIcon {
  name: string;
  /** Folder of the operator's pictures; without one the icon font draws the name. */
  pictures?: string;
}

export function tabIcon(
  item: { icon?: string; flag?: string; screen: string },
  template: string,
): TabIcon {
  const style = template.toLowerCase();
  const hasPictures = style === "nesama" || style === "basave3" || style === "losafa";
  const key = item.flag || item.screen;
  // An operator's picture may bear any name; the icon font draws the screen for one it doesn't know.
  const names = namesOf(key) ?? (hasPictures ? undefined : namesOf(item.screen));
  const name = item.icon || names?.[style === "losafa" ? 1 : 0] || key;
  return hasPictures ? { name, pictures: `/app/home/${style}/bottom/` } : { name };
}
