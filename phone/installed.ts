import { execFileSync } from "node:child_process";
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";

/** Folders with the Android sources of the packages that a build links into the app. */
const linked = (kind: "resolve" | "react-native-config"): string[] => {
  const command = "node_modules/.bin/expo-modules-autolinking";
  const found = execFileSync(command, [kind, "--platform", "android", "--json"]).toString();
  return [...found.matchAll(/"sourceDir":"([^"]+)"/g)].map(([, folder = ""]) => folder);
};

const files = [
  "node_modules/react-native/ReactAndroid/src/main",
  ...linked("resolve"),
  ...linked("react-native-config"),
].flatMap((folder) =>
  readdirSync(folder, { recursive: true, encoding: "utf8" })
    .filter((name) => /\.(kt|java)$/.test(name))
    .map((name) => readFileSync(join(folder, name), "utf8")),
);
const everything = files.join("\n");

/** Whether an Android build has a module or view of this name, beside those of Expo's kind. */
export const hasNative = (name: string): boolean =>
  everything.includes(`"${name}"`) ||
  new RegExp(`\\b(Native)?${name.replace(/Module$/, "")}(Module|Android)?Spec\\b`).test(everything);

/** The source that defines a module of Expo's kind. */
export const expoSource = (module: string): string | undefined =>
  files.find((text) => text.includes("ModuleDefinition") && text.match(`Name(\\(| = )"${module}"`));
