/*
 * Shows a member's bets on outside platforms for one kind of game, which the route's type code
 * picks. A visit dispatches the load of the platform list, and the panel offers those of its
 * platforms that belong to the kind. What the panel hands to ask becomes the filter of the paged
 * list, which stays disabled until there is one. Pressing a sports row puts that bet into state,
 * and this opens the popup over the list.
 */
import { useState } from "react";
import { EmptyText } from "@/common/ui/EmptyText";
import { usePagedList } from "@/common/ui/usePagedList";
import { useReturn } from "@/common/ui/useReturn";
import { useVisit } from "@/domain/days/useVisit";
import { useFreshMember } from "@/domain/money/useFreshMember";
import type { GameBet } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { dispatch, useAppSelector } from "@/store";
import { getPlatformList } from "@/store/dsf/operations";
import { RecordFilterPanel } from "../filter/RecordFilterPanel";
import { useFilterQuery } from "../filter/useFilterQuery";
import { RecordList } from "../RecordList";
import { GameBetRow } from "./GameBetRow";
import { type GameKind, gameKind, platformsOf } from "./gameKinds";
import { SportsBet } from "./SportsBet";

/** The bets on outside game platforms, of one kind of game. */
export function ExpenditureRecord({ route }: ScreenProps<"ExpenditureRecord">) {
  const { typeCode = "", pageTitle = "" } = route.params ?? {};
  // A code that gameKinds doesn't hold, or none at all, gives undefined here, and the screen then
  // shows the empty text without asking for anything.
  const kind = gameKind(typeCode);
  const title = `${pageTitle}投注记录`;
  // The key remounts the list when the code changes, so a filter or an opened bet of one kind is
  // not carried over to another.
  if (kind) return <GameBets key={typeCode} title={title} typeCode={typeCode} kind={kind} />;
  return (
    <PageView title={title}>
      <EmptyText />
    </PageView>
  );
}

interface GameBetsProps {
  title: string;
  typeCode: string;
  kind: GameKind;
}

function GameBets({ title, typeCode, kind }: GameBetsProps) {
  const platforms = useAppSelector((state) => state.Dsf.platformList);
  const visit = useVisit(() => dispatch(getPlatformList()));
  // A new day may have begun. The panel asks for the bets.
  useReturn(visit.reload);
  const { asked, ask, askAgain, endOf } = useFilterQuery();
  // The bet as it was when pressed. The popup prefers the entry with the same orderId in the
  // loaded list and falls back to this copy when a reload has dropped it.
  const [opened, setOpened] = useState<GameBet>();
  useFreshMember();
  const bets = usePagedList({
    filter: asked,
    enabled: asked !== undefined,
    load: async (page, filter) => {
      if (!filter) return undefined;
      // The panel's query isn't sent as it stands: chosen goes out as platformCode, status is left
      // out, and maOn is sent only while isQueryLower is "1". The endDate below comes after the
      // spread, so it replaces the one in the query.
      const { chosen, maOn, status: _none, ...query } = filter.query;
      return dataOf(
        await kind.load({
          ...query,
          endDate: endOf(filter.query, page),
          platformCode: chosen,
          maOn: query.isQueryLower === "1" ? maOn : undefined,
          page,
          limit: 20,
        }),
      );
    },
    end: "totalCount",
    keyOf: ({ orderId }) => orderId,
  });

  return (
    <PageView
      title={title}
      content="normal"
      pageLoadingState={visit.pageState}
      reloadHandle={visit.retry}
    >
      {visit.data ? (
        <RecordFilterPanel
          entries={platformsOf(kind, platforms)}
          visit={visit.data}
          onFilter={ask}
          onVisit={(query) => askAgain(query, bets)}
        />
      ) : null}
      <RecordList
        list={bets}
        keyExtractor={({ orderId }) => String(orderId)}
        renderItem={({ item }) => (
          <GameBetRow
            bet={item}
            typeCode={typeCode}
            onPress={typeCode === "sports" ? () => setOpened(item) : undefined}
          />
        )}
      />
      <SportsBet
        // It may have been settled since.
        bet={opened && (bets.items.find(({ orderId }) => orderId === opened.orderId) ?? opened)}
        onClose={() => setOpened(undefined)}
      />
    </PageView>
  );
}
