export { DsfPlatformList } from "@/games/lobbies/DsfPlatformList";
export { Chess, Elegame, Fish } from "@/games/lobbies/GameLobby";
export { GameTab } from "@/games/lobbies/GameTab";
export { Webview } from "@/games/play/Webview";
export { GameSearch } from "@/games/search/GameSearch";
export { Discovery } from "@/games/webEntry/Discovery";
