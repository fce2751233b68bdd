/*
 * Shows two links, for moving money into a platform and out of it, and nothing at all when
 * mayTransfer refuses the platform. Both open the same screen with the platform's code; transStatu
 * tells it the direction.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { NavigationUtil } from "@/shell/navigation";
import type { Platform } from "@/store/dsf/state";
import { mayTransfer } from "./platforms";

/**
 * Moving in is the case without a transStatu: the screen receives undefined, and only the testID
 * spells it out as "transIn".
 */
const links = [
  { title: "转入", icon: "download-outline", transStatu: undefined },
  { title: "转出", icon: "push-outline", transStatu: "transOut" },
] as const;

/** Lead to where money is moved to a platform and back, if it may be. */
export function TransferLinks({
  platform,
  onLeave,
}: {
  platform: Platform;
  /** Called before the other screen opens. */
  onLeave?: () => void;
}) {
  const { platformCode } = platform;
  if (!mayTransfer(platform)) return null;
  return (
    <View style={styles.links}>
      {links.map(({ title, icon, transStatu }) => (
        <TouchableOpacity
          key={title}
          testID={transStatu ?? "transIn"}
          hitSlop={Screen.width(16)}
          style={styles.link}
          onPress={() => {
            // Runs first, so the caller can finish its own work before the navigation starts.
            onLeave?.();
            NavigationUtil.goPage("TransferDsf", { platformCode, transStatu });
          }}
        >
          <Icon name={icon} size={Screen.size(28)} color="#2a7de1" />
          <Text style={styles.title}>{title}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  links: { flexDirection: "row", columnGap: Screen.width(24) },
  link: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(6) },
  title: { color: "#2a7de1", fontSize: Screen.size(26), textDecorationLine: "underline" },
});
