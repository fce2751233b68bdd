import { translateZone } from "@/common/logic/dates";
import { failureText } from "@/common/logic/failureText";
import { ApigetPageconfigList, ApigetServerTime, Apiservice } from "@/net/catalogue";
import { getOutside } from "@/net/client";
import { raceHosts } from "@/net/raceHosts";
import { isSuccess } from "@/net/reply";
import type { Reply } from "@/net/types";
import { settings } from "@/platform/settings";
import { getSideInfo } from "@/platform/sideInfo";
import { storage } from "@/platform/storage";
import { replaceCdn } from "../config/hosts";
import { configValue } from "../config/read";
import { readConfigSet, withSiteSet } from "../config/received";
import { parameters } from "../config/sections/parameters";
import { createTheme, restoreTheme } from "../config/theme";
import type { AppConfig } from "../config/types";
import { storeParts } from "../connect";
import type { AppThunk } from "../index";
import { keep } from "../keep";
import {
  autoLogin,
  getlevelList,
  getUserBalance,
  getUserInfo,
  getUserPermission,
} from "../user/operations";
import {
  setAppConfig,
  setAppIsReady,
  setAppTheme,
  setIp,
  setServiceConfig,
  setServiceTime,
} from "./state";

const fetchConfigSet = async (configName: string): Promise<AppConfig> => {
  const answer = await ApigetPageconfigList({ isEncrypt: 1, configName });
  if (!isSuccess(answer)) throw answer;
  try {
    return readConfigSet(answer.data ?? "");
  } catch (error) {
    throw { msg: `配置获取错误 \n${failureText(error)}` };
  }
};

/** Loads the operator's configuration and dresses the app in its theme. */
export const getAppConfig = (): AppThunk<Promise<AppConfig>> => async (dispatch) => {
  try {
    const { sitePageconfig } = await getSideInfo();
    const [general, site] = await Promise.all([
      fetchConfigSet(""),
      sitePageconfig ? fetchConfigSet(sitePageconfig) : undefined,
    ]);
    const config = site ? withSiteSet(general, site) : general;
    dispatch(setAppConfig(config));
    keep("APPCONFIG", config);

    const { app_theme, isDarkMode } = configValue("app_config");
    const theme = createTheme(app_theme, isDarkMode);
    keep("THEMESTYLES", theme);
    dispatch(setAppTheme(theme));
    return config;
  } catch (error) {
    // At least the colours of the last start.
    const kept = await storage.load<unknown>({ key: "THEMESTYLES" }).catch(() => undefined);
    dispatch(setAppTheme(restoreTheme(kept)));
    throw error;
  }
};

export const getServiceConfig = (): AppThunk<Promise<Reply>> => async (dispatch) => {
  const answer = await Apiservice();
  if (!isSuccess(answer)) throw answer;
  const sent = JSON.parse(replaceCdn(JSON.stringify(answer.data ?? {})));
  const received = parameters.read(sent);
  for (const key of ["WebDomain", "KefuWebDomainMap"]) {
    storage.removeItem(key).catch(() => undefined);
  }
  dispatch(setServiceConfig(received));
  keep("SERVICECONFIG", received);
  return answer;
};

/**
 * Takes over what the server's clock said somewhere on a round trip of `trip` milliseconds. The known
 * time stays where it can be right: a slow answer tells less than the one before.
 */
export const takeServerTime =
  (time: number, trip: number): AppThunk =>
  (dispatch, getState) => {
    const { serviceTime, serviceTimeDiff } = getState().App;
    const ahead = Date.now() + serviceTimeDiff - translateZone(time);
    if (serviceTime && ahead >= 0 && ahead <= trip) return;
    dispatch(setServiceTime(time + Math.round(trip / 2)));
  };

export const getServerTime =
  (ask = ApigetServerTime): AppThunk<Promise<Reply<number | string>>> =>
  async (dispatch) => {
    const asked = performance.now();
    const answer = await ask();
    if (!isSuccess(answer)) throw answer;
    const time = Number(answer.data);
    // Without one, the clock goes on as it is known.
    if (time > 0) dispatch(takeServerTime(time, performance.now() - asked));
    return answer;
  };

/** Asks all services at once which address the phone has on the network; the first answer counts. */
export const getIp = (): AppThunk<Promise<string>> => async (dispatch) => {
  const won = await raceHosts<string, string>(settings.ipEchoUrls, async (url) => {
    const { data } = await getOutside<string>(url, { timeout: 5000, read: "text" });
    const address = data.trim();
    return /^[\da-f.:]+$/i.test(address) ? { take: address } : "skip";
  });
  if (!won) throw new Error("No service tells the phone's address");
  const ip = won.take;
  dispatch(setIp(ip));
  return ip;
};

/** What the guards and the home screen must know about the member. */
const fetchMember = (): AppThunk<Promise<unknown>> => (dispatch) =>
  Promise.all([
    dispatch(getlevelList()),
    dispatch(getUserInfo()),
    dispatch(getUserPermission()),
    dispatch(getUserBalance()).catch(() => undefined),
  ]);

/** A fresh login makes the answers of the expired one worthless: the member is fetched again. */
export const logInAgain = (): AppThunk<Promise<void>> => async (dispatch) => {
  if (isSuccess(await dispatch(autoLogin()))) await dispatch(fetchMember());
};

/** The last step of start-up, once a server line is chosen: ends on `Home`, or rejects with a text. */
export const appInit = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(getIp()).catch(() => undefined);
  try {
    await Promise.all([
      dispatch(logInAgain()),
      dispatch(getServerTime()),
      dispatch(getAppConfig()),
      dispatch(getServiceConfig()),
      dispatch(fetchMember()),
    ]);
  } catch (failure) {
    // The client gives no answer at all where the platform refuses the region.
    throw `初始化失败: ${failure === undefined ? "访问受限" : failureText(failure)}`;
  }
  dispatch(setAppIsReady(true));
  storeParts().replaceWelcomeByHome();
};
