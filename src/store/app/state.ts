import { createAction, createReducer } from "@reduxjs/toolkit";
import type { UpdatePackage } from "@/platform/updates.types";
import { defServiceConfig, getConfig } from "../config/defaults";
import { createTheme, type Theme } from "../config/theme";
import type { AppConfig, PendRechargeConfig, ServiceConfig } from "../config/types";
import { fieldSetter } from "../setField";
import { clockOffset } from "./clockOffset";

export interface AppState {
  netError: boolean;
  netErrorText: string;
  /** True once initialisation has succeeded; an expired login is answered only then. */
  appIsReady: boolean;
  appConfig: AppConfig;
  serviceConfig: ServiceConfig;
  theme: Theme;
  /** Last server time received, epoch milliseconds. */
  serviceTime: number;
  /** Turns the device's clock into the server's wall clock; see `clock`. */
  serviceTimeDiff: number;
  /** The last selected tab of the home screen. */
  homeTab: string;
  showTab: boolean;
  homeIsFocused: boolean;
  codePushUpdate: boolean;
  codePushCurrenPackage: UpdatePackage | null;
  imPopShow: boolean;
  /** Who opened or closed the chat popup last. */
  imControlFrom: string;
  /** The chat page to show next, and a count that makes asking twice for one page two requests. */
  imPopNextRoute: string;
  imPopRouteRequestId: number;
  imLoadFinish: boolean;
  imDomainList: string[];
  imFasterUrl: string;
  /** The phone's public address, shown with network errors. */
  ip: string;
  pendRechargeConfig: PendRechargeConfig | null;
}

export const initialAppState: AppState = {
  netError: false,
  netErrorText: "",
  appIsReady: false,
  appConfig: getConfig(),
  serviceConfig: defServiceConfig,
  theme: createTheme(),
  serviceTime: 0,
  serviceTimeDiff: 0,
  homeTab: "IndexPage",
  showTab: true,
  homeIsFocused: true,
  codePushUpdate: false,
  codePushCurrenPackage: null,
  imPopShow: false,
  imControlFrom: "",
  imPopNextRoute: "",
  imPopRouteRequestId: 0,
  imLoadFinish: false,
  imDomainList: [],
  imFasterUrl: "",
  ip: "",
  pendRechargeConfig: null,
};

export const setNetError =
  createAction<Pick<AppState, "netError" | "netErrorText">>("SET_NET_ERROR");
export const setAppIsReady = createAction<boolean>("SET_APPISREADY");
export const setAppConfig = createAction<AppConfig>("SET_APPCONFIG");
export const setServiceConfig = createAction<Partial<ServiceConfig>>("SET_SERVICECONFIG");
export const setAppTheme = createAction<Theme>("SET_APPTHEME");
export const setServiceTime = createAction("SET_SERVICETIME", (payload: number) => ({
  payload,
  meta: { offset: clockOffset(payload) },
}));
export const setHomeTab = createAction<string>("SET_HOMETAB_ROUTENAME");
export const setShowTab = createAction<boolean>("SET_SHOWTAB");
export const setHomeIsFocused = createAction<boolean>("SET_HOMETAB_ISFOCUSED");
export const setCodePushUpdate = createAction<boolean>("SET_CODEPUSHUPDATE");
export const setCodePushCurrenPackage = createAction<UpdatePackage | null>(
  "SET_CODEPUSHCURRENPACKAGE",
);
export const setImPopShow = createAction("SET_IMPOPSHOW", (payload: boolean, from = "flat") => ({
  payload,
  meta: { from },
}));
export const setImPopNextRoute = createAction<string>("SET_IMPOPNEXTROUTE");
export const setImLoadFinish = createAction<boolean>("SET_IMLOADFINISH");
export const setIp = createAction<string>("SET_IP");
export const setPendRechargeConfig = createAction<PendRechargeConfig | null>(
  "SET_PENDRECHARGE_CONFIG",
);
export const setimDomainList = createAction<string[]>("SET_IM_DOMAIN_LIST");
export const setimFasterUrl = createAction<string>("SET_IM_FASTER_URL");

export const appReducer = createReducer(initialAppState, (builder) => {
  const set = fieldSetter<AppState>();

  builder
    .addCase(setNetError, (state, { payload }) => {
      state.netError = payload.netError;
      state.netErrorText = payload.netErrorText;
    })
    .addCase(setAppIsReady, set("appIsReady"))
    .addCase(setAppConfig, set("appConfig"))
    .addCase(setServiceConfig, (state, { payload }) => {
      state.serviceConfig = { ...defServiceConfig, ...payload };
    })
    .addCase(setAppTheme, set("theme"))
    .addCase(setServiceTime, (state, { payload, meta }) => {
      state.serviceTime = payload;
      state.serviceTimeDiff = meta.offset;
    })
    .addCase(setHomeTab, set("homeTab"))
    .addCase(setShowTab, set("showTab"))
    .addCase(setHomeIsFocused, set("homeIsFocused"))
    .addCase(setCodePushUpdate, set("codePushUpdate"))
    .addCase(setCodePushCurrenPackage, set("codePushCurrenPackage"))
    .addCase(setImPopShow, (state, { payload, meta }) => {
      state.imPopShow = payload;
      state.imControlFrom = meta.from;
    })
    .addCase(setImPopNextRoute, (state, { payload }) => {
      state.imPopNextRoute = payload;
      state.imPopRouteRequestId += 1;
    })
    .addCase(setImLoadFinish, set("imLoadFinish"))
    .addCase(setIp, set("ip"))
    .addCase(setPendRechargeConfig, set("pendRechargeConfig"))
    .addCase(setimDomainList, set("imDomainList"))
    .addCase(setimFasterUrl, set("imFasterUrl"));
});
