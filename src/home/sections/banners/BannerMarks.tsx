import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { useHomeState } from "../../frame/homeState";

interface BannerMarksProps {
  shown: number;
  colour: string;
  /** Of the banner in view, whose mark is longer. */
  current: string;
  /** Where they stand, over the banners. */
  style: StyleProp<ViewStyle>;
}

/** A mark for each banner. */
export function BannerMarks({ shown, colour, current, style }: BannerMarksProps) {
  const banners = useHomeState((home) => home.bannerList);
  return (
    <View style={[styles.marks, style]}>
      {banners.map((_banner, place) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: one mark for each place
          key={place}
          style={[
            styles.mark,
            { backgroundColor: colour },
            place === shown && [styles.current, { backgroundColor: current }],
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  marks: { position: "absolute", flexDirection: "row", columnGap: Screen.width(8) },
  mark: { width: Screen.width(8), height: Screen.width(6), borderRadius: Screen.width(3) },
  current: { width: Screen.width(30) },
});
