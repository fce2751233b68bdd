import type { Templates } from "@/store/config/types";
import { type LoadScreen, lazyScreen } from "../lazyScreen";

const DefaultHome = lazyScreen(() => import("@/home/templates/DefaultHome"), "DefaultHome");

/**
 * Home screens by the operator's template id, letter case included. Only the chosen one is loaded.
 * Until a template is built, its operators see the default home.
 */
const homes: Record<string, LoadScreen> = {
  sasani1: DefaultHome,
  tesavo: lazyScreen(() => import("@/home/templates/TesavoHome"), "TesavoHome"),
};

export function homeTemplate(template: Templates | undefined): LoadScreen {
  return homes[template?.indexApp || template?.index || "sasani1"] ?? DefaultHome;
}
