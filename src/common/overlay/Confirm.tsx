import type { ReactNode } from "react";
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from "react-native";
import { Screen } from "../ui/Screen";
import { Text } from "../ui/Text";
import { askOverlay } from "./ask";
import { PopView } from "./PopView";
import { isOverlayOpen, type OverlayKey, ROVirivir, removeOverlay } from "./stack";
import { type Placed, useOverlay } from "./useOverlay";

export interface ConfirmOptions {
  title?: string;
  titleColr?: string;
  text?: ReactNode;
  /** Drawn in place of the text. */
  content?: ReactNode;
  /** Drawn in place of the buttons. */
  bottom?: ReactNode;
  confirmText?: string;
  cancelText?: string;
  onConfirm?: () => void;
  /** Without it there is no cancel button. */
  onCancel?: () => void;
  confirmTextStyle?: StyleProp<TextStyle>;
  cancelTextStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  onTouchOutside?: () => void;
}

const defaults: ConfirmOptions = { title: "提示", confirmText: "确定", cancelText: "取消" };

const confirmPop = (options: ConfirmOptions) => (
  <PopView onTouchOutside={options.onTouchOutside}>
    <ConfirmBox {...options} />
  </PopView>
);

/** Open confirm boxes, the newest last. */
let open: OverlayKey[] = [];

/**
 * Questions and notices. The buttons close nothing: their handlers do, with `Confirmalert.hide()`
 * or with the key that `show` returns.
 */
export const Confirmalert = {
  show(options: ConfirmOptions = defaults): OverlayKey {
    const key = ROVirivir.show(confirmPop(options));
    open = [...open, key];
    return key;
  },
  /** Closes this confirm box, or the newest one. */
  hide(key?: OverlayKey): void {
    const target = key ?? open.findLast(isOverlayOpen);
    if (target === undefined) return;
    open = open.filter((other) => other !== target && isOverlayOpen(other));
    removeOverlay(target);
  },
};

/**
 * Asks the member and waits: true for the confirm button, false for the other one, nothing when
 * somebody else took the box away. Without a `cancelText` there is one button. With `mayLeave` a
 * touch beside the box and the back key say no.
 */
export const askConfirm = ({
  mayLeave = false,
  ...question
}: Pick<ConfirmOptions, "title" | "text" | "content" | "confirmText" | "cancelText"> & {
  mayLeave?: boolean;
}): Promise<boolean | undefined> =>
  askOverlay<boolean>((answer) =>
    confirmPop({
      ...question,
      onTouchOutside: mayLeave ? () => answer(false) : undefined,
      onConfirm: () => answer(true),
      onCancel: question.cancelText ? () => answer(false) : undefined,
    }),
  );

/** A confirm box that stands in a screen and is switched by `visible`. */
export function Confirm({ visible, onGone, ...options }: Placed<ConfirmOptions>) {
  useOverlay(visible, confirmPop({ ...defaults, ...options }), onGone ?? options.onTouchOutside);
  return null;
}

/** The dialog alone, for popups that frame it themselves. */
export function ConfirmBox({
  title,
  titleColr,
  text,
  content,
  bottom,
  confirmText,
  cancelText,
  onConfirm,
  onCancel,
  confirmTextStyle,
  cancelTextStyle,
  containerStyle,
}: ConfirmOptions) {
  return (
    <View testID="confirm-box" style={[styles.box, containerStyle]}>
      <View style={styles.titleRow}>
        <Text style={[styles.title, titleColr ? { color: titleColr } : undefined]}>{title}</Text>
      </View>
      {content ?? (
        <View style={styles.body}>
          <Text style={styles.text}>{text}</Text>
        </View>
      )}
      {bottom ?? (
        <View style={styles.buttons}>
          {onCancel && (
            <>
              <ConfirmButton
                text={cancelText}
                onPress={onCancel}
                bottomTextStyle={cancelTextStyle}
              />
              <View style={styles.between} />
            </>
          )}
          <ConfirmButton
            text={confirmText}
            onPress={onConfirm}
            bottomTextStyle={confirmTextStyle}
          />
        </View>
      )}
    </View>
  );
}

export const ConfirmButton = ({
  text,
  onPress,
  bottomTextStyle,
}: {
  text?: string;
  onPress?: () => void;
  bottomTextStyle?: StyleProp<TextStyle>;
}) => (
  <TouchableOpacity style={styles.button} onPress={() => onPress?.()}>
    <Text style={[styles.buttonText, bottomTextStyle]}>{text}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  box: {
    width: Screen.width(550),
    borderRadius: Screen.width(16),
    backgroundColor: "#fff",
    overflow: "hidden",
  },
  titleRow: { height: Screen.width(88), alignItems: "center", justifyContent: "center" },
  title: { color: "#333", fontSize: Screen.size(32), textAlign: "center" },
  body: { paddingHorizontal: Screen.width(24), paddingBottom: Screen.width(24) },
  text: {
    color: "#333",
    fontSize: Screen.size(24),
    lineHeight: Screen.size(36),
    textAlign: "center",
  },
  buttons: { flexDirection: "row", borderTopWidth: 1, borderTopColor: "#eee" },
  between: { width: 1, backgroundColor: "#EEE" },
  button: {
    flex: 1,
    height: Screen.width(88),
    alignItems: "center",
    justifyContent: "center",
  },
  buttonText: { color: "#666", fontSize: Screen.size(30) },
});
