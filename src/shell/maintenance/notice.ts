import type { MaintenanceParams } from "../routes";

export type SkinName = "robot" | "robotGold" | "robotDark" | "defaultDark" | "defaultLight";

export type MaintenanceNotice = {
  /** "default" is the one notice that says always the same. */
  skin: SkinName | "default";
  showCode: string;
  title: string;
  content: string;
  links: { text?: string; url?: string }[];
};

const skins: ReadonlySet<string> = new Set([
  "robot",
  "robotGold",
  "robotDark",
  "defaultDark",
  "defaultLight",
  "default",
]);

/** What the platform says about its maintenance, with the gaps filled. */
export const maintenanceNotice = (
  data: MaintenanceParams | null | undefined,
): MaintenanceNotice => {
  const { template, showCode, title, content, links } = data ?? {};
  return {
    skin: skins.has(template ?? "") ? (template as MaintenanceNotice["skin"]) : "robot",
    showCode: String(showCode || "500"),
    title: title || "升级维护公告",
    content: content || "为了更好的体验，平台维护升级中，请耐心等待，如有疑问请联系在线客服。",
    links: Array.isArray(links) ? links.filter(Boolean) : [],
  };
};
