/*
 * Turns the operator's template and the page's slots into one header. `chooseHeader` names the
 * style, and the switch fills a `HeaderBar` for it or draws nothing. Slots left undefined get a
 * default that depends on the style, while null is kept and leaves the slot empty. The buttons at
 * the end of the file serve the styles that open a drawer or log in and out.
 */
import type { ReactElement } from "react";
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { logOut } from "../logOut";
import { _navigateTo } from "../navigation";
import { AccountCentre } from "./AccountCentre";
import { BackButton } from "./BackButton";
import { chooseHeader } from "./chooseHeader";
import { HeaderBar } from "./HeaderBar";
import { showHeaderDrawer } from "./HeaderDrawer";
import { KefuButton } from "./KefuButton";

/** An element for a header slot; null leaves the slot empty, leaving it out shows the default. */
export type HeaderSlot = ReactElement | null;

export type PageHeaderProps = {
  title?: string;
  left?: HeaderSlot;
  center?: HeaderSlot;
  right?: HeaderSlot;
  /**
   * An empty string counts as not given and falls back to the theme's colour.
   */
  headerBgColor?: string;
  /** Over everything else, for example transparent while a page stands at its top. */
  headerBoxStyle?: StyleProp<ViewStyle>;
  /** Without the theme's gradient. */
  noShowColor?: boolean;
  /** Home pages may have a header of their own. */
  isIndexPage?: boolean;
};

/** A page's header, in the clothes that the operator chose for the app. */
export const PageHeader = ({
  title,
  left,
  center,
  right,
  headerBgColor,
  headerBoxStyle,
  noShowColor,
  isIndexPage = false,
}: PageHeaderProps) => {
  const theme = useTheme();
  const template = useConfig("app_config").template;
  // Common to all the bars. It is spread first in each, so a property written after it wins, as
  // `left` does for `indexDrawer`.
  const bar = {
    backgroundColor: headerBgColor || theme.headerBgColor,
    style: headerBoxStyle,
    left: left !== undefined ? left : <BackButton />,
  };
  // The title is drawn when the page passes no centre of its own.
  const titled =
    center !== undefined ? (
      center
    ) : (
      <Text numberOfLines={1} style={[styles.title, { color: theme.headerColor }]}>
        {title}
      </Text>
    );
  const service = right !== undefined ? right : <KefuButton />;

  switch (chooseHeader(template, isIndexPage)) {
    // The gradient is painted over the background, so `headerBgColor` stays hidden under it unless
    // `noShowColor` is set or the theme has no gradient.
    case "default":
      return (
        <HeaderBar
          {...bar}
          center={titled}
          right={service}
          gradient={noShowColor ? undefined : theme.headerBgColorGradient}
        />
      );
    case "plain":
      return <HeaderBar {...bar} center={titled} right={service} />;
    // This style never shows `title`: without a centre from the page, the account part stands
    // there. The inset of 166 instead of 88 leaves the slots at the edges more room.
    case "account":
      return (
        <HeaderBar
          {...bar}
          center={center !== undefined ? center : <AccountCentre />}
          centerInset={166}
          right={service}
        />
      );
    // The service button gives way to one that opens the right drawer, unless the page fills that
    // slot itself.
    case "sideMenu":
      return (
        <HeaderBar
          {...bar}
          height={104}
          center={titled}
          right={right !== undefined ? right : <DrawerButton side="right" />}
        />
      );
    // The page's own `left` and `right` are ignored here; only its centre or title is used.
    case "indexDrawer":
      return (
        <HeaderBar
          {...bar}
          height={104}
          left={<DrawerButton side="left" />}
          center={titled}
          right={<LoginButton />}
        />
      );
    // Reached for a template key that `chooseHeader` doesn't know, so such a page starts without
    // any bar.
    case "none":
      return null;
  }
};

const DrawerButton = ({ side }: { side: "left" | "right" }) => {
  const { headerColor } = useTheme();
  return (
    <TouchableOpacity testID="drawer" style={styles.button} onPress={() => showHeaderDrawer(side)}>
      <Icon name="caidan" size={Screen.size(40)} color={headerColor} />
    </TouchableOpacity>
  );
};

/** On the home page that has it, one tap logs in or out. */
const LoginButton = () => {
  // Test id, icon and action all depend on this one value, so they change together when the member
  // logs in or out.
  const token = useAppSelector((state) => state.User.token);
  const { headerColor } = useTheme();
  return (
    <TouchableOpacity
      testID={token ? "log-out" : "log-in"}
      style={styles.button}
      onPress={() => (token ? logOut() : _navigateTo("Login"))}
    >
      <Icon
        name={token ? "log-out-outline" : "log-in-outline"}
        size={Screen.size(48)}
        color={headerColor}
      />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  title: { fontSize: Screen.size(36), textAlign: "center" },
  button: {
    width: Screen.width(88),
    height: Screen.height(88),
    alignItems: "center",
    justifyContent: "center",
  },
});
