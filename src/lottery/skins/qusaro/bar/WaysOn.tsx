/*
 * Lays out the row of buttons that both betting bars share. It decides how they look and which one
 * carries the tip, but leaves the checks of adding, ordering and chasing to the callbacks. Only
 * two presses are handled here: opening the bet history, and the basket, which opens when it holds
 * something and otherwise shows a tip. Tips come from the parent, so a failed check there can put
 * its bubble over the right button here.
 */
import { Keyboard, StyleSheet, View } from "react-native";
import { CountBadge } from "@/common/ui/CountBadge";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useBalanceText } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import type { SkinLook } from "../look";
import { BarButton, greyButton } from "./BarButton";
import type { Tips } from "./useTip";

/**
 * Names the button that a tip belongs to. The history button has no name here, as it never carries
 * one.
 */
export type Way = "basket" | "add" | "order" | "chase";

interface WaysOnProps {
  look: SkinLook;
  /** The picks can be ordered as they are. */
  isReady: boolean;
  basketCount: number;
  tips: Tips<Way>;
  openBasket: () => void;
  add: () => void;
  order: () => void;
  /** Official play alone has it. */
  chase?: () => void;
}

/** The buttons below the stake: into the basket, to an order, to a chase. */
export function WaysOn(props: WaysOnProps) {
  const { look, isReady, basketCount, tips, openBasket, add, order, chase } = props;
  const balance = useBalanceText();
  // Gives a button its bubble text only if the current tip names it. With a tip for "add", the add
  // button gets the text and the others get undefined, which BarButton takes as no bubble.
  const over = (way: Way) => ({
    colour: look.accent,
    tip: tips.tip?.button === way ? tips.tip.text : undefined,
  });
  // Grey is a sign only, and the button still takes presses; that is how a user gets to see what
  // is missing.
  const lit = (isOn: boolean) => (isOn ? look.accent : "#b4b9c8");
  return (
    <View style={styles.buttons}>
      <BarButton
        testID="bet-records"
        colour={look.accent}
        onPress={() => NavigationUtil.goPage("LotteryOrderHistory")}
      >
        <Text style={styles.label}>近期</Text>
        <Text style={styles.label}>投注</Text>
      </BarButton>
      <BarButton
        {...over("basket")}
        testID="open-basket"
        onPress={() => {
          Keyboard.dismiss();
          // The basket depends on its own count, not on isReady: it can be opened with no picks on
          // the board.
          if (basketCount > 0) openBasket();
          else tips.show("basket", "购彩篮暂无内容");
        }}
      >
        <Sign name="cart" colour={lit(basketCount > 0)} label="购彩篮" />
        <CountBadge count={basketCount} style={styles.count} testID="basket-count" />
      </BarButton>
      <BarButton {...over("add")} testID="add-to-basket" onPress={add}>
        <Sign name="add-circle" colour={lit(isReady)} label="添加选号" />
      </BarButton>
      <BarButton
        {...over("order")}
        testID="confirm-bets"
        ground={isReady ? look.button : greyButton}
        onPress={order}
      >
        <Text style={styles.order}>立即投注</Text>
        {!isReady && <Text style={styles.balance}>余额:{balance}</Text>}
      </BarButton>
      {chase && (
        <BarButton {...over("chase")} testID="open-chase" onPress={chase}>
          <Sign name="repeat" colour={lit(isReady)} label="追号" />
        </BarButton>
      )}
    </View>
  );
}

/**
 * A fragment, so that icon and label become direct children of the button and are centred by its
 * style.
 */
const Sign = ({ name, colour, label }: { name: string; colour: string; label: string }) => (
  <>
    <Icon name={name} size={Screen.width(42)} color={colour} />
    <Text style={styles.label}>{label}</Text>
  </>
);

const styles = StyleSheet.create({
  buttons: { flexDirection: "row", height: Screen.width(108) },
  label: { color: "#666", fontSize: Screen.size(22) },
  count: { position: "absolute", top: Screen.width(8), right: Screen.width(16) },
  order: { color: "#fff", fontSize: Screen.size(32) },
  balance: { color: "#fff", fontSize: Screen.size(22) },
});
