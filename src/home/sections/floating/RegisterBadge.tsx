/*
 * Draws a float, rounded on its left side, that leads to the Register page. The member in the
 * store decides whether it is there: where neither isGuest nor isTrial holds, nothing is drawn.
 */
import { StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { NavigationUtil } from "@/shell/navigation";
import { useAppSelector } from "@/store";
import { isGuest, isTrial } from "@/store/member";
import { ClosableFloat } from "./ClosableFloat";

/**
 * The float and the corner radius share this height. The radius is half of it, so at 90 units the
 * two left corners of 45 meet in a half circle.
 */
const height = Screen.width(90);

/** Invites those without an account of their own to register. */
export function RegisterBadge() {
  const isOffered = useAppSelector(({ User }) => isGuest(User) || isTrial(User));
  // Without an offer ClosableFloat is not mounted at all.
  if (!isOffered) return null;
  return (
    <ClosableFloat
      name="register"
      place="chatOrRegister"
      width={Screen.width(142)}
      height={height}
      onPress={() => NavigationUtil.goPage("Register")}
    >
      <View style={styles.badge}>
        <Icon name="person-add" size={Screen.width(34)} color="#fff" />
        <Text style={styles.text}>立即注册</Text>
      </View>
    </ClosableFloat>
  );
}

const styles = StyleSheet.create({
  badge: {
    flex: 1,
    borderTopLeftRadius: height / 2,
    borderBottomLeftRadius: height / 2,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#f2603c",
  },
  text: { fontSize: Screen.size(24), color: "#fff" },
});
