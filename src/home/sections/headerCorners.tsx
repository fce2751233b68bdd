import { StyleSheet } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { SiteLogo } from "@/shell/header/SiteLogo";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { Help, homeHeaderSlots, Visitor } from "./HomeHeader";

const useHasCorners = () => useConfig("app_config").homeTopBarShowMode === "default";
const OptionalVisitor = () => (useHasCorners() ? <Visitor /> : null);
const OptionalHelp = () => (useHasCorners() ? <Help /> : null);

/** The usual slots, whose corners the operator may leave empty. */
export const optionalHeaderSlots = {
  ...homeHeaderSlots,
  left: <OptionalVisitor />,
  right: <OptionalHelp />,
};

/** The site's name, or its logo where the operator wants that. */
function SiteTitle() {
  const { homeTopBarTitleMode, gameTabRoutes } = useConfig("app_config");
  const name = useAppSelector((state) => state.App.serviceConfig.web_name);
  const { headerColor } = useTheme();
  // The mode counts only together with categories of the operator's own.
  const hasName = !gameTabRoutes.value || homeTopBarTitleMode === "default";
  return hasName && name ? (
    <Text numberOfLines={1} style={[styles.name, { color: headerColor }]}>
      {name}
    </Text>
  ) : (
    <SiteLogo />
  );
}

export const titledHeaderSlots = { ...homeHeaderSlots, center: <SiteTitle /> };

const styles = StyleSheet.create({ name: { fontSize: Screen.size(36) } });
