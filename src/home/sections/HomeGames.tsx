import type { ComponentProps } from "react";
import { HomeGameTabs } from "@/domain/games/HomeGameTabs";
import { useAppSelector } from "@/store";
import { useHomeState } from "../frame/homeState";

/** The scrolling body of a home: categories of games, with other sections above and below. */
export function HomeGames(props: Omit<ComponentProps<typeof HomeGameTabs>, "loading">) {
  // After a failed start there is nothing to wait for: another try is offered.
  const ended = useHomeState((home) => home.loadStatu >= 2);
  const arrived = useAppSelector(({ Lottery, Dsf }) => Lottery.isListed && Dsf.isListed);
  return <HomeGameTabs {...props} loading={!ended && !arrived} />;
}
