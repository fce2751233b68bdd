import { useRefState } from "@/common/ui/useRefState";
import { setAppDomain } from "@/net/client";
import { getImSelection } from "@/net/imLines";
import { initGetCdn } from "@/net/lineSelection";
import { checkUpdate } from "@/shell/updates/checkUpdate";
import { showHotReloadPop } from "@/shell/updates/HotReloadPop";
import { dispatch } from "@/store";
import { appInit, getIp } from "@/store/app/operations";
import { setCodePushUpdate, setimDomainList, setimFasterUrl } from "@/store/app/state";

interface StartUp {
  /** The stage that is under way. */
  tips: string;
  /** Why the last stage failed; empty while all goes well. */
  failure: string;
  /** An update was found in this start, and put off. */
  updateFound: boolean;
}

const reasonOf = (failure: unknown): string =>
  (failure as { msg?: string } | null)?.msg || String(failure);

async function chooseChatLine() {
  try {
    const { domains, domain } = await getImSelection();
    dispatch(setimDomainList(domains));
    dispatch(setimFasterUrl(domain));
  } catch {
    // The chat room looks for its lines again when it opens.
  }
}

/** What nearly every start asks first; an update is rare, so the line is looked for meanwhile. */
function askNetwork() {
  const update = checkUpdate().catch(() => false as const);
  const line = initGetCdn();
  line.catch(() => {});
  return { update, line };
}

let asked: ReturnType<typeof askNetwork> | undefined;

/** Sends the first questions before the first screen is drawn. */
export const startEarly = () => {
  asked = askNetwork();
};

/** From the opened app to its home: script update, server line, configuration and member. */
export function useStartUp() {
  const [state, setState, latest] = useRefState<StartUp>({
    tips: "",
    failure: "",
    updateFound: false,
  });
  const [, setRun, run] = useRefState(0);
  const show = (part: Partial<StartUp>) => setState({ ...latest.current, ...part });

  /** A start that a newer one has replaced changes nothing any more. */
  const begin = () => {
    const mine = run.current + 1;
    setRun(mine);
    return () => run.current === mine;
  };

  const openHome = async (isCurrent: () => boolean, line: Promise<string>) => {
    show({ failure: "", tips: "获取线路" });
    try {
      const address = await line;
      if (!isCurrent()) return;
      setAppDomain(address);
    } catch (failure) {
      dispatch(getIp()).catch(() => {});
      if (isCurrent()) show({ failure: reasonOf(failure) });
      return;
    }
    show({ tips: "获取配置" });
    try {
      await dispatch(appInit());
    } catch (failure) {
      if (isCurrent()) show({ failure: reasonOf(failure) });
    }
  };

  const start = async () => {
    const isCurrent = begin();
    show({ failure: "", tips: "稍等片刻" });
    const { line, update: answer } = asked ?? askNetwork();
    asked = undefined;
    const update = await answer;
    if (!isCurrent()) return;
    if (update) {
      dispatch(setCodePushUpdate(true));
      show({ updateFound: true });
      showHotReloadPop({
        codepushUpdate: update,
        getAppCode: () => openHome(isCurrent, initGetCdn()),
      });
      return;
    }
    openHome(isCurrent, line);
    chooseChatLine();
  };

  return { ...state, start };
}
