/*
 * Lays lottery groups out in rows and unfolds the lotteries of one group directly beneath the row
 * it stands in. The groups come from `useLotteryGroups`, are cut into rows on each render, and
 * each row then looks for the open group among its own. A tap on a group sets or clears the one
 * open key; a tap on an unfolded lottery goes to `openFromGroup` together with the section, which
 * decides the way in.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import type { GridSection } from "./gridRules";
import { LotteryGrid } from "./LotteryGrid";
import { LotteryImage } from "./LotteryImage";
import { openFromGroup } from "./openLottery";
import { useLotteryGroups } from "./useLotteryGroups";

/**
 * Sets both the cut of the rows and the width of a group, so the two can't drift apart.
 */
const groupsPerRow = 3;
const look = { columns: 4, iconSize: 104, placeholderColor: "#cfd8dc" };

/** Lottery groups in rows of three; a tap unfolds a group's lotteries under its row. */
export function LotteryTypeGrid({ section }: { section: GridSection }) {
  const theme = useTheme();
  const { cdn } = useConfig("site_config");
  // One key for the whole grid: opening a group closes the one that was open, in whatever row it
  // was.
  const [open, setOpen] = useState<string>();
  const groups = useLotteryGroups(section);
  // Seven groups give ceil(7 / 3) = 3 rows, cut at 0–3, 3–6 and 6–9; `slice` stops at the end of
  // the list, so the last row holds one. Without groups there are no rows.
  const rows = Array.from({ length: Math.ceil(groups.length / groupsPerRow) }, (_, row) =>
    groups.slice(row * groupsPerRow, (row + 1) * groupsPerRow),
  );
  return (
    <View style={{ backgroundColor: theme.bg3 }}>
      {rows.map((row) => {
        // Found in the row that holds the open group and undefined in the others, so only that row
        // unfolds. If the open group drops out of `groups`, nothing is unfolded.
        const opened = row.find(({ key }) => key === open);
        return (
          <View key={row[0]?.key}>
            <View style={styles.row}>
              {row.map(({ key, title, lotteryGroupIcon }) => (
                <Pressable
                  key={key}
                  testID={`lottery-group-${key}`}
                  style={styles.group}
                  onPress={() => setOpen(key === open ? undefined : key)}
                >
                  <LotteryImage
                    source={{
                      uri: `${cdn}/app/lottery_images/lotteryType/${lotteryGroupIcon || key}.png`,
                    }}
                    style={styles.groupIcon}
                    placeholderColor="#cfd8dc"
                  />
                  <Text numberOfLines={1} style={[styles.title, { color: theme.text333 }]}>
                    {title}
                  </Text>
                  {key === open ? (
                    <View style={styles.marker}>
                      <Icon name="U+E64A" size={12} color="#333333" />
                    </View>
                  ) : null}
                </Pressable>
              ))}
            </View>
            {opened ? (
              <View style={{ backgroundColor: theme.isDark ? "#333" : theme.appBackgroundColor }}>
                <LotteryGrid
                  lotteries={opened.lotteryList}
                  look={look}
                  textColor={theme.isDark ? "#fff" : "#333"}
                  onPress={(lottery) => openFromGroup(lottery, section)}
                />
              </View>
            ) : null}
          </View>
        );
      })}
    </View>
  );
}

/**
 * The width is a share of the full row, so a lone group in the last row keeps its third and stays
 * on the left. The marker hangs 3 below the group's edge, where the unfolded lotteries begin.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  group: {
    width: `${100 / groupsPerRow}%`,
    alignItems: "center",
    paddingTop: Screen.width(20),
    paddingBottom: Screen.width(28),
  },
  groupIcon: { width: Screen.width(110), height: Screen.width(110) },
  title: { fontSize: Screen.size(28), marginTop: Screen.width(10) },
  marker: { position: "absolute", bottom: -3 },
});
