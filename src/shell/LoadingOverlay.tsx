import { useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { PopView } from "@/common/overlay/PopView";
import { useOverlay } from "@/common/overlay/useOverlay";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useAppSelector } from "@/store";

/** The blocking spinner that `setLoginSpinner` shows and hides. Stands once in the app. */
export const LoadingOverlay = () => {
  const visible = useAppSelector((state) => state.App.loadingSpinner.visible);
  const text = useAppSelector((state) => state.App.loadingSpinner.text);
  useOverlay(
    visible,
    <PopView>
      <Spinner text={text || "loading"} />
    </PopView>,
  );
  return null;
};

/** Keeps the text that it came up with, whatever is said while it stands. */
const Spinner = ({ text }: { text: string }) => {
  const [shown] = useState(text);
  return (
    <View testID="loading-overlay" style={styles.box}>
      <ActivityIndicator size="large" color="#fff" />
      <Text style={styles.text}>{shown}</Text>
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    minWidth: Screen.size(220),
    padding: Screen.size(40),
    borderRadius: Screen.size(8),
    alignItems: "center",
  },
  text: { marginTop: Screen.size(20), fontSize: Screen.size(24), color: "#fff" },
});
