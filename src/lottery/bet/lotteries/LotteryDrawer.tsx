/*
 * Draws a side panel of lottery groups that fold and unfold, for leaving the bet screen or
 * changing its lottery. The groups are read when the panel mounts, and after that the key of the
 * open group is the one thing that changes. A tap on a lottery closes the panel and passes the
 * choice, with the kind of play, to switchLottery, which replaces the screen. DrawerLook decides
 * the layout, while the colours come from the look in core.
 */
import { useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { LotteryImage } from "@/domain/lotteries/LotteryImage";
import { templatePictures } from "@/shell/siteImages";
import { useConfig } from "@/store/config/read";
import { getLotteryGroup, type LotterySection } from "@/store/lottery/lists";
import type { LotteryItem } from "@/store/lottery/types";
import type { LotteryPanelProps } from "./LotteryListLeftPop";
import { switchLottery } from "./switchLottery";

/**
 * What may differ from one drawer to another. The optional parts drop out when unset: without
 * hasHead the list follows the way out directly, and without groupPictures the group titles stand
 * alone and no address is built for them.
 */
export interface DrawerLook {
  /** Design units. */
  width: number;
  /** The way out of the bet screen. */
  back: string;
  /** The lottery on screen stands large at the top. */
  hasHead?: boolean;
  /** Lotteries stand one below the other with their icons, or two in a row by name alone. */
  perRow: 1 | 2;
  /** Where the pictures of the groups lie below the operator's template pictures. */
  groupPictures?: string;
}

/** Every lottery in its group, to put in the place of the one on screen. One group is open at a time. */
export function LotteryDrawer({
  core,
  betType,
  close,
  leave,
  drawer,
}: LotteryPanelProps & { drawer: DrawerLook }) {
  // item may be absent, in which case the picture in the head is drawn from lottery. The name and
  // the comparison below rely on lottery alone.
  const { look, lottery, item } = core;
  // The function runs on mount only, so the groups keep their order and content while the panel
  // stands. A later change in the lists shows after the panel is mounted anew.
  const [groups] = useState(() => getLotteryGroup());
  // Compares codes, not objects, so the match holds even where the list has a different object for
  // the same lottery.
  const isShown = ({ lotteryCode }: LotteryItem) => lotteryCode === lottery.lotteryCode;
  // Starts with the first group that holds the lottery on screen. If none does, the key is
  // undefined and the groups start folded. This too is worked out on mount only, so later taps are
  // not overruled by a redraw.
  const [open, setOpen] = useState(
    () => groups.find(({ lotteryList }) => lotteryList.some(isShown))?.key,
  );
  return (
    <View style={[styles.panel, { width: Screen.width(drawer.width) }]} testID="lotteries">
      <Pressable
        testID="leave-bet-screen"
        style={styles.back}
        onPress={() => {
          close();
          leave();
        }}
      >
        <Icon name="arrow-undo-outline" size={Screen.width(32)} color={look.accent} />
        <Text style={[styles.backText, { color: look.accent }]}>{drawer.back}</Text>
      </Pressable>
      {drawer.hasHead && (
        <View style={styles.head}>
          <LotteryImage lottery={item ?? lottery} style={styles.picture} />
          <Text style={styles.name}>当前彩种：{lottery.lotteryName}</Text>
        </View>
      )}
      <ScrollView keyboardShouldPersistTaps="handled">
        {groups.map((group) => {
          // Since one key is kept, opening a group folds the other: with "a" open, a tap on "b"
          // stores "b", and a second tap on "b" stores undefined, which folds it again.
          const isOpen = group.key === open;
          return (
            <View key={group.key}>
              <Pressable
                testID={`lottery-group-${group.key}`}
                style={[styles.group, isOpen && { backgroundColor: look.faint }]}
                onPress={() => setOpen(isOpen ? undefined : group.key)}
              >
                {drawer.groupPictures && (
                  <GroupPicture folder={drawer.groupPictures} group={group} />
                )}
                <Text numberOfLines={1} style={styles.title}>
                  {group.title}
                </Text>
                <Icon
                  name={isOpen ? "chevron-up" : "chevron-down"}
                  size={Screen.width(28)}
                  color="#999"
                />
              </Pressable>
              {isOpen && (
                <View style={[styles.lotteries, { backgroundColor: look.faint }]}>
                  {group.lotteryList.map((one) => (
                    <Pressable
                      key={one.lotteryCode}
                      testID={`lottery-${one.lotteryCode}`}
                      style={[
                        styles.lottery,
                        drawer.perRow === 2 && styles.half,
                        isShown(one) && {
                          borderLeftColor: look.accent,
                          backgroundColor: look.pale,
                        },
                      ]}
                      onPress={() => {
                        // The panel closes for any lottery tapped, but the one on screen is not
                        // switched to. Without that test, tapping it would replace the bet screen
                        // with the same lottery.
                        close();
                        if (!isShown(one)) switchLottery(one, betType);
                      }}
                    >
                      {drawer.perRow === 1 && <LotteryImage lottery={one} style={styles.icon} />}
                      <Text
                        numberOfLines={1}
                        style={[styles.title, isShown(one) && { color: look.accent }]}
                      >
                        {one.lotteryName}
                      </Text>
                    </Pressable>
                  ))}
                </View>
              )}
            </View>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * Stands apart from the drawer so that the site's configuration is read just where group pictures
 * are wanted.
 */
function GroupPicture({ folder, group }: { folder: string; group: LotterySection }) {
  const { cdn } = useConfig("site_config");
  // The group's own icon comes first. The || lets an empty icon name, not just a missing one, fall
  // back to the type code: with folder "groups" and type code "X" the address ends in
  // /groups/X.png.
  const file = group.lotteryGroupIcon || group.lotteryTypeCode;
  return (
    <PlaceholderImage
      source={{ uri: `${templatePictures(cdn)}/${folder}/${file}.png` }}
      style={styles.groupPicture}
    />
  );
}

const line = "#d8ddf0";

/**
 * The rows carry a transparent left border as wide as the coloured one of the lottery on screen,
 * so marking a row changes its colour without shifting its text. half must follow lottery in the
 * style array to override its width, height and padding; two halves then fill a line and the third
 * wraps. The flex of title pushes the chevron to the right end.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: "#fff" },
  back: {
    flexDirection: "row",
    alignItems: "center",
    height: Screen.width(88),
    paddingHorizontal: Screen.width(28),
  },
  backText: { marginLeft: Screen.width(12), fontSize: Screen.size(28) },
  head: {
    alignItems: "center",
    paddingBottom: Screen.width(28),
    borderBottomWidth: 1,
    borderBottomColor: line,
  },
  picture: {
    width: Screen.width(140),
    height: Screen.width(140),
    borderRadius: Screen.width(70),
  },
  name: { marginTop: Screen.width(16), color: "#666", fontSize: Screen.size(28) },
  group: {
    flexDirection: "row",
    alignItems: "center",
    height: Screen.width(100),
    paddingHorizontal: Screen.width(28),
  },
  groupPicture: {
    width: Screen.width(40),
    height: Screen.width(40),
    marginRight: Screen.width(16),
  },
  title: { flex: 1, color: "#666", fontSize: Screen.size(28) },
  lotteries: { flexDirection: "row", flexWrap: "wrap" },
  lottery: {
    flexDirection: "row",
    alignItems: "center",
    width: "100%",
    height: Screen.width(100),
    paddingLeft: Screen.width(36),
    paddingRight: Screen.width(16),
    borderLeftWidth: Screen.width(5),
    borderLeftColor: "transparent",
  },
  half: { width: "50%", height: Screen.width(80), paddingLeft: Screen.width(16) },
  icon: {
    width: Screen.width(76),
    height: Screen.width(76),
    marginRight: Screen.width(16),
    borderRadius: Screen.width(38),
  },
});
