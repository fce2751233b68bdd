import { useState } from "react";
import { useWindowDimensions } from "react-native";
import { isOn } from "@/common/logic/isOn";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { DraggableFloat } from "@/shell/floating/DraggableFloat";
import { NavigationUtil } from "@/shell/navigation";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import { closeSpace, FloatContent, useLowerEdge } from "./FloatContent";
import { CheckInPicture } from "./pictures";

const side = Screen.width(140);
const height = side + closeSpace;

/** The daily check-in over a home page. Once closed it stays away until the page opens anew. */
export function HomeCheckInEntry() {
  const window = useWindowDimensions();
  const lowerEdge = useLowerEdge();
  const isOpen = useAppSelector((state) => state.App.serviceConfig.is_open_sign);
  const { isHiddenSignImg, homeSignInImg } = useConfig("app_config");
  const { cdn } = useConfig("site_config");
  const [closed, setClosed] = useState(false);
  if (!isOn(isOpen) || isOn(isHiddenSignImg) || closed) return null;
  return (
    <DraggableFloat
      testID="check-in"
      x={window.width - side}
      y={Math.min(window.height - Screen.width(370), lowerEdge - height)}
      z={90}
      MAXY={lowerEdge}
      componentSizeX={side}
      componentSizeY={height}
    >
      <FloatContent
        name="check-in"
        onPress={() => NavigationUtil.goPage("CheckRegister")}
        onClose={() => setClosed(true)}
      >
        {homeSignInImg ? (
          <PlaceholderImage
            source={{ uri: `${cdn}${homeSignInImg}` }}
            style={{ width: side, height: side }}
          />
        ) : (
          <CheckInPicture size={side} />
        )}
      </FloatContent>
    </DraggableFloat>
  );
}
