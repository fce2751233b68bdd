/*
 * Lays out a page's configured buttons in a wrapping bar and opens their targets, outside the app
 * or on one of its screens. The number of columns depends on real text widths, so the titles are
 * also drawn in an invisible layer that reports how wide each is. Those widths and the bar's own
 * width land in state, and the next render computes the columns from them. The first render
 * therefore works with a bar width of 0 and no title widths.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { same } from "@/common/logic/isOn";
import { normalizeUrl } from "@/common/logic/text";
import { Icon } from "@/common/ui/Icon";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { getExternalHttpLink } from "@/common/webpage/addresses";
import { useIsLoggedIn } from "@/shell/member";
import { _navigateTo } from "@/shell/navigation";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import type { PageButton } from "@/store/config/types";
import { buttonColumns, buttonLines } from "./buttonColumns";
import { buttonIcon, routeNamed } from "./entryAddress";
import { openOutside } from "./openOutside";

/**
 * The small part of the navigation object that is needed to walk from a screen up through its
 * parents and read the route names at each level.
 */
interface Navigator {
  getState: () => { routeNames: readonly string[] } | undefined;
  getParent: () => Navigator | undefined;
}

/** The routes around a screen, those of the nearest navigator first. */
const routesAround = (navigator: Navigator | undefined): (readonly string[])[] =>
  navigator ? [navigator.getState()?.routeNames ?? [], ...routesAround(navigator.getParent())] : [];

/**
 * jumpApp is preferred to jump, and a button with neither does nothing. A target that yields an
 * external link opens outside even if a route matches as well; otherwise it must match a route of
 * the surrounding navigators, or the press has no effect. The query is handed over only on the way
 * to a route.
 */
function open({ jumpApp, jump, query }: PageButton, navigator: Navigator): void {
  const target = jumpApp || jump;
  if (!target) return;
  const address = getExternalHttpLink(normalizeUrl(target));
  const route = routeNamed(target, routesAround(navigator));
  if (address) openOutside(address);
  else if (route) _navigateTo<string>(route, query);
}

/** The operator's buttons under a page, into the app and out of it. */
export function ActionButtons({ buttons }: { buttons: readonly PageButton[] }) {
  const navigator = useNavigation() as Navigator;
  // Uses the same numbers as isShowByLoginStatus: 1 for logged in, 2 for logged out. A button
  // marked 1 is dropped while the status is 2, and one marked with anything else shows to both.
  const status = useIsLoggedIn() ? 1 : 2;
  const { buttonColor, buttonFrontColor } = useTheme();
  const [barWidth, setBarWidth] = useState(0);
  // Keyed by title, so buttons with equal titles share one measurement. A title not yet measured
  // is undefined, while a button without a title counts as 0.
  const [titleWidths, setTitleWidths] = useState<Partial<Record<string, number>>>({});
  const shown = buttons.filter(
    ({ isShowByLoginStatus: only }) => !(same(only, 1) || same(only, 2)) || same(only, status),
  );
  // Comes after all the hooks, which must run in the same order even when there is nothing to
  // show.
  if (shown.length === 0) return null;

  // Converts measured layout sizes back to design units, so bar and titles are compared on one
  // scale whatever the screen. With a unit of 0.5, a title laid out 60 wide counts as 120.
  const unit = Screen.width(1);
  const columns = buttonColumns(
    shown.map(({ title, icon }) => ({
      hasIcon: icon !== "",
      titleWidth: title ? titleWidths[title] : 0,
    })),
    barWidth / unit,
  );
  return (
    <View
      testID="entry-buttons"
      style={[styles.bar, { backgroundColor: shown.at(-1)?.bgColor || buttonColor }]}
      onLayout={({ nativeEvent }) => setBarWidth(nativeEvent.layout.width)}
    >
      {shown.map((button, place) => {
        // Tells which edges of this place get a divider, given the number of buttons and columns.
        // The widths are percentages, so with 4 columns each button takes 25% and the fifth starts
        // a new row.
        const lines = buttonLines(place, shown.length, columns);
        return (
          <TouchableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: a button is known by its place
            key={place}
            testID={`entry-button-${place}`}
            style={[
              styles.button,
              {
                width: `${100 / columns}%`,
                backgroundColor: button.bgColor || buttonColor,
                borderRightWidth: lines.right ? StyleSheet.hairlineWidth : 0,
                borderBottomWidth: lines.bottom ? StyleSheet.hairlineWidth : 0,
              },
            ]}
            onPress={() => open(button, navigator)}
          >
            {button.icon ? <ButtonIcon icon={button.icon} /> : null}
            {button.title ? (
              <Text
                numberOfLines={columns === 1 ? undefined : 1}
                style={[styles.title, { color: button.textColor || buttonFrontColor }]}
              >
                {button.title}
              </Text>
            ) : null}
          </TouchableOpacity>
        );
      })}
      {/* How wide the titles are in one line, wherever the buttons would cut them. */}
      <View style={styles.measure}>
        {[...new Set(shown.map(({ title }) => title))].filter(Boolean).map((title) => (
          <Text
            key={title}
            style={[styles.title, styles.measured]}
            onLayout={({ nativeEvent }) => {
              const width = nativeEvent.layout.width / unit;
              // Merges into the latest state instead of the rendered one, because several titles
              // report their layouts close together and would otherwise overwrite each other.
              setTitleWidths((known) => ({ ...known, [title]: width }));
            }}
          >
            {title}
          </Text>
        ))}
      </View>
    </View>
  );
}

/**
 * Has its own component so that each button remembers for itself whether its picture failed.
 */
function ButtonIcon({ icon }: { icon: string }) {
  const { cdn } = useConfig("site_config");
  const [isBroken, setIsBroken] = useState(false);
  // The frame has the size of the picture it replaces, so a failed load does not shift the title
  // or change the button's height.
  if (isBroken) {
    return (
      <View style={[styles.icon, styles.broken]}>
        <Icon name="image-outline" size={Screen.size(26)} color="#aaa" />
      </View>
    );
  }
  return (
    <PlaceholderImage
      source={{ uri: buttonIcon(icon, cdn) }}
      resizeMode="contain"
      style={styles.icon}
      onError={() => setIsBroken(true)}
    />
  );
}

/**
 * The measuring layer is 10,000 wide so that no title wraps, and it starts its items at the left
 * so each is only as wide as its text. Being absolute, transparent and closed to touches, it takes
 * no room and blocks no button; the bar's hidden overflow cuts it off.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: "row", flexWrap: "wrap", overflow: "hidden" },
  button: {
    minHeight: Screen.width(86),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    columnGap: Screen.width(16),
    paddingHorizontal: Screen.width(12),
    borderColor: "rgba(0,0,0,0.1)",
  },
  title: { flexShrink: 1, fontSize: Screen.size(28), textAlign: "center" },
  icon: { width: Screen.width(44), height: Screen.width(44) },
  broken: {
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: "#ccc",
    backgroundColor: "#fff",
    alignItems: "center",
    justifyContent: "center",
  },
  measure: {
    position: "absolute",
    width: Screen.width(10_000),
    alignItems: "flex-start",
    opacity: 0,
    pointerEvents: "none",
  },
  measured: { flexShrink: 0 },
});
