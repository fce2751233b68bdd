/*
 * Fills the left panel from top to bottom: a closing cross, then the member with the balance or a
 * login button, then the menu, which alone scrolls. Member, balance and configuration come from
 * hooks, so nothing but `close` is passed in. That same `close` goes on to the login button and to
 * each menu row, which call it before they navigate.
 */
import { ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { DomainFallbackImage } from "@/common/ui/DomainFallbackImage";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useConfig } from "@/store/config/read";
import { useIsLoggedIn, useMember } from "../member";
import { _getPortraitsParseCdnImageUrl } from "../siteImages";
import { type Closable, Level, LoginButton, MenuRow, useAmount } from "./drawerParts";
import { appSideMenu } from "./sideMenu";

/** Opened from the left: the balance in sight and the menu in tall rows. */
export const LeftDrawer = ({ close }: Closable) => {
  const isLoggedIn = useIsLoggedIn();
  const { headIcon, memberAccount } = useMember();
  // The menu comes from `zisasa` where that is set and from `sideMenu` otherwise. The choice is
  // made with `??`, so an empty `zisasa` list still counts as set and leaves the drawer without
  // rows.
  const config = useConfig("app_config");
  // Holds the hosts and the path apart, because the image component tries the path on one host
  // after another.
  const portrait = _getPortraitsParseCdnImageUrl(headIcon);
  const amount = useAmount();
  // Rows are keyed by their label, so labels must differ within a group; two groups may share one.
  return (
    <>
      <TouchableOpacity testID="close-drawer" style={styles.close} onPress={close}>
        <Icon name="guanbi1" size={Screen.size(40)} color="#666" />
      </TouchableOpacity>
      {isLoggedIn ? (
        <View style={styles.memberRow}>
          <View style={styles.row}>
            <DomainFallbackImage
              domains={portrait.uploadCdn}
              source={portrait.urlMainProcessed}
              style={styles.squarePortrait}
            />
            <View style={styles.names}>
              <Text style={styles.text} numberOfLines={1}>
                {memberAccount}
              </Text>
              <Level />
            </View>
          </View>
          <Text style={styles.text}>账户余额(元)：</Text>
          <Text style={styles.amount}>{amount}</Text>
        </View>
      ) : (
        <LoginButton close={close} />
      )}
      <ScrollView>
        {appSideMenu(config.zisasa ?? config.sideMenu).map((group, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: groups have no name and keep their order
          <View key={place} style={styles.band}>
            {group.map((entry) => (
              <MenuRow key={entry.label} entry={entry} close={close} tall />
            ))}
          </View>
        ))}
      </ScrollView>
    </>
  );
};

/**
 * `names` takes the width that the portrait leaves, which is what cuts a long account name to its
 * single line. The thick top border of `band` makes the grey gap between groups.
 */
const styles = StyleSheet.create({
  text: { fontSize: Screen.size(28), color: "#333" },
  close: { alignSelf: "flex-end", padding: Screen.size(24) },
  memberRow: { paddingHorizontal: Screen.width(30), paddingBottom: Screen.height(30) },
  row: { flexDirection: "row", alignItems: "center", marginBottom: Screen.height(24) },
  squarePortrait: {
    width: Screen.size(100),
    height: Screen.size(100),
    borderRadius: Screen.size(15),
  },
  names: {
    flex: 1,
    gap: Screen.height(10),
    marginLeft: Screen.width(20),
    alignItems: "flex-start",
  },
  amount: {
    marginTop: Screen.height(10),
    fontSize: Screen.size(32),
    fontWeight: "bold",
    color: "#ff7e00",
  },
  band: { borderTopWidth: Screen.height(20), borderColor: "#eee" },
});
