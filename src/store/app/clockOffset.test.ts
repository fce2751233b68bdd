import { afterEach, expect, it } from "vitest";
import { clockOffset } from "./clockOffset";

const zone = process.env.TZ;
afterEach(() => {
  process.env.TZ = zone;
});

it.each(["UTC", "Asia/Shanghai", "America/Caracas"])(
  "reads as the server's wall clock on a phone set to %s",
  (phone) => {
    process.env.TZ = phone;
    const server = Date.UTC(2024, 0, 31, 20, 5);
    const phoneNow = Date.UTC(2024, 0, 31, 19, 0);
    const clock = new Date(phoneNow + clockOffset(server, phoneNow));
    expect([clock.getMonth(), clock.getDate(), clock.getHours(), clock.getMinutes()]).toEqual([
      1, 1, 4, 5,
    ]);
  },
);
