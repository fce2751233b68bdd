/*
 * Checks the way from a stored picture text to an address: splitting off the storage kind, finding
 * its hosts, adding the thumbnail request, and renumbering built-in portraits. All of it is string
 * work on small configurations, with no network.
 */
import { describe, expect, it } from "vitest";
import { uploadHostList } from "@/store/config/uploadHosts";
import { hostedImage, portraitUrl, sizedImageUrl, splitImageUrl } from "./imageUrls";

/**
 * Two kinds of storage that differ in hosts and in how they ask for a thumbnail, so a mix-up of
 * the two shows in the results.
 */
const site = {
  cdn: "https://content.test",
  upload_cdn: {
    qiniu: { domains: "https://q1.test,https://q2.test", paramType: "query" },
    minio: { domains: "https://m1.test", paramType: "path" },
  },
};

describe("stored picture addresses", () => {
  it("belong to the first kind of storage unless marked", () => {
    expect(splitImageUrl(site, "/a/b.png")).toEqual({
      urlMain: "/a/b.png",
      urlFileType: "",
      urlCdnMark: "qiniu",
      urlParamType: "query",
    });
    // The mark " MinIO " is trimmed and lowercased before the lookup, so it finds `minio` with its
    // single host and path style.
    expect(hostedImage(site, "/a/b.png@,@png@,@ MinIO ", "minGdImage")).toEqual({
      uploadCdn: ["https://m1.test"],
      urlMainProcessed: "/a/b.png/ImageView/100x100,q75",
    });
    // Nothing stored gives an empty address and no error.
    expect(hostedImage(site, null)).toMatchObject({ urlMainProcessed: "" });
  });

  it("take a single host text as that of the first kind", () => {
    expect(uploadHostList({ cdn: "https://one.test" })).toEqual(["https://one.test"]);
    // A single host belongs to the default kind, so another kind gets an empty list.
    expect(uploadHostList({ cdn: "https://one.test" }, "minio")).toEqual([]);
    expect(uploadHostList({})).toEqual([]);
  });

  it("ask for thumbnails only for the small kinds", () => {
    expect(sizedImageUrl("/a.png", "query", "minHeadImage")).toBe(
      "/a.png?imageView2/1/w/100/h/100/q/75",
    );
    // An address that already has a query gets the request after "&" instead of a second "?".
    expect(sizedImageUrl("/a.png?v=1", "query", "minGdImage")).toBe(
      "/a.png?v=1&imageView2/1/w/100/h/100/q/75",
    );
    expect(sizedImageUrl("/a.png", "path", "maxHeadImage")).toBe("/a.png");
    // An unknown scheme leaves the address as it was, even for a small kind.
    expect(sizedImageUrl("/a.png", "other", "minHeadImage")).toBe("/a.png");
  });
});

describe("built-in portraits", () => {
  const asBuilt = { prefix: "", limit: 60 };
  const folder = "/pc/images/userManagement/portraits";
  // Numbers above the limit wrap round: 75 with 60 leaves 15, and 120 leaves 0, which becomes 1
  // because numbering starts there. "075" begins with a zero and so isn't taken as a number, and
  // "guest" gets the prefix alone.
  it.each([
    ["60.png", {}, "60.png"],
    ["61.png", {}, "1.png"],
    ["75.png", {}, "15.png"],
    ["120.png", {}, "1.png"],
    ["075.png", {}, "075.png"],
    ["12.png", { limit: 10 }, "2.png"],
    ["75.png?imageView2/1", { prefix: "gold" }, "gold_15.png?imageView2/1"],
    ["guest.png", { prefix: "gold" }, "gold_guest.png"],
  ])("%s with %j is %s", (file, changed, expected) => {
    const config = { ...asBuilt, ...changed };
    // Each case runs twice, as a bare path and behind a host, since both forms must give the same
    // file.
    expect(portraitUrl(`${folder}/${file}`, config)).toBe(`${folder}/${expected}`);
    expect(portraitUrl(`https://h.test${folder}/${file}`, config)).toBe(
      `https://h.test${folder}/${expected}`,
    );
  });

  it("leaves uploaded portraits alone", () => {
    expect(portraitUrl("/uploads/75.png", { prefix: "gold", limit: 60 })).toBe("/uploads/75.png");
    // The file must lie directly in the portrait folder; one folder deeper counts as an upload.
    expect(portraitUrl(`${folder}/more/75.png`, asBuilt)).toBe(`${folder}/more/75.png`);
  });
});
