import { afterEach, expect, it } from "vitest";
import { Format } from "@/common/logic/dates";
import { clockOffset } from "./clockOffset";

const zone = process.env.TZ;
afterEach(() => {
  process.env.TZ = zone;
});

it.each([
  ["UTC", "2024-01-31T20:05Z", "2024-02-01 04:05"],
  ["Asia/Shanghai", "2024-01-31T20:05Z", "2024-02-01 04:05"],
  ["America/Caracas", "2024-01-31T20:05Z", "2024-02-01 04:05"],
  // The clocks there change in the hours between the two.
  ["America/New_York", "2024-03-10T00:05Z", "2024-03-10 08:05"],
  ["America/New_York", "2024-11-03T00:05Z", "2024-11-03 08:05"],
  ["Europe/Berlin", "2024-03-30T20:05Z", "2024-03-31 04:05"],
])("on a phone set to %s, %s reads as the server's wall clock: %s", (phone, moment, text) => {
  process.env.TZ = phone;
  const server = Date.parse(moment);
  const phoneNow = server - 65 * 60_000;
  const clock = new Date(phoneNow + clockOffset(server, phoneNow));
  expect(Format(clock, "yyyy-MM-dd hh:mm")).toBe(text);
});
