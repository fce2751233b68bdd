/*
 * Shows the chat as a web page on one line of the chat service and joins three sides: the room
 * that picks lines and counts page loads, the page in the web view, and the app's store. The
 * room's live state decides whether the page, the progress or a failure is drawn. A message from
 * the page is parsed first, then offered to the room, and goes on to the store or the bet screen
 * only when the room accepts it. In the other direction, effects carry a new token or a wanted
 * route from the store to the room, which speaks to the page through the page ref.
 */
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useLiveState } from "@/common/ui/useLiveState";
import { WebPage } from "@/common/webpage/WebPage";
import type { WebPageHandle } from "@/common/webpage/WebPage.types";
import { getImSelection, getLineType } from "@/net/imLines";
import { checkDomainRequires } from "@/net/lineSelection";
import type { ImWebViewHandle, ImWebViewProps } from "@/shell/chat/ImWebView.types";
import { RetryView } from "@/shell/ui/RetryView";
import { dispatch, store, useAppSelector } from "@/store";
import { getIp } from "@/store/app/operations";
import { setImLoadFinish, setImPopShow, setimDomainList, setimFasterUrl } from "@/store/app/state";
import { isGuest } from "@/store/member";
import { setUnreadContactCount, setUnreadMessageCount } from "@/store/user/state";
import { ChatProgress } from "./ChatProgress";
import { CrashReconnect } from "./CrashReconnect";
import { chatAddress, readPageMessage } from "./chatAddress";
import { type ChatParts, type ChatRoom, createChatRoom, showsInnerPage } from "./chatRoom";
import { DeadLines } from "./DeadLines";
import { openChatBet } from "./openChatBet";
import { ImDocument } from "./page/chatPage";

/**
 * Each part reads the store or the net when it is called, so one object serves every room. Only
 * send is left out, because it needs the web view of a mounted component.
 */
const roomParts: Omit<ChatParts, "send"> = {
  knownLine: () => {
    const { imFasterUrl: domain, imDomainList: domains } = store.getState().App;
    // An empty address counts as no known line, and start then goes straight to select.
    if (!domain) return undefined;
    // indexOf gives -1 for a line that its list doesn't hold, and chatAddress then leaves
    // imurlindex out.
    return { domain, domains, index: domains.indexOf(domain), lineType: getLineType(domain) };
  },
  // A rejected check becomes false instead of an error, so that start moves on to select rather
  // than stopping halfway.
  answers: (domain) =>
    Promise.all(checkDomainRequires({ domains: [domain], rejectRestricted: true })).then(
      () => true,
      () => false,
    ),
  selectLine: getImSelection,
  // Without a line only the address is emptied. The list stays in the store, but knownLine finds
  // nothing until select has kept a new line.
  keepLine: (line) => {
    if (line) dispatch(setimDomainList([...line.domains]));
    dispatch(setimFasterUrl(line?.domain ?? ""));
  },
  keepLoaded: (isLoaded) => {
    dispatch(setImLoadFinish(isLoaded));
  },
  isGuest: () => isGuest(),
  wantedRoute: () => store.getState().App.imPopNextRoute,
};

/** Opens what the page asks for, and keeps its counts. */
function answerPage(type: string, params: unknown) {
  switch (type) {
    case "clickMessageBack":
    case "clickContactsBack":
      return dispatch(setImPopShow(false));
    case "onMessageNotReadCountChange":
      // Anything that isn't a number counts as 0: "3" gives 3, while a missing count gives NaN and
      // then 0.
      return dispatch(setUnreadMessageCount(Number(params) || 0));
    case "onContactsNotReadCountChange":
      return dispatch(setUnreadContactCount(Number(params) || 0));
    case "clickLotteryBet":
      return openChatBet(params);
  }
}

interface Props extends ImWebViewProps {
  ref?: Ref<ImWebViewHandle>;
  isShowImNav?: "show" | "hidden";
  contactsShowBack?: "show" | "hidden";
  messageShowBack?: "show" | "hidden";
  isLotteryBet?: string;
  /** Whether the chat shows a page below its two first ones. */
  onDepth?: (isInner: boolean) => void;
}

