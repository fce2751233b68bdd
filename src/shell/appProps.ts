import { isOn } from "@/common/logic/isOn";
import { RT } from "@/common/overlay/RT";
import { useAppSelector } from "@/store";
import { getPortraitsConfig, getUploadCdnByUrl } from "@/store/config/hosts";
import { configValue, useTranslateText } from "@/store/config/read";
import type { SiteConfig } from "@/store/config/types";
import type { LotteryItem } from "@/store/lottery/types";
import type { UserInfo } from "@/store/user/state";
import { betRoute, getLotteryDefaultPlayway } from "./betRoute";
import { configProps } from "./configProps";
import {
  type HostedImage,
  hostedImage,
  type ImageKind,
  portraitUrl,
  sizedImageUrl,
  splitImageUrl,
} from "./imageUrls";
import { filterLotteryDropMenu } from "./lotteryMenu";
import { NavigationUtil, type Openable, type ParamsOf } from "./navigation";

export type LotteryJump = {
  item?: LotteryItem;
  /** In the place of the current screen, as when a bet screen changes its lottery. */
  replace?: boolean | number;
  tagCode?: string;
  jumpType?: "credit" | "lottery";
};

/** Opens a lottery's bet screen. */
export const _lotteryJumpTo = ({ item, replace, tagCode, jumpType }: LotteryJump): void => {
  if (!item) {
    RT.toast("该彩种暂停销售");
    return;
  }
  const { lotteryCode, lotteryTypeCode, lotteryName } = item;
  const route = betRoute(item, jumpType);
  const params = { lotteryCode, lotteryTypeCode, lotteryName, tagCode };
  if (isOn(replace)) NavigationUtil.replace(route, params);
  else NavigationUtil.goPage(route, params);
};

/** Opens a lottery, by way of the operator's page between where there is one. */
export const _lotteryJump = (jump: LotteryJump): void => {
  if (jump.item && isOn(configValue("app_config").isLotteryJumpToTransition)) {
    NavigationUtil.goPage("LotteryMiddlePage", { lottery: jump.item });
  } else {
    _lotteryJumpTo(jump);
  }
};

/** Opens a screen that shows a way back. */
export const _navigateTo = <N extends string>(name: Openable<N>, params?: ParamsOf<N>): void => {
  NavigationUtil.goPage<string>(name, { ...params, back: true });
};

const site = (): SiteConfig => configValue("site_config");

export const _splitCdnImageUrl = (stored?: string | null) => splitImageUrl(site(), stored);

export const _parseCdnImagUrl = sizedImageUrl;

export const _getUploadCdnByUrl = getUploadCdnByUrl;

export const _getUploadCdnAndParseCdnImageUrlByUrl = (
  stored?: string | null,
  kind?: ImageKind,
): HostedImage => hostedImage(site(), stored, kind);

export const _getPortraitsParseCdnImageUrl = (
  stored?: string | null,
  kind: ImageKind = "minHeadImage",
): HostedImage => {
  const { uploadCdn, urlMainProcessed } = hostedImage(site(), stored, kind);
  return {
    uploadCdn,
    urlMainProcessed: portraitUrl(urlMainProcessed, getPortraitsConfig()),
  };
};

type Known<T> = { [K in keyof T as string extends K ? never : K]: T[K] };

/** The member without what changes by the minute: follow those with `useBalance`. */
export type MemberInfo = Omit<Known<UserInfo>, "balance" | "YebBalance">;

const figures = new Set(["balance", "YebBalance"]);
const sameMember = (a: UserInfo, b: UserInfo): boolean =>
  a === b ||
  [...new Set([...Object.keys(a), ...Object.keys(b)])].every(
    (field) => figures.has(field) || a[field] === b[field],
  );

/** The balance of the central wallet, as it changes. */
export const useBalance = (): UserInfo["balance"] =>
  useAppSelector((state) => state.User.userInfo.balance);

/**
 * What most screens read of configuration and member, under the names that all of them use. A
 * screen is drawn again when one of these changes, but not for every change of a balance.
 */
export const useAppProps = () => {
  const appConfig = useAppSelector((state) => state.App.appConfig);
  const serviceConfig = useAppSelector((state) => state.App.serviceConfig);
  const homeIsFocused = useAppSelector((state) => state.App.homeIsFocused);
  const token = useAppSelector((state) => state.User.token);
  const userInfo: MemberInfo = useAppSelector((state) => state.User.userInfo, sameMember);
  const fromConfig = configProps(appConfig, useTranslateText());
  return {
    ...fromConfig,
    _token: token,
    _userInfo: userInfo,
    _homeIsFocused: homeIsFocused,
    _getLotteryDropMenu: (item?: LotteryItem) =>
      filterLotteryDropMenu(fromConfig._lotteryDropMenu, item, serviceConfig),
    _getLotteryDefaultPlayway: getLotteryDefaultPlayway,
    _navigateTo,
    _lotteryJump,
    _lotteryJumpTo,
    _splitCdnImageUrl,
    _parseCdnImagUrl,
    _getUploadCdnByUrl,
    _getUploadCdnAndParseCdnImageUrlByUrl,
    _getPortraitsParseCdnImageUrl,
  };
};
