/*
 * Turns the name of a host list into its encrypted content: the name gives a kind, the kind gives
 * an entry in the world's `hosts`, and a record made from that entry is encrypted as JSON.
 */
import { Encrypt } from "@/net/hostCipher";
import { settings } from "@/platform/settings";
import type { World } from "./world/world";

const KINDS = ["app", "im", "im-apionly", "web"];

/** The encrypted list of one kind of host, or nothing when there is no such file. */
export function hostFile(world: World, name: string, origin: string): string | undefined {
  const kind =
    name === "codepush.txt"
      ? "codepush"
      : KINDS.find((word) => name === `${settings.siteCode}-${word}.txt`);
  if (!kind) return undefined;
  // A kind without an entry falls back to this server's own address, while an entry of null means
  // that the file does not exist.
  const file = world.hosts.has(kind) ? world.hosts.get(kind) : ["self"];
  if (file === null || file === undefined) return undefined;
  // A string entry goes out exactly as it stands, neither wrapped in a record nor encrypted.
  if (typeof file === "string") return file;
  const record = Array.isArray(file)
    ? { domains: file.map((address) => (address === "self" ? origin : address)).join(",") }
    : file;
  return Encrypt(JSON.stringify(record));
}
