export type OpenWay = "browser" | "app" | "link";

/** In the order of the operator's flags, and of the buttons. */
const all: readonly OpenWay[] = ["browser", "app", "link"];

/**
 * How a game may be opened, by the operator's three flags ("010": in the app alone). Where more than
 * one is set, the member chooses. PT's games don't run inside the app, except on an iPhone.
 */
export function openWays(
  flags: string | undefined,
  platformCode: string | undefined,
  isIos: boolean,
): { asks: boolean; ways: readonly OpenWay[] } {
  const enabled = all.filter((_, place) => flags?.[place] === "1");
  const staysOutside = platformCode === "PT" && !isIos;
  if (enabled.length > 1) {
    return { asks: true, ways: enabled.filter((way) => !(staysOutside && way === "app")) };
  }
  if (staysOutside) return { asks: false, ways: ["browser"] };
  return { asks: false, ways: enabled.length ? enabled : ["app"] };
}
