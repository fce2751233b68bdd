/*
 * Checks how an uploaded picture's address is cut down to its path, and what each upload mode lets
 * the portrait do. Only a host at the very start is cut, so an address further inside a path stays
 * whole.
 */
import { describe, expect, it } from "vitest";
import { storedPath, uploadRule } from "./portraits";

describe("the member's portrait", () => {
  it.each([
    ["https://cdn.example:8443/upload/a.png?w=1#x", "/upload/a.png?w=1#x"],
    ["//cdn.example/upload/a.png", "/upload/a.png"],
    ["/upload/a.png@,@png@,@qiniu", "/upload/a.png@,@png@,@qiniu"],
    ["/upload/https://a.png", "/upload/https://a.png"],
  ])("of %s keeps only the path", (address, path) => {
    expect(storedPath(address)).toBe(path);
  });

  it.each([
    ["1", true, "upload"],
    [2, true, "refuse"],
    ["0", false, "nothing"],
    ["", false, "nothing"],
    [3, true, "nothing"],
    [undefined, true, "nothing"],
  ])("can be uploaded in mode %j: %j, %s", (mode, invites, press) => {
    expect(uploadRule(mode)).toEqual({ invites, press });
  });
});
