import type { ReactNode } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";

export interface SideTabCardProps {
  title: string;
  /** Written from top to bottom on the tab at the card's side. */
  tab: { label: string; icon: string; side: "left" | "right"; onPress: () => void; testID: string };
  tabColour: string;
  /** Behind card and tab, which are translucent. */
  ground?: string;
  children: ReactNode;
}

/** A translucent card with a tab at its side that leads to the other form. */
export function SideTabCard({ title, tab, tabColour, ground, children }: SideTabCardProps) {
  const isLeft = tab.side === "left";
  return (
    <View style={[styles.row, isLeft && styles.mirrored]}>
      <View style={[styles.card, { backgroundColor: ground }]}>
        <View style={[StyleSheet.absoluteFill, styles.shade]} />
        <Text style={styles.title}>{title}</Text>
        {children}
      </View>
      <TouchableOpacity
        testID={tab.testID}
        style={[
          styles.tab,
          isLeft ? styles.roundLeft : styles.roundRight,
          { backgroundColor: ground },
        ]}
        onPress={tab.onPress}
      >
        <View style={[StyleSheet.absoluteFill, { backgroundColor: tabColour }]} />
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
    // Over the lower edge of what lies behind the logo.
    marginTop: -Screen.width(60),
    marginBottom: Screen.width(60),
  },
  mirrored: { flexDirection: "row-reverse" },
  card: {
    flex: 1,
    paddingVertical: Screen.width(40),
    paddingHorizontal: Screen.width(36),
    borderRadius: radius,
    overflow: "hidden",
  },
  shade: { backgroundColor: "rgba(0,0,0,0.4)" },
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
    overflow: "hidden",
  },
  character: {
    color: "#ffffff",
    fontSize: Screen.size(30),
    lineHeight: Screen.size(40),
    // The operator's picture behind the tab may be bright.
    textShadowColor: "rgba(0,0,0,0.5)",
    textShadowRadius: 3,
  },
});
