/*
 * Lists the accounts below an agent page by page, with a search form that can be opened above the
 * list. What the member types goes into a draft; only confirming copies it into the search that
 * the paged list loads by. Rows can hand back a changed account, which is swapped into the loaded
 * items without a new request.
 */
import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { same } from "@/common/logic/isOn";
import { RT } from "@/common/overlay/RT";
import { Screen } from "@/common/ui/Screen";
import { usePagedList } from "@/common/ui/usePagedList";
import { useAppReturn } from "@/common/ui/useReturn";
import { useListMoment } from "@/domain/days/useListMoment";
import { APIqueryPageLower, type LowerMember } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { HeaderTextButton } from "@/shell/header/HeaderTextButton";
import { PageView } from "@/shell/PageView";
import { PagedList } from "@/shell/ui/PagedList";
import { dispatch } from "@/store";
import { getServerTime } from "@/store/app/operations";
import { getProxyRp } from "@/store/user/operations";
import { everyDirectAccount, filterProblem, filterQuery } from "./filter";
import { SubAccountCard } from "./SubAccountCard";
import { SubAccountSearch } from "./SubAccountSearch";

/** The accounts below an agent, and what he may do with them. */
export function UserManage() {
  // Only shows or hides the form. The draft is kept out here, so typed values are still there when
  // the form opens again.
  const [isSearching, setSearching] = useState(false);
  const [draft, setDraft] = useState(everyDirectAccount);
  // What is filled in counts once it is confirmed. Each confirmation loads anew.
  const [search, setSearch] = useState({ filter: draft, turn: 0 });
  // Gives for a page the moment that filterQuery takes as its now, where a last login day still
  // running is cut off.
  const momentOf = useListMoment();
  const accounts = usePagedList({
    filter: search,
    load: async (page, { filter }) =>
      dataOf(await APIqueryPageLower({ ...filterQuery(filter, momentOf(page)), page })),
    // The same id identifies a row in the list below and in replace.
    keyOf: ({ memberId }) => memberId,
  });
  useAppReturn(accounts.refreshQuietly);
  // Runs on mount. The list does not wait for either request, and a failure of one is dropped
  // without a message.
  useEffect(() => {
    // For the screens that show the agent's own strategy.
    dispatch(getProxyRp()).catch(() => undefined);
    // For the days of the search.
    dispatch(getServerTime()).catch(() => undefined);
  }, []);
  // Missing until a page has arrived, and the title then goes without a number. A total of 0 is
  // still shown, since the check there matches just null and undefined.
  const total = accounts.lastPage?.totalCount;

  const confirm = () => {
    // A refused draft leaves the form open and the present list untouched.
    const problem = filterProblem(draft);
    if (problem) return RT.toast(problem);
    setSearch({ filter: draft, turn: search.turn + 1 });
    setSearching(false);
  };
  // Other rows keep their object, and the total in the title stays as loaded.
  const replace = (changed: LowerMember) =>
    accounts.changeItems((one) => (same(one.memberId, changed.memberId) ? changed : one));

  return (
    <PageView
      title={total == null ? "用户管理" : `用户管理(总人数${total}人)`}
      content="normal"
      right={
        <HeaderTextButton
          testID="show-search"
          title="筛选"
          onPress={() => setSearching(!isSearching)}
        />
      }
    >
      {isSearching ? (
        <SubAccountSearch
          filter={draft}
          onChange={setDraft}
          onCancel={() => setSearching(false)}
          onConfirm={confirm}
        />
      ) : null}
      <PagedList
        testID="sub-accounts"
        list={accounts}
        empty="没有更多的数据了"
        keyExtractor={({ memberId }) => String(memberId)}
        renderItem={({ item }) => <SubAccountCard account={item} onChanged={replace} />}
        contentContainerStyle={styles.list}
      />
    </PageView>
  );
}

const styles = StyleSheet.create({
  list: { padding: Screen.width(20), rowGap: Screen.width(20) },
});
