/*
 * Lists the kinds of game whose bets can be looked up and opens the matching record screen on a
 * touch. The kinds come from getGameAccess and are narrowed to the lottery and those that gameKind
 * knows. The lottery is the special case throughout: it is let through without a lookup, has a
 * screen to itself and shows its short name in the row.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { VerticalSpacer } from "@/common/ui/VerticalSpacer";
import { getGameAccess } from "@/domain/games/gameAccess";
import { useFreshMember } from "@/domain/money/useFreshMember";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { ListRow } from "@/shell/ui/ListRow";
import { useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import type { GameAccess } from "@/store/config/types";
import { gameKind } from "./gameKinds";

/**
 * Keyed by the code of a kind. A kind may pass the filter below without an entry here, so the
 * lookup has to allow for undefined.
 */
const icons: Partial<Record<string, string>> = {
  lottery: "ticket-outline",
  realman: "videocam-outline",
  chess: "dice-outline",
  elegame: "game-controller-outline",
  sports: "football-outline",
};

/**
 * Shared by the filter, the row's label and the navigation, so that the three agree on which kind
 * is the lottery.
 */
const isLottery = ({ code }: GameAccess) => code === "lottery";

function open(kind: GameAccess): void {
  if (isLottery(kind)) NavigationUtil.goPage("LotteryOrderHistory");
  else {
    // The other kinds share one screen, so it has to be told which kind to show and what to put in
    // its title.
    const params = { typeCode: kind.code, pageTitle: kind.abbrName };
    NavigationUtil.goPage("ExpenditureRecord", params);
  }
}

/** The way to the bets of each kind of game. It may also stand as a tab of the home. */
export function BettingPlatform({
  route,
  showBack = true,
}: Partial<ScreenProps<"BettingPlatform">> & { showBack?: boolean }) {
  const { bets } = useTranslateText();
  const { themeColor } = useTheme();
  useFreshMember();
  // Other kinds have no records.
  const kinds = getGameAccess().filter((kind) => isLottery(kind) || gameKind(kind.code));

  // The left side is set to null only when the showBack prop is false and the route doesn't carry
  // true. A true from the route therefore wins over the prop, and without a route the prop alone
  // decides.
  return (
    <PageView
      title={`${bets.name}平台`}
      content="normal"
      left={route?.params?.showBack === true || showBack ? undefined : null}
    >
      <ScrollView>
        {kinds.map((kind) => (
          <ListRow
            key={kind.code}
            testID={`kind-${kind.code}`}
            contentBoxStyle={styles.row}
            onPress={() => open(kind)}
          >
            <View style={styles.icon}>
              <Icon name={icons[kind.code] ?? ""} size={Screen.width(44)} color={themeColor} />
            </View>
            <Text style={styles.text}>{isLottery(kind) ? kind.abbrName : kind.name}</Text>
          </ListRow>
        ))}
        <VerticalSpacer />
      </ScrollView>
    </PageView>
  );
}

/**
 * The icon's radius is half its width and height, which makes the background a circle; change the
 * three together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(24) },
  icon: {
    width: Screen.width(80),
    height: Screen.width(80),
    borderRadius: Screen.width(40),
    backgroundColor: "#f5f5f5",
    alignItems: "center",
    justifyContent: "center",
  },
  text: { color: "#333", fontSize: Screen.size(30) },
});
