import { StyleSheet, TouchableOpacity } from "react-native";
import { CountBadge } from "@/common/ui/CountBadge";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { NavigationUtil } from "@/shell/navigation";
import { useAppSelector } from "@/store";

/** Leads to the member's messages, and tells how many are to be read. */
export const Envelope = ({ colour, icon = "mail-outline" }: { colour: string; icon?: string }) => (
  <TouchableOpacity
    testID="messages"
    hitSlop={8}
    onPress={() => NavigationUtil.goPage("MessageCenter", { type: "message" })}
  >
    <Icon name={icon} size={Screen.width(42)} color={colour} />
    <Unread />
  </TouchableOpacity>
);

/** How many messages there are to read, over the corner of what leads to them. */
export const Unread = () => (
  <CountBadge count={useAppSelector((state) => state.User.messageCount)} style={styles.unread} />
);

const styles = StyleSheet.create({ unread: { top: -Screen.width(6), left: "62%" } });
