/*
 * Draws one account below the agent, with its balance, rates and status, and a row of actions that
 * depends on the account's type and the operator's settings. Most actions lead to other screens
 * and hand the account over; turning a member into an agent happens here, by fetching the account
 * afresh, sending the change and reporting the result. The card keeps no copy of the account, so a
 * change becomes visible only once the owner of the list passes the new one in.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { isOff, isOn, same } from "@/common/logic/isOn";
import { RT, withMask } from "@/common/overlay/RT";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useOnce } from "@/common/ui/useOnce";
import { getGameAccess } from "@/domain/games/gameAccess";
import type { LowerMember } from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import { NavigationUtil } from "@/shell/navigation";
import { useAppSelector } from "@/store";
import { useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { balanceText } from "@/store/money";
import { memberTypes, openableTypes } from "../opening/openingRules";
import { gameRates, rebateGames, rebateMode, shownRate } from "../rebates/rebates";
import { accountToChange, changeAccount } from "./presentAccount";

/**
 * The order in which rates are shown. Kinds that the operator doesn't offer are skipped, and the
 * rebate form has an order of its own.
 */
const order = ["lottery", "realman", "sports", "chess", "elegame"] as const;

interface SubAccountCardProps {
  account: LowerMember;
  /**
   * Receives the whole account after a change, whether made here or on the rebate screen, which
   * gets this same callback as `updateUserInfo`.
   */
  onChanged: (account: LowerMember) => void;
}

export function SubAccountCard({ account, onChanged }: SubAccountCardProps) {
  const { amountUnit } = useTranslateText();
  // The selector returns a boolean and not the list, because openableTypes builds a new array on
  // each call and that would look like a change after every store update. Without a setting the
  // answer is yes, as agents are the default.
  const mayMakeAgents = useAppSelector((state) =>
    openableTypes(state.App.serviceConfig).includes(memberTypes.agent),
  );
  const games = rebateGames(order, getGameAccess(true));
  const { memberId, memberAccount, memberType } = account;
  // An account of any type but agent is titled as a member, yet the conversion further down asks
  // for the member type explicitly.
  const isAgent = same(memberType, memberTypes.agent);
  // In modes 1 and 2 the operator's strategy sets the rates, so there is nothing to edit. In mode
  // 0 one game whose setting isn't switched off is enough to offer the screen.
  const setsRebates =
    rebateMode() === 0 && games.some((game) => !isOff(game.isShowProxyRpSetRpSetting));

  const makeAgent = useOnce(() =>
    withMask("修改中···", async () => {
      // The request carries all rates, and somebody may have changed them since the list was loaded.
      const present = await accountToChange(memberAccount);
      // Without a present account nothing is sent, since the rates from the list might overwrite
      // newer ones.
      if (!present) return;
      // gameRates covers four kinds and turns a missing rate into 0. The lottery rate isn't among
      // them and has to be added, or the request would go out without it.
      const change = {
        ...gameRates(present),
        returnPointRate: present.returnPointRate,
        memberId,
        memberType: memberTypes.agent,
      };
      const answer = await changeAccount(memberAccount, change);
      // After a refusal the list is not told, so the card goes on showing a member and still
      // offers the conversion.
      if (!isSuccess(answer)) return;
      RT.toast("修改成功");
      // Built on the fetched account, so that fresher figures reach the list too. That account was
      // read before the change and needs the new type laid over it.
      onChanged({ ...present, memberType: memberTypes.agent });
    }),
  );

  return (
    <View testID="sub-account" style={styles.card}>
      <Text style={styles.name}>{`${isAgent ? "代理" : "会员"}·${memberAccount}`}</Text>
      <Text
        style={styles.line}
      >{`账户余额：${balanceText(account.balance)}${amountUnit.name}`}</Text>
      {games.length > 0 ? (
        <View style={styles.rates}>
          {games.map((game) => (
            <View key={game.kind} style={styles.rate}>
              <Text style={styles.figure}>{shownRate(game, account, account.proxyRpConfVo)}</Text>
              <Text style={styles.game}>{`${game.abbrName}返点`}</Text>
            </View>
          ))}
        </View>
      ) : null}
      <Text style={styles.line}>{`账号状态：${isOn(account.isEnable) ? "启用" : "禁用"}`}</Text>
      <View style={styles.actions}>
        {isAgent ? (
          <Action
            title="团队总览"
            onPress={() =>
              NavigationUtil.goPage("PersonalStatement", { type: "team", lowerMember: account })
            }
          />
        ) : null}
        <Action
          title="账变记录"
          onPress={() =>
            NavigationUtil.goPage("BillChangeRecord", { maOn: memberAccount, isQueryLower: 1 })
          }
        />
        {setsRebates ? (
          <Action
            title="返点设定"
            onPress={() =>
              NavigationUtil.goPage("proxyRpSet", {
                userInfo: account,
                updateUserInfo: onChanged,
              })
            }
          />
        ) : null}
        <Action
          title="用户详情"
          onPress={() => NavigationUtil.goPage("UserDetail", { userInfo: account })}
        />
        {same(memberType, memberTypes.member) && mayMakeAgents ? (
          <Action title="会员转代理" onPress={makeAgent} />
        ) : null}
      </View>
    </View>
  );
}

/**
 * One equal share of the action row. Between two and four stand side by side, as the team overview
 * and the conversion exclude each other; the title is held to one line to keep the row's height.
 */
function Action({ title, onPress }: { title: string; onPress: () => void }) {
  const { themeColor } = useTheme();
  return (
    <TouchableOpacity style={styles.action} onPress={onPress}>
      <Text numberOfLines={1} style={[styles.actionText, { color: themeColor }]}>
        {title}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * A rate takes a third of the width and wraps, so five kinds make a row of three and a row of two.
 * The card has no bottom padding because the action row closes it.
 */
const styles = StyleSheet.create({
  card: {
    paddingTop: Screen.width(24),
    borderRadius: Screen.width(12),
    backgroundColor: "#fff",
    rowGap: Screen.width(14),
  },
  name: {
    paddingHorizontal: Screen.width(24),
    color: "#333",
    fontSize: Screen.size(30),
    fontWeight: "bold",
  },
  line: { paddingHorizontal: Screen.width(24), color: "#666", fontSize: Screen.size(26) },
  rates: {
    flexDirection: "row",
    flexWrap: "wrap",
    marginHorizontal: Screen.width(24),
    paddingVertical: Screen.width(12),
    borderRadius: Screen.width(8),
    backgroundColor: "#f7f7f7",
  },
  rate: { width: "33.33%", alignItems: "center", paddingVertical: Screen.width(8) },
  figure: { color: "#333", fontSize: Screen.size(28) },
  game: { marginTop: Screen.width(4), color: quietText, fontSize: Screen.size(22) },
  actions: {
    flexDirection: "row",
    marginTop: Screen.width(8),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: "#e5e5e5",
  },
  action: {
    flex: 1,
    height: Screen.width(80),
    alignItems: "center",
    justifyContent: "center",
  },
  actionText: { fontSize: Screen.size(26) },
});
