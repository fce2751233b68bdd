/*
 * Shows the daily check-in as a closable float at the right edge, with the operator's picture if
 * there is one and the app's own drawing otherwise. A tap opens the check-in page.
 */
import { isOn } from "@/common/logic/isOn";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { NavigationUtil } from "@/shell/navigation";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import { ClosableFloat } from "./ClosableFloat";
import { CheckInPicture } from "./pictures";

/**
 * One side serves the float and the drawing, so the picture fills its box exactly.
 */
const side = Screen.width(140);

/** The daily check-in over a home page. */
export function HomeCheckInEntry() {
  const isOpen = useAppSelector((state) => state.App.serviceConfig.is_open_sign);
  const { isHiddenSignImg, homeSignInImg } = useConfig("app_config");
  const { cdn } = useConfig("site_config");
  // Stands after the hooks, which must run in the same order on each render. The service has to be
  // on, and the picture must not be hidden.
  if (!isOn(isOpen) || isOn(isHiddenSignImg)) return null;
  return (
    <ClosableFloat
      name="check-in"
      place="checkIn"
      width={side}
      height={side}
      onPress={() => NavigationUtil.goPage("CheckRegister")}
    >
      {homeSignInImg ? (
        <PlaceholderImage source={{ uri: `${cdn}${homeSignInImg}` }} style={{ flex: 1 }} />
      ) : (
        <CheckInPicture size={side} />
      )}
    </ClosableFloat>
  );
}
