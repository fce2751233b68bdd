import { TouchableOpacity } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { NavigationUtil } from "@/shell/navigation";
import { Unread } from "./Entries";

/** Leads to the member's messages, and tells how many are to be read. */
export const Envelope = ({ colour }: { colour: string }) => (
  <TouchableOpacity
    testID="messages"
    accessible={false}
    hitSlop={8}
    onPress={() => NavigationUtil.goPage("MessageCenter", { type: "message" })}
  >
    <Icon name="mail-outline" size={Screen.width(42)} color={colour} />
    <Unread />
  </TouchableOpacity>
);
