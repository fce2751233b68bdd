/**
 * Addresses of other sites that the wallet screens lead to. They belong to the operator: what has no
 * address is not shown.
 */

/** Guides of outside wallets, by the wallet's `name`. */
export const walletGuides: Readonly<Partial<Record<string, string>>> = {};

/** Where the pictures of the wallet courses lie; the operator's picture host without one. */
export const coursePictures: Readonly<Record<"help" | "topay", string>> = { help: "", topay: "" };

/** A file or short link on somebody's host; nothing until the host is chosen. */
const on = (host: string, path: string): string => (host ? host + path : "");

/** Downloads of the wallet apps. */
export const downloads = {
  gopay: { ios: on("", "/ouvPVX"), android: on("", "/dowload/gopay.apk") },
  okpay: {
    ios: on("", "/lnwL49"),
    otherIos: on("", "/AwM5Z.html"),
    android: on("", "/dowload/okpay.apk"),
  },
  topay: { ios: on("", "/bprORZ"), otherIos: on("", "/s/yDuX"), android: on("", "/topay.apk") },
};
