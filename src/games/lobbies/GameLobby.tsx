/*
 * Runs the chess, fish and electronic game lobbies with one component, which a Lobby object tells
 * apart. The platform list comes through the store, and from it and the chosen code the shown
 * platform is derived. That platform and the selected filter form the question for useGames, whose
 * answer fills the grid. The balance is asked for beside it, when the platform or the login
 * changes, on return to the app and on a repeated press.
 */
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, TouchableOpacity } from "react-native";
import { same } from "@/common/logic/isOn";
import { EmptyText } from "@/common/ui/EmptyText";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { usePage } from "@/common/ui/usePage";
import { useReturn, useScreenReturn } from "@/common/ui/useReturn";
import { platformsOfKind } from "@/domain/games/categories";
import { BackButton } from "@/shell/header/BackButton";
import { useIsLoggedIn } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { dispatch, useAppSelector } from "@/store";
import { useTheme } from "@/store/config/theme";
import { getPlatformList, refreshPlatformBalance } from "@/store/dsf/operations";
import { GameGrid } from "../lists/GameGrid";
import { openListedGame } from "../lists/openListedGame";
import { useGames } from "../lists/useGames";
import { LobbyBanners } from "./LobbyBanners";
import { LobbyFilters } from "./LobbyFilters";
import { chess, codeIn, elegame, fish, type Lobby } from "./lobbies";
import { PlatformBalance } from "./PlatformBalance";
import { PlatformStrip } from "./PlatformStrip";

type LobbyProps = ScreenProps<"Chess" | "Fish" | "Elegame">;

export const Chess = (props: LobbyProps) => <GameLobby lobby={chess} {...props} />;
export const Fish = (props: LobbyProps) => <GameLobby lobby={fish} {...props} />;
export const Elegame = (props: LobbyProps) => <GameLobby lobby={elegame} {...props} />;

/** The games of one kind, platform by platform. It begins anew when it is opened for another one. */
function GameLobby({ lobby, route }: LobbyProps & { lobby: Lobby }) {
  // The platform code serves as the key below. Without it, a route opened for another platform
  // would keep the old choice, since useState heeds its argument at the first render alone.
  const { back, platformCode } = route.params ?? {};
  return (
    <OpenLobby key={platformCode} lobby={lobby} first={platformCode} hasBack={Boolean(back)} />
  );
}

function OpenLobby({
  lobby,
  first,
  hasBack,
}: {
  lobby: Lobby;
  /**
   * The code as the route gives it, not yet renamed. Without one the lobby opens on the first
   * platform of the list.
   */
  first: string | undefined;
  hasBack: boolean;
}) {
  const { gameTypeCode } = lobby;
  // Renamed before it is stored: in the electronic lobby a route with "PG" opens "PG2", the code
  // by which the platform is looked up here.
  const [chosen, setChosen] = useState(codeIn(lobby, first));
  const { headerColor, bg2 } = useTheme();
  const page = usePage({ load: () => dispatch(getPlatformList()) });
  const listed = useAppSelector((state) => state.Dsf.platfromisShowGameList);
  const platforms = platformsOfKind(listed, gameTypeCode);
  // The chosen code may name a platform that is not listed, or not listed yet, and then the first
  // one stands in. The choice itself is kept, so it takes effect as soon as its platform appears.
  // With an empty list there is no platform.
  const platform = platforms.find(({ platformCode }) => same(platformCode, chosen)) ?? platforms[0];
  // What is really shown, which may differ from the chosen code. The requests, the strip and the
  // balance go by this one.
  const platformCode = platform?.platformCode;

  // A place in lobby.filters, not a code. It stays as it is when the platform changes.
  const [filter, setFilter] = useState(0);
  // The filter's query is spread in last: place 1 adds isNew: 1, place 0 adds nothing. Nothing is
  // asked until a platform is there to ask about.
  const games = useGames(
    { kind: gameTypeCode, query: { gameTypeCode, platformCode, ...lobby.filters[filter]?.query } },
    { enabled: platform !== undefined },
  );

  // Used as a trigger for the effect below, so that a login or logout asks for the balance again.
  const isLoggedIn = useIsLoggedIn();
  // Does nothing while no platform is shown, so the callers need not check.
  const askBalance = () => {
    if (platformCode) dispatch(refreshPlatformBalance(platformCode));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked for each platform and each member
  useEffect(askBalance, [platformCode, isLoggedIn]);
  // Games may be played in the phone's browser, too.
  useReturn(askBalance);
  // The list keeps its place.
  useScreenReturn(games.renew);

  // A press on what is selected already loads it anew.
  const choosePlatform = (code: string) => {
    if (code !== platformCode) return setChosen(code);
    games.reload();
    askBalance();
  };
  // Setting the same place again changes nothing, hence the explicit reload. Another place changes
  // the query, and that loads the games.
  const chooseFilter = (place: number) => {
    if (place === filter) games.reload();
    setFilter(place);
  };

  // Taps on the grid and on the banners both end here. A game's own platform code is renamed
  // first, "PG" to "PG2" for instance; a game without one is opened on the shown platform.
  const open = (game: Parameters<typeof openListedGame>[0]) =>
    openListedGame({ ...game, platformCode: codeIn(lobby, game.platformCode) }, platformCode);

  // Built once for both branches below, so the strip and the filters stay in view even when there
  // is no platform and hence no grid.
  const header = (
    <>
      <LobbyBanners lobby={lobby} onPress={open} />
      <PlatformStrip platforms={platforms} selected={platformCode} onSelect={choosePlatform} />
      {platform ? <PlatformBalance platform={platform} /> : null}
      <LobbyFilters filters={lobby.filters} selected={filter} onSelect={chooseFilter} />
    </>
  );

  return (
    <PageView
      title={lobby.title}
      content="normal"
      appBackgroundColor={bg2}
      left={hasBack ? <BackButton /> : null}
      right={
        <TouchableOpacity
          testID="search-games"
          disabled={!platform}
          style={[styles.search, !platform && styles.idle]}
          onPress={() => NavigationUtil.goPage("GameSearch", { gameTypeCode, platform })}
        >
          <Icon name="U+E6CC" size={Screen.size(40)} color={headerColor} />
        </TouchableOpacity>
      }
      pageLoadingState={page.pageState}
      reloadHandle={page.retry}
    >
      {platform ? (
        <GameGrid list={games} header={header} onPress={open} />
      ) : (
        <ScrollView>
          {header}
          <EmptyText />
        </ScrollView>
      )}
    </PageView>
  );
}

const styles = StyleSheet.create({
  search: {
    width: Screen.width(100),
    height: Screen.height(88),
    alignItems: "center",
    justifyContent: "center",
  },
  idle: { opacity: 0.4 },
});
