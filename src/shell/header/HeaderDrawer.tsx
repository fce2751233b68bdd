/*
 * Opens one of the two drawers as a pop-up against the screen edge that `side` names. Callers pass
 * a side and keep nothing: the stack's key stays inside the function, and the `close` built on it
 * goes to touches outside and, through the panel, to the drawer's own buttons.
 */
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { PopView } from "@/common/overlay/PopView";
import { type OverlayKey, ROVirivir } from "@/common/overlay/stack";
import { Screen } from "@/common/ui/Screen";
import { dispatch } from "@/store";
import { getUserBalanceThrottle } from "@/store/user/operations";
import type { Closable } from "./drawerParts";
import { LeftDrawer } from "./LeftDrawer";
import { RightDrawer } from "./RightDrawer";

type Side = "left" | "right";

/** The member's drawer with the operator's side menu. */
export const showHeaderDrawer = (side: Side): void => {
  // Opening does not wait for this request; the drawer shows whatever balance the store holds.
  dispatch(getUserBalanceThrottle());
  // `key` is declared below, which works because `close` runs after `show` has returned; calling
  // it earlier would throw.
  const close = () => ROVirivir.hide(key);
  const key: OverlayKey = ROVirivir.show(
    <PopView
      animated={false}
      onTouchOutside={close}
      KeyboardViewStyles={side === "left" ? styles.atLeft : styles.atRight}
    >
      <Drawer side={side} close={close} />
    </PopView>,
  );
};

const Drawer = ({ side, close }: Closable & { side: Side }) => {
  const { height } = useWindowDimensions();
  // The insets are padding, so the white panel still covers the full window height while its
  // content keeps clear of the system bars.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View
      testID={`drawer-${side}`}
      style={[styles.panel, { height, paddingTop: top, paddingBottom: bottom }]}
    >
      {side === "left" ? <LeftDrawer close={close} /> : <RightDrawer close={close} />}
    </View>
  );
};

const styles = StyleSheet.create({
  atLeft: { alignItems: "flex-start", justifyContent: "flex-start" },
  atRight: { alignItems: "flex-end", justifyContent: "flex-start" },
  panel: { width: Screen.width(375), backgroundColor: "#fff" },
});
