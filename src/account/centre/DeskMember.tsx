import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { VerticalLoopScroller } from "@/common/ui/VerticalLoopScroller";
import { act } from "@/domain/member/act";
import type { Entry } from "@/domain/member/entries";
import { useBalanceRefresh } from "@/domain/member/useMemberRefresh";
import { leftToRight } from "@/shell/header/gradient";
import { useBalance, useMember } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { useConfig } from "@/store/config/read";
import type { DeskLook } from "./deskLooks";
import { Envelope } from "./parts/Envelope";
import { Balance, Commission, RefreshMark } from "./parts/Figures";
import { LevelBadge } from "./parts/LevelBadge";

type Look = DeskLook["member"];

/** In place of the member: the ways in. */
export const GuestLinks = ({ look }: { look: Look }) => {
  const link = (testID: string, title: string, open: "Login" | "Register") => (
    <TouchableOpacity
      testID={testID}
      accessible={false}
      style={styles.link}
      onPress={() => NavigationUtil.goPage(open)}
    >
      <Text style={[styles.linkText, { color: look.link }]}>{title}</Text>
    </TouchableOpacity>
  );
  return (
    <View style={[styles.guest, { backgroundColor: look.ground }]}>
      {link("log-in", "登录", "Login")}
      <View style={[styles.between, { backgroundColor: look.link }]} />
      {link("register", "注册", "Register")}
    </View>
  );
};

interface DeskMemberProps {
  look: DeskLook;
  occasions: readonly Entry[];
  showsCommission: boolean;
}

/** Who is logged in, and what they have. */
export function DeskMember({ look: whole, occasions, showsCommission }: DeskMemberProps) {
  const { memberAccount } = useMember();
  const look = whole.member;
  return (
    <View style={[styles.member, { backgroundColor: look.ground }]}>
      <View style={styles.line}>
        <View style={styles.who}>
          <TouchableOpacity
            testID="open-profile"
            accessible={false}
            style={styles.account}
            onPress={() => NavigationUtil.goPage("PersonalInfomation")}
          >
            <Text numberOfLines={1} style={[styles.name, { color: look.name }]}>
              {memberAccount}
            </Text>
          </TouchableOpacity>
          <LevelBadge look={look.badge} closedToTrial />
          <Envelope colour={look.envelope} />
        </View>
        {occasions.map(({ key, label, action }) => (
          <TouchableOpacity
            key={key}
            testID={`entry-${key}`}
            accessible={false}
            onPress={() => act(action)}
          >
            <LinearGradient
              colors={look.occasions[key === "redbag" ? 1 : 0]}
              {...leftToRight}
              style={styles.occasion}
            >
              <Text style={styles.occasionText}>{label}</Text>
            </LinearGradient>
          </TouchableOpacity>
        ))}
      </View>
      <View style={styles.line}>
        <BalanceButton look={look} />
        {whole.welcome ? <Welcome look={whole.welcome} /> : null}
        {showsCommission ? (
          <Commission title="佣金： " style={[styles.commission, { color: look.commission }]} />
        ) : null}
      </View>
    </View>
  );
}

function BalanceButton({ look }: { look: Look }) {
  const { isRefreshing, refresh } = useBalanceRefresh();
  const style = [styles.balance, { color: look.balance }];
  return (
    <TouchableOpacity
      testID="refresh-balance"
      accessible={false}
      style={styles.money}
      onPress={refresh}
    >
      {look.purse ? <Icon name="wallet" size={Screen.width(38)} color={look.purse} /> : null}
      {isRefreshing ? <Text style={style}>加载中...</Text> : <Balance style={style} />}
      <RefreshMark isRefreshing={isRefreshing} size={Screen.width(32)} colour="#8e8e93" />
    </TouchableOpacity>
  );
}

const isZero = (amount: unknown): boolean =>
  amount != null && amount !== "" && Number(amount) === 0;

/** What the operator promises those who have never paid in. */
function Welcome({ look }: { look: NonNullable<DeskLook["welcome"]> }) {
  const { vesaquLoginAds: promises } = useConfig("app_config");
  const { totalRechargeAmount } = useMember();
  const isNew = isZero(useBalance()) && isZero(totalRechargeAmount);
  if (!isNew || promises.length === 0) return null;
  return (
    <LinearGradient colors={look.colours} {...leftToRight} style={styles.welcome}>
      <VerticalLoopScroller
        data={promises}
        height={Screen.width(72)}
        renderItem={({ item: { title, titleUp, titleDown } }) => (
          <View style={styles.promise}>
            {(title ? [title] : [titleUp, titleDown]).map((line, place) => (
              <Text
                key={place === 0 ? "up" : "down"}
                numberOfLines={1}
                style={[styles.promiseText, { color: look.text }]}
              >
                {line}
              </Text>
            ))}
          </View>
        )}
      />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  guest: {
    paddingVertical: Screen.width(34),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
  },
  link: { paddingHorizontal: Screen.width(50), paddingVertical: Screen.width(16) },
  linkText: { fontSize: Screen.size(36), fontWeight: "600" },
  between: { width: 1, height: Screen.width(36) },
  member: {
    paddingVertical: Screen.width(24),
    paddingHorizontal: Screen.width(30),
    rowGap: Screen.width(20),
  },
  line: {
    minHeight: Screen.width(72),
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(14),
  },
  who: {
    flex: 1,
    // The count of messages stands out over the envelope.
    marginRight: Screen.width(14),
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(14),
  },
  account: { flexShrink: 1 },
  name: { fontSize: Screen.size(34), fontWeight: "600" },
  occasion: {
    height: Screen.width(50),
    paddingHorizontal: Screen.width(24),
    borderRadius: Screen.width(25),
    justifyContent: "center",
  },
  occasionText: { fontSize: Screen.size(25), color: "#fff" },
  money: { flex: 1, flexDirection: "row", alignItems: "center", columnGap: Screen.width(12) },
  balance: { flexShrink: 1, fontSize: Screen.size(38), fontWeight: "600" },
  commission: { fontSize: Screen.size(25) },
  welcome: {
    width: Screen.width(160),
    height: Screen.width(72),
    borderRadius: Screen.width(10),
    overflow: "hidden",
  },
  promise: { height: "100%", alignItems: "center", justifyContent: "center" },
  promiseText: { fontSize: Screen.size(23), fontWeight: "800" },
});
