/*
 * Draws shortcuts in rows of four, each row a band with its own gradient and a faint icon behind
 * its first word. The rules passed in go to the hook, which returns the entries ready to show,
 * each with its own action for a tap. The number of entries decides how many bands appear.
 */
import { LinearGradient } from "expo-linear-gradient";
import { Pressable, StyleSheet, View } from "react-native";
import { fittingSize } from "@/common/ui/fittingSize";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { leftToRight } from "@/shell/header/gradient";
import { type QuickEntryRules, useQuickEntries } from "./useHomeEntries";

/**
 * Five entries make two bands, the second with one entry. Since there are only two bands, a ninth
 * entry would not be drawn.
 */
const perBand = 4;
/**
 * The largest size for a word; longer ones are fitted to the room below.
 */
const letters = Screen.size(30);
/** For a word of all but the first. */
const room = Screen.width(140);
/**
 * The order is that of the bands on the page. Icons also serve as the keys of the bands, so each
 * must differ from the others.
 */
const bands = [
  { colours: ["#f0655b", "#cf2f36"], icon: "flame" },
  { colours: ["#4f8df5", "#3463d8"], icon: "diamond" },
] as const;

/** Up to eight shortcuts as words on two coloured bands. */
export function EntryBands(rules: QuickEntryRules) {
  const entries = useQuickEntries(rules);
  // The check comes after the hook, which has to run on every render.
  if (entries.length === 0) return null;
  return (
    <View testID="quick-entries">
      {bands.slice(0, Math.ceil(entries.length / perBand)).map(({ colours, icon }, band) => (
        <LinearGradient key={icon} colors={colours} {...leftToRight} style={styles.band}>
          {entries.slice(band * perBand, (band + 1) * perBand).map((entry, place) => (
            <Pressable
              // biome-ignore lint/suspicious/noArrayIndexKey: operators may list an entry twice
              key={place}
              testID={`entry-${entry.key}`}
              style={({ pressed }) => [
                styles.entry,
                place === 0 && styles.first,
                { backgroundColor: entry.bgColor },
                pressed && styles.pressed,
              ]}
              onPress={entry.open}
            >
              {place === 0 ? (
                <View style={styles.corner}>
                  <Icon name={icon} size={Screen.width(90)} color="rgba(255,255,255,0.25)" />
                </View>
              ) : null}
              <Text
                numberOfLines={1}
                style={[styles.text, { fontSize: fittingSize(entry.text, letters, room) }]}
              >
                {entry.text}
              </Text>
            </Pressable>
          ))}
        </LinearGradient>
      ))}
    </View>
  );
}

/**
 * One entry of 31% and three of 23% fill a band exactly. On a page of 750 the narrow ones have
 * about 172, less 16 of padding, which covers the room of 140 for a word. Entries hide what
 * overflows, as the icon is pushed past the corner on purpose.
 */
const styles = StyleSheet.create({
  band: { height: Screen.width(108), flexDirection: "row" },
  entry: {
    width: "23%",
    paddingHorizontal: Screen.width(8),
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderRightWidth: StyleSheet.hairlineWidth,
    borderRightColor: "rgba(255,255,255,0.4)",
  },
  first: { width: "31%" },
  pressed: { opacity: 0.7 },
  corner: { position: "absolute", right: -Screen.width(12), bottom: -Screen.width(16) },
  text: { color: "#fff" },
});
