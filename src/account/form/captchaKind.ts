import { same } from "@/common/logic/isOn";
import { hasCode } from "@/net/reply";
import type { Answer } from "@/net/types";
import { dispatch, store } from "@/store";
import { setServiceConfig } from "@/store/app/state";
import type { ServiceConfig } from "@/store/config/types";

export type Slider = "hosted" | "selfHosted";
export type CaptchaKind = Slider | "picture";

/**
 * Each shows a slider captcha over the screen. It answers with the proof that the next login or
 * registration sends as `zhuakuaiValidate`, or with nothing when the member closed it.
 */
export interface CaptchaPopups {
  openHostedCaptcha(): Promise<string | undefined>;
  openSelfHostedCaptcha(): Promise<string | undefined>;
}

const sliderTypes = { hosted: "100", selfHosted: "101" } as const;
const pictureType = "0";

/** The system parameters as they stand now: each step of a form asks anew. */
export const parameters = (): ServiceConfig => store.getState().App.serviceConfig;

/** The captcha that the operator uses wherever one is due. */
export const captchaKind = ({ sys_captcha_type: type }: ServiceConfig): CaptchaKind => {
  if (same(type, sliderTypes.hosted)) return "hosted";
  return same(type, sliderTypes.selfHosted) ? "selfHosted" : "picture";
};

/** Holds for the whole app until the parameters are loaded again. */
export const switchCaptcha = (kind: CaptchaKind): void => {
  if (captchaKind(parameters()) === kind) return;
  const type = kind === "picture" ? pictureType : sliderTypes[kind];
  dispatch(setServiceConfig({ ...parameters(), sys_captcha_type: type }));
};

/** The slider without which the platform refuses this login or registration. */
export const demandedSlider = (answer: Answer): Slider | undefined => {
  if (hasCode(answer, 21308)) return "hosted";
  return hasCode(answer, 21888) ? "selfHosted" : undefined;
};

export const openSlider = (
  slider: Slider,
  { openHostedCaptcha, openSelfHostedCaptcha }: CaptchaPopups,
): Promise<string | undefined> =>
  slider === "hosted" ? openHostedCaptcha() : openSelfHostedCaptcha();
