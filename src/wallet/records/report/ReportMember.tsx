/*
 * Draws the head of a report: portrait, account name, balance and, in a personal report, the
 * rebate for each game. The data comes from useReportMember, which settles whether it is about the
 * viewer or a lower member. The one piece of state kept here is whether the balance is readable.
 */
import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { ListRow } from "@/shell/ui/ListRow";
import { Portrait } from "@/shell/ui/Portrait";
import { balanceText } from "@/store/money";
import type { ReportType } from "./reportFigures";
import { type Lower, useReportMember } from "./useReportMember";

/** Whose figures these are. A team's rebates stand as tiles below. */
export function ReportMember({ type, lower }: { type: ReportType; lower: Lower }) {
  const { member, rebates } = useReportMember(lower);
  // The balance starts out hidden, and is hidden again whenever the component is mounted anew.
  const [showsBalance, setShowsBalance] = useState(false);
  // The text is made first because the choice below depends on its number: a balance above 0 is
  // starred until the eye is pressed, while "0.00" is shown at once.
  const balance = balanceText(member.balance);
  // A rebate that isn't known has an empty rate, so its line keeps the name and colon with nothing
  // after them.
  return (
    <ListRow showIcon={false} contentBoxStyle={styles.row}>
      <Portrait path={member.headIcon} size={Screen.width(120)} />
      <View style={styles.lines}>
        <Text style={styles.name}>{`用户名：${member.memberAccount ?? ""}`}</Text>
        <View style={styles.balance}>
          <Text testID="report-balance" style={styles.text}>
            {`余额：${showsBalance || !(Number(balance) > 0) ? balance : "*****"}`}
          </Text>
          <TouchableOpacity
            testID="show-balance"
            hitSlop={Screen.width(16)}
            onPress={() => setShowsBalance(!showsBalance)}
          >
            <Icon
              name={showsBalance ? "yanjing-zheng" : "yincang"}
              size={Screen.width(34)}
              color="#999"
            />
          </TouchableOpacity>
        </View>
        {type === "personal"
          ? rebates.map(({ name, rate }) => (
              <Text key={name} style={styles.text}>{`${name}：${rate}`}</Text>
            ))
          : null}
      </View>
    </ListRow>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(24) },
  lines: { flex: 1, rowGap: Screen.width(6) },
  name: { color: "#333", fontSize: Screen.size(30) },
  balance: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(12) },
  text: { color: "#666", fontSize: Screen.size(26) },
});
