import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { BalanceButton, type BalanceLook } from "@/domain/member/BalanceButton";
import { MemberLine, type MemberLineLook } from "@/domain/member/MemberLine";
import { Welcome, type WelcomeLook } from "@/domain/member/Welcome";
import { useIsLoggedIn } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { dispatch, useAppSelector } from "@/store";
import { useTheme } from "@/store/config/theme";
import { setBalanceVisible } from "@/store/user/state";

export interface MemberStripLook extends MemberLineLook, BalanceLook {
  /** Of the lines for guests; the theme's own without one. */
  guest?: string;
  /** Of what the operator promises new members, beside the balance. */
  welcome?: WelcomeLook;
  /** Of the eye that hides the balance; absent: it always shows. */
  eye?: string;
}

interface MemberStripProps {
  look: MemberStripLook;
  /** Stands in the place of the account. */
  title?: string;
  /** What guests read there; a press leads to the login. */
  guest?: readonly string[];
  style?: StyleProp<ViewStyle>;
  /** Beside the member, mostly shortcuts. */
  children?: ReactNode;
}

/** Beside the balance, in design units: its refresh mark; a purse before it or an eye behind it. */
const mark = 44;
const purseOrEye = 52;

/** The member with level, messages and balance, and what a home offers beside. */
export function MemberStrip({ look, title, guest = [], style, children }: MemberStripProps) {
  const isLoggedIn = useIsLoggedIn();
  const { text333 } = useTheme();
  // An account and its level need so much; many shortcuts then have a line of their own.
  const least = title === undefined ? 330 : 250;
  const room = least - mark - (look.purse || look.eye ? purseOrEye : 0);
  return (
    <View testID="member-strip" style={[styles.strip, style]}>
      <View style={[styles.member, { flexBasis: Screen.width(least) }]}>
        {isLoggedIn ? (
          <>
            <MemberLine look={look} title={title} />
            {look.eye ? (
              <HiddenBalance look={look} eye={look.eye} room={room} />
            ) : (
              <View style={styles.balance}>
                <BalanceButton look={look} room={room} />
                {look.welcome ? <Welcome look={look.welcome} /> : null}
              </View>
            )}
          </>
        ) : (
          <TouchableOpacity testID="log-in" onPress={() => NavigationUtil.goPage("Login")}>
            {guest.map((line, place) => (
              <Text
                key={line}
                numberOfLines={1}
                style={[styles.guest, place > 0 && styles.quiet, { color: look.guest ?? text333 }]}
              >
                {line}
              </Text>
            ))}
          </TouchableOpacity>
        )}
      </View>
      {children}
    </View>
  );
}

/** Stays hidden or shown wherever this member looks next. */
function HiddenBalance({ look, eye, room }: { look: BalanceLook; eye: string; room: number }) {
  const isVisible = useAppSelector((state) => state.User.balanceVisible);
  return (
    <View style={styles.balance}>
      <BalanceButton look={look} room={room} isHidden={!isVisible} />
      <TouchableOpacity
        testID="hide-balance"
        hitSlop={8}
        onPress={() => dispatch(setBalanceVisible(!isVisible))}
      >
        <Icon name={isVisible ? "yanjing-zheng" : "yincang"} size={Screen.width(36)} color={eye} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    minHeight: Screen.width(150),
    paddingVertical: Screen.width(12),
    paddingHorizontal: Screen.width(24),
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    alignContent: "center",
    columnGap: Screen.width(16),
    rowGap: Screen.width(20),
  },
  member: { flexGrow: 1000, flexShrink: 1, rowGap: Screen.width(14) },
  balance: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(16) },
  guest: { fontSize: Screen.size(30), lineHeight: Screen.size(42) },
  quiet: { fontSize: Screen.size(24), opacity: 0.75 },
});
