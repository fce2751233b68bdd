/*
 * Holds what a member writes and the sheet he writes it in. A screen calls write with an addressee
 * to open the sheet, renders sheet once, and supplies send, which does the request. The text lives
 * in a draft outside the sheet's state, either the hook's own or one passed to write, so closing
 * the sheet does not lose it. An accepted text empties its draft and closes the sheet; a refused
 * one leaves both.
 */
import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { type LiveState, liveState } from "@/common/logic/liveState";
import { PopView } from "@/common/overlay/PopView";
import { Screen } from "@/common/ui/Screen";
import { Text, TextInput } from "@/common/ui/Text";
import { useBusyPress } from "@/common/ui/useBusyPress";
import { useLiveState } from "@/common/ui/useLiveState";
import type { Num } from "@/net/catalogue";
import { BottomInsetSpacer } from "@/shell/InsetFrame";
import { answerGuest } from "@/shell/navigation";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { TickBox } from "@/shell/ui/TickBox";
import { isGuest } from "@/store/member";

/** Whom a text answers: the writer of the post, or of one of its comments. */
export interface Addressee {
  /**
   * All three are optional, so that a post or a comment can be passed as it is.
   */
  memberId?: Num;
  memberNickname?: string;
  /**
   * Decides the kind of text: without it the sheet speaks of a comment and may offer to follow,
   * with it of a reply.
   */
  commentId?: Num;
}

/** What the member has begun to write. A typed letter redraws only what shows it. */
export type Draft = LiveState<{ text: string }>;

/**
 * The initialiser makes one live state for the life of the component. The setter is left out
 * because the object is never replaced; its text changes through set.
 */
export const useDraft = (): Draft => useState<Draft>(() => liveState({ text: "" }))[0];

interface ComposerOptions {
  /** Whether the writer of the post may be followed along with a comment. */
  offersFollow: boolean;
  /** Tells whether the server has accepted the text. */
  send: (content: string, to: Addressee, follows: boolean) => Promise<boolean>;
}

/**
 * Where members write comments and replies. What is typed stays with the screen, however the sheet
 * closes, until just that text has been accepted; and nothing is sent while something else is.
 */
export function useComposer({ offersFollow, send }: ComposerOptions) {
  const ownDraft = useDraft();
  // Undefined while the sheet is closed. The addressee and the draft are set together, so a text
  // cannot end up with someone else's addressee.
  const [writing, setWriting] = useState<{ to: Addressee; draft: Draft }>();
  // With the sheet closed there is no addressee, and draft falls back to the hook's own.
  const { to, draft = ownDraft } = writing ?? {};
  const [follows, setFollows] = useState(false);
  // Only hides the sheet; the draft and a request on its way are left alone.
  const close = () => setWriting(undefined);

  const [submit, isSending] = useBusyPress(async () => {
    // Read at the press, and kept to compare with after the answer.
    const { text } = draft.get();
    // A refusal stops here, with the text and the open sheet kept for another try.
    if (!to || !(await send(text, to, follows))) return;
    // The field stays open to typing during the request. If "abc" was sent and the draft now holds
    // "abcd", it is kept.
    if (draft.get().text === text) draft.set({ text: "" });
    // Each write makes a new object, so this compares openings and not contents. If the sheet was
    // closed and opened for someone else during the request, it stays open.
    setWriting((now) => (now === writing ? undefined : now));
  });

  return {
    draft: ownDraft,
    // Opens the sheet for an addressee. Without a draft it uses the hook's own; the replies panel
    // passes the one it keeps.
    write: (addressee: Addressee, draft = ownDraft) => {
      // Comes before any state is set, so a guest gets answerGuest's response and no sheet.
      if (isGuest()) return answerGuest();
      // Clears a tick left from an earlier opening, so that following is chosen anew each time.
      setFollows(false);
      setWriting({ to: addressee, draft });
    },
    sheet: (
      <PopView visible={to !== undefined} onTouchOutside={close} isSheet>
        <View style={styles.sheet} testID="comment-sheet">
          {offersFollow && to?.commentId === undefined ? (
            <TickBox
              testID="follow-too"
              label="同时关注此篇帖文作者"
              isTicked={follows}
              onPress={() => setFollows(!follows)}
              style={styles.follow}
            />
          ) : null}
          <DraftField
            draft={draft}
            placeholder={`${to?.commentId === undefined ? "评论" : "回复"}${to?.memberNickname ?? ""}：`}
          />
          <View style={styles.buttons}>
            <TouchableOpacity testID="close-comment" hitSlop={12} onPress={close}>
              <Text style={styles.cancel}>取消</Text>
            </TouchableOpacity>
            <LoadingButton
              testID="send-comment"
              title="发送"
              loading={isSending}
              containerStyle={styles.send}
              textStyle={styles.sendText}
              onClick={submit}
            />
          </View>
          <BottomInsetSpacer />
        </View>
      </PopView>
    ),
  };
}

/**
 * Reads the live text here and not in useComposer, which keeps typing from redrawing the whole
 * screen that uses the hook.
 */
const DraftField = ({ draft, placeholder }: { draft: Draft; placeholder: string }) => (
  <TextInput
    testID="comment-text"
    autoFocus
    multiline
    autoCapitalize="none"
    style={styles.field}
    placeholder={placeholder}
    value={useLiveState(draft).text}
    onChangeText={(text) => draft.set({ text })}
  />
);

/**
 * The field has a fixed height, so the buttons stay in place as the text grows. On Android a
 * multiline text would otherwise start in the middle, hence the alignment to the top.
 */
const styles = StyleSheet.create({
  sheet: {
    width: Screen.width(750),
    padding: Screen.width(24),
    borderTopLeftRadius: Screen.width(20),
    borderTopRightRadius: Screen.width(20),
    backgroundColor: "#f2f3f5",
  },
  follow: { marginBottom: Screen.width(20) },
  field: {
    height: Screen.width(250),
    padding: Screen.width(20),
    borderRadius: Screen.width(12),
    backgroundColor: "#fff",
    textAlignVertical: "top",
    color: "#333",
    fontSize: Screen.size(28),
    lineHeight: Screen.size(42),
  },
  buttons: {
    marginTop: Screen.width(20),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
  cancel: { color: "#666", fontSize: Screen.size(28) },
  send: { width: Screen.width(160), height: Screen.width(64), borderRadius: Screen.width(32) },
  sendText: { fontSize: Screen.size(28) },
});
