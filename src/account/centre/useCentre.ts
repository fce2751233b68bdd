import { isOff, isOn } from "@/common/logic/isOn";
import {
  anyTransfer,
  configuredGroups,
  fixedGroups,
  offeredEntries,
} from "@/domain/member/entries";
import { useMemberRefresh } from "@/domain/member/useMemberRefresh";
import { useSite } from "@/domain/member/useSite";
import { useConfig } from "@/store/config/read";
import { type Template, type TemplateName, templates } from "./templates";

/** What a template of the personal centre shows, kept fresh while it is in view. */
export function useCentre(name: TemplateName) {
  useMemberRefresh();
  const site = useSite();
  const config = useConfig("app_config");
  const { layout, leavesOut, mayHide }: Template = templates[name];
  const switches = {
    commission: !isOff(config.showCommission),
    checkRegister: isOn(config.isShowMyPageCheckRegister),
    redbag: isOn(config.isShowMyPageRedbag),
  };
  const shows = (what: keyof typeof switches) => !mayHide.includes(what) || switches[what];
  const keys = (["checkRegister", "redbag"] as const).filter(shows);
  return {
    site,
    showsCommission: shows("commission"),
    /** The check-in and the red bags stand apart, beside the member's name. */
    occasions: offeredEntries("record", site, {}, keys),
    /** What has a bar of its own, where the groups don't hold it. */
    money: offeredEntries("amount", site, layout === "desk" ? anyTransfer : {}),
    groups: leavesOut ? configuredGroups(config.myPageItems, site, leavesOut) : fixedGroups(site),
  };
}
