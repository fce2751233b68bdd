import { failureText } from "@/common/logic/failureText";
import { liveState } from "@/common/logic/liveState";
import { useLiveState } from "@/common/ui/useLiveState";
import { readOpenOrders } from "@/domain/money/sendMoney";
import { setAppDomain } from "@/net/client";
import { getImSelection } from "@/net/imLines";
import { avoidLine, initGetCdn, startSucceeded } from "@/net/lineSelection";
import { checkUpdate } from "@/shell/updates/checkUpdate";
import { showHotReloadPop } from "@/shell/updates/HotReloadPop";
import { dispatch } from "@/store";
import { appInit, getIp } from "@/store/app/operations";
import { setCodePushUpdate, setimDomainList, setimFasterUrl } from "@/store/app/state";

const state = liveState({
  /** The stage that is under way. */
  tips: "",
  /** Why the last stage failed; empty while all goes well. */
  failure: "",
  /** An update was found in this run of the app, and put off. */
  updateFound: false,
});

export const useStartUp = () => useLiveState(state);

async function chooseChatLine() {
  try {
    const { domains, domain } = await getImSelection();
    dispatch(setimDomainList(domains));
    dispatch(setimFasterUrl(domain));
  } catch {
    // The chat room looks for its lines again when it opens.
  }
}

/** The newest start. One that another has replaced changes nothing any more. */
let latest = 0;

/**
 * From the opened app to its home: script update, server line, configuration and member. It runs
 * without waiting for the first screen to be drawn; `Welcome` shows how far it has come.
 */
export async function startUp(): Promise<void> {
  const mine = ++latest;
  const isCurrent = () => mine === latest;
  state.set({ failure: "", tips: "稍等片刻" });
  // An update is rare, so the line is looked for meanwhile.
  const line = initGetCdn();
  line.catch(() => {});
  const update = await checkUpdate().catch(() => false as const);
  if (!isCurrent()) return;
  if (update) {
    dispatch(setCodePushUpdate(true));
    state.set({ updateFound: true });
    showHotReloadPop({
      codepushUpdate: update,
      getAppCode: () => openHome(initGetCdn(), isCurrent),
    });
    return;
  }
  await openHome(line, isCurrent);
  // Nobody chats before the home stands.
  chooseChatLine();
}

async function openHome(line: Promise<string>, isCurrent: () => boolean) {
  state.set({ failure: "", tips: "获取线路" });
  let address: string;
  try {
    address = await line;
    if (!isCurrent()) return;
    setAppDomain(address);
  } catch (failure) {
    // The error view names the address that was refused.
    dispatch(getIp()).catch(() => {});
    if (isCurrent()) state.set({ failure: failureText(failure) });
    return;
  }
  state.set({ tips: "获取配置" });
  try {
    await dispatch(appInit());
    startSucceeded();
    readOpenOrders();
  } catch (failure) {
    avoidLine(address);
    if (isCurrent()) state.set({ failure: failureText(failure) });
  }
}
