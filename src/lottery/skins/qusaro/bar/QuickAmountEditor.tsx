/*
 * Edits the quick amounts in a draft and gives them back only on saving. The draft is copied from
 * the stored amounts each time the panel opens; typing, clearing and restoring the defaults change
 * nothing but the draft. The close button and a touch outside share one way out, which asks first
 * if the draft differs. Saving hands the draft to the caller and then closes without a question.
 */
import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { checkNumber } from "@/common/logic/decimal";
import { askConfirm } from "@/common/overlay/Confirm";
import { PanelHeader } from "@/common/overlay/PanelHeader";
import { PullPanel } from "@/common/overlay/PullPanel";
import { RT } from "@/common/overlay/RT";
import { Icon } from "@/common/ui/Icon";
import { keepFocus } from "@/common/ui/keepFocus";
import { MoneyField } from "@/common/ui/MoneyField";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { LookButton } from "@/lottery/bet/core/LookButton";
import type { SkinLook } from "../look";
import type { QuickAmount } from "./useQuickAmounts";

interface QuickAmountEditorProps {
  look: SkinLook;
  visible: boolean;
  amounts: readonly QuickAmount[];
  /** The operator's. */
  usual: readonly QuickAmount[];
  save: (amounts: readonly QuickAmount[]) => void;
  close: () => void;
}

/**
 * The upper limit given to checkNumber for every field. Fields also take no decimals.
 */
const highest = 99999;

/** A field for each quick amount. Nothing counts before it is saved. */
export function QuickAmountEditor(props: QuickAmountEditorProps) {
  const { look, visible, amounts, usual, save, close } = props;
  // The initial value counts for the first mount only. The component stays mounted while hidden,
  // so later openings need the copy made below.
  const [edited, setEdited] = useState(amounts);
  const [wasVisible, setWasVisible] = useState(visible);
  // Runs during render, so React starts over with the new state before the fields are drawn, and
  // an old draft never flashes up. Storing visible first is what ends it: the second pass finds
  // both equal. Without that the render would repeat endlessly. On closing, the draft stays, so
  // the fields do not change while the panel goes away.
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setEdited(amounts);
  }
  // Makes a new array and leaves the old one alone, since the draft may be the very array of
  // amounts or usual. An empty string keeps its place, so the number of fields stays the same.
  const change = (place: number, amount: QuickAmount) =>
    setEdited(edited.map((before, at) => (at === place ? amount : before)));
  const leave = async () => {
    // Compares as text, so 10 and "10" count as equal, and an emptied place still shows: 10, 50,
    // 100 gives "10,50,100", but with the middle one cleared "10,,100". Typing a value and then
    // putting the old one back counts as no change.
    const isChanged = edited.join() !== amounts.join();
    const question = {
      title: "提示",
      text: "有修改的内容未保存，确定离开吗？",
      cancelText: "取消",
      confirmText: "离开",
    };
    // With no change the question is skipped. Otherwise the panel stays open, draft included,
    // unless the answer is yes.
    if (!isChanged || (await askConfirm(question))) close();
  };
  return (
    <PullPanel visible={visible} onTouchOutside={leave} onGone={close}>
      <View testID="quick-amount-editor">
        <PanelHeader title="编辑快捷金额" onClose={leave} />
        <View style={styles.places}>
          {edited.map((amount, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: an amount is known by its place
            <View key={place} style={styles.place}>
              <MoneyField
                decimals={0}
                testID={`quick-amount-${place}`}
                style={styles.field}
                placeholder="请输入"
                value={String(amount)}
                onChangeText={(text) => change(place, checkNumber(text, "", highest))}
              />
              <TouchableOpacity
                testID={`clear-amount-${place}`}
                hitSlop={6}
                style={styles.clear}
                onPress={() => change(place, "")}
                {...keepFocus}
              >
                <Icon name="close-circle" size={Screen.width(32)} color="#b4b9c8" />
              </TouchableOpacity>
            </View>
          ))}
        </View>
        <View style={styles.foot}>
          <TouchableOpacity
            testID="usual-amounts"
            style={[styles.usual, { borderColor: look.accent }]}
            onPress={() => {
              // Goes into the draft only. The defaults still have to be saved, and leaving now
              // asks the question if they differ from the stored amounts.
              setEdited(usual);
              RT.toast("已恢复默认值");
            }}
          >
            <Text style={[styles.text, { color: look.accent }]}>恢复默认</Text>
          </TouchableOpacity>
          <LookButton
            look={look}
            testID="save-amounts"
            style={styles.save}
            label="保存"
            onPress={() => {
              // Handed over as it stands, emptied places included.
              save(edited);
              close();
            }}
          />
        </View>
      </View>
    </PullPanel>
  );
}

const styles = StyleSheet.create({
  places: {
    flexDirection: "row",
    flexWrap: "wrap",
    padding: Screen.width(15),
    paddingTop: Screen.width(24),
  },
  place: { width: "25%", padding: Screen.width(9), paddingBottom: Screen.width(20) },
  field: {
    height: Screen.width(76),
    paddingVertical: 0,
    borderWidth: 1,
    borderColor: "#e6e6e6",
    borderRadius: Screen.width(12),
    color: "#333",
    fontSize: Screen.size(28),
    textAlign: "center",
  },
  clear: { position: "absolute", top: -Screen.width(4), right: -Screen.width(4) },
  foot: { flexDirection: "row", gap: Screen.width(24), padding: Screen.width(24) },
  usual: {
    flex: 1,
    height: Screen.width(84),
    borderWidth: 1,
    borderRadius: Screen.width(12),
    alignItems: "center",
    justifyContent: "center",
  },
  save: { flex: 2, height: Screen.width(84) },
  text: { fontSize: Screen.size(30) },
});
