/*
 * Holds the pieces that payment screens share: step buttons, the amount with its currency, a line
 * for its converted value, and the square for a code. CodePicture draws inside CodeSquare and
 * replaces a picture that failed with a retry button. The sizes of square, picture and retry
 * button all come from `codeSize`, so the layout keeps its place when one gives way to another.
 */
import { type ReactNode, useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { CopyRow } from "@/domain/money/CopyRow";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { useCloseScreen } from "@/shell/useCloseScreen";
import { useTheme } from "@/store/config/theme";

/** The two buttons that end a step: back to the one before, and on. */
export const StepButtons = ({ children }: { children: ReactNode }) => {
  // Going back closes the current screen. The button that leads on is passed in as `children`, so
  // each step decides what it does.
  const close = useCloseScreen();
  return (
    <View style={styles.buttons}>
      <View style={styles.button}>
        <LoadingButton title="上一步" onClick={close} />
      </View>
      <View style={styles.button}>{children}</View>
    </View>
  );
};

/** How much is to be paid, large, with its currency. */
export const AmountRow = ({
  label,
  amount = "",
  shown = amount,
  unit = "人民币CNY",
  showBorder,
}: {
  label: string;
  /**
   * Missing, it becomes an empty text, and `shown` takes its value from it. That default reads
   * `amount`, so `amount` has to come first in the parameter list.
   */
  amount?: string;
  /** As it is drawn; what is copied stays exact. */
  shown?: string;
  /**
   * Drawn beside the amount but never copied.
   */
  unit?: string;
  showBorder?: boolean;
}) => {
  const { themeColor } = useTheme();
  return (
    <CopyRow label={label} copyText={amount} showBorder={showBorder}>
      <Text testID="pay-amount" style={[styles.amount, { color: themeColor }]}>
        {shown}
      </Text>
      <Text style={styles.unit}>{unit}</Text>
    </CopyRow>
  );
};

/** What the amount is worth on the other side. */
export const WorthLine = ({
  text,
  amount = "",
  unit,
}: {
  text: string;
  /**
   * Drawn in the theme colour with a space on both sides; `text` and `unit` need none of their
   * own.
   */
  amount?: string;
  unit: string;
}) => {
  const { themeColor } = useTheme();
  return (
    <Text style={styles.worth}>
      {text}
      <Text style={{ color: themeColor }}>{` ${amount} `}</Text>
      {unit}
    </Text>
  );
};

/** The square that a code is shown in. */
export const CodeSquare = ({ children }: { children?: ReactNode }) => (
  <View testID="code-square" style={styles.square}>
    {children}
  </View>
);

/**
 * Has to stand above `styles`, which reads it while the module loads.
 */
export const codeSize = Screen.width(400);

/** A code that comes as a picture. Where that fails, a press asks for it again. */
export function CodePicture({ address }: { address?: string }) {
  // Holds the address that failed, not a mere flag, so a new address is tried at once. After "a"
  // fails, the retry button shows for "a"; when "b" arrives, it differs from "a" and its picture
  // is drawn. A press clears the state, which mounts the picture again and so asks for it anew.
  const [failed, setFailed] = useState<string>();
  // The check for an address matters: without one, `failed` and `address` are both undefined and
  // would count as equal, showing a retry button with nothing to load.
  return (
    <CodeSquare>
      {address && failed === address ? (
        <TouchableOpacity
          testID="code-failed"
          style={styles.failed}
          onPress={() => setFailed(undefined)}
        >
          <Icon name="refresh" size={Screen.width(56)} color="#999" />
          <Text style={styles.failedText}>图片加载失败，点击重试</Text>
        </TouchableOpacity>
      ) : (
        <PlaceholderImage
          source={address}
          resizeMode="contain"
          style={styles.code}
          onError={() => setFailed(address)}
        />
      )}
    </CodeSquare>
  );
}

const styles = StyleSheet.create({
  buttons: {
    flexDirection: "row",
    columnGap: Screen.width(24),
    padding: Screen.width(24),
  },
  button: { flex: 1 },
  amount: { fontSize: Screen.size(44), fontWeight: "bold" },
  unit: {
    marginLeft: Screen.width(8),
    color: quietText,
    fontSize: Screen.size(24),
    fontWeight: "bold",
  },
  worth: {
    paddingHorizontal: Screen.width(24),
    paddingBottom: Screen.width(20),
    backgroundColor: "#fff",
    color: quietText,
    fontSize: Screen.size(26),
    textAlign: "center",
  },
  square: {
    width: codeSize,
    height: codeSize,
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
    marginVertical: Screen.width(20),
    backgroundColor: "#fff",
  },
  code: { width: codeSize, height: codeSize },
  failed: {
    width: codeSize,
    height: codeSize,
    alignItems: "center",
    justifyContent: "center",
    rowGap: Screen.width(24),
  },
  failedText: { color: quietText, fontSize: Screen.size(28) },
});
