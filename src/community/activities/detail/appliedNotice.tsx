/*
 * Opens a notice that the application was submitted and can be followed in the records. The button
 * and a touch outside both answer `true`, so a caller can't tell them apart. `ActivitiesDetail`
 * doesn't wait for the answer, which lets its counts reload while the notice is up. The colours
 * arrive as an argument because this is a plain function, called from a press handler, where a
 * hook such as `useActivityColours` can't run.
 */
import { StyleSheet, View } from "react-native";
import { askOverlay } from "@/common/overlay/ask";
import { ConfirmBox } from "@/common/overlay/Confirm";
import { PopView } from "@/common/overlay/PopView";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { ActivityColours } from "@/domain/activities/activityColours";
import { LoadingButton } from "@/shell/ui/LoadingButton";

/** Says that the application has been taken, and where its progress stands. */
export const showApplied = ({ t3, t6 }: ActivityColours): Promise<true | undefined> =>
  askOverlay<true>((answer) => (
    <PopView onTouchOutside={() => answer(true)}>
      <ConfirmBox
        title="温馨提示"
        titleColr={t3}
        containerStyle={[styles.box, { backgroundColor: t6 }]}
        content={
          <Text style={[styles.text, { color: t3 }]}>
            提交成功，请等待审批，进度可在申请记录中查看
          </Text>
        }
        bottom={
          <View style={styles.bottom}>
            <LoadingButton
              title="确认"
              onClick={() => answer(true)}
              containerStyle={styles.button}
              textStyle={styles.buttonText}
            />
          </View>
        }
      />
    </PopView>
  ));

const styles = StyleSheet.create({
  box: { width: Screen.width(650) },
  text: {
    paddingHorizontal: Screen.width(40),
    fontSize: Screen.size(32),
    lineHeight: Screen.size(48),
    textAlign: "center",
  },
  bottom: { paddingVertical: Screen.width(36), alignItems: "center" },
  button: { width: Screen.width(210), height: Screen.width(80), borderRadius: Screen.width(85) },
  buttonText: { color: "#fff", fontSize: Screen.size(32) },
});
