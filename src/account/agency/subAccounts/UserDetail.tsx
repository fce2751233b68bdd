/*
 * Shows one lower account as a card of label and value rows. The account arrives whole in the
 * route's parameters, so the page requests nothing itself: it shows the values as the opening
 * screen passed them. linesOf turns the account into pairs, fixed fields first and then the
 * rebates of the games, and the component draws a row for each pair. Without an account name the
 * empty state takes the card's place.
 */
import { StyleSheet, View } from "react-native";
import { same } from "@/common/logic/isOn";
import { quietText } from "@/common/ui/colours";
import { EmptyText } from "@/common/ui/EmptyText";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { getGameAccess } from "@/domain/games/gameAccess";
import type { LowerMember } from "@/net/catalogue";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { balanceText } from "@/store/money";
import { memberTypes } from "../opening/openingRules";
import { rebateGames, shownRate } from "../rebates/rebates";

/**
 * Goes to rebateGames together with the game access; the games that come back make the rebate
 * rows.
 */
const order = ["lottery", "realman", "elegame", "chess", "sports"] as const;

/** Everything that an agent sees of an account below. */
const linesOf = (account: LowerMember): [label: string, value: string | number][] => [
  ["用户名称：", account.memberAccount],
  ["真实姓名：", account.realName || " - "],
  ["用户类型：", same(account.memberType, memberTypes.agent) ? "代理" : "会员"],
  ["用户等级：", account.memberLevelName ?? ""],
  ["用户余额：", balanceText(account.balance)],
  ["注册时间：", account.registerTime ?? ""],
  ["最后登录时间：", account.lastLoginTime || "未登录"],
  ...rebateGames(order, getGameAccess(true)).map((game): [string, string] => [
    `${game.abbrName}返点：`,
    shownRate(game, account, account.proxyRpConfVo, ""),
  ]),
];

/**
 * Labels double as React keys, so they have to differ from one another, the games' short names
 * included.
 */
export function UserDetail({ route }: ScreenProps<"UserDetail">) {
  // Both the params and the account in them may be absent; an empty account name is treated the
  // same way below.
  const account = route.params?.userInfo;
  return (
    <PageView title="用户详情">
      {account?.memberAccount ? (
        <View style={styles.card}>
          {linesOf(account).map(([label, value]) => (
            <View key={label} style={styles.line}>
              <Text style={styles.label}>{label}</Text>
              <Text style={styles.value}>{value}</Text>
            </View>
          ))}
        </View>
      ) : (
        <EmptyText />
      )}
    </PageView>
  );
}

/**
 * The fixed label width and right alignment make the labels end in one column, while the value
 * takes the rest of the row.
 */
const styles = StyleSheet.create({
  card: {
    margin: Screen.width(20),
    paddingVertical: Screen.width(16),
    borderRadius: Screen.width(12),
    backgroundColor: "#fff",
  },
  line: { flexDirection: "row", paddingVertical: Screen.width(14) },
  label: {
    width: Screen.width(260),
    textAlign: "right",
    color: quietText,
    fontSize: Screen.size(28),
    lineHeight: Screen.size(40),
  },
  value: {
    flex: 1,
    paddingHorizontal: Screen.width(24),
    color: "#333",
    fontSize: Screen.size(28),
    lineHeight: Screen.size(40),
  },
});
