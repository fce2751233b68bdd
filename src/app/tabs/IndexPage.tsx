import type { ComponentType } from "react";
import { StyleSheet, View } from "react-native";
import { HomeFloatIcons } from "@/home/sections/floating/HomeFloatIcons";
import { useConfig } from "@/store/config/read";
import { homeTemplate } from "./homeTemplates";

/** The home tab: the home screen that the operator chose, with the floating icons over it. */
export function IndexPage(props: object) {
  const Home = homeTemplate(useConfig("app_config").template)() as ComponentType<object>;
  return (
    <View style={styles.page}>
      <Home {...props} />
      <HomeFloatIcons />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
