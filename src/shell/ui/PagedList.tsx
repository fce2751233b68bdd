import { type ReactElement, useState } from "react";
import {
  FlatList,
  type FlatListProps,
  RefreshControl,
  type StyleProp,
  type ViewStyle,
} from "react-native";
import { EmptyText } from "@/common/ui/EmptyText";
import { ListFooter } from "@/common/ui/ListFooter";
import { LoadingView } from "@/common/ui/LoadingView";
import type { PagedRecords } from "@/common/ui/usePagedList";
import { RetryView } from "@/shell/ui/RetryView";
import { useTheme } from "@/store/config/theme";

type PagedListProps<Item> = Omit<
  FlatListProps<Item>,
  "data" | "onEndReached" | "onRefresh" | "refreshing" | "ListEmptyComponent"
> & {
  /** What `usePagedList` gave. */
  list: PagedRecords<Item>;
  /** Stands in place of an empty list: a text of its own, or a whole view. */
  empty?: string | ReactElement;
  /** Texts of the footer while there is more, while it loads, at the end, and after a failure. */
  footerTexts?: { more?: string; loading?: string; end?: string; failed?: string };
  footerStyle?: StyleProp<ViewStyle>;
  /** False: pulling the list down does nothing. */
  pulls?: boolean;
  /** The header stands while the first page loads, and the footer tells how that goes. */
  headerStays?: boolean;
};

/**
 * A list that comes in pages, with all that belongs to it: the first load, its retry, the empty
 * view, the footer and pulling down to load anew.
 */
export function PagedList<Item>({
  list,
  empty,
  footerTexts = {},
  footerStyle,
  pulls = true,
  headerStays = false,
  ...props
}: PagedListProps<Item>) {
  const { themeColor } = useTheme();
  const [pulled, setPulled] = useState(false);
  const pull = async () => {
    setPulled(true);
    await list.reload();
    setPulled(false);
  };

  if (!headerStays && list.pageState === 1) return <LoadingView />;
  if (!headerStays && list.pageState === 3) return <RetryView onPress={list.retry} />;
  // A record may come without what names it, and no two may share a key.
  const keyOf = (item: Item, place: number) => {
    const key = props.keyExtractor?.(item, place);
    return key && key !== "undefined" ? key : String(place);
  };
  const isEmpty = list.items.length === 0 && list.footer === 2;
  return (
    <FlatList
      onEndReachedThreshold={0.3}
      // A search field may stand above: the first tap on a row would only close the keyboard.
      keyboardShouldPersistTaps="handled"
      {...props}
      keyExtractor={props.keyExtractor && keyOf}
      data={list.items}
      onEndReached={list.loadMore}
      refreshControl={
        pulls ? (
          <RefreshControl refreshing={pulled} onRefresh={pull} colors={[themeColor]} />
        ) : undefined
      }
      ListEmptyComponent={
        !isEmpty ? null : typeof empty !== "object" ? <EmptyText>{empty}</EmptyText> : empty
      }
      ListFooterComponent={
        isEmpty ? null : (
          <ListFooter
            statu={list.footer}
            loading0Text={footerTexts.more}
            loading1Text={footerTexts.loading}
            loading2Text={footerTexts.end}
            loading3Text={footerTexts.failed}
            onMore={list.loadMore}
            onReload={list.retry}
            style={footerStyle}
          />
        )
      }
    />
  );
}
