import { hmac } from "@noble/hashes/hmac.js";
import { sha256 } from "@noble/hashes/sha2.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import { settings } from "@/platform/settings";

/** The key's part of the work is the same for every request. */
let keyed: ReturnType<typeof hmac.create> | undefined;

/** The signature that the platform expects beside a request's fresh identifier. */
export const getSign = (identifier: string): string => {
  keyed ??= hmac.create(sha256, utf8ToBytes(settings.signingKey));
  return bytesToHex(keyed.clone().update(utf8ToBytes(identifier)).digest());
};
