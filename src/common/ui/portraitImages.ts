/** The portraits that come with the app, as pictures for an image view. */
export const PortraitImages = {
  default: require("../../../assets/portraits/default.png") as number,
  man: require("../../../assets/portraits/man.png") as number,
  1: require("../../../assets/portraits/1.png") as number,
  2: require("../../../assets/portraits/2.png") as number,
  3: require("../../../assets/portraits/3.png") as number,
  4: require("../../../assets/portraits/4.png") as number,
  5: require("../../../assets/portraits/5.png") as number,
  6: require("../../../assets/portraits/6.png") as number,
  7: require("../../../assets/portraits/7.png") as number,
  8: require("../../../assets/portraits/8.png") as number,
  9: require("../../../assets/portraits/9.png") as number,
  10: require("../../../assets/portraits/10.png") as number,
} as const;
