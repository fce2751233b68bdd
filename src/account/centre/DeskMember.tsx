import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { act } from "@/domain/member/act";
import { BalanceButton } from "@/domain/member/BalanceButton";
import type { Entry } from "@/domain/member/entries";
import { Commission } from "@/domain/member/Figures";
import { MemberLine } from "@/domain/member/MemberLine";
import { Welcome } from "@/domain/member/Welcome";
import { leftToRight } from "@/shell/header/gradient";
import type { DeskLook } from "./deskLooks";

interface DeskMemberProps {
  look: DeskLook;
  occasions: readonly Entry[];
  showsCommission: boolean;
}

/** Who is logged in, and what they have. */
export function DeskMember({ look: whole, occasions, showsCommission }: DeskMemberProps) {
  const look = whole.member;
  return (
    <View style={[styles.member, { backgroundColor: look.ground }]}>
      <View style={styles.line}>
        <View style={styles.who}>
          <MemberLine look={look} />
        </View>
        {occasions.map(({ key, label, action }) => (
          <TouchableOpacity key={key} testID={`entry-${key}`} onPress={() => act(action)}>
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
        <View style={styles.who}>
          <BalanceButton look={look} />
        </View>
        {whole.welcome ? <Welcome look={whole.welcome} /> : null}
        {showsCommission ? (
          <Commission title="佣金： " style={[styles.commission, { color: look.commission }]} />
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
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
  who: { flex: 1 },
  occasion: {
    height: Screen.width(50),
    paddingHorizontal: Screen.width(24),
    borderRadius: Screen.width(25),
    justifyContent: "center",
  },
  occasionText: { fontSize: Screen.size(25), color: "#fff" },
  commission: { fontSize: Screen.size(25) },
});
