/*
 * Draws the operator's configured icons as draggable floats and carries out what a tapped icon
 * asks for: open a link, go to a screen or start a game. Configured places and sizes are in design
 * units and are turned into layout units before DraggableFloat gets them. Games are not started
 * here; the platform is looked up in the store and handed to the caller through startGame. The one
 * piece of state is which icons have been closed.
 */
import { useState } from "react";
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { same } from "@/common/logic/isOn";
import { RT } from "@/common/overlay/RT";
import { Icon } from "@/common/ui/Icon";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { store } from "@/store";
import { useConfig } from "@/store/config/read";
import type { Platform } from "@/store/dsf/state";
import { openURLasync } from "../links";
import { NavigationUtil } from "../navigation";
import { DraggableFloat } from "./DraggableFloat";
import { type FloatIcon, floatIcons, iconAction, isShown, placeIcon } from "./floatIcons";

/** What an icon asks to start: the platform, and `dsfType`, `gameCode` and the like as texts. */
export type FloatGame = { platform: Platform; dsfType?: string; gameCode?: string };

type Props = { startGame: (game: FloatGame) => void };

/** The operator's promotional icons over the home screen. A closed one is gone until it reopens. */
export const HomeFloatIcons = ({ startGame }: Props) => {
  const icons = floatIcons(useConfig("app_config").floatIconConfig);
  // Holds positions in the full configured list, not among the visible icons, so it must be
  // compared with the index from that same list.
  const [closed, setClosed] = useState<readonly number[]>([]);
  const insets = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  // Layout units per design unit: multiply to get to the layout, divide to get back.
  const unit = { x: Screen.width(1), y: Screen.height(1) };

  const press = (icon: FloatIcon) => {
    // There may be no action at all; the tap then does nothing.
    const action = iconAction(icon);
    if (action?.type === "link") openURLasync(action.href);
    if (action?.type === "route") NavigationUtil.goPage(action.name, action.params);
    if (action?.type === "game") {
      // Read at the moment of the tap instead of subscribed to, so store changes don't redraw the
      // icons and the newest lists are used.
      const { platfromisShowGameList, platformList } = store.getState().Dsf;
      // The first list wins whenever it has entries. A platform that is missing from it is not
      // looked for in platformList, which serves only when the first is empty.
      const platform = (platfromisShowGameList.length ? platfromisShowGameList : platformList).find(
        ({ platformCode }) => same(platformCode, action.query.platformCode),
      );
      // The found platform is spread last, so nothing in the query can replace it.
      if (platform) startGame({ ...action.query, platform });
      else RT.toast("平台不存在");
    }
  };

  return icons.map((icon, position) => {
    // Skipped with null instead of filtered out beforehand, so that positions stay put: with icon
    // 0 closed, icon 1 still has key 1 and keeps the place it was dragged to.
    if (!isShown(icon) || closed.includes(position)) return null;
    // Insets come in layout units and placeIcon works in design units: an inset of 44 with a unit
    // of 0.5 is passed as 88.
    const place = placeIcon(icon, { top: insets.top / unit.y, bottom: insets.bottom / unit.y });
    const size = { width: place.width * unit.x, height: place.height * unit.y };
    // The 40 added to the height makes room for the close button under the picture, 36 plus a
    // margin of 4, so that it too stays above MAXY.
    return (
      <DraggableFloat
        // biome-ignore lint/suspicious/noArrayIndexKey: an icon is known by its place in the list
        key={position}
        testID="float-icon"
        x={place.x * unit.x}
        y={place.y * unit.y}
        z={100}
        MINY={insets.top}
        MAXY={height - insets.bottom - Screen.height(88)}
        componentSize={size.width}
        componentSizeY={size.height + Screen.height(40)}
      >
        <TouchableOpacity onPress={() => press(icon)}>
          {/* Without touches of its own: a browser would drag the picture instead of the icon. */}
          <View style={styles.picture}>
            <PlaceholderImage source={{ uri: icon.iconUrl }} resizeMode="stretch" style={size} />
          </View>
        </TouchableOpacity>
        <TouchableOpacity
          testID="close-float-icon"
          style={styles.close}
          onPress={() => setClosed([...closed, position])}
        >
          <Icon name="guanbi1" size={Screen.size(24)} color="#fff" />
        </TouchableOpacity>
      </DraggableFloat>
    );
  });
};

const styles = StyleSheet.create({
  picture: { pointerEvents: "none" },
  close: {
    alignSelf: "center",
    width: Screen.size(36),
    height: Screen.size(36),
    marginTop: Screen.height(4),
    borderRadius: Screen.size(18),
    backgroundColor: "rgba(0,0,0,0.4)",
    alignItems: "center",
    justifyContent: "center",
  },
});
