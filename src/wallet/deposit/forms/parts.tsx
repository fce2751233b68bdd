import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { EmptyText } from "@/common/ui/EmptyText";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { CopyIcon } from "@/domain/money/CopyRow";
import { openKefuUrl } from "@/shell/kefu/openKefu";
import { useTheme } from "@/store/config/theme";

/** A detail of a receiving account. With `copies`, it can be taken along. */
export const DetailLine = ({
  label,
  text,
  copies,
}: {
  label: string;
  text: string;
  /** What is copied; the text itself for `true`. */
  copies?: string | true;
}) => (
  <View style={styles.line}>
    <Text style={styles.text}>
      <Text style={styles.label}>{label}</Text>
      {text}
    </Text>
    {copies ? <CopyIcon text={copies === true ? text : copies} /> : null}
  </View>
);

/** Opens the other accounts of a kind. */
export const OthersLink = ({ title, onPress }: { title: string; onPress: () => void }) => {
  const { themeColor, borderColor } = useTheme();
  return (
    <TouchableOpacity
      activeOpacity={0.8}
      style={[styles.others, { borderTopColor: borderColor }]}
      onPress={onPress}
    >
      <Text style={[styles.text, { color: themeColor }]}>{title}</Text>
      <Icon name="chevron-forward" size={Screen.width(28)} color={themeColor} />
    </TouchableOpacity>
  );
};

/** Lines of the operator's. */
export const OwnLines = ({
  lines,
  style,
}: {
  lines: readonly string[];
  style: StyleProp<TextStyle>;
}) =>
  lines.map((line, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: they stand still, and may repeat
    <Text key={place} style={style}>
      {line}
    </Text>
  ));

/** The operator's advice on a way to deposit. */
export const TipsBox = ({ lines }: { lines: readonly string[] }) =>
  lines.length === 0 ? null : (
    <View style={styles.tips}>
      <OwnLines lines={lines} style={styles.tip} />
    </View>
  );

export const noChannels = "暂无可用通道";

export const NoChannels = () => <EmptyText>{noChannels}</EmptyText>;

/** In place of a form that has nobody to pay to. */
export const PayUnavailableNotice = () => (
  <View style={styles.unavailable}>
    <Text style={styles.text}>该支付方式目前无法使用</Text>
    <Text style={styles.text}>敬请谅解，请选择其他支付方式</Text>
  </View>
);

const Kefu = ({ style }: { style?: StyleProp<TextStyle> }) => {
  const { themeColor } = useTheme();
  return (
    <Text style={[{ color: themeColor }, style]} onPress={() => openKefuUrl()}>
      在线客服
    </Text>
  );
};

export const KefuLine = () => (
  <Text style={styles.kefu}>
    请选择充值方式（如有问题，请联系
    <Kefu />）
  </Text>
);

export const chooseReceiver = "请重新选择收款账户";

/** In place of the account that the member had before them, and may have paid to. */
export const ReceiverGone = () => (
  <Text testID="receiver-gone" style={[styles.tip, styles.gone]}>
    您选择的收款账户已停用，请不要再向它付款。如已付款但未提交订单，请联系
    <Kefu style={styles.underlined} />
    ；如未付款，请重新选择
  </Text>
);

const styles = StyleSheet.create({
  line: {
    minHeight: Screen.width(56),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
  label: { color: quietText },
  text: { flexShrink: 1, color: "#333", fontSize: Screen.size(26), lineHeight: Screen.size(38) },
  others: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    marginTop: Screen.width(12),
    paddingTop: Screen.width(20),
    borderTopWidth: 1,
  },
  tips: {
    marginTop: Screen.width(20),
    padding: Screen.width(24),
    backgroundColor: "#fff",
  },
  // On red text, the theme's colour may not tell it apart.
  underlined: { textDecorationLine: "underline" },
  gone: { padding: Screen.width(24), backgroundColor: "#fff" },
  tip: { color: "#e02020", fontSize: Screen.size(26), lineHeight: Screen.size(40) },
  unavailable: {
    alignItems: "center",
    paddingVertical: Screen.width(60),
    backgroundColor: "#fff",
  },
  kefu: {
    padding: Screen.width(24),
    color: quietText,
    fontSize: Screen.size(24),
    lineHeight: Screen.size(36),
  },
});
