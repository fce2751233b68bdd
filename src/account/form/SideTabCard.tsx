import type { ReactNode } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";

export interface SideTabCardProps {
  title: string;
  /** Written from top to bottom on the tab at the card's side. */
  tab: { label: string; icon: string; side: "left" | "right"; onPress: () => void; testID: string };
  children: ReactNode;
}

/** A translucent card with a tab at its side that leads to the other form. */
export function SideTabCard({ title, tab, children }: SideTabCardProps) {
  const isLeft = tab.side === "left";
  return (
    <View style={[styles.row, isLeft && styles.mirrored]}>
      <View style={styles.card}>
        <Text style={styles.title}>{title}</Text>
        {children}
      </View>
      <TouchableOpacity
        testID={tab.testID}
        style={[styles.tab, isLeft ? styles.roundLeft : styles.roundRight]}
        onPress={tab.onPress}
      >
        <Icon name={tab.icon} size={Screen.width(46)} color="#ffffff" />
        {[...tab.label].map((character) => (
          <Text key={character} style={styles.character}>
            {character}
          </Text>
        ))}
      </TouchableOpacity>
    </View>
  );
}

const radius = Screen.width(28);

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: Screen.width(24),
    marginBottom: Screen.width(60),
  },
  mirrored: { flexDirection: "row-reverse" },
  card: {
    flex: 1,
    paddingVertical: Screen.width(40),
    paddingHorizontal: Screen.width(36),
    borderRadius: radius,
    backgroundColor: "rgba(0,0,0,0.4)",
  },
  roundLeft: { borderTopLeftRadius: radius, borderBottomLeftRadius: radius },
  roundRight: { borderTopRightRadius: radius, borderBottomRightRadius: radius },
  title: {
    marginBottom: Screen.width(36),
    color: "#ffffff",
    fontSize: Screen.size(40),
    fontWeight: "600",
    textAlign: "center",
  },
  tab: {
    width: Screen.width(90),
    paddingVertical: Screen.width(36),
    alignItems: "center",
    gap: Screen.width(8),
    backgroundColor: "rgba(0,0,0,0.55)",
  },
  character: { color: "#ffffff", fontSize: Screen.size(30), lineHeight: Screen.size(40) },
});
