/*
 * Shows the deposits or withdrawals of the wallet, with a switch between them in the header. The
 * outer component reads the route and starts the inner one afresh for each opening; the inner one
 * holds the kind and the status tab. The list is keyed by visit and turn, so a new visit or a
 * press on the switch remounts it and its day range begins again.
 */
import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useScreenReturn } from "@/common/ui/useReturn";
import { useVisit } from "@/domain/days/useVisit";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { useOpening } from "@/shell/useOpening";
import { useTheme } from "@/store/config/theme";
import { MoneyRecordList } from "./MoneyRecordList";
import type { MoneyKind } from "./moneyRecords";

/** What came into the wallet, or what went out. */
export function PayOrWithdrawal({ route }: ScreenProps<"PayOrWithdrawal">) {
  // Anything but "withdrawal", missing parameters included, counts as a deposit.
  const type = route.params?.type === "withdrawal" ? "withdrawal" : "recharge";
  // The screen may be returned to for either kind, whichever was looked at last.
  const opening = useOpening(route.params);
  return <MoneyRecords key={opening} asked={type} opensOn={route.params?.days ?? 1} />;
}

/**
 * The asked kind is only the first value of the state. A later change of it takes effect through
 * the remount by the opening key.
 */
function MoneyRecords({ asked, opensOn }: { asked: MoneyKind; opensOn: number }) {
  const visit = useVisit();
  useScreenReturn(visit.reload);
  // Kind and turn change together, so one press remounts the list once. The turn also grows when
  // the chosen kind is pressed again: "1/0" becomes "1/1", and the list starts over.
  const [{ kind, turn }, setShown] = useState({ kind: asked, turn: 0 });
  // Kept above the keyed list, so the chosen tab outlives its remounts and holds for both kinds.
  const [status, setStatus] = useState(0);
  return (
    <PageView
      content="normal"
      bottomColor="#fff"
      pageLoadingState={visit.pageState}
      reloadHandle={visit.retry}
      center={
        <KindSwitch kind={kind} onChoose={(chosen) => setShown({ kind: chosen, turn: turn + 1 })} />
      }
    >
      <MoneyRecordList
        // Each visit and each choice of a kind goes back to the first days.
        key={`${visit.data?.number}/${turn}`}
        kind={kind}
        opensOn={opensOn}
        status={status}
        onStatus={setStatus}
      />
    </PageView>
  );
}

const kinds = [
  { kind: "recharge", title: "充值" },
  { kind: "withdrawal", title: "提现" },
] as const;

interface KindSwitchProps {
  kind: MoneyKind;
  onChoose: (kind: MoneyKind) => void;
}

/**
 * The chosen style comes last in the array, so its size and opacity win over those of the plain
 * title.
 */
function KindSwitch({ kind: chosen, onChoose }: KindSwitchProps) {
  const { headerColor } = useTheme();
  return (
    <View style={styles.kinds}>
      {kinds.map(({ kind, title }) => (
        <TouchableOpacity
          key={kind}
          testID={`kind-${kind}`}
          style={styles.kind}
          onPress={() => onChoose(kind)}
        >
          <Text style={[styles.title, { color: headerColor }, kind === chosen && styles.chosen]}>
            {title}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  kinds: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  kind: { padding: Screen.width(16) },
  title: { fontSize: Screen.size(28), opacity: 0.8 },
  chosen: { fontSize: Screen.size(38), opacity: 1 },
});
