import { useWindowDimensions } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Screen } from "@/common/ui/Screen";

/**
 * What floats at the right edge, from the tab bar up, with its height in design units. Each keeps its
 * place whether or not the others are there, so that none covers another before members move them.
 * Who may chat is not invited to register, so these two share a place.
 */
const places = { checkIn: 188, write: 70, chatOrRegister: 138 };
const gap = 10;
const aboveTabBar = 32;

export type EdgePlace = keyof typeof places;

/** How far above the tab bar what stands at a place ends, in layout units. */
export function edgeBottom(place: EdgePlace): number {
  const names = Object.keys(places) as EdgePlace[];
  const below = names.slice(0, names.indexOf(place));
  return Screen.width(below.reduce((sum, name) => sum + places[name] + gap, aboveTabBar));
}

/** Where the tab bar begins, from the top of the window. */
export function useTabBarTop(): number {
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  return height - bottom - Screen.width(104);
}
