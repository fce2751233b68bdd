/*
 * Draws one chart as a card with its name, and tells beforehand how tall that card will be. The
 * image style and pictureHeight both rest on drawnHeight, so the height a layout reckons with and
 * the height drawn agree only while they keep sharing it.
 */
import { useState } from "react";
import { StyleSheet, TouchableOpacity } from "react-native";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { Picture } from "@/net/catalogue";

/**
 * Design units, turned into screen units by Screen.width. A picture of 680 by 1000 is drawn 340 *
 * 1000 / 680 = 500 high, and its cell counts 500 + 60 + 24 = 584. Without usable sizes the picture
 * gets 340 * 0.75 = 255.
 */
const width = 340;
const nameHeight = 60;
const gap = 24;

/** Of the picture alone, in design units. */
const drawnHeight = ({ width: w = 0, height: h = 0 }: Picture): number =>
  w > 0 && h > 0 ? (width * h) / w : width * 0.75;

/** Of the whole cell, with the room below it. */
export const pictureHeight = (picture: Picture): number =>
  Screen.width(drawnHeight(picture) + nameHeight + gap);

/** A chart of the warehouse with its name. */
export function PictureCell({ picture, open }: { picture: Picture; open: () => void }) {
  const { picture_url, prePictureUrl, picture_name } = picture;
  // Keeps the address that failed instead of a flag, so a changed picture_url no longer matches
  // and is tried first. If prePictureUrl fails too, the same value is set again and nothing
  // changes, so the two addresses don't alternate.
  const [missing, setMissing] = useState<string>();
  // The next period's picture stands at another address, and is looked for anew.
  const address = (missing === picture_url && prePictureUrl) || picture_url;
  return (
    <TouchableOpacity
      testID="warehouse-picture"
      activeOpacity={0.8}
      style={styles.cell}
      onPress={open}
    >
      <PlaceholderImage
        source={address && encodeURI(address)}
        resizeMode="contain"
        placeholderColor="#e8edf3"
        style={{ height: Screen.width(drawnHeight(picture)) }}
        onError={() => setMissing(picture_url)}
      />
      <Text numberOfLines={1} style={styles.name}>
        {picture_name}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  cell: {
    width: Screen.width(width),
    marginHorizontal: Screen.width(11.5),
    borderRadius: Screen.width(10),
    overflow: "hidden",
    backgroundColor: "#fff",
  },
  name: {
    height: Screen.width(nameHeight),
    paddingHorizontal: Screen.width(12),
    color: "#50637f",
    fontSize: Screen.size(24),
    lineHeight: Screen.width(nameHeight),
    textAlign: "center",
    backgroundColor: "#f3f7fd",
  },
});
