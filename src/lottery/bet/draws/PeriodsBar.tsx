/*
 * Lays out one row of controls that depend on the lottery, the basket and the props of the screen.
 * The bar holds no state: it asks `popups` to open the list of lotteries or the road map, and
 * passes basket and mode taps to the callbacks of its owner. The length of the basket decides
 * between the balance and the basket's button, so the two are never shown together.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useBasket } from "@/domain/betting/basket";
import { useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import type { BetCore } from "../core/useBetCore";
import type { BetPopups } from "../frame/useBetPopups";
import { BetBalance } from "../header/BetBalance";
import { useHasRoadMap } from "../roadMap/useHasRoadMap";

/**
 * The optional props switch parts of the bar on; without them it has the lottery's name and, where
 * there is one, the road map.
 */
export interface PeriodsBarProps {
  core: BetCore;
  popups: BetPopups;
  /** For bet screens with a basket. */
  openBasket?: () => void;
  /** For bet screens that have it nowhere else: it gives way to the basket's button. */
  showsBalance?: boolean;
  /** Credit screens choose between quick (0) and plain (1) bets here. */
  credit?: { mode: 0 | 1; choose: (mode: 0 | 1) => void };
}

/** Under a lottery's draws: the way to other lotteries, to the road map, and back to the basket. */
export function PeriodsBar({ core, popups, openBasket, showsBalance, credit }: PeriodsBarProps) {
  const { lottery, look } = core;
  const texts = useTranslateText();
  // The operator's colour marks the chosen mode and the badge; the icons of the road map and the
  // basket take theirs from the skin's look.
  const { themeColor } = useTheme();
  // An empty basket leaves room for the balance, if `showsBalance` is set. From the first bet on
  // the balance goes, and the basket's button appears with the count in its badge, provided that
  // `openBasket` is given.
  const basket = useBasket();
  const hasRoadMap = useHasRoadMap(core);
  return (
    <View style={styles.bar}>
      <Pressable
        testID="switch-lottery"
        style={styles.lottery}
        onPress={() => popups.open("lotteries")}
      >
        <Text numberOfLines={1} style={styles.lotteryName}>
          {lottery.lotteryName}
        </Text>
        <Icon name="U+E65B" size={Screen.width(26)} color="#666" />
      </Pressable>
      {showsBalance && basket.length === 0 && <BetBalance look={look} />}
      <View style={styles.group}>
        {hasRoadMap && (
          <Pressable testID="road-map" style={styles.tool} onPress={() => popups.open("roadMap")}>
            <Icon name="luzitu" size={Screen.width(34)} color={look.figure} />
            <Text style={styles.text}>路子图</Text>
          </Pressable>
        )}
        {credit &&
          (["快捷", "一般"] as const).map((name, place) => {
            // The place in the list is the mode, 0 for the first name and 1 for the second. The
            // index is typed as a plain number, so it is narrowed here to the `0 | 1` that
            // `choose` accepts.
            const mode = place === 0 ? 0 : 1;
            // The mode comes from the owner, so the highlight moves only once `credit.mode` has
            // changed. A tap on the mode already chosen does nothing, and `choose` is called for a
            // change alone.
            const isChosen = mode === credit.mode;
            return (
              <Pressable
                key={name}
                testID={`credit-mode-${mode}`}
                style={[styles.mode, isChosen && { backgroundColor: themeColor }]}
                onPress={() => !isChosen && credit.choose(mode)}
              >
                <Text style={[styles.modeName, isChosen && styles.chosen]}>{name}</Text>
              </Pressable>
            );
          })}
      </View>
      {openBasket && basket.length > 0 && (
        <Pressable testID="open-basket" style={styles.tool} onPress={() => openBasket()}>
          <Icon name="cart" size={Screen.width(36)} color={look.accent} />
          <Text style={styles.text}>{texts.backBetLotteryBasket.name}</Text>
          <View style={[styles.badge, { backgroundColor: themeColor }]}>
            <Text style={styles.badgeText}>{basket.length}</Text>
          </View>
        </Pressable>
      )}
    </View>
  );
}

/**
 * The name's frame stops growing at 260 design units and the name shrinks inside it, so a long one
 * is cut off instead of pushing the other controls aside. The badge has a least width equal to its
 * height and a radius of half that: one digit sits in a circle, and a longer count stretches it
 * into a pill.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: Screen.width(90),
    paddingHorizontal: Screen.width(20),
    borderBottomWidth: 1,
    borderBottomColor: "#eee",
    backgroundColor: "#fff",
  },
  lottery: {
    flexDirection: "row",
    alignItems: "center",
    maxWidth: Screen.width(260),
    height: Screen.width(54),
    paddingHorizontal: Screen.width(20),
    borderWidth: 1,
    borderColor: "#ddd",
    borderRadius: Screen.width(27),
  },
  lotteryName: {
    flexShrink: 1,
    marginRight: Screen.width(8),
    color: "#333",
    fontSize: Screen.size(26),
  },
  group: { flexDirection: "row", alignItems: "center", gap: Screen.width(12) },
  tool: { flexDirection: "row", alignItems: "center", minHeight: 42 },
  text: { marginLeft: Screen.width(6), color: "#333", fontSize: Screen.size(26) },
  mode: {
    height: Screen.width(50),
    paddingHorizontal: Screen.width(20),
    borderRadius: Screen.width(25),
    backgroundColor: "#f1f1f1",
    justifyContent: "center",
  },
  modeName: { color: "#333", fontSize: Screen.size(26) },
  chosen: { color: "#fff" },
  badge: {
    minWidth: Screen.width(34),
    height: Screen.width(34),
    marginLeft: Screen.width(6),
    paddingHorizontal: Screen.width(6),
    borderRadius: Screen.width(17),
    alignItems: "center",
    justifyContent: "center",
  },
  badgeText: { color: "#fff", fontSize: Screen.size(22) },
});
