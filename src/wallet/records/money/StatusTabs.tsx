import { TabBar } from "@/common/ui/TabBar";
import { whiteTabLook } from "@/shell/ui/tabLook";
import { useTheme } from "@/store/config/theme";

interface StatusTabsProps {
  states: readonly { label: string; value: number }[];
  chosen: number;
  onChoose: (value: number) => void;
}

/** Which records are listed: all, those that have ended well, or those that have not. */
export function StatusTabs({ states, chosen, onChoose }: StatusTabsProps) {
  const theme = useTheme();
  return (
    <TabBar
      tabs={states.map(({ label }) => ({ key: label, title: label }))}
      selected={states.findIndex(({ value }) => value === chosen)}
      onSelect={(position) => onChoose(states[position]?.value ?? 0)}
      look={{ ...whiteTabLook(theme), shareBar: true }}
    />
  );
}
