/*
 * Stacks the parts of the forum on a home: the lotteries with their draw, the material, the
 * headlines, the hall, the member cards and the footer. The chosen lottery comes from the shared
 * forum state, which the parts read for themselves, so it is not handed down here. The look picks
 * the frame and colours, and the operator's limits decide whether the two lists are there.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { ForumDraw } from "./ForumDraw";
import { ForumFooter } from "./ForumFooter";
import { edgedLotteries, ForumLotteries } from "./ForumLotteries";
import { useForumLottery } from "./forumState";
import { Hall } from "./Hall";
import { Headlines } from "./Headlines";
import { Material } from "./Material";
import { MemberCards } from "./MemberCards";

export interface ForumBlockLook {
  /** Cards on white in the colours of the lottery, with a way back to the top. */
  isCards?: boolean;
  /** Of the ways to the whole lists. */
  moreText: string;
  /**
   * Left out, it counts as false and the cards are not mounted.
   */
  hasMemberCards?: boolean;
}

/** The forum on a home: all about one lottery at a time. */
export function ForumBlock({ look }: { look: ForumBlockLook }) {
  const { isCards = false, moreText, hasMemberCards = false } = look;
  // These limits are also the page sizes of Headlines and Hall. At 0 a section is not mounted, so
  // its list is not asked for either.
  const { homeTopListLimit, homeListLimit } = useConfig("forum_config");
  const { lottery } = useForumLottery();
  const { themeColor } = useTheme();
  // With || an empty colour also falls back to that of the site.
  const lotteryColour = lottery.lotteryThemeColor || themeColor;
  // Headlines and Hall take the lottery's colour on cards alone, while Material takes it on both
  // looks.
  const colour = isCards ? lotteryColour : themeColor;
  const part = isCards ? styles.card : styles.part;
  return (
    <View testID="forum-block" style={styles.block}>
      <View style={isCards && styles.card}>
        <ForumLotteries look={edgedLotteries} />
        <ForumDraw />
      </View>
      <View style={part}>
        <Material colour={lotteryColour} />
      </View>
      {homeTopListLimit > 0 ? (
        <View style={part}>
          <Headlines colour={colour} moreText={moreText} isCards={isCards} />
        </View>
      ) : null}
      {homeListLimit > 0 ? (
        <View style={part}>
          <Hall colour={colour} moreText={moreText} />
        </View>
      ) : null}
      {hasMemberCards ? <MemberCards /> : null}
      <ForumFooter />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { backgroundColor: "#f3f4f6" },
  part: { marginTop: Screen.width(16) },
  card: {
    marginTop: Screen.width(20),
    marginHorizontal: Screen.width(24),
    borderRadius: Screen.width(12),
    overflow: "hidden",
  },
});
