import { afterEach, beforeEach, expect, it, vi } from "vitest";
import appConfig from "../../app.config";
import config from "../../app.json";

const buildFor = (environment: Record<string, string>) => {
  for (const [name, value] of Object.entries(environment)) vi.stubEnv(name, value);
  return appConfig({ config });
};

beforeEach(() => {
  vi.resetModules();
  for (const name in process.env) if (name.startsWith("EXPO_PUBLIC_")) vi.stubEnv(name, undefined);
});
afterEach(() => void vi.unstubAllEnvs());

it("builds for an operator only once nothing is left of the practice server", async () => {
  expect(() => buildFor({ EXPO_PUBLIC_CONTENT_HOST: "" })).toThrow("EXPO_PUBLIC_SITE_CODE");

  let named: string[] = [];
  try {
    buildFor({ EXPO_PUBLIC_SITE_CODE: "site" });
  } catch (error) {
    named = String(error).match(/EXPO_PUBLIC_\w+/g) ?? [];
  }
  expect(named).toContain("EXPO_PUBLIC_SIGNING_KEY");

  buildFor(Object.fromEntries(named.map((name) => [name, ""])));
  const { settings } = await import("./settings");
  expect(JSON.stringify(settings)).not.toMatch(/practice|localhost/);
});
