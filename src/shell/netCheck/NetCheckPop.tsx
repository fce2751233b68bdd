import type { ReactElement } from "react";
import { isOverlayOpen, type OverlayKey, ROVirivir } from "@/common/overlay/stack";
import { baseUrl, setAppDomain } from "@/net/client";
import { avoidLine, diagnoseLines, initGetCdn } from "@/net/lineSelection";
import { dispatch } from "@/store";
import { getIp } from "@/store/app/operations";
import { configValue } from "@/store/config/read";
import { NetErrorNotice } from "./NetErrorNotice";
import { LineCheck, LineSwitch } from "./panels";
import { noticeCounter, readLines } from "./rules";

let open: OverlayKey | undefined;
const mayNotify = noticeCounter();

/** One view at a time: the next takes the place of the one before. */
const show = (view: ReactElement, place: typeof ROVirivir.show = ROVirivir.show): void => {
  closePop();
  open = place(view);
};

const closePop = (): void => {
  if (open !== undefined) ROVirivir.hide(open);
  open = undefined;
};

const refreshIp = () => dispatch(getIp()).catch(() => undefined);

/** Counts the choices of a line, so that a search that ends late doesn't undo a newer one. */
let choice = 0;

const findLine = async (): Promise<void> => {
  const mine = ++choice;
  avoidLine(baseUrl());
  try {
    const address = await initGetCdn();
    if (mine === choice) setAppDomain(address);
  } catch (reason) {
    refreshIp();
    throw reason;
  }
};

/** Tells that the network failed, and offers the ways out. */
export const NetCheckPop = {
  /** A request failed for want of network. */
  showPop(): void {
    const limit = configValue("common_config").netErrorTipsFrequency;
    if (!mayNotify(limit, Date.now())) return;
    if (open !== undefined && isOverlayOpen(open)) return;
    refreshIp();
    show(
      <NetErrorNotice
        close={closePop}
        onSwitch={NetCheckPop.startSwtichNet}
        onCheck={NetCheckPop.startCheckNet}
      />,
      ROVirivir.showNotice,
    );
  },
  closePop,
  /** Looks for another line that works. */
  startSwtichNet(): void {
    const work = findLine();
    show(<LineSwitch work={work} close={closePop} again={NetCheckPop.startSwtichNet} />);
  },
  /** Measures every line, for the member to pick one. */
  startCheckNet(): void {
    const work = diagnoseLines().then(readLines);
    show(
      <LineCheck
        work={work}
        close={closePop}
        again={NetCheckPop.startCheckNet}
        pick={NetCheckPop.setAppDomain}
      />,
    );
  },
  /** The member's own choice of a line. */
  setAppDomain(address: string): void {
    choice += 1;
    setAppDomain(address);
    show(
      <LineSwitch work={Promise.resolve()} close={closePop} again={NetCheckPop.startSwtichNet} />,
    );
  },
};
