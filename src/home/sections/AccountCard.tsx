/*
 * Draws a white card that shows either the member or two buttons that lead in. A member gets the
 * name line, a balance that starts out covered, and whatever shortcuts the caller passes as
 * children. Guests never see these children. Whether the balance is shown is the only state kept
 * here, and it lives in the small component that draws it, so it is lost when that component goes
 * away.
 */
import { LinearGradient } from "expo-linear-gradient";
import { type ReactNode, useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { Balance } from "@/domain/member/Figures";
import { MemberLine } from "@/domain/member/MemberLine";
import { leftToRight } from "@/shell/header/gradient";
import { useIsLoggedIn } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";

/**
 * The constant assertion keeps the two colours a fixed pair and "nothing" a literal; without it
 * they would widen to string[] and string.
 */
const badge = { colours: ["#ffd45c", "#ff9d3c"], text: "#fff", unlisted: "nothing" } as const;

/** The member with level and balance beside a few shortcuts, or the ways in. */
export function AccountCard({ children }: { children: ReactNode }) {
  // The login hook is called in the condition itself, so it runs at each render whichever branch
  // follows.
  return (
    <View testID="account-card" style={styles.card}>
      {useIsLoggedIn() ? (
        <>
          <View style={styles.member}>
            <MemberLine look={{ name: "#333", badge }} />
            <CoveredBalance />
          </View>
          {children}
        </>
      ) : (
        <>
          <WayIn testID="log-in" title="登录" route="Login" colours={["#ffbe3a", "#ff8634"]} />
          <WayIn testID="register" title="注册" route="Register" colours={["#ff9940", "#ec1e17"]} />
        </>
      )}
    </View>
  );
}

/** Shown only when the member asks for it, and covered again on the next visit. */
function CoveredBalance() {
  // Balance is mounted only while this is true. Logging out swaps the branch above and unmounts
  // this component, so the next login starts covered too.
  const [isShown, setIsShown] = useState(false);
  return (
    <View style={styles.line}>
      <Text style={styles.text}>余额：</Text>
      {isShown ? <Balance currency="¥" room={200} style={styles.text} /> : null}
      <TouchableOpacity testID="show-balance" hitSlop={12} onPress={() => setIsShown(!isShown)}>
        <Icon name={isShown ? "yanjing-zheng1" : "yincang"} size={Screen.width(34)} color="#888" />
      </TouchableOpacity>
    </View>
  );
}

interface WayInProps {
  testID: string;
  title: string;
  route: "Login" | "Register";
  /**
   * Start and end of the button's gradient.
   */
  colours: readonly [string, string];
}

const WayIn = ({ testID, title, route, colours }: WayInProps) => (
  <TouchableOpacity testID={testID} style={styles.way} onPress={() => NavigationUtil.goPage(route)}>
    <LinearGradient colors={colours} {...leftToRight} style={styles.button}>
      <Text style={styles.buttonText}>{title}</Text>
    </LinearGradient>
  </TouchableOpacity>
);

/**
 * The negative margin pulls the card 50 units up over what stands before it. The member's part
 * starts from 330 units and, with its grow factor of 1000, takes nearly all the free room in its
 * line. In a parent 750 units wide, 750 - 60 - 40 = 650 remain inside, so shortcuts that need more
 * than 650 - 330 - 20 = 300 wrap to a second line.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: Screen.width(150),
    marginTop: -Screen.width(50),
    marginHorizontal: Screen.width(30),
    padding: Screen.width(20),
    borderRadius: Screen.width(16),
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    alignContent: "center",
    columnGap: Screen.width(20),
    rowGap: Screen.width(20),
    backgroundColor: "#fff",
    boxShadow: "0 2px 10px rgba(0,0,0,0.1)",
  },
  member: {
    flexGrow: 1000,
    flexShrink: 1,
    flexBasis: Screen.width(330),
    rowGap: Screen.width(16),
  },
  line: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(12) },
  text: { color: "#333", fontSize: Screen.size(28) },
  way: { flex: 1 },
  button: {
    height: Screen.width(84),
    borderRadius: Screen.width(42),
    alignItems: "center",
    justifyContent: "center",
  },
  buttonText: { color: "#fff", fontSize: Screen.size(32), fontWeight: "bold" },
});
