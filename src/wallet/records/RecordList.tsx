import type { ComponentProps } from "react";
import { PagedList } from "@/shell/ui/PagedList";

/** The list of every kind of record. Only rows near the view are drawn, however many there are. */
export function RecordList<Item>(props: ComponentProps<typeof PagedList<Item>>) {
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
