import { cbc } from "@noble/ciphers/aes.js";
import { bytesToHex, hexToBytes, utf8ToBytes } from "@noble/ciphers/utils.js";
import { settings } from "@/platform/settings";

// Apart from the lists themselves, because what writes their files runs without the app.

const { hostListKey, hostListIv } = settings;

const cipher = (keyText: string, ivText: string) => cbc(utf8ToBytes(keyText), utf8ToBytes(ivText));

/** Reads a host-list file. Throws when it was not written with this key. */
export const Decrypt = (text: string, keyText = hostListKey, ivText = hostListIv): string =>
  new TextDecoder("utf-8", { fatal: true }).decode(
    cipher(keyText, ivText).decrypt(hexToBytes(text)),
  );

/** Writes a host-list file. */
export const Encrypt = (text: string, keyText = hostListKey, ivText = hostListIv): string =>
  bytesToHex(cipher(keyText, ivText).encrypt(utf8ToBytes(text))).toUpperCase();
