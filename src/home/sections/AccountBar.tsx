/*
 * Draws a home's header bar with the logo at the left and one of two slots at the right, picked at
 * each render by whether somebody is logged in. The caller supplies both slots, and the buttons
 * for guests are exported along with the bar to fill the second one. Nothing is remembered here:
 * login state and colours come from hooks.
 */
import type { ReactNode } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { withMask } from "@/common/overlay/RT";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { tryPlay } from "@/domain/landing/trialLogin";
import { HeaderBar } from "@/shell/header/HeaderBar";
import { SiteLogo } from "@/shell/header/SiteLogo";
import { useIsLoggedIn } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { useTheme } from "@/store/config/theme";

interface AccountBarProps {
  /** At the right, in the place of the ways in. */
  member: ReactNode;
  /**
   * Shown in the same place as member, as long as nobody is logged in.
   */
  guest: ReactNode;
}

/** A home's own header: the logo, and who is here. */
export function AccountBar({ member, guest }: AccountBarProps) {
  const { headerBgColor, headerBgColorGradient } = useTheme();
  const isLoggedIn = useIsLoggedIn();
  return (
    <HeaderBar
      backgroundColor={headerBgColor}
      gradient={headerBgColorGradient}
      style={styles.bar}
      left={<SiteLogo widest={300} />}
      center={null}
      right={<View style={styles.side}>{isLoggedIn ? member : guest}</View>}
    />
  );
}

/** The ways in, and a trial account for everybody. */
export function GuestButtons({ color }: { color?: string }) {
  // A colour from the caller goes before the header's own, and one tint serves both border and
  // words.
  const { headerColor } = useTheme();
  const tint = color ?? headerColor;
  // A plain function that returns an element, not a component: a component defined in here would
  // be a new type at each render, and React would mount the buttons anew.
  const button = (testID: string, title: string, press: () => unknown) => (
    <TouchableOpacity
      testID={testID}
      style={[styles.button, { borderColor: tint }]}
      onPress={press}
    >
      <Text style={[styles.text, { color: tint }]}>{title}</Text>
    </TouchableOpacity>
  );
  return (
    <>
      {button("log-in", "登录", () => NavigationUtil.goPage("Login"))}
      {button("register", "注册", () => NavigationUtil.goPage("Register"))}
      {button("try-play", "试玩", () => withMask("注册中···", tryPlay))}
    </>
  );
}

/**
 * The radius of 26 is half the height of 52, which gives the buttons round ends. Change both
 * together.
 */
const styles = StyleSheet.create({
  bar: { paddingHorizontal: Screen.width(24) },
  side: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(16),
  },
  button: {
    height: Screen.width(52),
    paddingHorizontal: Screen.width(20),
    borderWidth: 1,
    borderRadius: Screen.width(26),
    justifyContent: "center",
  },
  text: { fontSize: Screen.size(26) },
});
