/*
 * Turns a member's level into a coloured badge with a picture or "Lv." before the name.
 * `levelMark` finds the level in the store's list from the id and name passed in, and its result
 * supplies the name, the colour and the picture's file name.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import { levelMark } from "./levelMark";

type Props = {
  memberLevelId?: number | string;
  memberLevelName?: string;
  /** The level's picture, or "Lv." before its name. */
  markType?: "icon" | "text";
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** The badge of a member's level. */
export const UserLevel = ({
  memberLevelId,
  memberLevelName,
  markType = "icon",
  containerStyle,
  textStyle,
}: Props) => {
  const levels = useAppSelector((state) => state.User.levelList);
  const { cdn } = useConfig("site_config");
  const mark = levelMark(levels, memberLevelId, memberLevelName);
  // Without a match there is no badge at all. The hooks stand above this return because they must
  // run on every draw.
  if (!mark) return null;
  const icon = `${cdn}/pc/images/userManagement/level/${mark.level}.png`;
  // The caller's style comes last, so it can replace even the level's colour.
  return (
    <View style={[styles.badge, { backgroundColor: mark.colour }, containerStyle]}>
      {markType === "icon" ? (
        <PlaceholderImage source={{ uri: icon }} style={styles.icon} />
      ) : (
        <Text style={[styles.text, textStyle]}>Lv.</Text>
      )}
      <Text style={[styles.text, textStyle]}>{mark.name}</Text>
    </View>
  );
};

const styles = StyleSheet.create({
  badge: {
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: Screen.size(10),
    paddingVertical: Screen.size(4),
    borderRadius: Screen.size(8),
  },
  icon: { width: Screen.size(26), height: Screen.size(26), marginRight: Screen.size(5) },
  text: { fontSize: Screen.size(22), fontWeight: "bold", color: "#fff" },
});
