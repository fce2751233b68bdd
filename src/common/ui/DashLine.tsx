import { type DimensionValue, View } from "react-native";

/** A horizontal rule of `len` dashes. */
export const DashLine = ({
  len,
  width,
  backgroundColor,
}: {
  len: number;
  width: DimensionValue;
  backgroundColor?: string;
}) => (
  <View style={{ width, flexDirection: "row" }}>
    {Array.from({ length: len }, (_, place) => (
      <View
        // biome-ignore lint/suspicious/noArrayIndexKey: dashes are all alike
        key={place}
        style={{ flex: 1, height: 1, marginRight: 2, backgroundColor }}
      />
    ))}
  </View>
);
