import { Image } from "expo-image";
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Screen } from "@/common/ui/Screen";
import type { Look } from "./look";
import { useEntrySite } from "./useEntrySite";

/** The operator's logo, on a ground of its own where no picture lies behind it. */
export function EntryLogo({ look, isOnPicture }: { look: Look; isOnPicture: boolean }) {
  const { top } = useSafeAreaInsets();
  const { logo: address } = useEntrySite();
  const { logo, logoGround } = look;
  if (!logo) return null;
  const size = { width: Screen.width(logo.width), height: Screen.width(logo.height) };
  const colour = typeof logoGround === "string" ? logoGround : undefined;
  return (
    // The header stands below the status bar, and the ground behind both.
    <View style={{ flexGrow: logo.space.flexGrow, paddingTop: top, backgroundColor: colour }}>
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
