/*
 * Shows one invite link with its rebates and lets the agent copy, share, switch or delete it. The
 * card keeps no copy of the link: after a successful request it changes the item in the shared
 * list through links, and the new state comes back as a prop. Where a request does not succeed,
 * the list is fetched again, because the server may have acted all the same. Sharing only passes
 * the address up to the list, which owns the popup.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { isOn, same } from "@/common/logic/isOn";
import { secondTapOver } from "@/common/logic/timing";
import { askConfirm } from "@/common/overlay/Confirm";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { Toggle } from "@/common/ui/Toggle";
import { useOnce } from "@/common/ui/useOnce";
import { ApipromoteLinkDel, ApiupdatePromoteLink, type PromoteLink } from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import { copy } from "@/shell/links";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import { memberTypes } from "../opening/openingRules";
import { type RebateGame, shownRate } from "../rebates/rebates";
import type { InviteLinks } from "./useInviteLinks";

interface LinkCardProps {
  link: PromoteLink;
  /**
   * Already worked out by the list from the link's promoteUrl and the operator's settings. Copy
   * and share must use this and not the raw promoteUrl.
   */
  address: string;
  games: readonly RebateGame[];
  links: InviteLinks;
  onShare: (address: string) => void;
}

/** One invite link: who registers by it, and with which rebates. */
export function LinkCard({ link, address, games, links, onShare }: LinkCardProps) {
  const strategy = useAppSelector((state) => state.User.ProxyRp);
  const { isShowShareBtnApp } = useConfig("common_config").promoteLinkConfig;
  const { promoteLinkId, promoteCode, memberType, registerNum } = link;
  // A link calls its lottery rate lotteryRpRate, while the opening form sends it as
  // returnPointRate. It is repeated under that second name for shownRate.
  const rates = { ...link, returnPointRate: link.lotteryRpRate };
  // Puts the changed link in the place of the one with this id and leaves the others as they are.
  // Undefined in its place takes the link out of the list, which is how remove uses it.
  const change = (changed: PromoteLink | undefined) =>
    links.changeItems((one) => (same(one.promoteLinkId, promoteLinkId) ? changed : one));

  const toggle = useOnce(async () => {
    // Whatever does not match 0 counts as on and is sent as 0, so 0 becomes 1 and 1 becomes 0.
    const isEnable = same(link.isEnable, 0) ? 1 : 0;
    const answer = await ApiupdatePromoteLink({ promoteLinkId, isEnable }).catch(() => undefined);
    // Without an answer it may have been done: the list tells.
    if (!isSuccess(answer)) return links.refreshQuietly();
    // The switch reads its value from the link in the list, so it takes the new state only now
    // that the server has agreed.
    change({ ...link, isEnable });
    // Keeps the handler running until a second tap has passed, so that a double tap does not
    // switch the link straight back.
    await secondTapOver();
  });
  // Deletes only after the agent has confirmed. The question names the promote code, as several
  // cards may look alike.
  const remove = useOnce(async () => {
    const isSure = await askConfirm({
      title: "提示",
      text: `即将删除这个邀请链接：${promoteCode}`,
      cancelText: "取消",
      confirmText: "确认",
    });
    if (!isSure) return;
    const answer = await ApipromoteLinkDel({ promoteLinkId }).catch(() => undefined);
    // The card goes at once on success. Otherwise the fresh list shows whether the link still
    // exists.
    if (isSuccess(answer)) change(undefined);
    else await links.refreshQuietly();
  });

  // A type that does not match agent is labelled as a member. The share button follows the
  // operator's switch, and without games the row of rates is left out along with its dividing
  // line.
  return (
    <View testID="invite-link" style={styles.card}>
      <View style={styles.line}>
        <Text style={[styles.label, styles.spaced]}>邀请码</Text>
        <Text testID="promote-code" selectable style={styles.code}>
          {promoteCode}
        </Text>
        <Text style={styles.label}>类型</Text>
        <Text style={styles.value}>{same(memberType, memberTypes.agent) ? "代理" : "会员"}</Text>
        <Text style={[styles.label, styles.state]}>
          {isOn(link.isEnable) ? "已启用" : "已停用"}
        </Text>
        <Toggle
          testID="link-switch"
          value={isOn(link.isEnable)}
          onValueChange={toggle}
          color="#e5383b"
        />
      </View>
      <View style={styles.line}>
        <Text style={styles.label}>注册人数</Text>
        <Text style={[styles.value, styles.grow]}>{registerNum ?? 0}</Text>
        <LinkButton title="复制链接" icon="copy-outline" onPress={() => copy(address)} />
        {isOn(isShowShareBtnApp) ? (
          <LinkButton title="分享" icon="share-social-outline" onPress={() => onShare(address)} />
        ) : null}
        <LinkButton title="删除" icon="trash-outline" onPress={remove} />
      </View>
      {games.length > 0 ? (
        <View style={styles.rates}>
          {games.map((game) => (
            <View key={game.kind} style={styles.rate}>
              <Text style={styles.figure}>{shownRate(game, rates, strategy)}</Text>
              <Text numberOfLines={1} style={styles.game}>
                {game.name}
              </Text>
            </View>
          ))}
        </View>
      ) : null}
    </View>
  );
}

const LinkButton = (props: { title: string; icon: string; onPress: () => void }) => (
  <TouchableOpacity hitSlop={8} style={styles.button} onPress={props.onPress}>
    <Text style={styles.buttonText}>{props.title}</Text>
    <Icon name={props.icon} size={Screen.width(28)} color="#666" />
  </TouchableOpacity>
);

/**
 * The code takes the free room of its line and pushes the type and the switch to the right; grow
 * does the same for the buttons below. Tabular figures give the digits of the code one width.
 */
const styles = StyleSheet.create({
  card: {
    paddingHorizontal: Screen.width(24),
    borderRadius: Screen.width(12),
    backgroundColor: "#fff",
  },
  line: {
    minHeight: Screen.width(84),
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(12),
  },
  label: { color: "#666", fontSize: Screen.size(26) },
  spaced: { letterSpacing: Screen.width(4) },
  code: {
    flex: 1,
    color: "#e5383b",
    fontSize: Screen.size(32),
    fontWeight: "bold",
    fontVariant: ["tabular-nums"],
  },
  value: { color: "#333", fontSize: Screen.size(26) },
  /** Belongs to the switch, not to what stands before it. */
  state: { marginLeft: Screen.width(16) },
  grow: { flex: 1 },
  button: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(6) },
  buttonText: { color: "#333", fontSize: Screen.size(26) },
  rates: {
    flexDirection: "row",
    paddingVertical: Screen.width(20),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: "#e5e5e5",
  },
  rate: { flex: 1, alignItems: "center", rowGap: Screen.width(8) },
  figure: { color: "#333", fontSize: Screen.size(28) },
  game: { color: quietText, fontSize: Screen.size(22) },
});
