/*
 * Lists the operator's notices, ten to a page, and opens the one that is tapped. The whole text
 * travels along as a route parameter, so the notice page needs no request.
 */
import { isOff } from "@/common/logic/isOn";
import { dataOf } from "@/common/logic/reply";
import { usePagedList } from "@/common/ui/usePagedList";
import { ApigetNoticeList, type Notice } from "@/net/catalogue";
import { NavigationUtil } from "@/shell/navigation";
import { PagedList } from "@/shell/ui/PagedList";
import { NoticeListItem } from "./NoticeListItem";

const load = async (page: number) => dataOf(await ApigetNoticeList({ limit: 10, page }));

const openNotice = (notice: Notice) => {
  const { noticeTitle, creationTime, isEnableFuTextMobile: forPhones } = notice;
  // The phone text is taken only when the flag is present and not off; a missing flag falls back
  // to the general text.
  const hasOwnText = forPhones != null && !isOff(forPhones);
  const noticeFuText = hasOwnText ? notice.noticeFuTextMobile : notice.noticeFuText;
  NavigationUtil.goPage("Notice", { noticeTitle, creationTime, noticeFuText });
};

/** What the operator tells everybody. */
export function NoticeList() {
  // A notice without an id gets a fresh object as its key, which equals no other, so two such
  // notices can't be mistaken for one.
  const notices = usePagedList({ load, keyOf: ({ id }) => id ?? {} });
  return (
    <PagedList
      list={notices}
      keyExtractor={(_notice, place) => String(place)}
      renderItem={({ item }) => (
        <NoticeListItem
          kind="notice"
          title={item.noticeTitle}
          desc={item.noticeText}
          onClick={() => openNotice(item)}
        />
      )}
    />
  );
}
