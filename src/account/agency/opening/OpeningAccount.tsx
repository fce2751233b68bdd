/*
 * Decides what the page shows by how much is known of the user: a text for guests, a loading state
 * while the member's account is fetched, and then the opening pages. Those hold the form and,
 * where the operator offers links, a second tab with the invite links, which are not loaded before
 * the first change of tab.
 */
import { useState } from "react";
import { EmptyText } from "@/common/ui/EmptyText";
import { TabPages } from "@/common/ui/TabPages";
import { usePage } from "@/common/ui/usePage";
import { useIsLoggedIn, useMember } from "@/shell/member";
import { PageView } from "@/shell/PageView";
import type { TabScreenProps } from "@/shell/routes";
import { whiteTabLook } from "@/shell/ui/tabLook";
import { dispatch, useAppSelector } from "@/store";
import { useTheme } from "@/store/config/theme";
import { knowMember } from "@/store/user/operations";
import { InviteLinkList } from "../links/InviteLinkList";
import { useInviteLinks } from "../links/useInviteLinks";
import { offersLinks } from "./openingRules";
import { SubAccountOpen } from "./SubAccountOpen";

/** An agent's page for bringing in new accounts. In a tab of the home it outlives the login. */
export function OpeningAccount({ isBottomIndex }: TabScreenProps) {
  const isLoggedIn = useIsLoggedIn();
  const { memberAccount } = useMember();
  // Logged in, but the account is not in the store yet. This enables the load below, and the page
  // shows the state of that load until the account arrives.
  const isUnknown = isLoggedIn && !memberAccount;
  const member = usePage({ load: () => dispatch(knowMember()), enabled: isUnknown });
  // The account is the key of the pages, so another login starts with fresh state: no chosen tab,
  // typed text or loaded links carry over.
  return (
    <PageView
      title="开户中心"
      content="normal"
      left={isBottomIndex ? null : undefined}
      pageLoadingState={isUnknown ? member.pageState : 2}
      reloadHandle={member.retry}
    >
      {isLoggedIn ? <OpeningPages key={memberAccount} /> : <EmptyText>{guestText}</EmptyText>}
    </PageView>
  );
}

const guestText = "请登录后操作";

const createTab = { key: "create", title: "下级开户" };
const linkTab = { key: "link", title: "查看邀请链接" };

function OpeningPages() {
  const theme = useTheme();
  const parameters = useAppSelector((state) => state.App.serviceConfig);
  const tabs = offersLinks(parameters) ? [createTab, linkTab] : [createTab];
  const [selected, select] = useState(0);
  const [isListOpen, openList] = useState(false);
  // Held here and not in the list, so that changeTab can reload the links.
  const links = useInviteLinks(isListOpen);

  const changeTab = (position: number) => {
    if (position === selected) return;
    select(position);
    // The first time the list loads by itself. Later it may lack what the form has made meanwhile.
    if (isListOpen) links.reload();
    else openList(true);
  };
  // The operator may withdraw the link tab while it is selected. Position 1 is then cut to 0, the
  // form, instead of pointing past the end.
  return (
    <TabPages
      tabs={tabs}
      selected={Math.min(selected, tabs.length - 1)}
      onSelect={changeTab}
      look={{ ...whiteTabLook(theme), shareBar: true }}
      swipes={false}
      renderPage={({ key }) =>
        key === "link" ? <InviteLinkList links={links} /> : <SubAccountOpen />
      }
    />
  );
}
