/*
 * Lays the operator's promotional icons over the home, each in a closable float of its own.
 * `placeIcon` gives the position and size of an icon, and `iconAction` says what a tap means;
 * `press` then opens a link, a page or a game.
 */
import { same } from "@/common/logic/isOn";
import { RT } from "@/common/overlay/RT";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { dsfStartGame } from "@/domain/games/startGame";
import { useTabBarTop } from "@/shell/floating/edgePlaces";
import { openURLasync } from "@/shell/links";
import { NavigationUtil } from "@/shell/navigation";
import { store } from "@/store";
import { useConfig } from "@/store/config/read";
import type { FloatIcon } from "@/store/config/types";
import { ClosableFloat } from "./ClosableFloat";
import { iconAction, placeIcon } from "./floatIcons";

/**
 * An icon without an action falls through all three checks, so a tap on it does nothing.
 */
function press(icon: FloatIcon): void {
  const action = iconAction(icon);
  if (action?.type === "link") openURLasync(action.href);
  if (action?.type === "route") NavigationUtil.goPage(action.name, action.params);
  if (action?.type === "game") {
    // Read from the store at the tap, so the lists are current and the component needn't render
    // again when they change.
    const { platfromisShowGameList, platformList } = store.getState().Dsf;
    // The second list is searched only if the first is empty; the two are never merged.
    const platform = (platfromisShowGameList.length ? platfromisShowGameList : platformList).find(
      ({ platformCode }) => same(platformCode, action.query.platformCode),
    );
    if (platform) dsfStartGame({ ...action.query, platform });
    else RT.toast("平台不存在");
  }
}

/** The operator's promotional icons over the home screen, where the operator wants them. */
export const HomeFloatIcons = () => {
  const icons = useConfig("app_config").floatIconConfig ?? [];
  const tabBar = useTabBarTop();
  // Closing is remembered per position, as the key is the index. With `z` at 100 the icons lie
  // above floats that keep the default of 90, and `lowest` lets them be dragged down to the tab
  // bar.
  return icons.map((icon, position) => {
    const { x, y, width, height } = placeIcon(icon);
    return (
      <ClosableFloat
        // biome-ignore lint/suspicious/noArrayIndexKey: an icon is known by its place in the list
        key={position}
        name="float-icon"
        place={{ x: Screen.width(x), y: Screen.height(y) }}
        width={Screen.width(width)}
        height={Screen.height(height)}
        z={100}
        lowest={tabBar}
        onPress={() => press(icon)}
      >
        <PlaceholderImage source={{ uri: icon.iconUrl }} resizeMode="stretch" style={{ flex: 1 }} />
      </ClosableFloat>
    );
  });
};
