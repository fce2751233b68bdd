import { hmac } from "@noble/hashes/hmac.js";
import { sha256 } from "@noble/hashes/sha2.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import { settings } from "@/platform/settings";

/** The signature that the platform expects beside a request's fresh identifier. */
export const getSign = (identifier: string): string =>
  bytesToHex(hmac(sha256, utf8ToBytes(settings.signingKey), utf8ToBytes(identifier)));
