/** What the client needs from the rooms above it. */
export interface ClientParts {
  /** The member's token as the store holds it; empty without a login. */
  getToken(): string;
  setToken(token: string): void;
  /** Ends everything that belongs to the member, and with it the login. */
  clearAll(): void;
  closeChatPopup(): void;
  /** Looks the phone's public address up again; the client sees to the pace. */
  refreshIp(): void;
  ipText(): string;
  appIsReady(): boolean;
  /** Whether somebody is logging in or registering, in front or below what that leads to. */
  isAtLogin(): boolean;
  /** Whether the page for refused regions is open. */
  isRestricted(): boolean;
  /** Whether customer service, a payment or a game is in front, which go on without the platform. */
  isAtOutsidePage(): boolean;
  /** Whether an expired login is answered by the alert; otherwise by the login screen. */
  alertsExpiredLogin(): boolean;
  goPage(route: "W403" | "Maintenance" | "Login", params?: Record<string, unknown>): void;
  showLoginAlert(): void;
  showNetworkPopup(): void;
}

let connected: ClientParts | undefined;

/** Called once, before the first request to the platform. */
export const connectClient = (parts: ClientParts): void => {
  connected = parts;
};

export const parts = (): ClientParts => {
  if (!connected) throw new Error("connectClient has not been called");
  return connected;
};