/** The chat room: a page on a line of the chat service, with all that finds and keeps one. */
export function ImWebView({
  ref,
  isShowImNav = "show",
  contactsShowBack = "show",
  messageShowBack = "show",
  isLotteryBet = "y",
  onDocLoad,
  onDepth,
}: Props) {
  const page = useRef<WebPageHandle>(null);
  // The initialiser runs once, so the room outlives each web view it loads. send looks up
  // page.current at every call and therefore reaches the newest web view; while none is mounted
  // the message is dropped.
  const [room] = useState(() =>
    createChatRoom({
      ...roomParts,
      send: (type, params) =>
        page.current?.postMessage(JSON.stringify(params ? { type, params } : { type })),
    }),
  );
  const state = useLiveState(room);
  const token = useAppSelector(({ User }) => User.token);
  useRoomFollowsApp(room, token);

  useImperativeHandle(ref, () => ({
    // Forced, the room skips the known line and asks for a new one; otherwise it tries the known
    // line first.
    init: (forceGetImUrl) => {
      if (forceGetImUrl) room.select();
      else room.start();
    },
    goBack: room.goBack,
    // A getter, because the web view is replaced with every attempt: a plain field would keep the
    // one present when the handle was built.
    get WebviewRef() {
      return page.current;
    },
    openRoute: room.openRoute,
    getData: room.get,
  }));

  const isInner = showsInnerPage(state);
  // Reads the newest onDepth without making it a dependency, so a parent that passes a new
  // function on each render isn't told the same depth again.
  const tellDepth = useEffectEvent((inner: boolean) => onDepth?.(inner));
  useEffect(() => tellDepth(isInner), [isInner]);

  const { status, attempt, line, failure, isLoaded } = state;
  const receive = (text: string) => {
    const message = readPageMessage(text);
    // The attempt belongs to the render that drew this web view. The room refuses messages of an
    // earlier attempt, which then change no counts and open no bet.
    if (!message || !room.receive(attempt, message)) return;
    if (message.type === "onDocLoad" || message.type === "onLoad") onDocLoad?.();
    answerPage(message.type, message.params);
  };

  return (
    <View style={styles.fill}>
      {status === "page" && line && token ? (
        <WebPage
          // A page learns its login and its line once, from its address.
          key={`${attempt} ${token}`}
          ref={page}
          source={{
            html: ImDocument,
            baseUrl: chatAddress(line.domain, {
              token,
              nav: isShowImNav,
              contactsShowBack,
              messageShowBack,
              isLotteryBet,
              lineIndex: line.index,
              route: state.firstRoute,
            }),
          }}
          mediaPlaybackRequiresUserAction={false}
          allowsInlineMediaPlayback
          onMessage={receive}
          onError={({ kind, description }) => {
            // Other kinds of error leave the page standing; only a failed load ends the attempt.
            if (kind !== "load") return;
            room.fail(attempt, { kind: "error", text: description || "聊天室页面加载失败" });
          }}
          onCrash={() => room.fail(attempt, { kind: "crash" })}
        />
      ) : null}
      {status === "checking" || (status === "page" && !isLoaded && token) ? (
        <ChatProgress key={`${status} ${attempt}`} state={state} />
      ) : null}
      {failure?.kind === "crash" && token ? <CrashReconnect reconnect={room.reload} /> : null}
      {failure?.kind === "lines" ? (
        <DeadLines domains={failure.domains} checkAgain={room.select} />
      ) : null}
      {failure?.kind === "error" ? <FailureCover text={failure.text} retry={room.start} /> : null}
    </View>
  );
}

/** What happens in the app reaches the room: another login, another page wanted, its own end. */
function useRoomFollowsApp(room: ChatRoom, token: string) {
  const route = useAppSelector(({ App }) => App.imPopNextRoute);
  // Changes when the same route is asked for twice, which the route alone wouldn't show.
  const request = useAppSelector(({ App }) => App.imPopRouteRequestId);
  const ip = useAppSelector(({ App }) => App.ip);
  const lastToken = useRef(token);

  useEffect(() => {
    // On mount both tokens are equal, so nothing is reloaded. While no page is up only the ref
    // moves on, since a page drawn later takes the token of its own render.
    if (lastToken.current !== token && room.get().status === "page") room.reload();
    lastToken.current = token;
  }, [room, token]);
  // The same page may be asked for again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each request counts
  useEffect(() => room.openRoute(route), [room, route, request]);
  useEffect(() => {
    if (!ip.trim()) dispatch(getIp()).catch(() => undefined);
  }, [ip]);
  // Hands stop back as the cleanup and does nothing on mount. stop raises step and attempt, so a
  // search or load timer still running finds itself outdated and changes nothing.
  useEffect(() => room.stop, [room]);
}

function FailureCover({ text, retry }: { text: string; retry: () => void }) {
  const ip = useAppSelector(({ App }) => App.ip);
  return (
    <View testID="chat-failure" style={styles.cover}>
      <RetryView tips={text} subTips={ip} onPress={retry} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: "#F2F2F2" },
});
