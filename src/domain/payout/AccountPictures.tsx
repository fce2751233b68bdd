/*
 * Draws the round logo of a payout account and the tilted stamp for one awaiting approval. A
 * bank's code becomes a picture address under the configured `cdn`, and then takes the same path
 * as a wallet, whose caller passes a ready `source`. The stamp stands apart from the logo:
 * `isInReview` only fades the logo, so a screen that wants both renders both.
 */
import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { bankPictures } from "@/shell/siteImages";
import { useConfig } from "@/store/config/read";

interface AccountLogoProps {
  source: string;
  /** Of the round ground, in design units. */
  size: number;
  /** A wallet that the platform has not approved yet stands back. */
  isInReview?: boolean;
  /**
   * Applied last, so it wins over the ground's own size and fading.
   */
  style?: StyleProp<ViewStyle>;
}

/** The logo of a bank or wallet on a round ground; a plain card until it is there. */
export function AccountLogo({ source, size, isInReview, style }: AccountLogoProps) {
  // Holds the address that has loaded, not a flag: when `source` changes, the two differ at once
  // and the card returns until the new picture is there.
  const [loaded, setLoaded] = useState("");
  const side = Screen.width(size);
  // For a side of 100 the picture is 72 wide with a diagonal of about 102, so the round ground
  // clips just the tips of its corners.
  const picture = side * 0.72;
  return (
    <View
      style={[
        styles.ground,
        { width: side, height: side, borderRadius: side / 2 },
        isInReview && styles.inReview,
        style,
      ]}
    >
      {loaded !== source && (
        <View style={styles.behind}>
          <Icon name="card-outline" size={side * 0.5} color="#b3b3b3" />
        </View>
      )}
      <PlaceholderImage
        source={source}
        resizeMode="contain"
        style={{ width: picture, height: picture }}
        onLoad={() => setLoaded(source)}
      />
    </View>
  );
}

export function BankLogo({
  bankCode,
  ...logo
}: Omit<AccountLogoProps, "source"> & { bankCode: string }) {
  const { cdn } = useConfig("site_config");
  return <AccountLogo {...logo} source={`${bankPictures(cdn)}/${bankCode}.png`} />;
}

/** Marks a wallet that waits for the platform's approval. */
export const ReviewStamp = ({ color, style }: { color: string; style?: StyleProp<ViewStyle> }) => (
  <View testID="in-review" style={[styles.stamp, { borderColor: color }, style]}>
    <Text style={[styles.stampText, { color }]}>审核中</Text>
  </View>
);

const styles = StyleSheet.create({
  ground: {
    flexShrink: 0,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    backgroundColor: "#fff",
  },
  inReview: { opacity: 0.3 },
  behind: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
  stamp: {
    paddingHorizontal: Screen.width(12),
    paddingVertical: Screen.width(6),
    borderWidth: 1.5,
    borderRadius: Screen.width(8),
    transform: [{ rotate: "-12deg" }],
  },
  stampText: { fontSize: Screen.size(22), fontWeight: "bold" },
});
