import { type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { lotteryTraits } from "@/domain/lotteries/lotteryTraits";

interface IndexRuleProps {
  lotteryTypeCode: string;
  style?: StyleProp<TextStyle>;
}

/** Above the options of an index lottery: which of its figures are the numbers that are bet on. */
export const IndexRule = ({ lotteryTypeCode, style }: IndexRuleProps) =>
  lotteryTraits(lotteryTypeCode).isIndex ? (
    <Text style={[styles.rule, style]}>
      买入规则:大盘指数小数点后两位数为基准值，第一位为冠军号，第二位为亚军号
    </Text>
  ) : null;

const styles = StyleSheet.create({
  rule: {
    marginBottom: Screen.width(16),
    padding: Screen.width(12),
    borderRadius: Screen.width(8),
    backgroundColor: "#fff7e8",
    color: "#b5781a",
    fontSize: Screen.size(24),
    lineHeight: Screen.size(36),
  },
});
