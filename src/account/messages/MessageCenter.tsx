/*
 * Puts notices and messages side by side as two tabs. The state of the messages is held here
 * rather than in their list, because the header's buttons act on it as well. The list receives the
 * same object, so a press in the header and one on a row change the same marks.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { TabPages } from "@/common/ui/TabPages";
import { HeaderTextButton } from "@/shell/header/HeaderTextButton";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { tabLook } from "@/shell/ui/tabLook";
import { useAppSelector } from "@/store";
import { useTheme } from "@/store/config/theme";
import { MessageList } from "./MessageList";
import { NoticeList } from "./NoticeList";
import { useMessages } from "./useMessages";

/** The operator's notices to all, and the messages to this member. */
export function MessageCenter({ route }: ScreenProps<"MessageCenter">) {
  const theme = useTheme();
  const unread = useAppSelector((state) => state.User.messageCount);
  // Operators' links also open the tabs by routes of their own.
  const opensMessages =
    route.params?.type === "message" || (route.name as string) === "MessageList";
  // The route only decides the first tab; later changes of its parameters don't move the
  // selection. The numbers are places in `tabs`, so reordering that array means changing each
  // comparison with 1.
  const [selected, setSelected] = useState(opensMessages ? 1 : 0);
  // The flag enables loading, so messages aren't fetched while the notices are in front.
  const messages = useMessages(selected === 1);
  // An empty array counts as editing too: the edit button passes `[]` to begin with nothing
  // marked, and `undefined` to leave.
  const isEdited = messages.checked !== undefined;
  const tabs = [
    { key: "notice", title: "公告", unread: 0 },
    { key: "message", title: "站内信", unread },
  ];
  return (
    <PageView
      title="消息中心"
      content="normal"
      appBackgroundColor={theme.bgeee}
      bottomColor={isEdited ? theme.bg3 : undefined}
      right={
        selected === 1 ? (
          <View style={styles.buttons}>
            <HeaderTextButton testID="read-all" title="全部已读" onPress={messages.readAll} />
            <HeaderTextButton
              testID="edit"
              title={isEdited ? "取消" : "编辑"}
              onPress={() => messages.edit(isEdited ? undefined : [])}
            />
          </View>
        ) : null
      }
    >
      <TabPages
        tabs={tabs}
        selected={selected}
        onSelect={setSelected}
        look={{ ...tabLook(theme), shareBar: true }}
        renderPage={({ key }) =>
          key === "notice" ? <NoticeList /> : <MessageList messages={messages} />
        }
      />
    </PageView>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: "row" } });
