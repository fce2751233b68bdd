const path = require("node:path");
const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

// Modules are evaluated when they are first used, not when the app starts. That needs Expo's live
// bindings off, which evaluate every default import at once. With them off, a variable that a module
// exports and changes later is not followed: export a function that reads it.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS = "0";
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Operators' settings are written into what Metro keeps for the next build: each operator has their own.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith("EXPO_PUBLIC_"))
    .sort(),
);

const replaced = {
  // The charts import these helpers as a module; the package's default entry is none.
  tslib: path.join(__dirname, "node_modules/tslib/tslib.es6.js"),
  // Redux Toolkit asks for it in two ways, and would bring a copy for each.
  immer: path.join(__dirname, "node_modules/immer/dist/immer.mjs"),
};
// The bench builds a bare page with the same tools, to measure the app beside it.
if (process.env.BENCH_ROOT) replaced["./AppRoot"] = path.resolve(process.env.BENCH_ROOT);

config.resolver.resolveRequest = (context, name, platform) =>
  replaced[name]
    ? { type: "sourceFile", filePath: replaced[name] }
    : context.resolveRequest(context, name, platform);

module.exports = config;
