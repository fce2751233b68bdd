import { build, ensurePackages } from "./setup.mjs";

const platform = process.argv[2] ?? "web";
ensurePackages();
build(platform, platform === "web" ? "dist" : `dist-${platform}`);
