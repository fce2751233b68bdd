/*
 * Connects the bet logic to the app's toasts, confirm dialog, store and translated words, so that
 * logic such as `checkLatestPeriodsNumber` needs no import of the interface. A question's lines
 * are drawn by `DialogLines`, and its answer comes back as a boolean.
 */
import { StyleSheet, View } from "react-native";
import { askConfirm } from "@/common/overlay/Confirm";
import { RT } from "@/common/overlay/RT";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { store } from "@/store";
import { translateText } from "@/store/config/read";
import type { PlayDialog, PlayHost } from "../plays/host";

/** What the bet logic gets on the phone: `connectPlays(phoneHost)` at start-up. */
export const phoneHost: PlayHost = {
  toast: (message) => RT.toast(message),
  // A dialog that is closed from elsewhere is a refusal.
  ask: async ({ lines, ...question }) =>
    (await askConfirm({ ...question, content: <DialogLines lines={lines} /> })) ?? false,
  // Read from the store at each call, so a changed setting counts from the next bet on.
  cutoffStyle: () => store.getState().App.serviceConfig.lottery_bet_cutoff_after_handle_style,
  displayWords: translateText,
};

/**
 * Keys are the texts themselves, so lines within a dialog, and parts within a line, must differ
 * from one another.
 */
const DialogLines = ({ lines }: Pick<PlayDialog, "lines">) => (
  <View style={styles.lines}>
    {lines.map((line) => (
      <Text key={line.map(({ text }) => text).join("")} style={styles.line}>
        {line.map(({ text, strong }) => (
          <Text key={text} style={strong && styles.strong}>
            {text}
          </Text>
        ))}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  lines: { paddingBottom: Screen.width(24) },
  line: {
    color: "#333",
    fontSize: Screen.size(28),
    lineHeight: Screen.size(44),
    textAlign: "center",
  },
  strong: { color: "#f00" },
});
