/*
 * Lays the plays out as cards, where a press chooses one and closes the list. Each card asks for
 * its own odds, so one that fails offers its retry while the others stay as they are. A card
 * stands either for a single play or for a whole group, and card.play tells which: it decides when
 * the card counts as current, which request is sent and by what factor the odds are shown.
 */
import { ActivityIndicator, Pressable, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { usePage } from "@/common/ui/usePage";
import { Die } from "@/domain/draws/Die";
import type { Lottery } from "@/lottery/bet/core/useBetCore";
import {
  ApigetMemRewardSeekBarVo,
  getMemRewardSeekBarVoListMap,
  type MemRewardSeekBarVo,
} from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { lotteryOddsCut } from "@/store/money";
import type { SkinLook } from "../look";
import { shownFactor } from "../picker/odds";
import { cardOdds, cardPicture, cardsOf, type PlayCard } from "./cards";
import type { PlayChoice } from "./useDesk";

interface PlayCardsProps {
  lottery: Lottery;
  plays: PlayChoice;
  look: SkinLook;
  close: () => void;
}

/** The plays of K3 on cards, with their odds. */
export function PlayCards({ lottery, plays, look, close }: PlayCardsProps) {
  // Followed live, so the frame moves to another card when the picker's play changes, even if the
  // props stay the same.
  const currentPlay = useLiveState(plays.desk.picker, (state) => state.playwayCurr?.playwayCode);
  return (
    <View style={styles.cards}>
      {cardsOf(plays.groups).map((card) => {
        // A group's card is current whenever its group is; a play's card needs its own code to
        // match as well. Groups are compared by identity, so card.group has to be the very object
        // held in plays.group.
        const isShown = plays.group === card.group && (!card.play || card.code === currentPlay);
        return (
          <Pressable
            key={card.code}
            testID={card.play ? `play-${card.code}` : `group-${card.code}`}
            style={[styles.card, { borderColor: isShown ? look.accent : look.frame }]}
            onPress={() => {
              // A press on the current card only closes the list, without choosing the same play
              // again. For a group's card the second argument is undefined.
              if (!isShown) plays.choose(card.group, card.play);
              close();
            }}
          >
            <Text numberOfLines={2} style={styles.name}>
              {card.name}
            </Text>
            <CardOdds lottery={lottery} card={card} look={look} />
            <View style={styles.dice}>
              {cardPicture(card.code).map((sign, place) =>
                sign === "+" ? (
                  // biome-ignore lint/suspicious/noArrayIndexKey: two dice may show the same
                  <Text key={place} style={styles.name}>
                    +
                  </Text>
                ) : (
                  // biome-ignore lint/suspicious/noArrayIndexKey: two dice may show the same
                  <Die key={place} value={sign} size={40} />
                ),
              )}
            </View>
          </Pressable>
        );
      })}
    </View>
  );
}

function CardOdds({
  lottery,
  card,
  look,
}: Pick<PlayCardsProps, "lottery" | "look"> & { card: PlayCard }) {
  const { lotteryCode, lotteryTypeCode } = lottery;
  // The request lives in a component of its own because hooks may not be called in the loop over
  // the cards, and so that each card has its own state and retry.
  const { data, pageState, retry } = usePage({
    question: `${lotteryCode}/${card.code}`,
    load: () => askCardOdds(lottery, card),
  });
  // A pageState of 1 is waiting and 3 is failure. Any other goes on to the odds, where missing
  // data counts as an empty list.
  if (pageState === 1) return <ActivityIndicator size="small" color={look.quiet} />;
  if (pageState === 3) {
    return (
      <Text testID="card-retry" style={[styles.odds, { color: look.accent }]} onPress={retry}>
        点击重试
      </Text>
    );
  }
  // A play's odds get the same factor as the options in the picker, so a card and its options
  // agree. The records of a group's card go in with a factor of 1.
  const factor = card.play ? shownFactor(lotteryTypeCode) : 1;
  return (
    <Text testID="card-odds" numberOfLines={2} style={[styles.odds, { color: look.quiet }]}>
      {cardOdds(data ?? [], factor, lotteryOddsCut)}
    </Text>
  );
}

/** The odds of a card's bets. */
async function askCardOdds(
  { lotteryTypeCode, lotteryCode }: Lottery,
  { code, group, play }: PlayCard,
): Promise<MemRewardSeekBarVo[]> {
  const lottery = { lotteryTypeCode, lotteryCode };
  // A single play is asked for by its code, and a reply without data gives an empty list, which is
  // not a failure.
  if (play) {
    return dataOf(await ApigetMemRewardSeekBarVo({ ...lottery, playwayCode: code })) ?? [];
  }
  // A group is asked for in one request with the codes of all its direct children. A child without
  // a code adds empty text, and a group without children sends an empty list.
  const playwayCodeList = (group.subNodes ?? []).map(({ playwayCode = "" }) => playwayCode);
  const answer = dataOf(await getMemRewardSeekBarVoListMap({ ...lottery, playwayCodeList }));
  // The lists of all plays become one, and the codes they were filed under are dropped: two
  // records under one code and null under another give a list of two.
  return Object.values(answer ?? {}).flatMap((records) => records ?? []);
}

const styles = StyleSheet.create({
  cards: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: Screen.width(16),
    padding: Screen.width(16),
  },
  card: {
    width: Screen.width(248),
    minHeight: Screen.width(180),
    gap: Screen.width(10),
    padding: Screen.width(12),
    borderWidth: 1,
    borderRadius: Screen.width(14),
    alignItems: "center",
    justifyContent: "center",
  },
  name: { color: "#fff", fontSize: Screen.size(28), textAlign: "center" },
  odds: { fontSize: Screen.size(24), textAlign: "center" },
  dice: { flexDirection: "row", alignItems: "center", gap: Screen.width(6) },
});
