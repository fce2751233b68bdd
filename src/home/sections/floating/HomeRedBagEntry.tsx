/*
 * Shows the red bag as a closable float that leads to its page. It has two modes: beside a
 * check-in it follows the operator's display settings, while alone it takes the check-in's place
 * at a fixed size.
 */
import { useWindowDimensions } from "react-native";
import { isOn, same } from "@/common/logic/isOn";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { NavigationUtil } from "@/shell/navigation";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import { ClosableFloat } from "./ClosableFloat";
import { RedBagPicture } from "./pictures";
import { configuredSize } from "./redBagSize";

interface HomeRedBagEntryProps {
  /**
   * On a home without a check-in it stands in that place, and the operator's settings neither hide it
   * nor change its size.
   */
  isAlone?: boolean;
}

/** The red bag over a home page. */
export function HomeRedBagEntry({ isAlone = false }: HomeRedBagEntryProps) {
  const window = useWindowDimensions();
  const isOpen = useAppSelector((state) => state.App.serviceConfig.is_open_red_bag);
  const { isShowHomeRedBag, homeRedBagImg } = useConfig("app_config");
  const { cdn } = useConfig("site_config");
  const configured = configuredSize(useConfig("red_bag")?.redBagSize);
  // `isAlone` skips only the home's own setting; the service switch can still hide the bag in both
  // modes.
  if (!isOn(isOpen) || (!isAlone && same(isShowHomeRedBag, 0))) return null;

  // A configured size is used as it comes, without scaling here; 128 applies only where
  // `configuredSize` gives null or undefined.
  const size = isAlone ? Screen.width(130) : (configured ?? Screen.width(128));
  // Alone, it stands at the right edge above the tab bar. Otherwise it starts at the left edge,
  // with its top a scaled 300 above the bottom of the window.
  return (
    <ClosableFloat
      name="red-bag"
      place={isAlone ? "checkIn" : { x: 0, y: window.height - Screen.height(300) }}
      width={size}
      height={size}
      onPress={() => NavigationUtil.goPage("Redbag")}
    >
      {homeRedBagImg ? (
        <PlaceholderImage
          source={{ uri: `${cdn}${homeRedBagImg}` }}
          resizeMode="contain"
          style={{ flex: 1 }}
        />
      ) : (
        <RedBagPicture size={size} />
      )}
    </ClosableFloat>
  );
}
