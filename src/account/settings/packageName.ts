import type { UpdatePackage } from "@/platform/updates.types";

/** How the support asks for a version: the app's, and that of its scripts. */
export const packageName = ({ appVersion, label }: Pick<UpdatePackage, "appVersion" | "label">) =>
  `${appVersion}+codepush:${label}`;
