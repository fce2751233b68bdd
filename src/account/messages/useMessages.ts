import { useEffect, useRef, useState } from "react";
import { same } from "@/common/logic/isOn";
import { dataOf } from "@/common/logic/reply";
import { RT, withMask } from "@/common/overlay/RT";
import { useOnce } from "@/common/ui/useOnce";
import { usePagedList } from "@/common/ui/usePagedList";
import {
  ApigetReceiveMessage,
  ApiMessagedelByIds,
  ApiMessagereadById,
  ApiMessagereadByIds,
  type SiteMessage,
} from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import type { Answer } from "@/net/types";
import { useMember } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { dispatch, useAppSelector } from "@/store";
import { getNoReadMsgCount } from "@/store/user/operations";

type Id = SiteMessage["messageId"];

const load = async (page: number) => dataOf(await ApigetReceiveMessage({ limit: 10, page }));

/** The badges follow by themselves; a count that fails takes nothing back. */
const countUnread = () => {
  dispatch(getNoReadMsgCount()).catch(() => undefined);
};

const succeeds = (asked: Promise<Answer>): Promise<boolean> => asked.then(isSuccess, () => false);

/**
 * The member's messages, and what can be done with them. While they are edited, `checked` holds those
 * that are marked.
 */
export function useMessages(isShown: boolean) {
  const { memberAccount } = useMember();
  const list = usePagedList({
    filter: memberAccount,
    load,
    keyOf: ({ messageId }) => messageId,
    enabled: isShown,
  });
  const unread = useAppSelector((state) => state.User.messageCount);
  const counted = useRef(unread);
  const [checked, setChecked] = useState<readonly Id[]>();
  const isEdited = checked !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only letters that came or were read elsewhere ask again
  useEffect(() => {
    // A row that moves would be marked in the place of another, and deleted.
    if (isEdited) return;
    if (unread !== counted.current) list.refreshQuietly();
    counted.current = unread;
  }, [unread, isEdited]);
  const loaded = list.items.map(({ messageId }) => messageId);
  /** Never what has left the list meanwhile: the member doesn't see it. */
  const marked = loaded.filter((id) => checked?.includes(id));
  const isAllChecked = loaded.length > 0 && marked.length === loaded.length;

  const showAsRead = (ids: readonly Id[]) =>
    list.changeItems((message) =>
      ids.includes(message.messageId) ? { ...message, isRead: 1 } : message,
    );

  /** Does something with messages on the server; whether it came to anything. */
  const change = useOnce(
    async (ids: readonly Id[], tips: string, ask: (ids: readonly Id[]) => Promise<Answer>) => {
      if (ids.length === 0) {
        RT.toast("未选中任何消息");
        return false;
      }
      if (!(await withMask(tips, () => succeeds(ask(ids))))) return false;
      RT.toast("操作成功");
      setChecked(undefined);
      countUnread();
      return true;
    },
  );

  const markRead = async (ids: readonly Id[]) => {
    if (await change(ids, "标记中", ApiMessagereadByIds)) showAsRead(ids);
  };

  const open = async (message: SiteMessage) => {
    const { messageId, messageTitle, content, creationTime } = message;
    NavigationUtil.goPage("Message", { messageTitle, content, creationTime });
    if (same(message.isRead, 1)) return;
    if (!(await succeeds(ApiMessagereadById({ messageId })))) return;
    showAsRead([messageId]);
    // The list shows it already, and needn't load again for the new count.
    counted.current -= 1;
    countUnread();
  };

  return {
    list: {
      ...list,
      reload: async () => {
        countUnread();
        setChecked((ids) => ids && []);
        await list.reload();
      },
    },
    checked,
    isAllChecked,
    /** Begins to edit with these messages marked, or ends it. */
    edit: setChecked,
    toggle: (id: Id) =>
      setChecked((ids = []) => (ids.includes(id) ? ids.filter((one) => one !== id) : [...ids, id])),
    toggleAll: () => setChecked(isAllChecked ? [] : loaded),
    open,
    readChecked: () => markRead(marked),
    /** All that have been loaded: those further down stay as they are. */
    readAll: () => markRead(loaded),
    deleteChecked: async () => {
      if (await change(marked, "删除中···", ApiMessagedelByIds)) {
        await list.removeItems(({ messageId }) => marked.includes(messageId));
      }
    },
  };
}

export type Messages = ReturnType<typeof useMessages>;
