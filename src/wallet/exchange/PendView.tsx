/*
 * Shows the exchange as two pages, buying and selling, with a switch between them in the header.
 * PendView turns the route's key into a starting page and Hall holds the state: the selected page
 * and a round number. Both the header switch and TabPages can change the page, but a press on the
 * switch also raises the round, which is handed to both sides as their signal to reload.
 */
import { colord } from "colord";
import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { TabPages } from "@/common/ui/TabPages";
import { Text } from "@/common/ui/Text";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { useOpening } from "@/shell/useOpening";
import { useTheme } from "@/store/config/theme";
import { PendBuyList } from "./buying/PendBuyList";
import { PendSellForm } from "./selling/PendSellForm";

/**
 * The order matters: Hall and SideSwitch address a side by its index here, and PendView sends
 * "sell" to 1 and the rest to 0.
 */
const sides = [
  { key: "buy", title: "购买" },
  { key: "sell", title: "出售" },
];

/** Where members buy balance from each other, and sell it. */
export function PendView({ route: { params } }: ScreenProps<"PendView">) {
  // The hall's own menu opens it for a side, too.
  return <Hall key={useOpening(params)} first={params?.key === "sell" ? 1 : 0} />;
}

function Hall({ first }: { first: number }) {
  // first counts at mounting alone. A new key from PendView mounts Hall afresh, and that is how a
  // later opening gets its own side.
  const [selected, setSelected] = useState(first);
  /** A press on a side loads both anew; what was chosen there stays. */
  const [round, setRound] = useState(0);
  return (
    <PageView
      content="normal"
      center={
        <SideSwitch
          selected={selected}
          onSelect={(side) => {
            setSelected(side);
            // A press on the side already selected comes through here too, so it reloads as well,
            // whereas a page change reported by TabPages leaves the round as it is.
            setRound(round + 1);
          }}
        />
      }
    >
      <TabPages
        tabs={sides}
        selected={selected}
        onSelect={setSelected}
        renderPage={({ key }) =>
          key === "buy" ? <PendBuyList round={round} /> : <PendSellForm round={round} />
        }
      />
    </PageView>
  );
}

interface SideSwitchProps {
  selected: number;
  onSelect: (side: number) => void;
}

function SideSwitch({ selected, onSelect }: SideSwitchProps) {
  const { headerColor } = useTheme();
  const ground = colord(headerColor);
  // The title on the filled side must stand out from headerColor. A colour that colord can't parse
  // counts as light and gets the dark text.
  const chosenColor = ground.isValid() && ground.isDark() ? "#fff" : "#333";
  return (
    <View style={[styles.switch, { borderColor: headerColor }]}>
      {sides.map(({ key, title }, side) => (
        <TouchableOpacity
          key={key}
          testID={`side-${key}`}
          style={[styles.side, side === selected && { backgroundColor: headerColor }]}
          onPress={() => onSelect(side)}
        >
          <Text style={[styles.title, { color: side === selected ? chosenColor : headerColor }]}>
            {title}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  switch: {
    flexDirection: "row",
    alignSelf: "center",
    borderWidth: 1,
    borderRadius: Screen.width(30),
    overflow: "hidden",
  },
  side: {
    width: Screen.width(136),
    height: Screen.width(56),
    alignItems: "center",
    justifyContent: "center",
  },
  title: { fontSize: Screen.size(28) },
});
