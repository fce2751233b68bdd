import { useState } from "react";
import { useWindowDimensions } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { same } from "@/common/logic/isOn";
import { RT } from "@/common/overlay/RT";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { dsfStartGame } from "@/domain/games/startGame";
import { DraggableFloat } from "@/shell/floating/DraggableFloat";
import { openURLasync } from "@/shell/links";
import { NavigationUtil } from "@/shell/navigation";
import { store } from "@/store";
import { useConfig } from "@/store/config/read";
import type { FloatIcon } from "@/store/config/types";
import { closeSpace, FloatContent } from "./FloatContent";
import { iconAction, placeIcon } from "./floatIcons";

const tabBar = Screen.width(104);

/** The operator's promotional icons over the home screen. A closed one is gone until it reopens. */
export const HomeFloatIcons = () => {
  const icons = useConfig("app_config").floatIconConfig ?? [];
  const [closed, setClosed] = useState<readonly number[]>([]);
  const insets = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const unit = { x: Screen.width(1), y: Screen.height(1) };
  // Clear of the tab bar, with the button that closes them.
  const edge = insets.bottom + tabBar;
  const taken = { top: insets.top / unit.y, bottom: (edge + closeSpace) / unit.y };

  const press = (icon: FloatIcon) => {
    const action = iconAction(icon);
    if (action?.type === "link") openURLasync(action.href);
    if (action?.type === "route") NavigationUtil.goPage(action.name, action.params);
    if (action?.type === "game") {
      const { platfromisShowGameList, platformList } = store.getState().Dsf;
      const platform = (platfromisShowGameList.length ? platfromisShowGameList : platformList).find(
        ({ platformCode }) => same(platformCode, action.query.platformCode),
      );
      if (platform) dsfStartGame({ ...action.query, platform });
      else RT.toast("平台不存在");
    }
  };

  return icons.map((icon, position) => {
    if (closed.includes(position)) return null;
    const place = placeIcon(icon, taken);
    const size = { width: place.width * unit.x, height: place.height * unit.y };
    return (
      <DraggableFloat
        // biome-ignore lint/suspicious/noArrayIndexKey: an icon is known by its place in the list
        key={position}
        testID="float-icon"
        x={place.x * unit.x}
        y={place.y * unit.y}
        z={100}
        MINY={insets.top}
        MAXY={height - edge}
        componentSize={size.width}
        componentSizeY={size.height + closeSpace}
      >
        <FloatContent
          name="float-icon"
          onPress={() => press(icon)}
          onClose={() => setClosed([...closed, position])}
        >
          <PlaceholderImage source={{ uri: icon.iconUrl }} resizeMode="stretch" style={size} />
        </FloatContent>
      </DraggableFloat>
    );
  });
};
