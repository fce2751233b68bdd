/** Parameters as a link can carry them. */
export type RouteParameters = Record<string, string | string[] | boolean>;

/** The screen that a link opens, or what the member is told when it opens none. */
export type LinkTarget<Route = string> =
  { page: Route; params: RouteParameters } | { error: string };

/** What web pages and uploads need from the rooms above. */
export interface WebPageParts {
  /** What a link of the mobile web site stands for; nothing when it is no such link. */
  resolveRoute(link: string): LinkTarget | null;
  /** Opens a screen of the app, with the usual checks of who the member is. */
  openRoute(route: string, params: RouteParameters): void;
  /** Opens an address outside the app, and tells the member when that fails. */
  openLink(address: string): void;
  /** Address of the chosen server line. */
  baseUrl(): string;
  /** The member's token; empty without a login. */
  getToken(): string;
  /** The signature that the server expects beside a request's fresh identifier. */
  getSign(identifier: string): string;
}

let connected: WebPageParts | undefined;

/** Called once, at start. */
export const connectWebPages = (parts: WebPageParts): void => {
  connected = parts;
};

export const webPageParts = (): WebPageParts => {
  if (!connected) throw new Error("connectWebPages has not been called");
  return connected;
};
