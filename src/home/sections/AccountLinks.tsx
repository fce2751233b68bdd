/*
 * Lines up three things for a header: the member's name, which opens the member's page, a button
 * to log out, and the home menu. It returns a fragment without a box of its own, so the parent
 * decides how they are laid out. Nothing here checks the login.
 */
import { StyleSheet, TouchableOpacity } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { askToLogOut } from "@/domain/member/askToLogOut";
import { useMember } from "@/shell/member";
import { _navigateTo } from "@/shell/navigation";
import { useTheme } from "@/store/config/theme";
import { HomeMenu } from "./HomeMenu";

/** Who is logged in, the way out, and the side menu. */
export function AccountLinks() {
  const { headerColor } = useTheme();
  const { memberAccount } = useMember();
  // An array because the colour is known only at render. The name nests it in another array, which
  // React Native flattens.
  const text = [styles.text, { color: headerColor }];
  return (
    <>
      <TouchableOpacity testID="account" style={styles.account} onPress={() => _navigateTo("My")}>
        <Icon name="wode" size={Screen.width(36)} color={headerColor} />
        <Text numberOfLines={1} style={[text, styles.name]}>
          {memberAccount}
        </Text>
      </TouchableOpacity>
      <TouchableOpacity testID="leave" hitSlop={8} onPress={askToLogOut}>
        <Text style={text}>退出</Text>
      </TouchableOpacity>
      <HomeMenu isBare showsBalance />
    </>
  );
}

/**
 * The greatest width, with the single line above, cuts a long account name short.
 */
const styles = StyleSheet.create({
  account: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(6) },
  text: { fontSize: Screen.size(28) },
  name: { maxWidth: Screen.width(150) },
});
