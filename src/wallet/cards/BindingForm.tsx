import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { LoadingButton } from "@/shell/ui/LoadingButton";

/** The rows of a form in one group, and the button under them. */
export const BindingForm = ({
  children,
  below,
  submit,
  isSending,
}: {
  children: ReactNode;
  /** Between the rows and the button. */
  below?: ReactNode;
  submit: () => void;
  isSending: boolean;
}) => (
  <View style={styles.form}>
    <View style={styles.rows}>{children}</View>
    {below}
    <LoadingButton
      testID="bind"
      title="确认添加"
      loading={isSending}
      containerStyle={styles.button}
      onClick={submit}
    />
  </View>
);

const styles = StyleSheet.create({
  form: { padding: Screen.width(24) },
  rows: { borderRadius: Screen.width(12), overflow: "hidden" },
  button: { marginTop: Screen.width(24) },
});
