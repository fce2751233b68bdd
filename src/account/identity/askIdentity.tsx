import { Platform, StyleSheet } from "react-native";
import { askOverlay } from "@/common/overlay/ask";
import { PopView } from "@/common/overlay/PopView";
import { Screen } from "@/common/ui/Screen";
import type { CompletedItems, IdentityQuestion } from "./completion";
import { IdentityBox } from "./IdentityBox";

/** Has the member complete what the platform knows of him. Nothing when he closes the popup. */
export const askIdentity = (question: IdentityQuestion): Promise<CompletedItems | undefined> =>
  askOverlay<CompletedItems>((answer) => (
    <PopView KeyboardViewStyles={Platform.OS === "ios" ? undefined : styles.high}>
      <IdentityBox question={question} onClose={() => answer()} onSuccess={answer} />
    </PopView>
  ));

// Clear of the keyboard, which takes the lower half of the screen.
const styles = StyleSheet.create({
  high: { justifyContent: "flex-start", paddingTop: Screen.width(100) },
});
