/*
 * Draws a member's level as a coloured pill: a picture or "Lv.", then the level's name.
 * `levelBadge` settles colour, level and name from the member's id and name and the operator's
 * list; the component only lays them out.
 */
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { levelBadge, type MemberLevel } from "../logic/memberLevel";
import { PlaceholderImage } from "./PlaceholderImage";
import { Screen } from "./Screen";
import { Text } from "./Text";

interface UserLevelProps {
  memberLevelId?: number | string | null;
  memberLevelName?: string | null;
  /** The operator's levels; null: the member's own id and name are taken as they are. */
  levelList?: readonly MemberLevel[] | null;
  /**
   * "icon" loads the picture numbered after the badge's level: level 3 ends in `/level/3.png`.
   * "text" loads none, so `iconStyle` then has no effect.
   */
  markType?: "icon" | "text";
  /** The content host. */
  _cdn: string;
  /**
   * Applied after the badge's colour, so a background given here replaces it.
   */
  containerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  /**
   * Goes to the name and, with "text", to "Lv." as well.
   */
  textStyle?: StyleProp<TextStyle>;
}

export function UserLevel({
  memberLevelId,
  memberLevelName,
  levelList,
  markType = "icon",
  _cdn,
  containerStyle,
  iconStyle,
  textStyle,
}: UserLevelProps) {
  // Without a badge the whole pill is left out, padding included, so a row around it must do
  // without it.
  const badge = levelBadge(memberLevelId, memberLevelName, levelList);
  if (!badge) return null;
  return (
    <View style={[styles.pill, { backgroundColor: badge.colour }, containerStyle]}>
      {markType === "text" ? (
        <Text style={[styles.text, textStyle]}>Lv.</Text>
      ) : (
        <PlaceholderImage
          source={`${_cdn}/pc/images/userManagement/level/${badge.level}.png`}
          style={[styles.icon, iconStyle]}
        />
      )}
      <Text style={[styles.text, textStyle]}>{badge.name}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: Screen.width(10),
    paddingVertical: Screen.width(4),
    borderRadius: Screen.width(8),
  },
  icon: { width: Screen.width(26), height: Screen.width(26), marginRight: Screen.width(5) },
  text: { color: "#fff", fontSize: Screen.size(22), fontWeight: "bold" },
});
