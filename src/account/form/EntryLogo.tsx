import { Image } from "expo-image";
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Screen } from "@/common/ui/Screen";
import type { Look } from "./look";
import { useEntrySite } from "./useEntrySite";

const headerHeight = 88;

/** The operator's logo, on a ground of its own where no picture lies behind it. */
export function EntryLogo({ look, isOnPicture }: { look: Look; isOnPicture: boolean }) {
  const { top } = useSafeAreaInsets();
  const { logo: address } = useEntrySite();
  const { logo, logoGround } = look;
  if (!logo) return null;
  const size = { width: Screen.width(logo.width), height: Screen.width(logo.height) };
  const colour = typeof logoGround === "string" ? logoGround : undefined;
  const { height, paddingTop = 0, paddingBottom = 0 } = logo.space;
  /** What the look itself leaves above the logo, which stands in the middle of a fixed height. */
  const above =
    height === undefined
      ? Number(paddingTop)
      : (Number(height) - Number(paddingBottom) - size.height) / 2;
  const missing = Math.max(0, top + Screen.height(headerHeight) - above);
  return (
    // The header stands below the status bar, the logo below the header, and the ground behind all.
    <View style={{ flexGrow: logo.space.flexGrow, paddingTop: missing, backgroundColor: colour }}>
      {typeof logoGround === "object" && !isOnPicture ? (
        <LinearGradient {...logoGround} style={StyleSheet.absoluteFill} />
      ) : null}
      <View style={[styles.place, logo.space]}>
        {address ? (
          // Never a kept copy: the operator may have changed it under the same name.
          <Image
            testID="site-logo"
            source={address}
            cachePolicy="none"
            contentFit="contain"
            style={size}
          />
        ) : (
          <View style={size} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ place: { alignItems: "center", justifyContent: "center" } });
