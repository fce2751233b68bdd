/*
 * Fills the three slots of a home's header: account or login at the left, logo in the middle, help
 * or registration at the right. The slots are elements made once, when the module loads, and can
 * be spread into any header bar. They still follow login and theme, because the components in them
 * call the hooks when they render.
 */
import { Pressable, StyleSheet } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { HeaderBar } from "@/shell/header/HeaderBar";
import { KefuButton } from "@/shell/header/KefuButton";
import { SiteLogo } from "@/shell/header/SiteLogo";
import { useIsLoggedIn } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { useTheme } from "@/store/config/theme";

/** Who is here, the operator's logo, and help: the slots of a home's header. */
export const homeHeaderSlots = { left: <Visitor />, center: <SiteLogo />, right: <Help /> };

/** The default home's header. */
export function HomeHeader() {
  const theme = useTheme();
  return (
    <HeaderBar
      backgroundColor={theme.headerBgColor}
      gradient={theme.headerBgColorGradient}
      {...homeHeaderSlots}
    />
  );
}

/**
 * Members get an icon that opens their own page, guests the word that leads to the login.
 */
export function Visitor() {
  const { headerColor } = useTheme();
  return useIsLoggedIn() ? (
    <Pressable testID="account" style={styles.touch} onPress={() => NavigationUtil.navigate("My")}>
      <Icon name="U+E639" size={Screen.size(40)} color={headerColor} />
    </Pressable>
  ) : (
    <TextButton text="登录" route="Login" />
  );
}

/**
 * Asks the same hook as Visitor, so both sides change over together on login and logout.
 */
export function Help() {
  return useIsLoggedIn() ? <KefuButton /> : <TextButton text="注册" route="Register" />;
}

/**
 * The route also makes the testID, as in home-Login; renaming a route changes that too.
 */
function TextButton({ text, route }: { text: string; route: "Login" | "Register" }) {
  const { headerColor } = useTheme();
  return (
    <Pressable
      testID={`home-${route}`}
      style={styles.touch}
      onPress={() => NavigationUtil.goPage(route)}
    >
      <Text style={[styles.text, { color: headerColor }]}>{text}</Text>
    </Pressable>
  );
}

/**
 * The touch style serves the icon and the words alike, so both sides keep the same width of 120
 * whoever is here.
 */
const styles = StyleSheet.create({
  touch: {
    width: Screen.width(120),
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
  },
  text: { fontSize: Screen.size(30) },
});
