import type { ComponentProps } from "react";
import { useAppReturn } from "@/common/ui/useReturn";
import { PagedList } from "@/shell/ui/PagedList";

/**
 * The list of every kind of record. Only rows near the view are drawn, however many there are. Who
 * comes back to the app finds them as they are now, in the same place.
 */
export function RecordList<Item>({
  onAppReturn,
  ...props
}: ComponentProps<typeof PagedList<Item>> & {
  /** In place of that, where more than the list has to be brought up to date. */
  onAppReturn?: () => void;
}) {
  useAppReturn(onAppReturn ?? props.list.refreshQuietly);
  return (
    <PagedList
      testID="records"
      pulls={false}
      empty="没有更多的数据了"
      windowSize={5}
      initialNumToRender={12}
      onEndReachedThreshold={0.1}
      {...props}
    />
  );
}
