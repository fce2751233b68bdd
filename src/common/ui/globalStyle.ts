/*
 * Gathers layout fragments, the window size and two plain colour strings into one object.
 * Everything is worked out once, while the module loads: `Screen.width` turns the design lengths
 * into window lengths there, and the results are then spread into `globalStyle`. The entries from
 * `styles` go into a `style` prop, whereas `color` and `borderColor` are bare strings to be used
 * as values.
 */
import { Dimensions, StyleSheet } from "react-native";
import { Screen } from "./Screen";

/**
 * Percentages refer to the parent, so `wBorder` needs a parent with a height. Among siblings the
 * dark mask, at `zIndex` 999, lies over the white one at 9.
 */
const styles = StyleSheet.create({
  tabnums: { fontVariant: ["tabular-nums"] },
  bottomHolder: { height: 0 },
  wBorder: { width: 1, height: "100%", backgroundColor: "#eee" },
  hBorder: { height: 1, width: "100%", backgroundColor: "#eee" },
  dirleft: { flexDirection: "row", alignItems: "center" },
  mainJustify: { justifyContent: "space-between" },
  mainAround: { justifyContent: "space-around" },
  center: { alignItems: "center", justifyContent: "center" },
  mainCenter: { justifyContent: "center" },
  crossCenter: { alignItems: "center" },
  warp: { paddingHorizontal: Screen.width(24) },
  rowBetween: { flexDirection: "row", justifyContent: "space-between", alignItems: "center" },
  checkedImageBox: {
    width: Screen.width(38),
    height: Screen.width(38),
    borderWidth: 1,
    borderColor: "#d1d1d1",
    borderRadius: Screen.width(2),
    backgroundColor: "#fff",
    alignItems: "center",
    justifyContent: "center",
  },
  checkedImage: { width: "90%", height: "90%" },
  dialogContent: {
    width: Screen.width(700),
    backgroundColor: "#fff",
    borderRadius: Screen.width(12),
  },
  dialogStyle: { backgroundColor: "transparent" },
  maskContainer: {
    ...StyleSheet.absoluteFill,
    zIndex: 999,
    backgroundColor: "rgba(0,0,0,0.75)",
    alignItems: "center",
    justifyContent: "center",
  },
  webviewMaskContainer: {
    ...StyleSheet.absoluteFill,
    zIndex: 9,
    backgroundColor: "#fff",
    alignItems: "center",
    justifyContent: "center",
  },
});

/**
 * A single reading: `windowWidth` and `windowHeight` keep these numbers when the window changes
 * later.
 */
const window = Dimensions.get("window");

/** Style fragments that screens combine with their own. */
export const globalStyle = {
  ...styles,
  windowWidth: window.width,
  windowHeight: window.height,
  color: "#333333",
  borderColor: "#EEEEEE",
} as const;
