import { firstHost } from "@/net/raceHosts";
import { sendHttp } from "@/net/transport";

/**
 * Activity pictures lie on a storage that answers under several hosts, any of which may be out of a
 * member's reach. The first one that really delivers a picture serves for as long as the app runs.
 *
 * Pictures come as an address, or as an uploaded one: address, file type and kind of storage, with
 * "@,@" between them.
 */
type Picture = string | null | undefined;

const probe = { timeout: 3000, query: "_activity_minio_probe", thumbnail: "/ImageView/32x32,q30" };

/** Where pictures are named within a page. */
const fragments = /<(?:img|source)\b[^>]*>|url\([^)]*\)/gi;

const mainAddress = (picture: unknown): string =>
  typeof picture === "string" ? (picture.split("@,@")[0] ?? "").trim() : "";

const originOf = (address: string): string =>
  /^[a-z][a-z\d+.-]*:\/\/[^/?#\s]+/i.exec(address)?.[0].toLowerCase() ?? "";

const unique = (texts: readonly string[]): string[] => [...new Set(texts.filter(Boolean))];

const moveTo = (origin: string, address: string): string => {
  const own = originOf(address);
  return own ? origin + address.slice(own.length) : address;
};

/** Asks for the smallest picture that the storage makes. */
function probeAddress(origin: string, address: string, stamp: number): string {
  const [whole = ""] = moveTo(origin, address).split("#");
  const [place = "", query = ""] = whole.split("?");
  const sized = /\/ImageView\//i.test(place) ? place : place.replace(/\/$/, "") + probe.thumbnail;
  const kept = query.split("&").filter((part) => part && !part.startsWith(`${probe.query}=`));
  return `${sized}?${[...kept, `${probe.query}=${stamp}`].join("&")}`;
}

/** `hosts` are the storage's addresses as the build names them, read afresh at every use. */
export function createPictureHosts(hosts: () => readonly string[]) {
  let chosen: string | undefined;
  let choosing: Promise<string> | undefined;

  const origins = () => unique(hosts().map((host) => originOf(host.trim())));

  const isStored = (picture: Picture): picture is string =>
    typeof picture === "string" &&
    picture !== "" &&
    (picture.split("@,@")[2] === "minio" || origins().includes(originOf(mainAddress(picture))));

  const delivers = async (origin: string, address: string, stamp: number): Promise<boolean> => {
    const { headers } = await sendHttp(probeAddress(origin, address, stamp), {
      timeout: probe.timeout,
      read: "none",
    });
    return (headers.get("content-type") ?? "").toLowerCase().includes("image");
  };

  const choose = async (address: string): Promise<string> => {
    const candidates = origins();
    const stamp = Date.now();
    chosen =
      candidates.length <= 1
        ? (candidates[0] ?? "")
        : await firstHost(candidates, (origin) => delivers(origin, address, stamp)).catch(() => "");
    return chosen;
  };

  /** The first stored picture that a text names, be it an address or a page. */
  const pictureIn = (text: string): string | undefined => {
    if (isStored(text) && !/[\s"'<>]/.test(text)) return mainAddress(text);
    const named = text.match(fragments) ?? (/<[a-z][\s\S]*>/i.test(text) ? [] : [text]);
    const found = named
      .flatMap((fragment) => fragment.match(/https?:\/\/[^\s"'<>)]+/gi) ?? [])
      .map((address) => address.replace(/[;,]+$/, ""))
      .find(isStored);
    return found && mainAddress(found);
  };

  /**
   * Chooses the host with the help of a picture among these texts. Whoever shows activity pictures
   * waits for it first; where the texts name none, there is nothing to wait for.
   */
  const ready = async (texts: readonly unknown[]): Promise<void> => {
    if (chosen !== undefined) return;
    if (!choosing) {
      const picture = texts
        .filter((text) => typeof text === "string" && text !== "")
        .map((text) => pictureIn(text as string))
        .find((found) => found !== undefined);
      if (picture === undefined) return;
      choosing = choose(picture);
    }
    await choosing;
  };

  return {
    ready,
    chosen: () => chosen ?? "",
    /** Every address at which a picture may be found, the likeliest first. */
    candidates(picture: Picture): string[] {
      const address = mainAddress(picture);
      if (address === "") return [];
      if (!isStored(picture)) return [address];
      const places = unique([chosen ?? "", originOf(address), ...origins()]);
      return unique(places.map((origin) => moveTo(origin, address)));
    },
    /** A page whose pictures come from the chosen host. Its links stay as they are. */
    moveHtml(html: string): string {
      const names = origins().map((origin) =>
        origin.replace(/^.*?:\/\//, "").replace(/[.*+?^${}()|[\]\\]/g, "\\$&"),
      );
      if (!chosen || names.length === 0) return html;
      const origin = chosen;
      // "img.site.com" must not be found in "img.site.com.cn".
      const stored = new RegExp(`https?://(?:${names.join("|")})(?![\\w.:@-])`, "gi");
      return html.replace(fragments, (fragment) => fragment.replace(stored, () => origin));
    },
    /** The hosts that a page tries in turn for a picture that fails. */
    fallbacks: () => unique([chosen ?? "", ...origins()]),
  };
}
