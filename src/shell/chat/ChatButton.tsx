/*
 * Floats a draggable button over the app that flips `imPopShow` in the store; the chat panel
 * follows that flag, so the two never call each other. Configuration gives the button's place,
 * size and pictures, with a computed height and drawn icons where it gives none.
 */
import { StyleSheet, View } from "react-native";
import { isOn } from "@/common/logic/isOn";
import { CountBadge } from "@/common/ui/CountBadge";
import { Icon } from "@/common/ui/Icon";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { dispatch, store, useAppSelector } from "@/store";
import { setImPopShow } from "@/store/app/state";
import { useConfig } from "@/store/config/read";
import { hasOwnAccount } from "@/store/member";
import { DraggableFloat } from "../floating/DraggableFloat";
import { edgeBottom, useTabBarTop } from "../floating/edgePlaces";

/**
 * Reads the flag at the moment of the press, so it needs nothing from the component and stays the
 * same function between draws.
 */
const toggle = () => dispatch(setImPopShow(!store.getState().App.imPopShow));

/** Opens and closes the chat room from every screen, and tells how much there is to read. */
export function ChatButton() {
  const open = useAppSelector((state) => state.App.imPopShow);
  const mayChat = useAppSelector(
    ({ App, User }) => App.appIsReady && isOn(App.serviceConfig.is_open_im) && hasOwnAccount(User),
  );
  const { imDragButtonX, imDragButtonY, imDragButtonSize } = useConfig("app_config");
  const size = Screen.width(imDragButtonSize);
  // The lowest top edge that keeps the button clear of the tab bar. With the bar at 700, a gap of
  // 100 and a size of 50 it is 550, and the default height is capped there. A configured height is
  // taken as it is.
  const free = useTabBarTop() - edgeBottom("chatOrRegister") - size;
  return (
    <DraggableFloat
      testID="chat-button"
      x={Screen.width(imDragButtonX)}
      y={
        imDragButtonY === undefined
          ? Math.min(Screen.height(800), free)
          : Screen.height(imDragButtonY)
      }
      componentSize={size}
      onClick={toggle}
    >
      {/* A room that is open can be closed by everybody. */}
      {open || mayChat ? <Face open={open} /> : null}
    </DraggableFloat>
  );
}

function Face({ open }: { open: boolean }) {
  const { floatBtnOpenIcon, floatBtnCloseIcon } = useConfig("app_im_show_mode");
  // The picture tells what a press will do, so an open room shows the closing one.
  const picture = open ? floatBtnCloseIcon : floatBtnOpenIcon;
  return (
    <View style={styles.face}>
      {picture ? (
        <PlaceholderImage source={{ uri: picture }} resizeMode="stretch" style={styles.circle} />
      ) : (
        <View style={[styles.circle, styles.drawing]}>
          <Icon name={open ? "close" : "chatbubbles"} size={Screen.width(50)} color="#fff" />
        </View>
      )}
      {open ? null : <Unread />}
    </View>
  );
}

/**
 * Subscribes to the counts on its own, so a new message redraws the badge and not the draggable
 * button.
 */
function Unread() {
  const count = useAppSelector(({ User }) => User.unreadMessageCount + User.unreadContactCount);
  return <CountBadge testID="chat-unread" count={count} size={40} style={styles.badge} />;
}

const styles = StyleSheet.create({
  // A browser would drag the picture instead of the button.
  face: { pointerEvents: "none" },
  circle: { width: Screen.width(90), height: Screen.width(90), borderRadius: Screen.width(45) },
  drawing: { backgroundColor: "#00bd09", alignItems: "center", justifyContent: "center" },
  badge: { top: -Screen.width(10), right: 0 },
});
