/*
 * Stacks banners, the notice bar and a block that depends on the login state. Members get the
 * strip with their account and, as its child, the shortcut bar; guests get the login links with
 * the welcome promises inside. Colours and entry rules arrive through one look object, which is
 * split among these parts.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useScreenReturn } from "@/common/ui/useReturn";
import { GuestLinks, type GuestLook } from "@/domain/member/GuestLinks";
import { Promises, type WelcomeLook } from "@/domain/member/Welcome";
import { useIsLoggedIn } from "@/shell/member";
import { repeatMemberLevels } from "../frame/homeLoads";
import { HomeBanners } from "./banners/HomeBanners";
import type { EntryRowLook } from "./entries/EntryRow";
import { HomeQuickEntryBar } from "./entries/HomeQuickEntryBar";
import type { QuickEntryRules } from "./entries/useHomeEntries";
import { MemberStrip, type MemberStripLook } from "./MemberStrip";
import { NoticeMarqueeBar } from "./NoticeMarqueeBar";

export interface MemberPanelLook {
  /**
   * The welcome look is required here although the strip treats it as optional, because the guest
   * block reads it too. In the strip it has no effect once an eye colour is set.
   */
  member: MemberStripLook & { welcome: WelcomeLook };
  guest: GuestLook;
  /** Of the words around the running notices. */
  notice: string;
  /**
   * Spread last onto the shortcut bar, so a value given here replaces the panel's own, such as the
   * gap of 16.
   */
  entries: Partial<QuickEntryRules> & EntryRowLook;
}

/** Banners and notices over the member with level, balance and shortcuts, or over the ways in. */
export function MemberPanel({ look }: { look: MemberPanelLook }) {
  const isLoggedIn = useIsLoggedIn();
  // Registered before the login branch, so the call order of hooks stays the same for guests and
  // members.
  useScreenReturn(repeatMemberLevels);
  const word = [styles.word, { color: look.notice }];
  return (
    <View style={styles.panel}>
      <HomeBanners width={702} radius={16} />
      <NoticeMarqueeBar
        leftIcon={<Text style={word}>公告：</Text>}
        rightIcon={<Text style={word}>查看</Text>}
        MarqueeWidth={Screen.width(530)}
      />
      {isLoggedIn ? (
        <MemberStrip look={look.member} style={styles.member}>
          <HomeQuickEntryBar
            isBeside
            gap={16}
            linkItem={styles.entry}
            linkItemImage={styles.icon}
            {...look.entries}
          />
        </MemberStrip>
      ) : (
        <View style={styles.guest}>
          <GuestLinks look={look.guest}>
            <Promises look={look.member.welcome} />
          </GuestLinks>
        </View>
      )}
    </View>
  );
}

/**
 * The panel already keeps 24 free on both sides, which with the banner's 702 makes 750. The
 * strip's own side padding is therefore set to 0, or its content would be indented twice.
 */
const styles = StyleSheet.create({
  panel: { paddingHorizontal: Screen.width(24), paddingTop: Screen.width(16) },
  word: { flexShrink: 0, fontSize: Screen.size(26) },
  member: { paddingHorizontal: 0, minHeight: Screen.width(166) },
  guest: { marginVertical: Screen.width(16), borderRadius: Screen.width(16), overflow: "hidden" },
  entry: { height: Screen.width(106) },
  icon: { width: Screen.width(60), height: Screen.width(60), borderRadius: Screen.width(16) },
});
