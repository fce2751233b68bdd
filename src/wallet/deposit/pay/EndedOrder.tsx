import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { useWatch } from "@/common/ui/useWatch";
import { ApiRechargeGetRecordById, type Num } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { outcomeOf } from "../../progress/outcome";

/** Says so once the order is paid or has run out, to whoever comes back to where it is paid. */
export function EndedOrder({
  recordId = "",
  children,
}: {
  recordId?: Num;
  /** What asks to pay until then. */
  children: ReactNode;
}) {
  const isGiven = recordId !== "";
  const page = usePage({
    question: recordId,
    enabled: isGiven,
    load: async (rechargeRecordId) => dataOf(await ApiRechargeGetRecordById({ rechargeRecordId })),
  });
  const { text, colour, isOpen } = outcomeOf("recharge", page.data?.status);
  useWatch(page, isGiven && isOpen);
  return isOpen ? (
    children
  ) : (
    <Text testID="order-ended" style={[styles.ended, { color: colour }]}>
      {`该订单${text}，请不要再付款`}
    </Text>
  );
}

const styles = StyleSheet.create({
  ended: {
    padding: Screen.width(24),
    fontSize: Screen.size(30),
    fontWeight: "bold",
    textAlign: "center",
  },
});
