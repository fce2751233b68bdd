/*
 * Shows the account name and balance in the header, as one button that leads to the "My" screen,
 * or the logo when nobody is logged in. Login state, member, balance and theme come from hooks, so
 * the header follows them without properties from its parent.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useTheme } from "@/store/config/theme";
import { useBalanceText, useIsLoggedIn, useMember } from "../member";
import { NavigationUtil } from "../navigation";
import { useLogoUrl } from "../siteImages";

/** In place of a title: whose account this is and what it holds; for guests the site's logo. */
export const AccountCentre = () => {
  const isLoggedIn = useIsLoggedIn();
  const { memberAccount } = useMember();
  const logo = useLogoUrl();
  const { headerColor } = useTheme();
  const balance = useBalanceText();

  // This early return must stay below the hooks: React needs the same hooks in the same order on
  // each drawing, also when a guest logs in.
  if (!isLoggedIn) {
    return (
      <PlaceholderImage
        source={{ uri: logo }}
        resizeMode="contain"
        cachePolicy="none"
        style={styles.logo}
      />
    );
  }
  // A balance such as "0.00" counts as 0 and is left out, leaving the currency sign and the icon.
  // A text that Number can't read gives NaN, which is not 0, and is shown.
  return (
    <TouchableOpacity style={styles.account} onPress={() => NavigationUtil.goPage("My")}>
      <Text numberOfLines={1} style={[styles.name, { color: headerColor }]}>
        {memberAccount}
      </Text>
      <View style={styles.balance}>
        <Text style={styles.currency}>￥</Text>
        {Number(balance) === 0 ? null : (
          <Text style={[styles.figure, { color: headerColor }]}>{balance}</Text>
        )}
        <Icon name="U+E690" size={Screen.size(22)} color={headerColor} />
      </View>
    </TouchableOpacity>
  );
};

/**
 * The balance's radius of 21 is half its height of 42, which rounds the ends fully; change both
 * together.
 */
const styles = StyleSheet.create({
  logo: { width: "100%", height: Screen.height(88) },
  account: { alignItems: "center" },
  name: { maxWidth: Screen.width(200), fontSize: Screen.size(24) },
  balance: {
    flexDirection: "row",
    alignItems: "center",
    height: Screen.height(42),
    marginTop: Screen.height(4),
    paddingHorizontal: Screen.width(16),
    borderRadius: Screen.height(21),
    backgroundColor: "rgba(255,255,255,0.2)",
  },
  currency: { fontSize: Screen.size(22), color: "#FFED3C" },
  figure: { fontSize: Screen.size(22) },
});
