import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { VoucherPicture } from "@/domain/money/VoucherPopup";

interface PictureRowProps {
  /** Stored addresses. */
  pictures: readonly string[];
  /** Of each, in design units. */
  size: number;
  onPress: (pictures: readonly string[], place: number) => void;
  /** Behind the last one. */
  children?: ReactNode;
}

/** Small pictures that prove a payment. A press shows them over the whole screen. */
export const PictureRow = ({ pictures, size, onPress, children }: PictureRowProps) => (
  <View style={styles.row}>
    {pictures.map((uri, place) => (
      <VoucherPicture
        // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may have been sent twice
        key={place}
        uri={uri}
        size={size}
        kind="minGdImage"
        onPress={() => onPress(pictures, place)}
      />
    ))}
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", gap: Screen.width(20) },
});
