import type { ComponentType } from "react";

export interface TemplateChoice {
  indexApp?: string;
  index?: string;
}

type LoadHome = () => ComponentType<never>;

const DefaultHome: LoadHome = () => require("@/home/DefaultHome").DefaultHome;

/**
 * Home screens by the operator's template id, letter case included. Only the chosen one is loaded.
 * Until a template is built, its operators see the default home.
 */
const homes: Record<string, LoadHome> = {
  sasani1: DefaultHome,
};

export function homeTemplate(template: TemplateChoice | undefined): LoadHome {
  return homes[template?.indexApp || template?.index || "sasani1"] ?? DefaultHome;
}
