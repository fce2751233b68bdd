/*
 * Sets up Vitest for `src` and `server`, with `@` standing for the `src` folder.
 */
import { fileURLToPath } from "node:url";
import { defineConfig } from "vitest/config";

const at = (path: string) => fileURLToPath(new URL(path, import.meta.url));

export default defineConfig({
  resolve: { alias: { "@": at("./src") } },
  test: { include: ["src/**/*.test.ts", "server/**/*.test.ts"] },
});
