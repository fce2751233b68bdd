/*
 * Provides the rounded panel that holds entries, with an optional title bar above its content;
 * colours come from the caller, while the measures are fixed here.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";

export interface CardLook {
  ground: string;
  title: string;
  /** Under the title. */
  line: string;
}

/** A panel of the personal centre. Without a title it has no title bar. */
export const CentreCard = ({
  title,
  look,
  children,
}: {
  /**
   * An empty string counts as no title, so neither the bar nor its line is drawn.
   */
  title?: string;
  look: CardLook;
  children: ReactNode;
}) => (
  <View style={[styles.card, { backgroundColor: look.ground }]}>
    {title ? (
      <View style={[styles.bar, { borderBottomColor: look.line }]}>
        <Text style={[styles.title, { color: look.title }]}>{title}</Text>
      </View>
    ) : null}
    <View style={styles.content}>{children}</View>
  </View>
);

/**
 * The bottom margin separates stacked cards, so callers need no gaps of their own. The bar has a
 * side margin rather than padding, which keeps its line short of the card's edges.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: Screen.width(24),
    marginBottom: Screen.width(24),
    borderRadius: Screen.width(16),
  },
  bar: {
    height: Screen.width(80),
    marginHorizontal: Screen.width(24),
    justifyContent: "center",
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  title: { fontSize: Screen.size(29), fontWeight: "600" },
  content: { paddingVertical: Screen.width(28), paddingHorizontal: Screen.width(10) },
});
