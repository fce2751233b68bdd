/*
 * Checks the defaults that complete a maintenance notice, and how its template name picks the
 * skin.
 */
import { expect, it } from "vitest";
import { maintenanceNotice } from "./notice";

it("fills what the platform leaves out", () => {
  const plain = maintenanceNotice(undefined);
  expect(plain).toMatchObject({ skin: "robot", showCode: "500", title: "升级维护公告", links: [] });
  // Empty strings and null count as left out, just like no data.
  expect(maintenanceNotice({ title: "", showCode: "", links: null })).toEqual(plain);
  expect(maintenanceNotice({ showCode: 503 }).showCode).toBe("503");
  // Names must match in case, so "Robot" is unknown and falls back to "robot".
  expect(maintenanceNotice({ template: "Robot" }).skin).toBe("robot");
  expect(maintenanceNotice({ template: "default" }).skin).toBe("default");
});
