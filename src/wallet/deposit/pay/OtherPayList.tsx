import { ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { findPayType, linksOf } from "@/domain/money/payTypes";
import { usePayTypes } from "@/domain/money/usePayTypes";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { NoChannels } from "../forms/parts";
import { openPayLink, payLinkIcon } from "../payLinks";

/** Payment pages outside the platform, as the operator lists them. */
export function OtherPayList({ route }: ScreenProps<"OtherPayList">) {
  const { cdn } = useConfig("site_config");
  const { pageHeaderBgColor, pageHeaderColor } = useTheme();
  const payTypes = usePayTypes();
  const payType = route.params?.payType ?? findPayType(payTypes, "other");
  const links = linksOf(payType);
  return (
    <PageView
      center={
        <Text numberOfLines={1} style={[styles.title, { color: pageHeaderColor }]}>
          {payType?.name || "其他支付"}
        </Text>
      }
      content="normal"
      headerBgColor={pageHeaderBgColor}
      barStyle="light-content"
      appBackgroundColor="#f5f5f5"
    >
      <ScrollView contentContainerStyle={styles.list}>
        {links.length === 0 && <NoChannels />}
        {links.map((link) => (
          <TouchableOpacity
            key={`${link.name}${link.href}`}
            testID="pay-link"
            activeOpacity={0.8}
            style={styles.card}
            onPress={() => openPayLink(link)}
          >
            <PlaceholderImage
              source={payLinkIcon(cdn, link)}
              placeholderColor="#cfd8dc"
              resizeMode="contain"
              style={styles.icon}
            />
            <View style={styles.texts}>
              <Text numberOfLines={1} style={styles.name}>
                {link.name}
              </Text>
              {link.remark ? (
                <Text numberOfLines={2} style={styles.remark}>
                  {link.remark}
                </Text>
              ) : null}
            </View>
            <Icon name="chevron-forward" size={Screen.width(32)} color="#ccc" />
          </TouchableOpacity>
        ))}
      </ScrollView>
    </PageView>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: Screen.size(36) },
  list: { padding: Screen.width(24), rowGap: Screen.width(24) },
  card: {
    minHeight: Screen.width(132),
    flexDirection: "row",
    alignItems: "center",
    padding: Screen.width(24),
    borderRadius: Screen.width(12),
    backgroundColor: "#fff",
  },
  icon: { width: Screen.width(58), height: Screen.width(58) },
  texts: { flex: 1, marginHorizontal: Screen.width(24) },
  name: { color: "#333", fontSize: Screen.size(30) },
  remark: { marginTop: Screen.width(8), color: quietText, fontSize: Screen.size(24) },
});
