/*
 * The frame shared by the deposit forms: a scrolling column with the amount on top and, below it,
 * a loading view, a retry view or the form's own fields with the tips. Taps on buttons count while
 * the keyboard is up, so the first press isn't lost in closing it.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { LoadingView } from "@/common/ui/LoadingView";
import type { PageState } from "@/common/ui/pagedList";
import { Screen } from "@/common/ui/Screen";
import { RetryView } from "@/shell/ui/RetryView";
import { TipsBox } from "./parts";

/** A deposit form: the amount at once, and the rest as soon as the accounts are known. */
export const FormBody = ({
  amount,
  pageState,
  retry,
  tips,
  children,
}: {
  amount: ReactNode;
  /**
   * 1 shows loading, 2 the children and tips, 3 the retry view.
   */
  pageState: PageState;
  retry: () => void;
  tips: readonly string[];
  /**
   * The caller builds these elements before the page is ready, even though they aren't shown, so
   * its code has to cope with data that is still undefined.
   */
  children: ReactNode;
}) => (
  <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
    {amount}
    {pageState === 1 && (
      <View style={styles.state}>
        <LoadingView />
      </View>
    )}
    {pageState === 3 && (
      <View style={styles.state}>
        <RetryView onPress={retry} />
      </View>
    )}
    {pageState === 2 && children}
    {pageState === 2 && <TipsBox lines={tips} />}
  </ScrollView>
);

/** Keeps a form's button clear of the edges. */
export const ButtonPlace = ({ children }: { children: ReactNode }) => (
  <View style={styles.button}>{children}</View>
);

const styles = StyleSheet.create({
  content: { paddingBottom: Screen.width(40) },
  state: { height: Screen.width(400) },
  button: { paddingHorizontal: Screen.width(24), paddingTop: Screen.width(32) },
});
