import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { NavigationUtil } from "@/shell/navigation";
import { useAppSelector } from "@/store";
import { isGuest, isTrial } from "@/store/member";
import { FloatContent } from "./FloatContent";

/** Invites those without an account of their own to register. Closed, it stays away with the page. */
export function RegisterBadge() {
  const isOffered = useAppSelector(({ User }) => isGuest(User) || isTrial(User));
  const [closed, setClosed] = useState(false);
  if (!isOffered || closed) return null;
  return (
    <View style={styles.place}>
      <FloatContent
        name="register"
        onPress={() => NavigationUtil.goPage("Register")}
        onClose={() => setClosed(true)}
      >
        <View style={styles.badge}>
          <Icon name="person-add" size={Screen.width(34)} color="#fff" />
          <Text style={styles.text}>立即注册</Text>
        </View>
      </FloatContent>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: "absolute", right: 0, bottom: Screen.width(350) },
  badge: {
    width: Screen.width(142),
    height: Screen.width(90),
    borderTopLeftRadius: Screen.width(45),
    borderBottomLeftRadius: Screen.width(45),
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#f2603c",
  },
  text: { fontSize: Screen.size(24), color: "#fff" },
});
