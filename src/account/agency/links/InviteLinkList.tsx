/*
 * Draws the agent's invite links as a paged list of cards and holds the one piece of state they
 * share: the address now shown as a code. Each row's address is worked out here from the
 * operator's settings and the web host, so that copying and sharing in a card give the same text.
 * A card hands that address up through onShare, which opens the popup, and closing the popup takes
 * it back to undefined.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { getGameAccess } from "@/domain/games/gameAccess";
import { PagedList } from "@/shell/ui/PagedList";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import { rebateGames } from "../rebates/rebates";
import { InviteQrCode } from "./InviteQrCode";
import { inviteAddress } from "./inviteAddress";
import { LinkCard } from "./LinkCard";
import type { InviteLinks } from "./useInviteLinks";

/**
 * Handed to rebateGames to pick the games for the cards. The opening form has a list of its own,
 * with chess before sports.
 */
const order = ["lottery", "realman", "sports", "chess", "elegame"] as const;

/** The links by which others register below the agent. */
export function InviteLinkList({ links }: { links: InviteLinks }) {
  const { promoteLinkTips } = useConfig("common_config").promoteLinkConfig;
  const addresses = useConfig("showPromoteLinkConfig");
  const webHost = useAppSelector((state) => state.App.serviceConfig.web_domain_host);
  // Undefined keeps the popup closed. An empty string would open it, since the popup tests for
  // undefined alone.
  const [shared, share] = useState<string>();
  const games = rebateGames(order, getGameAccess(true));

  return (
    <>
      <PagedList
        testID="invite-links"
        list={links}
        keyExtractor={({ promoteLinkId }) => String(promoteLinkId)}
        renderItem={({ item }) => (
          <LinkCard
            link={item}
            address={inviteAddress(item.promoteUrl, addresses, webHost)}
            games={games}
            links={links}
            onShare={share}
          />
        )}
        ListHeaderComponent={
          promoteLinkTips ? (
            <View style={styles.tips}>
              <Text style={styles.tipsText}>{promoteLinkTips}</Text>
            </View>
          ) : null
        }
        empty={<View />}
        footerTexts={{ end: "" }}
        contentContainerStyle={styles.list}
      />
      <InviteQrCode inviteLink={shared} onClose={() => share(undefined)} />
    </>
  );
}

const styles = StyleSheet.create({
  list: { padding: Screen.width(20), rowGap: Screen.width(20) },
  tips: {
    padding: Screen.width(20),
    borderRadius: Screen.width(12),
    backgroundColor: "#fffc9d",
  },
  tipsText: { color: "#333", fontSize: Screen.size(26), lineHeight: Screen.size(38) },
});
