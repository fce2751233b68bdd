import { useDeferredValue } from "react";
import { LoadingView } from "@/common/ui/LoadingView";
import { TabBar, type TabBarLook } from "@/common/ui/TabBar";
import { useLiveState } from "@/common/ui/useLiveState";
import type { CreditPickConfig } from "@/domain/plays/credit/types";
import type { BetLook } from "@/lottery/bet/core/look";
import { GroupButton, GroupColumn } from "@/lottery/bet/picker/GroupColumn";
import type { PlaywayNode } from "@/net/catalogue";
import { RetryView } from "@/shell/ui/RetryView";
import { groupsWithBets } from "../slip/bets";
import type { CreditSlip } from "../slip/creditSlip";
import { CreditPickerGroupBody } from "./CreditPickerGroupBody";

interface CreditPickerGroupProps {
  slip: CreditSlip;
  look: BetLook;
  /** The play groups on offer. */
  playwayTree: readonly PlaywayNode[];
}

/** Play groups at the left, and the options of the group in view. */
export const CreditPickerGroup = ({ slip, look, playwayTree }: CreditPickerGroupProps) => (
  <GroupColumn
    look={look}
    groups={playwayTree.map((group) => (
      <Group key={group.playwayTypeCode} slip={slip} look={look} group={group} />
    ))}
  >
    <Options slip={slip} look={look} />
  </GroupColumn>
);

function Group({
  slip,
  look,
  group,
}: Omit<CreditPickerGroupProps, "playwayTree"> & { group: PlaywayNode }) {
  const code = group.playwayTypeCode ?? "";
  const isOpen = useLiveState(slip, (state) => state.playwayGroupCurr?.playwayTypeCode === code);
  const hasBets = useLiveState(slip, ({ selectArr }) => groupsWithBets(selectArr).has(code));
  const open = () => {
    if (!isOpen && slip.get().seekLoading !== 1) slip.open(group);
  };
  return <GroupButton group={group} look={look} isOpen={isOpen} hasBets={hasBets} open={open} />;
}

function Options({ slip, look }: Omit<CreditPickerGroupProps, "playwayTree">) {
  const group = useLiveState(slip, (state) => state.playwayGroupCurr?.playwayTypeCode);
  const pickConfig = useLiveState(slip, (state) => state.pickConfig);
  const loading = useLiveState(slip, (state) => state.seekLoading);
  if (!group) return null;
  // The server offers a group that this version doesn't know: the others can still be chosen.
  if (!pickConfig) return <RetryView tryTips="" tips="暂无开启的玩法" />;
  if (loading === 1) return <LoadingView />;
  if (loading === 3) return <RetryView onPress={slip.loadOdds} />;
  if (pickConfig.tabBar) {
    return <CreditPickerGroupWrap key={group} slip={slip} look={look} pickConfig={pickConfig} />;
  }
  return (
    <CreditPickerGroupBody
      key={group}
      slip={slip}
      look={look}
      pickConfig={pickConfig}
      tabIndex={0}
    />
  );
}

/** One picker, or one group of pickers, at a time. */
function CreditPickerGroupWrap({
  slip,
  look,
  pickConfig,
}: Omit<CreditPickerGroupProps, "playwayTree"> & { pickConfig: CreditPickConfig }) {
  const tabIndex = useLiveState(slip, (state) => state.tabIndex);
  // The tab answers at once; up to a hundred options follow it.
  const shown = useDeferredValue(tabIndex);
  const tabs = pickConfig.renderList ?? pickConfig.pickerTitle;
  return (
    <>
      <TabBar
        tabs={tabs.map(({ title }) => ({ key: title, title }))}
        selected={tabIndex}
        onSelect={(position) => slip.set({ tabIndex: position })}
        look={tabLook(look)}
      />
      <CreditPickerGroupBody
        key={shown}
        slip={slip}
        look={look}
        pickConfig={pickConfig}
        tabIndex={shown}
      />
    </>
  );
}

const tabLook = ({ accent }: BetLook): TabBarLook => ({
  height: 80,
  background: "#fff",
  color: "#333",
  selectedColor: accent,
  mark: { color: accent, height: 5, width: 48, rounded: true },
  fitTitles: true,
});
