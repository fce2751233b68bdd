/*
 * Puts a tag with the number of people online over the top right corner of the home's banners. The
 * banners load and open by themselves; only the tag depends on the jackpot data.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useHomeState } from "../../frame/homeState";
import { useJackpot } from "../jackpot/useJackpot";
import { HomeBanners } from "./HomeBanners";

/** Banners that tell how many people are here, as soon as the platform has said so. */
export function OnlineBanners() {
  // Without this the tag would lie over the spinner, or over nothing once loading has ended
  // without banners.
  const hasBanners = useHomeState((home) => home.bannerList.length > 0);
  // Undefined means not known yet; a count of 0 is still shown.
  const { totalOnlineNum } = useJackpot(0);
  return (
    <View>
      <HomeBanners height={340} />
      {hasBanners && totalOnlineNum !== undefined ? (
        <View style={styles.tag}>
          <Text testID="online" style={styles.text}>
            当前在线：{totalOnlineNum}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The tag lies over the banner but takes no touches, so a tap on it reaches the banner beneath.
 */
const styles = StyleSheet.create({
  tag: {
    position: "absolute",
    top: Screen.width(16),
    right: 0,
    paddingVertical: Screen.width(6),
    paddingHorizontal: Screen.width(20),
    borderTopLeftRadius: Screen.width(24),
    borderBottomLeftRadius: Screen.width(24),
    backgroundColor: "rgba(0,0,0,0.45)",
    pointerEvents: "none",
  },
  text: { color: "#fff", fontSize: Screen.size(24) },
});
