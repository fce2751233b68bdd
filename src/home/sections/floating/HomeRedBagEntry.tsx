import { useState } from "react";
import { useWindowDimensions } from "react-native";
import { isOn, same } from "@/common/logic/isOn";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { DraggableFloat } from "@/shell/floating/DraggableFloat";
import { NavigationUtil } from "@/shell/navigation";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import { closeSpace, FloatContent, useLowerEdge } from "./FloatContent";
import { RedBagPicture } from "./pictures";
import { configuredSize } from "./redBagSize";

interface HomeRedBagEntryProps {
  /** Places; negative ones count from the right and from the lower edge. 0 down is that edge itself. */
  x?: number;
  y?: number;
  componentSize?: number;
  /** The operator's settings neither hide it nor change its size. */
  isFixed?: boolean;
}

/** The red bag over a home page. Once closed it stays away until the page opens anew. */
export function HomeRedBagEntry({
  x = 0,
  y = -Screen.height(300),
  componentSize = Screen.width(128),
  isFixed = false,
}: HomeRedBagEntryProps) {
  const window = useWindowDimensions();
  const lowerEdge = useLowerEdge();
  const isOpen = useAppSelector((state) => state.App.serviceConfig.is_open_red_bag);
  const { isShowHomeRedBag, homeRedBagImg } = useConfig("app_config");
  const { cdn } = useConfig("site_config");
  const configured = configuredSize(useConfig("red_bag")?.redBagSize);
  const size = (isFixed ? undefined : configured) ?? componentSize;
  const [closed, setClosed] = useState(false);
  if (!isOn(isOpen) || (!isFixed && same(isShowHomeRedBag, 0)) || closed) return null;

  const height = size + closeSpace;
  const lowest = lowerEdge - height;
  return (
    <DraggableFloat
      testID="red-bag"
      x={x < 0 ? window.width + x : x}
      y={Math.min((y < 0 ? window.height + y : y) || lowest, lowest)}
      z={90}
      MAXY={lowerEdge}
      componentSize={size}
      componentSizeY={height}
    >
      <FloatContent
        name="red-bag"
        onPress={() => NavigationUtil.goPage("Redbag")}
        onClose={() => setClosed(true)}
      >
        {homeRedBagImg ? (
          <PlaceholderImage
            source={{ uri: `${cdn}${homeRedBagImg}` }}
            resizeMode="contain"
            style={{ width: size, height: size }}
          />
        ) : (
          <RedBagPicture size={size} />
        )}
      </FloatContent>
    </DraggableFloat>
  );
}
