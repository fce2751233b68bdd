/*
 * Shows the carousel at the top of a lobby, from the configured banners or else from the lobby's
 * own pictures. A press passes on the banner's game fields without its picture address.
 */
import { Pressable } from "react-native";
import { Carousel } from "@/common/ui/Carousel";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import type { Game } from "@/net/catalogue";
import { useConfig } from "@/store/config/read";
import type { Lobby } from "./lobbies";

const size = { width: Screen.width(750), height: Screen.width(320) };

/**
 * Every game field is optional: the usual banners are a picture alone, and without a game code the
 * press is disabled.
 */
type Banner = Partial<Game> & { imgUrl: string };

/** The operator's banners or the usual ones. One that names a game starts it. */
export function LobbyBanners({
  lobby,
  onPress,
}: {
  lobby: Lobby;
  onPress: (game: Partial<Game>) => void;
}) {
  const { cdn } = useConfig("site_config");
  const configured = useConfig("app_config")[lobby.pageConfig]?.banner;
  // A configured list wins even when it is empty, and then no carousel is shown. The usual paths
  // already start with a slash, as "/app/dsf_game/fish/banner/1.png" does, so the host is put
  // before them as it is.
  const banners: Banner[] = configured ?? lobby.banners.map((path) => ({ imgUrl: cdn + path }));
  if (banners.length === 0) return null;
  return (
    <Carousel
      items={banners}
      {...size}
      interval={2500}
      renderItem={({ imgUrl, ...game }, place) => (
        <Pressable
          testID={`lobby-banner-${place}`}
          disabled={!game.gameCode}
          onPress={() => onPress(game)}
        >
          <PlaceholderImage source={{ uri: imgUrl }} placeholderColor="#cfd8dc" style={size} />
        </Pressable>
      )}
    />
  );
}
