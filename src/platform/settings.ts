import { practiceOrigin } from "./practiceOrigin";

/**
 * What a build is given from outside: who the operator is, where the host lists lie and which
 * outside services it may ask. A build sets these through its environment (`EXPO_PUBLIC_…`);
 * without them it talks to the practice server.
 */
const list = (text: string | undefined, fallback: string[]): string[] =>
  text === undefined
    ? fallback
    : text
        .split(",")
        .map((entry) => entry.trim())
        .filter(Boolean);

export const settings = {
  /** The operator site that this build serves, and its second, site-specific configuration set. */
  siteCode: process.env.EXPO_PUBLIC_SITE_CODE ?? "practice",
  siteFlag: process.env.EXPO_PUBLIC_SITE_FLAG ?? "1",
  sitePageconfig: process.env.EXPO_PUBLIC_SITE_PAGECONFIG ?? "",

  /** Origins that carry the encrypted host lists under /jump/dc/. */
  cdnOrigins: list(process.env.EXPO_PUBLIC_CDN_ORIGINS, [practiceOrigin]),
  /** Cipher of the host lists: AES-128-CBC, 16 characters each. */
  hostListKey: process.env.EXPO_PUBLIC_HOST_LIST_KEY ?? "practice-key-016",
  hostListIv: process.env.EXPO_PUBLIC_HOST_LIST_IV ?? "practice-iv-0016",
  /** Key of the request signature. */
  signingKey: process.env.EXPO_PUBLIC_SIGNING_KEY ?? "practice-signing-key",

  /** Base address of the operator's pictures and static files. */
  contentHost: process.env.EXPO_PUBLIC_CONTENT_HOST ?? practiceOrigin,
  /** Hosts of uploaded pictures, comma-separated, by storage kind. */
  qiniuHosts: process.env.EXPO_PUBLIC_QINIU_HOSTS ?? practiceOrigin,
  minioHosts: process.env.EXPO_PUBLIC_MINIO_HOSTS ?? practiceOrigin,

  /** Update servers that are asked when no host list names any. */
  updateServers: list(process.env.EXPO_PUBLIC_UPDATE_SERVERS, [practiceOrigin]),
  /** What the platform gives as password to an account that an agent opens. */
  openedAccountPassword: process.env.EXPO_PUBLIC_OPENED_ACCOUNT_PASSWORD ?? "w738105",
  /** Services that answer a plain GET with the caller's public address. */
  ipEchoUrls: list(process.env.EXPO_PUBLIC_IP_ECHO_URLS, [`${practiceOrigin}/outside/ip`]),
  /** Widely reachable pages that tell whether the phone is online at all. */
  probeSites: list(process.env.EXPO_PUBLIC_PROBE_SITES, [`${practiceOrigin}/outside/probe`]),
  /**
   * Bank-card lookup, ending in "?"; empty means that no card number leaves for a lookup. An
   * operator's build asks nobody unless it is told whom.
   */
  cardLookupUrl:
    process.env.EXPO_PUBLIC_CARD_LOOKUP_URL ??
    (process.env.EXPO_PUBLIC_SITE_CODE ? "" : `${practiceOrigin}/outside/card?`),
  /** Service that notifies members; none is set. */
  pushService: process.env.EXPO_PUBLIC_PUSH_SERVICE ?? "",
  /** Install-attribution service; none is set. */
  attributionUrl: process.env.EXPO_PUBLIC_ATTRIBUTION_URL ?? "",
  /** Page that starts the games of the platform "PT". */
  ptLaunchPage:
    process.env.EXPO_PUBLIC_PT_LAUNCH_PAGE ?? `${practiceOrigin}/outside/launch_game.html`,
  /** Entry script of the hosted slider captcha. */
  hostedCaptchaScript:
    process.env.EXPO_PUBLIC_HOSTED_CAPTCHA_SCRIPT ?? `${practiceOrigin}/outside/captcha.js`,
} as const;
