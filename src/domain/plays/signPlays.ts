const signGroups = new Set([
  ...["TX", "YX", "HX", "LX", "WS"],
  ...["TEXIAO@XY", "YIXIAO@XY", "HEXIAO@XY", "LIANXIAO@XY", "WEISHU@XY"],
]);

/**
 * Whether a play group is on zodiac signs or last digits, which stand for several numbers each. In
 * others a dragon is no sign.
 */
export const isOnSigns = (playwayTypeCode = ""): boolean => signGroups.has(playwayTypeCode);
