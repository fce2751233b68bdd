import { Platform } from "react-native";
import { failureText } from "@/common/logic/failureText";
import { once } from "@/common/logic/timing";
import { askOverlay } from "@/common/overlay/ask";
import { RT, withMask } from "@/common/overlay/RT";
import { ApistartGame, ApitryStartGame, type Game } from "@/net/catalogue";
import { currentLogin } from "@/net/login";
import { isSuccess } from "@/net/reply";
import { asMember } from "@/shell/asMember";
import { copy, openURLasync } from "@/shell/links";
import { NavigationUtil } from "@/shell/navigation";
import type { PlatformParams } from "@/shell/routes";
import { store } from "@/store";
import { isGuest } from "@/store/member";
import { DsfGameEnterModePop } from "./DsfGameEnterModePop";
import { gamePage } from "./gamePage";
import { type OpenWay, openWays } from "./openWays";

/** A game that a member wants to play. */
export interface GameEntry {
  platform: PlatformParams;
  gameCode?: string;
  /** The game as lists show it. */
  gameItem?: Partial<Game>;
  /** 1 plays for nothing. */
  istry?: 0 | 1;
  betRange?: string;
}

/** From the tap to the game there is one launch at a time, all questions included. */
export const oneLaunch = once((launch: () => Promise<unknown>) => launch());

/** The way into one game: only for members, and opened as the operator allows. */
export const showDsfGameEnterMode = (entry: GameEntry): void => {
  oneLaunch(() => enterGame(entry));
};

export const enterGame = (entry: GameEntry): Promise<void> =>
  asMember(async () => {
    const { dsf_open_style } = store.getState().App.serviceConfig;
    const { platformCode } = entry.platform;
    const { asks, ways } = openWays(dsf_open_style, platformCode, Platform.OS === "ios");
    const way = asks
      ? await askOverlay<OpenWay>((choose) => <DsfGameEnterModePop ways={ways} choose={choose} />)
      : ways[0];
    if (way) await startGame(entry, way);
  });

/** Has the platform start the game, and opens it. What goes wrong is told to the member. */
export async function startGame(
  { platform, gameItem, gameCode, istry = 0, betRange }: GameEntry,
  way: OpenWay,
): Promise<void> {
  const { platformCode = "", platformName } = platform;
  const query = { platformCode, gameCode, istry, betRange, isMobile: 1 };
  const request = istry === 1 ? ApitryStartGame : ApistartGame;
  const login = currentLogin();
  const answer = await withMask("加载中", () => request(query)).catch((failure) => {
    // The client has said why a login ends.
    if (!isGuest()) RT.toast(failureText(failure));
    return undefined;
  });
  // A refusal has been shown with its reason.
  if (!isSuccess(answer) || login !== currentLogin()) return;

  const page = gamePage(platformCode, answer.data, way === "app");
  if (!page) RT.toast("加载失败");
  // A page without an address can be shown nowhere else.
  else if ("html" in page || way === "app") {
    const item = { platformCode, gameCode, ...gameItem };
    await NavigationUtil.goPage("Webview", {
      gameItem: item,
      platform,
      title: platformName,
      query,
      ...page,
    });
  } else if (way === "browser") await openURLasync(page.uri);
  else await copy(page.uri);
}
