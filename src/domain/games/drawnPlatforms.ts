const drawn: Record<string, string | undefined> = {
  realman: "BBIN DS DG MG BG MX EBET TGP OG SA ALLBET",
  elegame: "BG BBIN VG MG FG JDB CQ9 PT BL",
  chess: "KY VG FG JL LUCK XSJ TX BL JDB CQ9 DT",
  sports: "BTI SB CR BOSHG UG IM",
  elegameSports: "BTI SB AVIA IA",
};

/** Whether the app brings a picture of its own for a platform's games of this kind. */
export const isPlatformDrawn = (kind: string, platformCode: string): boolean =>
  drawn[kind]?.split(" ").includes(platformCode) ?? false;

const colours: [from: string, to: string][] = [
  ["#5b8def", "#3a5fcf"],
  ["#f08a5d", "#d9534f"],
  ["#36b5a2", "#1d8577"],
  ["#9b7bf0", "#6c4bc9"],
  ["#f2b04a", "#dd7e22"],
  ["#e76a93", "#bb3d6d"],
  ["#5f87ad", "#3a5b7c"],
];

/** The same platform always has the same colours. */
export function platformColours(platformCode: string): [from: string, to: string] {
  const sum = [...platformCode].reduce((total, sign) => total * 3 + sign.charCodeAt(0), 0);
  return colours[sum % colours.length] ?? ["#5b8def", "#3a5fcf"];
}
