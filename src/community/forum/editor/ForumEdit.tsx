/*
 * Lets a member write a forum post in an editor page inside a web view, with the native buttons
 * around it. The send button only asks the page for its content; the page answers with a message,
 * and that answer starts the check, the confirmation and the request. Every reported change is
 * kept as a draft outside the component, and a page that loads later for the same member and
 * lottery gets it back. Sending and quitting both end in leave, the one place that deletes the
 * draft.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { same } from "@/common/logic/isOn";
import { askConfirm } from "@/common/overlay/Confirm";
import { RT, withMask } from "@/common/overlay/RT";
import { Screen } from "@/common/ui/Screen";
import { useOnce } from "@/common/ui/useOnce";
import { usePage } from "@/common/ui/usePage";
import { uploadUnderMask } from "@/common/webpage/uploadPicture";
import { WebPage } from "@/common/webpage/WebPage";
import type { WebPageHandle } from "@/common/webpage/WebPage.types";
import { isAccepted } from "@/domain/forum/isAccepted";
import { useForumLotteries } from "@/domain/forum/useForumLotteries";
import { ApiForumAreaAll, ApiForumPostSave } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { onBackKey } from "@/platform/backKey";
import { BackButton } from "@/shell/header/BackButton";
import { useMember } from "@/shell/member";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { pageImageUrl } from "@/shell/siteImages";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { useCloseScreen } from "@/shell/useCloseScreen";
import { useTheme } from "@/store/config/theme";
import { createEditorHtml } from "./editorPage";
import { type EditorOrder, readEditorMessage, type WrittenPost } from "./messages";
import { postParams, postProblem } from "./postRules";

/**
 * Missing data becomes an empty list, which still counts as loaded and lets the editor appear.
 */
const loadAreas = async () => dataOf(await ApiForumAreaAll()) ?? [];

/** What is neither sent nor given up, by its writer and lottery: it outlives the login. */
const drafts = new Map<string, WrittenPost>();

/** Where members write a post. It is published once the staff has read it. */
export function ForumEdit({ route }: ScreenProps<"ForumEdit">) {
  // An areaId passed by itself wins over the one inside forumArea.
  const { lotteryCode, forumArea, areaId = forumArea?.areaId } = route.params ?? {};
  const { buttonColor } = useTheme();
  const close = useCloseScreen();
  const lotteries = useForumLotteries();
  // Stays: another one would begin the page anew.
  const [lottery] = useState(
    lotteries.find((one) => same(one.lotteryCode, lotteryCode)) ?? lotteries[0],
  );
  const { memberAccount } = useMember();
  // Also stays, when the login ends under an open page.
  const [draftKey] = useState(`${memberAccount} ${lottery?.lotteryCode}`);
  // Set once the post is sent or given up. A ref, so that receive sees it at once without another
  // render.
  const isOver = useRef(false);
  const { data: forumAreaList, pageState, retry } = usePage({ load: loadAreas });
  const editor = useRef<WebPageHandle>(null);
  // Without a mounted page the order is dropped.
  const order = (message: EditorOrder) => editor.current?.postMessage(JSON.stringify(message));

  // The flag comes before the deletion, and receive checks it: a change that the page reports
  // while the screen closes would otherwise bring the deleted draft back.
  const leave = () => {
    isOver.current = true;
    drafts.delete(draftKey);
    close();
  };
  const send = useOnce(async (post: WrittenPost) => {
    // The rules are checked before the question, so a member is never asked to confirm a post that
    // postProblem turns down.
    const problem = postProblem(post);
    if (problem) return RT.toast(problem);
    const isMeant = await askConfirm({
      title: "提示",
      text: "是否发布文章",
      confirmText: "发布",
      cancelText: "取消",
    });
    if (!isMeant) return;
    const sending = () => isAccepted(ApiForumPostSave(postParams(post, lottery?.lotteryCode)));
    // A post that isn't accepted stops here with the screen open and the draft kept, so the member
    // can try again.
    if (!(await withMask("提交中", sending))) return;
    RT.toast("发帖成功，等待审核");
    leave();
  });
  const quit = useOnce(async () => {
    const isMeant = await askConfirm({
      title: "提示",
      text: "确定退出并清空编辑的帖子内容？",
      confirmText: "退出",
      cancelText: "取消",
    });
    // Refusing leaves both the page and the draft as they are.
    if (isMeant) leave();
  });
  useBackKey(quit);

  const addPicture = async () => {
    const stored = await uploadUnderMask("正在上传图片···");
    // Sent only when the upload gave something back; otherwise the post stays as it was.
    if (stored) order({ type: "addPicture", url: pageImageUrl(stored) });
  };
  // Runs when the page has loaded, as an order sent earlier would find nobody listening. Without a
  // draft the editor simply starts empty.
  const goOn = () => {
    const draft = drafts.get(draftKey);
    if (draft) order({ type: "continue", post: draft });
  };
  const receive = (text: string) => {
    const message = readEditorMessage(text);
    // The newest content replaces the whole draft, under the key fixed when the screen opened.
    if (message?.type === "changed" && !isOver.current) drafts.set(draftKey, message.params);
    // The answer to the getContent order of the send button, and the only way into send.
    if (message?.type === "getFtextContent") send(message.params);
    if (message?.type === "choosePicture") addPicture();
  };

  return (
    <PageView
      title="发布帖子"
      content="normal"
      left={<BackButton onPress={quit} />}
      right={null}
      pageLoadingState={pageState}
      reloadHandle={retry}
      appBackgroundColor="#fff"
    >
      {forumAreaList ? (
        <View style={styles.page}>
          <WebPage
            ref={editor}
            source={{
              html: createEditorHtml({
                lotteryName: lottery?.lotteryName ?? "",
                forumAreaList,
                forumAreaCheckedId: areaId,
                accent: buttonColor,
              }),
            }}
            cover={<ActivityIndicator color="#aaa" />}
            onLoad={goOn}
            onMessage={receive}
          />
          <View style={styles.buttons}>
            <LoadingButton
              testID="quit-post"
              title="取消"
              containerStyle={[styles.button, styles.quit]}
              textStyle={styles.text}
              onClick={quit}
            />
            <LoadingButton
              testID="send-post"
              title="新帖发送"
              containerStyle={styles.button}
              textStyle={styles.text}
              onClick={() => order({ type: "getContent" })}
            />
          </View>
        </View>
      ) : null}
    </PageView>
  );
}

/** The back key would throw away what is written: it asks first. */
function useBackKey(press: () => unknown): void {
  // A screen stays mounted beneath the one opened over it. Listening only while focused keeps this
  // one from asking its question when the back key is meant for the screen on top.
  const isFocused = useIsFocused();
  // Calls the newest press without registering the listener again on each render.
  const tell = useEffectEvent(press);
  useEffect(() => {
    if (!isFocused) return;
    return onBackKey(() => {
      tell();
      return true;
    });
  }, [isFocused]);
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: Screen.width(24), rowGap: Screen.width(24) },
  buttons: { flexDirection: "row", columnGap: Screen.width(24) },
  button: { flex: 1, width: undefined },
  quit: { backgroundColor: "#999" },
  text: { color: "#fff", fontSize: Screen.size(28) },
});
