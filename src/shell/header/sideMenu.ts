import type { SideMenuEntry } from "@/store/config/types";

/** What a tap on an entry of the side menu does; the web site knows further kinds. */
export type SideMenuAction =
  { open: string; query?: SideMenuEntry["query"] } | "customerService" | undefined;

export const sideMenuAction = ({ type, navigate, query }: SideMenuEntry): SideMenuAction => {
  if (type === "kefu") return "customerService";
  return (!type || type === "link") && navigate ? { open: navigate, query } : undefined;
};

/** The groups without the entries that are meant for the web site alone. */
export const appSideMenu = (groups: SideMenuEntry[][] | undefined): SideMenuEntry[][] =>
  (groups ?? []).map((group) =>
    group.filter(({ platfrom }) => platfrom === undefined || platfrom === "app"),
  );
