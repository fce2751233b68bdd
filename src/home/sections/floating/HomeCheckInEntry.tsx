import { type ReactNode, useState } from "react";
import { useWindowDimensions } from "react-native";
import { isOn } from "@/common/logic/isOn";
import { PlaceholderImage, type ResizeMode } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { DraggableFloat } from "@/shell/floating/DraggableFloat";
import { NavigationUtil } from "@/shell/navigation";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import { FloatContent } from "./FloatContent";
import { CheckInPicture } from "./pictures";

type Picture = { uri?: string };

interface HomeCheckInEntryProps {
  x?: number;
  y?: number;
  /** What it takes at the right and lower edge, and how far down it may go. */
  componentSizeX?: number;
  componentSizeY?: number;
  maxY?: number;
  /** Goes before the operator's picture, or stands where there is none. */
  source?: Picture;
  fallbackSource?: Picture;
  resizeMode?: ResizeMode;
  /** In the place of the picture. */
  children?: ReactNode;
}

const side = Screen.width(140);

/** The daily check-in over a home page. Once closed it stays away until the page opens anew. */
export function HomeCheckInEntry({
  x,
  y,
  componentSizeX = side,
  componentSizeY = Screen.width(190),
  maxY,
  source,
  fallbackSource,
  resizeMode = "cover",
  children,
}: HomeCheckInEntryProps) {
  const window = useWindowDimensions();
  const isOpen = useAppSelector((state) => state.App.serviceConfig.is_open_sign);
  const { isHiddenSignImg, homeSignInImg } = useConfig("app_config");
  const { cdn } = useConfig("site_config");
  const [closed, setClosed] = useState(false);
  if (!isOn(isOpen) || isOn(isHiddenSignImg) || closed) return null;

  const top = window.height - Screen.width(370);
  const configured = homeSignInImg ? { uri: `${cdn}${homeSignInImg}` } : undefined;
  const picture = source ?? configured ?? fallbackSource;
  return (
    <DraggableFloat
      testID="check-in"
      x={x ?? window.width - side}
      y={y ?? top}
      z={90}
      MAXY={maxY ?? top + Screen.width(190)}
      componentSizeX={componentSizeX}
      componentSizeY={componentSizeY}
    >
      <FloatContent
        name="check-in"
        onPress={() => NavigationUtil.goPage("CheckRegister")}
        onClose={() => setClosed(true)}
      >
        {children ??
          (picture ? (
            <PlaceholderImage
              source={picture}
              resizeMode={resizeMode}
              style={{ width: side, height: side }}
            />
          ) : (
            <CheckInPicture size={side} />
          ))}
      </FloatContent>
    </DraggableFloat>
  );
}
