/*
 * Shows a row with a login link and a register link, parted by a thin line, for a visitor without
 * an account at hand. Each press goes straight to its page through the navigation helper, and the
 * row keeps no state. Extra children join the same row after the links.
 */
import type { ReactNode } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { NavigationUtil } from "@/shell/navigation";

export interface GuestLook {
  ground: string;
  link: string;
}

interface GuestLinksProps {
  look: GuestLook;
  /** Behind them. */
  children?: ReactNode;
}

/** In place of the member: the ways in. */
export const GuestLinks = ({ look, children }: GuestLinksProps) => {
  // A plain function that returns elements, not a component: it closes over the look, and must not
  // call hooks of its own. The union type keeps the target to the two pages used here.
  const link = (testID: string, title: string, open: "Login" | "Register") => (
    <TouchableOpacity
      testID={testID}
      style={styles.link}
      onPress={() => NavigationUtil.goPage(open)}
    >
      <Text style={[styles.linkText, { color: look.link }]}>{title}</Text>
    </TouchableOpacity>
  );
  return (
    <View style={[styles.guest, { backgroundColor: look.ground }]}>
      {link("log-in", "登录", "Login")}
      <View style={[styles.between, { backgroundColor: look.link }]} />
      {link("register", "注册", "Register")}
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  guest: {
    paddingVertical: Screen.width(34),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
  },
  link: { paddingHorizontal: Screen.width(50), paddingVertical: Screen.width(16) },
  linkText: { fontSize: Screen.size(36), fontWeight: "600" },
  between: { width: 1, height: Screen.width(36) },
});
