/*
 * Puts the play groups in a column beside the options of the open group, with the slip as the
 * state that both sides share. A tap on a group opens it in the slip; the options side follows the
 * group, its config and the loading state, and shows pickers only once these allow it. Configs
 * with a tab bar keep their tab in the slip, while the others are drawn at tab 0.
 */
import { useDeferredValue } from "react";
import { LoadingView } from "@/common/ui/LoadingView";
import { TabBar, type TabBarLook } from "@/common/ui/TabBar";
import { useLiveState } from "@/common/ui/useLiveState";
import type { BetLook } from "@/lottery/bet/core/look";
import { GroupButton, GroupColumn } from "@/lottery/bet/picker/GroupColumn";
import type { PlaywayNode } from "@/net/catalogue";
import { RetryView } from "@/shell/ui/RetryView";
import { groupsWithBets } from "../slip/bets";
import type { CreditSlip } from "../slip/creditSlip";
import { type BodyProps, CreditPickerGroupBody, PickerTitle } from "./CreditPickerGroupBody";
import { CreditPickerGroupButton } from "./CreditPickerGroupButton";
import type { CreditPieces } from "./pieces";
import { ThreeNumbers } from "./ThreeNumbers";

export interface CreditOptionsProps {
  slip: CreditSlip;
  /**
   * Replacements for parts of the picker; those left out get the defaults set in `CreditOptions`.
   */
  pieces?: CreditPieces;
}

export interface CreditPickerGroupProps extends CreditOptionsProps {
  /** The play groups on offer. */
  playwayTree: readonly PlaywayNode[];
}

/** Play groups at the left, and the options of the group in view. */
export const CreditPickerGroup = ({ playwayTree, ...options }: CreditPickerGroupProps) => (
  <GroupColumn
    look={options.slip.look}
    groups={playwayTree.map((group) => (
      <Group key={group.playwayTypeCode} slip={options.slip} group={group} />
    ))}
  >
    <CreditOptions {...options} />
  </GroupColumn>
);

function Group({ slip, group }: { slip: CreditSlip; group: PlaywayNode }) {
  const code = group.playwayTypeCode ?? "";
  const isOpen = useLiveState(slip, (state) => state.playwayGroupCurr?.playwayTypeCode === code);
  const hasBets = useLiveState(slip, ({ selectArr }) => groupsWithBets(selectArr).has(code));
  const open = () => {
    // Reads the loading state at the moment of the tap. The open group isn't opened again, and no
    // group is opened while loading is 1.
    if (!isOpen && slip.get().seekLoading !== 1) slip.open(group);
  };
  return (
    <GroupButton group={group} look={slip.look} isOpen={isOpen} hasBets={hasBets} open={open} />
  );
}

/** The options of the play group in view, for screens that choose the group in their own way. */
export function CreditOptions({ slip, pieces }: CreditOptionsProps) {
  const group = useLiveState(slip, (state) => state.playwayGroupCurr?.playwayTypeCode);
  const pickConfig = useLiveState(slip, (state) => state.pickConfig);
  const loading = useLiveState(slip, (state) => state.seekLoading);
  if (!group) return null;
  // The server offers a group that this version doesn't know: the others can still be chosen.
  const { onGround } = slip.look;
  // Comes before the loading checks, so a group without a config shows this text whatever the
  // loading state is.
  if (!pickConfig) return <RetryView textColor={onGround} tryTips="" tips="暂无开启的玩法" />;
  if (loading === 1) return <LoadingView />;
  if (loading === 3) return <RetryView textColor={onGround} onPress={slip.loadOdds} />;
  // The defaults stand before the spread, so a piece that the screen gives wins. One that isn't
  // wanted must be left out: passing it as undefined would wipe the default.
  const options = {
    slip,
    pickConfig,
    pieces: {
      Option: CreditPickerGroupButton,
      Numbers: ThreeNumbers,
      Head: PickerTitle,
      Top: Nothing,
      ...pieces,
    },
  };
  // The group as key builds the body anew for each group, so scroll position and deferred values
  // don't carry over.
  return pickConfig.tabBar ? (
    <CreditPickerGroupWrap key={group} {...options} />
  ) : (
    <CreditPickerGroupBody key={group} {...options} tabIndex={0} />
  );
}

/**
 * Fills the place of `Top`, so the body can draw it without asking whether there is one.
 */
const Nothing = () => null;

/** One picker, or one group of pickers, at a time. */
function CreditPickerGroupWrap(options: Omit<BodyProps, "tabIndex">) {
  const { slip, pickConfig } = options;
  const tabIndex = useLiveState(slip, (state) => state.tabIndex);
  // The tab answers at once; up to a hundred options follow it.
  const shown = useDeferredValue(tabIndex);
  // A tab for each entry of `renderList`, or else for each picker. The position in this list is
  // what the slip keeps as `tabIndex`.
  const tabs = pickConfig.renderList ?? pickConfig.pickerTitle;
  // The bar marks `tabIndex` while the body may still lag behind at `shown`. Its key changes with
  // the tab, so each tab starts scrolled to the top.
  return (
    <>
      <TabBar
        tabs={tabs.map(({ title }) => ({ key: title, title }))}
        selected={tabIndex}
        onSelect={(position) => slip.set({ tabIndex: position })}
        look={tabLook(slip.look)}
      />
      <CreditPickerGroupBody key={shown} {...options} tabIndex={shown} />
    </>
  );
}

/**
 * With "buttons" the chosen tab is filled with the accent colour; otherwise its title takes that
 * colour and gets a mark.
 */
const tabLook = ({ accent, onAccent, faint, plays }: BetLook): TabBarLook => {
  const bar = { height: 80, background: "#fff", fitTitles: true };
  return plays === "buttons"
    ? {
        ...bar,
        color: "#666",
        selectedColor: onAccent,
        button: { color: faint, selectedColor: accent },
      }
    : {
        ...bar,
        color: "#333",
        selectedColor: accent,
        mark: { color: accent, height: 5, width: 48, rounded: true },
      };
};
