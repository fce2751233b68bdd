import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Text } from "@/common/ui/Text";

const tabs = [
  { label: "首页", icon: "shouye" },
  { label: "购彩", icon: "goucai" },
  { label: "开奖", icon: "kaijianglishi" },
  { label: "优惠", icon: "youhuixinxi" },
  { label: "我的", icon: "wode" },
];

/** What the start of the app is measured against: the least page that has the same tab bar. */
export function AppRoot() {
  const [selected, select] = useState("首页");
  return (
    <View style={styles.page}>
      <View style={styles.content}>
        <Text>{selected}</Text>
      </View>
      <View style={styles.bar}>
        {tabs.map(({ label, icon }) => (
          <TouchableOpacity
            key={label}
            style={styles.tab}
            onPress={() => select(label)}
            testID={`tab-${label}`}
          >
            <Icon name={icon} size={22} color={label === selected ? "#db443c" : "#999"} />
            <Text>{label}</Text>
          </TouchableOpacity>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flex: 1, alignItems: "center", justifyContent: "center" },
  bar: { flexDirection: "row", borderTopWidth: 1, borderColor: "#eee" },
  tab: { flex: 1, height: 52, alignItems: "center", justifyContent: "center" },
});
