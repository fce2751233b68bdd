/*
 * Shows a small scrolling banner of the operator's promises, read from the app configuration. One
 * component is for the logged-in member and lets the banner through when both balance and total
 * deposits are known to be zero; the other draws it without asking who is there, so it also suits
 * places without a member.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { VerticalLoopScroller } from "@/common/ui/VerticalLoopScroller";
import { leftToRight } from "@/shell/header/gradient";
import { useBalance, useMember } from "@/shell/member";
import { useConfig } from "@/store/config/read";

export interface WelcomeLook {
  colours: readonly [string, string];
  text: string;
}

/**
 * Null, undefined and "" mean the amount isn't known, and are ruled out first because
 * `Number(null)` and `Number("")` are both 0. "0.00" counts as zero; "abc" becomes NaN and
 * doesn't.
 */
const isZero = (amount: unknown): boolean =>
  amount != null && amount !== "" && Number(amount) === 0;

/** What the operator promises those who have never paid in. */
export function Welcome({ look }: { look: WelcomeLook }) {
  const { totalRechargeAmount } = useMember();
  // `useBalance` has to stay left of `&&`: on the right it would be skipped at times, and hooks
  // must run in the same order on each render.
  const isNew = isZero(useBalance()) && isZero(totalRechargeAmount);
  return isNew ? <Promises look={look} /> : null;
}

/** The same for everybody who comes by; nothing where the operator promises nothing. */
export function Promises({ look }: { look: WelcomeLook }) {
  // An item with a `title` takes one line; without it, `titleUp` and `titleDown` make two.
  const { vesaquLoginAds: promises } = useConfig("app_config");
  if (promises.length === 0) return null;
  return (
    <LinearGradient testID="promises" colors={look.colours} {...leftToRight} style={styles.welcome}>
      <VerticalLoopScroller
        data={promises}
        height={Screen.width(72)}
        renderItem={({ item: { title, titleUp, titleDown } }) => (
          <View style={styles.promise}>
            {(title ? [title] : [titleUp, titleDown]).map((line, place) => (
              <Text
                key={place === 0 ? "up" : "down"}
                numberOfLines={1}
                style={[styles.promiseText, { color: look.text }]}
              >
                {line}
              </Text>
            ))}
          </View>
        )}
      />
    </LinearGradient>
  );
}

/**
 * The banner's height of 72 equals the one given to the scroller; change both together, or the
 * items no longer line up with the window.
 */
const styles = StyleSheet.create({
  welcome: {
    width: Screen.width(160),
    height: Screen.width(72),
    borderRadius: Screen.width(10),
    overflow: "hidden",
  },
  promise: { height: "100%", alignItems: "center", justifyContent: "center" },
  promiseText: { fontSize: Screen.size(23), fontWeight: "800" },
});
