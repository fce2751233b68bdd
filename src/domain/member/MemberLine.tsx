import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useMember } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { useTheme } from "@/store/config/theme";
import { Envelope } from "./Envelope";
import { type BadgeLook, LevelBadge } from "./LevelBadge";

export interface MemberLineLook {
  /** The theme's own colour without one. */
  name?: string;
  /** Of its letters, in design units. */
  nameSize?: number;
  /** Absent: the level isn't told. */
  badge?: BadgeLook;
  /** Absent: neither are the messages. */
  envelope?: string;
  /** In its place. */
  messagesIcon?: string;
}

/** Who is logged in, or a title in that place; their level, and the messages to be read. */
export function MemberLine({ look, title }: { look: MemberLineLook; title?: string }) {
  const { memberAccount } = useMember();
  const { text333 } = useTheme();
  const name = (
    <Text
      numberOfLines={1}
      style={[
        styles.name,
        title !== undefined && styles.title,
        { color: look.name ?? text333 },
        look.nameSize ? { fontSize: Screen.size(look.nameSize) } : null,
      ]}
    >
      {title ?? memberAccount}
    </Text>
  );
  return (
    <View style={styles.line}>
      {title === undefined ? (
        <TouchableOpacity
          testID="open-profile"
          style={styles.account}
          onPress={() => NavigationUtil.goPage("PersonalInfomation")}
        >
          {name}
        </TouchableOpacity>
      ) : (
        name
      )}
      {look.badge ? <LevelBadge look={look.badge} closedToTrial /> : null}
      {look.envelope ? <Envelope colour={look.envelope} icon={look.messagesIcon} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    // The count of messages stands out over the envelope.
    marginRight: Screen.width(14),
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(14),
  },
  account: { flexShrink: 1 },
  name: { flexShrink: 1, fontSize: Screen.size(34), fontWeight: "600" },
  title: { flexShrink: 0, fontSize: Screen.size(28) },
});
