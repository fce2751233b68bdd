/*
 * Gives the bet logic its phone side: toasts, confirm dialogs, a setting from the store and
 * translated texts. A question becomes a promise that is settled when its dialog has left the
 * overlay stack, whichever way it was closed.
 */
import { StyleSheet, View } from "react-native";
import { Confirmalert } from "@/common/overlay/Confirm";
import { RT } from "@/common/overlay/RT";
import { isOverlayOpen, subscribeOverlays } from "@/common/overlay/stack";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { store } from "@/store";
import { translateText } from "@/store/config/read";
import type { PlayDialog, PlayHost } from "./host";

/** What the bet logic gets on the phone: `connectPlays(phoneHost)` at start-up. */
export const phoneHost: PlayHost = {
  toast: (message) => RT.toast(message),
  ask: (dialog) =>
    new Promise((resolve) => {
      let confirmed = false;
      // The buttons only note the answer and hide the dialog; the promise is resolved by the
      // subscription below. `key` is read when a button is pressed, after `show` has returned it.
      const answer = (yes: boolean) => () => {
        confirmed = yes;
        Confirmalert.hide(key);
      };
      const key = Confirmalert.show({
        title: dialog.title,
        content: <DialogLines lines={dialog.lines} />,
        confirmText: dialog.confirmText,
        onConfirm: answer(true),
        ...(dialog.cancelText && { cancelText: dialog.cancelText, onCancel: answer(false) }),
      });
      // A dialog that is closed from elsewhere is an answer too: nobody may wait for it for ever.
      const stop = subscribeOverlays(() => {
        // Changes of other overlays arrive here too and must not settle this question. A dialog
        // closed without a button leaves `confirmed` false, which counts as a no.
        if (isOverlayOpen(key)) return;
        stop();
        resolve(confirmed);
      });
    }),
  // Read from the store at each call, so a configuration loaded later takes effect.
  cutoffStyle: () => store.getState().App.serviceConfig.lottery_bet_cutoff_after_handle_style,
  displayWords: translateText,
};

/**
 * Texts serve as React keys, so the lines of a dialog must differ, and so must the pieces within a
 * line.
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
