/*
 * Draws a member activity as a card that opens the detail screen when tapped. Pictures, title and
 * period come from the activity itself, the colours from the theme and the home in use. The word
 * and look of the button come from activityState, which weighs the activity, the login and the
 * present time. Only the button follows the clock, so a change of state need not redraw the
 * pictures.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Format } from "@/common/logic/dates";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { MemberActivity } from "@/net/catalogue";
import { useIsLoggedIn } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { ActivityImage } from "./ActivityImage";
import { useActivityColours } from "./activityColours";
import { type ActivityState, activityState, isForGood } from "./activityState";
import { activityTime } from "./activityTimes";
import { useActivityClock } from "./useActivityClock";

/**
 * Cuts a time down to its day: an end at 2026-03-09 12:00:00 reads 2026-03-09. Used just for
 * activities that isForGood turns down; the others get a fixed wording in place of two dates.
 */
const day = (time: MemberActivity["activityEndTime"]) =>
  Format(new Date(activityTime(time)), "yyyy-MM-dd");

export function ActivityCard({ activity }: { activity: MemberActivity }) {
  // The last two are not shown on the card; they go along to the detail screen. The id becomes a
  // string for the route.
  const { activityId, title, groupImg, allowApplyNum, countTimeUnit } = activity;
  const { cdn } = useConfig("site_config");
  const colours = useActivityColours();
  return (
    <TouchableOpacity
      testID="activity"
      activeOpacity={0.8}
      style={[styles.card, { backgroundColor: colours.tabContainerStyle }]}
      onPress={() =>
        NavigationUtil.goPage("ActivitiesDetail", {
          ...{ title, activityId: String(activityId), isActivitiesHome: true },
          ...{ allowApplyNum, countTimeUnit },
        })
      }
    >
      <ActivityImage picture={activity.titleImgH5 || activity.titleImg} />
      {groupImg ? (
        <PlaceholderImage
          source={`${cdn}/app/images/memberactivity/group_icon/default/${groupImg}_sub.png`}
          style={styles.group}
        />
      ) : null}
      <View style={styles.texts}>
        <View style={styles.row}>
          <Text numberOfLines={2} style={[styles.title, { color: colours.t3 }]}>
            {title}
          </Text>
          <StateButton activity={activity} />
        </View>
        <Text style={[styles.period, { color: colours.t4 }]}>
          {isForGood(activity)
            ? "长期活动"
            : `${day(activity.activityStartTime)} 至 ${day(activity.activityEndTime)}`}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

/** Follows the clock by itself, so that the card stays as it is. */
function StateButton({ activity }: { activity: MemberActivity }) {
  // The same activity can read differently for a guest, who is asked to log in where a member may
  // apply.
  const isLoggedIn = useIsLoggedIn();
  const { buttonColor } = useTheme();
  // Word and look are picked one by one, so that each result is a plain string. Strings with the
  // same text compare equal from one reading of the clock to the next, which an object made anew
  // would not.
  const word = useActivityClock((now) => activityState(activity, isLoggedIn, now).word);
  const look = useActivityClock((now) => activityState(activity, isLoggedIn, now).look);
  // The gradient needs at least two colours, so a flat button names its colour twice. The type
  // asks for a pair for each look, so a look added to ActivityState has to get its colours here
  // before this compiles.
  const colours: Record<ActivityState["look"], [string, string]> = {
    pending: ["#11B682", "#4CE3B2"],
    open: [buttonColor, buttonColor],
    closed: ["#ABABAB", "#ABABAB"],
  };
  // Runs from the top left to the bottom right corner, which can be seen only on the pending look,
  // whose two colours differ.
  return (
    <LinearGradient
      colors={colours[look]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.button}
    >
      <Text testID="activity-state" style={styles.buttonText}>
        {word}
      </Text>
    </LinearGradient>
  );
}

/**
 * Hidden overflow trims the picture and the group icon to the card's round corners. The title
 * takes the room that the button leaves; the button is at least 160 units wide and grows with a
 * longer word.
 */
const styles = StyleSheet.create({
  card: {
    width: Screen.width(702),
    marginVertical: Screen.width(10),
    alignSelf: "center",
    borderRadius: Screen.width(12),
    overflow: "hidden",
  },
  group: {
    position: "absolute",
    left: 0,
    top: 0,
    width: Screen.width(56),
    height: Screen.width(56),
  },
  texts: { padding: Screen.width(24) },
  row: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(20) },
  title: { flex: 1, fontSize: Screen.size(32) },
  period: { marginTop: Screen.width(10), fontSize: Screen.size(26) },
  button: {
    minWidth: Screen.width(160),
    height: Screen.width(56),
    paddingHorizontal: Screen.width(20),
    borderRadius: Screen.width(28),
    alignItems: "center",
    justifyContent: "center",
  },
  buttonText: { color: "#fff", fontSize: Screen.size(26) },
});
