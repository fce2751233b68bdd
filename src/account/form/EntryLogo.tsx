import { Image } from "expo-image";
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import type { Look } from "./look";
import { useEntrySite } from "./useEntrySite";

/** The operator's logo, on a ground of its own where no picture lies behind it. */
export function EntryLogo({ look, isOnPicture }: { look: Look; isOnPicture: boolean }) {
  const { logo: address } = useEntrySite();
  const { logo, logoGround } = look;
  if (!logo) return null;
  const size = { width: Screen.width(logo.width), height: Screen.width(logo.height) };
  const colour = typeof logoGround === "string" ? logoGround : undefined;
  return (
    <View style={[styles.place, logo.space, { backgroundColor: colour }]}>
      {typeof logoGround === "object" && !isOnPicture ? (
        <LinearGradient {...logoGround} style={StyleSheet.absoluteFill} />
      ) : null}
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
  );
}

const styles = StyleSheet.create({ place: { alignItems: "center", justifyContent: "center" } });
