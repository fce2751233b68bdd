/*
 * Chooses how the notices appear and owns the state of the popup. The configured style and content
 * mode give the layout, and the style also picks the measures and colours. Two values drive the
 * rest: the place of the notice in view, and whether the titles show instead. Choosing a title
 * sets both, and turning a page changes the place, which also renews the title in the frame.
 */
import { useState } from "react";
import { Screen } from "@/common/ui/Screen";
import type { Notice } from "@/net/catalogue";
import { useConfig } from "@/store/config/read";
import { groundForWhite, useTheme } from "@/store/config/theme";
import { AccordionNotices } from "./layouts/AccordionNotices";
import { NoticeList } from "./layouts/NoticeList";
import { NoticePages } from "./layouts/NoticePages";
import { SingleNotice } from "./layouts/SingleNotice";
import { NoticeFrame, type NoticeLook } from "./NoticeFrame";
import { noticeLayout } from "./noticeRules";

/**
 * Used for a style without an entry of its own. It has no bar, so the head shows a picture.
 */
const usual: NoticeLook = { width: 700, height: Screen.height(910), close: "corner" };
const gold = "#c8ac77";

/** What differs between the operator's styles beside the layout. */
const looks: Record<string, NoticeLook> = {
  Rosadu: { width: 600, height: Screen.height(650), close: "corner", bar: gold, dot: gold },
  losafa: { width: 700, height: Screen.width(910), close: "outside", bar: "theme" },
};

/** The platform's notices in the operator's style. */
export function NoticePopup({ notices, close }: { notices: readonly Notice[]; close: () => void }) {
  const theme = useTheme();
  const style = useConfig("app_config").template?.noticePop;
  const { layout, titlesFirst } = noticeLayout(
    style,
    useConfig("notice_config").appShowContentMode,
  );
  // The "list" layout starts with titles although its titlesFirst is false. The same value decides
  // whether a notice offers the way back to them.
  const startsWithTitles = titlesFirst || layout === "list";
  const [place, setPlace] = useState(0);
  // Only the first render reads the start value; a later change of configuration doesn't switch
  // the view.
  const [showsTitles, setShowsTitles] = useState(startsWithTitles);

  const look = looks[style ?? ""] ?? usual;
  const shown = notices[place];
  // The chosen layout is mounted anew after this, so the carousel starts at the chosen place. In
  // the "list" layout the last branch follows: one notice without buttons for turning.
  const choose = (chosen: number) => {
    setPlace(chosen);
    setShowsTitles(false);
  };
  const parts = { notices, place, setPlace, look, close };
  return (
    <NoticeFrame
      look={look}
      title={showsTitles ? "" : (shown?.noticeTitle ?? "")}
      isAccordion={layout === "accordion"}
      close={close}
      back={startsWithTitles && !showsTitles ? () => setShowsTitles(true) : undefined}
      background={look.bar === "theme" || !look.bar ? groundForWhite(theme) : look.bar}
    >
      {showsTitles ? (
        <NoticeList notices={notices} choose={choose} withDates={layout === "list"} />
      ) : layout === "accordion" ? (
        <AccordionNotices notices={notices} close={close} />
      ) : layout === "pages" ? (
        <NoticePages {...parts} />
      ) : (
        <SingleNotice {...parts} canTurn={layout === "single"} />
      )}
    </NoticeFrame>
  );
}
