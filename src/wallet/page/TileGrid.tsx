/*
 * Draws the ways to deposit as a wrapping grid and passes each press to the caller, which holds
 * the choice. On layout the grid reports its lower edge within its parent: at 300 from the top and
 * 400 high, it gives 700. ChosenMark is shared with the rows of the scan form, so a change to its
 * size shows in both places.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import type { Tile } from "../deposit/tiles";

/** The ways to deposit, four in a row. */
export const TileGrid = ({
  tiles,
  chosen,
  onPress,
  onEnd,
}: {
  tiles: readonly Tile[];
  /**
   * Compared by key and not by identity, so the mark stays in place when the tiles are built anew.
   * When undefined, no tile is marked.
   */
  chosen: Tile | undefined;
  onPress: (tile: Tile) => void;
  /** Tells where the grid ends on the page. */
  onEnd: (bottom: number) => void;
}) => (
  <View
    style={styles.grid}
    onLayout={({ nativeEvent: { layout } }) => onEnd(layout.y + layout.height)}
  >
    {tiles.map((tile) => (
      <View key={tile.key} style={styles.cell}>
        <TileBox tile={tile} isChosen={tile.key === chosen?.key} onPress={() => onPress(tile)} />
      </View>
    ))}
  </View>
);

/**
 * A single tile. The picture of a link and the ribbon share the upper right corner; the ribbon is
 * drawn later and covers the picture if a tile has both.
 */
const TileBox = ({
  tile: { icon, title, note, ribbon, kind },
  isChosen,
  onPress,
}: {
  tile: Tile;
  isChosen: boolean;
  onPress: () => void;
}) => {
  // `cdn + icon` puts nothing between the two, so a tile's icon has to begin with its own slash.
  const { cdn } = useConfig("site_config");
  const { themeColor, borderColor } = useTheme();
  // The ribbon is tested with a ternary because `&&` would hand an empty string to the view, and
  // React Native refuses text outside a Text.
  return (
    <TouchableOpacity
      testID={isChosen ? "tile-chosen" : "tile"}
      activeOpacity={0.8}
      style={[styles.tile, { borderColor: isChosen ? themeColor : borderColor }]}
      onPress={onPress}
    >
      <PlaceholderImage
        source={cdn + icon}
        resizeMode="contain"
        placeholderColor="#eceff1"
        style={styles.icon}
      />
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Text numberOfLines={1} style={styles.note}>
        {note}
      </Text>
      {kind === "link" && (
        <PlaceholderImage
          source={`${cdn}/pay_icon/OTHER_A.png`}
          resizeMode="contain"
          style={styles.corner}
        />
      )}
      {ribbon ? (
        <Text style={[styles.ribbon, { backgroundColor: themeColor }]}>{ribbon}</Text>
      ) : null}
      {isChosen && <ChosenMark />}
    </TouchableOpacity>
  );
};

/** The tick in the lower right corner of what is chosen. */
export const ChosenMark = () => {
  // Placed absolutely, so the host needs no room in its layout, but it should clip its overflow
  // for the tick to follow a rounded corner.
  const { themeColor } = useTheme();
  return (
    <View style={[styles.mark, { backgroundColor: themeColor }]}>
      <Icon name="checkmark" size={Screen.width(22)} color="#fff" />
    </View>
  );
};

/**
 * Four cells of 25% fill a row exactly, so the gaps are padding inside the cells: a margin would
 * add to the width and push the fourth cell down. Two neighbours stand 8 + 8 = 16 apart, and the
 * outer tiles 12 + 8 = 20 from the edge. The border is 1 wide whether chosen or not, so choosing a
 * tile moves nothing.
 */
const styles = StyleSheet.create({
  grid: {
    flexDirection: "row",
    flexWrap: "wrap",
    padding: Screen.width(12),
    backgroundColor: "#fff",
  },
  cell: { width: "25%", padding: Screen.width(8) },
  tile: {
    height: Screen.width(184),
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: Screen.width(6),
    borderWidth: 1,
    borderRadius: Screen.width(10),
    overflow: "hidden",
  },
  icon: { width: Screen.width(60), height: Screen.width(60) },
  title: { marginTop: Screen.width(12), color: "#333", fontSize: Screen.size(24) },
  note: { marginTop: Screen.width(4), color: quietText, fontSize: Screen.size(20) },
  corner: {
    position: "absolute",
    top: 0,
    right: 0,
    width: Screen.width(36),
    height: Screen.width(36),
  },
  ribbon: {
    position: "absolute",
    top: 0,
    right: 0,
    paddingHorizontal: Screen.width(8),
    borderBottomLeftRadius: Screen.width(10),
    color: "#fff",
    fontSize: Screen.size(18),
    lineHeight: Screen.size(28),
  },
  mark: {
    position: "absolute",
    right: 0,
    bottom: 0,
    width: Screen.width(32),
    height: Screen.width(28),
    alignItems: "center",
    justifyContent: "center",
    borderTopLeftRadius: Screen.width(10),
  },
});
