/*
 * Collects the switches, texts and facts about the member from the store and the configuration
 * into one object, from which the menu's rules are then answered without hooks.
 */
import { useState } from "react";
import { isOn, same } from "@/common/logic/isOn";
import { useMember } from "@/shell/member";
import { useAppSelector } from "@/store";
import { useConfig, useTranslateText } from "@/store/config/read";
import { hasTransfers } from "../games/gameAccess";
import type { Site } from "./entries";

/** What decides on the entries of a personal centre, as it stands for this member. */
export function useSite(): Site {
  const service = useAppSelector((state) => state.App.serviceConfig);
  const texts = useTranslateText();
  const { isShow } = useConfig("memberactivity_config");
  const { memberType } = useMember();
  // The function itself is passed, so React calls it once, on the first render. A later change
  // shows only after the component is mounted anew.
  const [transfers] = useState(hasTransfers);
  return {
    service,
    texts,
    hasActivities: isOn(isShow),
    hasTransfers: transfers,
    isAgent: same(memberType, 2),
  };
}
