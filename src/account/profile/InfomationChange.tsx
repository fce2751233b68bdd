/*
 * Builds the screens that each change one field of the member's record. They share `FieldEditor`,
 * which copies the stored value into local state, lets its child edit that copy and sends it only
 * when the member confirms. Most screens are made by `textEditor` around a text input; the one for
 * sex offers rows to pick from instead. Cancelling closes the screen and drops the copy.
 */
import { type ReactNode, useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { same } from "@/common/logic/isOn";
import { secondTapOver } from "@/common/logic/timing";
import { RT } from "@/common/overlay/RT";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text, TextInput } from "@/common/ui/Text";
import { useBusyPress } from "@/common/ui/useBusyPress";
import { VerticalSpacer } from "@/common/ui/VerticalSpacer";
import { HeaderTextButton } from "@/shell/header/HeaderTextButton";
import { useMember } from "@/shell/member";
import { PageView } from "@/shell/PageView";
import { useCloseScreen } from "@/shell/useCloseScreen";
import { useTheme } from "@/store/config/theme";
import { LabelledRow } from "../ui/LabelledRow";
import { saveProfile } from "./saveProfile";
import { sexes } from "./sexes";

/**
 * These names serve both to read the stored value from the member and as the key under which it is
 * saved.
 */
type Field =
  "realName" | "nickName" | "mobile" | "email" | "memberQq" | "memberWx" | "contactAddress" | "sex";

interface EditorProps {
  field: Field;
  title: string;
  /** What the member hears who confirms nothing. */
  missing: string;
  /**
   * Gets the current copy and the function that replaces it, so the editor needs to know nothing
   * about the kind of input.
   */
  children: (value: string, change: (value: string) => void) => ReactNode;
}

/** A screen that changes one field of the member's record. */
function FieldEditor({ field, title, missing, children }: EditorProps) {
  const close = useCloseScreen();
  const { headerColor, bgeee } = useTheme();
  const stored = useMember()[field];
  // Filled once, when the screen opens, so a later change of the member's record doesn't overwrite
  // what is being typed. A missing value becomes "", and a number such as 1 becomes "1", because
  // the copy is always a string.
  const [value, setValue] = useState(() => String(stored ?? ""));
  // Nothing is sent for an empty value. When saving fails, the screen stays open with the value
  // still in it, ready for another attempt.
  const [save, isSaving] = useBusyPress(async () => {
    if (value === "") return RT.toast(missing);
    if (!(await saveProfile({ [field]: value }))) return;
    // Customer service has its button there on the page below.
    await secondTapOver();
    close();
  });
  return (
    <PageView
      title={title}
      appBackgroundColor={bgeee}
      left={<HeaderTextButton testID="cancel" title="取消" onPress={close} />}
      right={
        isSaving ? (
          <ActivityIndicator color={headerColor} style={styles.saving} />
        ) : (
          <HeaderTextButton testID="save" title="确认" onPress={save} />
        )
      }
    >
      <VerticalSpacer />
      {children(value, setValue)}
    </PageView>
  );
}

/**
 * Returns a component, so call it at module level as below. Called during a render, it would give
 * React a new component type each time, which would mount the editor afresh and lose the typed
 * text.
 */
const textEditor = (field: Field, title: string, label: string, missing: string) => () => (
  <FieldEditor field={field} title={title} missing={missing}>
    {(value, change) => <LabelledField label={label} value={value} onChange={change} />}
  </FieldEditor>
);

function LabelledField(props: { label: string; value: string; onChange: (text: string) => void }) {
  const { text333, bg3 } = useTheme();
  return (
    <View style={[styles.row, { backgroundColor: bg3 }]}>
      <Text style={[styles.label, { color: text333 }]}>{props.label}</Text>
      <TextInput
        testID="value"
        autoFocus
        value={props.value}
        onChangeText={props.onChange}
        style={[styles.input, { color: text333 }]}
      />
    </View>
  );
}

export const InfomationChangeName = textEditor(
  "realName",
  "修改真实姓名",
  "真实姓名",
  "请输入用户名",
);
export const InfomationChangeNickName = textEditor("nickName", "修改昵称", "昵称", "请输入昵称");
export const InfomationChangeMobile = textEditor("mobile", "修改手机号", "手机号", "请输入手机号");
export const InfomationChangeEmail = textEditor("email", "修改个人邮箱", "个人邮箱", "请输入邮箱");
export const InfomationChangeQq = textEditor("memberQq", "修改QQ", "QQ", "请输入QQ号");
export const InfomationChangeWx = textEditor("memberWx", "修改微信号", "微信号", "请输入微信号");
export const InfomationChangeAddress = textEditor(
  "contactAddress",
  "修改联系地址",
  "联系地址",
  "请输入联系地址",
);

/**
 * A tap only changes the copy and moves the tick; the header's button saves it. `same` compares
 * the copy, which is a string, with the row's code.
 */
export const InfomationChangeSex = () => (
  <FieldEditor field="sex" title="修改性别" missing="请选择性别">
    {(value, change) =>
      sexes.map(({ code, name }) => (
        <LabelledRow
          key={code}
          testID={`sex-${code}`}
          label={name}
          hasArrow={false}
          onPress={() => change(code)}
          value={
            same(value, code) ? <Icon name="U+E659" size={Screen.width(36)} color="#999" /> : null
          }
        />
      ))
    }
  </FieldEditor>
);

const styles = StyleSheet.create({
  saving: { height: Screen.height(88), marginRight: Screen.width(30) },
  row: {
    height: Screen.width(96),
    paddingHorizontal: Screen.width(24),
    flexDirection: "row",
    alignItems: "center",
  },
  label: { fontSize: Screen.size(30) },
  input: {
    flex: 1,
    height: "100%",
    marginLeft: Screen.width(30),
    padding: 0,
    fontSize: Screen.size(30),
  },
});
