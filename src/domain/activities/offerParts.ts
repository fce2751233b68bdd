import { same } from "@/common/logic/isOn";

type Switch = unknown;

/** The switches of the offers' cards; the app's own go before those that the web site shares. */
interface OfferSwitches {
  isShowMulcontentApp?: Switch;
  isShowMulcontent?: Switch;
  isShowPreferentialListTimeApp?: Switch;
  isShowPreferentialListTime?: Switch;
  isShowStatus?: Switch;
}

const isHidden = (value: Switch): boolean => same(value, 0);
const isBlank = (value: Switch): boolean => typeof value === "string" && value.trim() === "";

/** Which parts of an offer's card are shown. */
export function offerParts(switches: OfferSwitches) {
  const { isShowMulcontentApp, isShowPreferentialListTimeApp: time } = switches;
  const period = time || switches.isShowPreferentialListTime;
  return {
    texts: !isHidden(isShowMulcontentApp || switches.isShowMulcontent),
    period: !isHidden(period) && !isBlank(period),
    // There is no switch of its own for it in the app.
    ended: !isHidden(time || switches.isShowStatus),
  };
}
