import { list, loose, number, record, text } from "@/common/logic/shape";

/** When notices open by themselves. The switches count as numbers only. */
const trigger = (standard: { isEnable: number; trigger: number }) =>
  record({
    /** 0: never. */
    isEnable: loose.or(standard.isEnable),
    /** 1: each time, however lately they were shown. */
    trigger: loose.or(standard.trigger),
    /** 1: the next ones wait for the interval from then on. */
    updateInterval: loose.or(1),
    /** Names of the pages they may open on, or "all". */
    includedPagesApp: list(text),
  });

export const notices = record({
  /** Milliseconds between two popups. */
  interval: number.or(86_400_000),
  /** 0 hides when a notice was written. */
  showNoticePopupCreatTime: loose,
  /** "list": the popup opens on the titles. */
  appShowContentMode: text,
  /** Path of the picture at the top of the popup. */
  popupTopbarBackgroundApp: text,
  onInit: trigger({ isEnable: 1, trigger: 0 }),
  onLogin: trigger({ isEnable: 0, trigger: 1 }),
});
