/*
 * Draws an offer as a card that leads to its detail screen. The picture is there in any case;
 * offerParts reads from the operator's settings whether title, period and stamp join it. The texts
 * switch is the outer one: without it period and stamp are gone too, whatever their own switches
 * say.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Format, strToDate } from "@/common/logic/dates";
import { same } from "@/common/logic/isOn";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { Offer } from "@/net/catalogue";
import { NavigationUtil } from "@/shell/navigation";
import { useConfig } from "@/store/config/read";
import { ActivityImage } from "./ActivityImage";
import { EndedStamp } from "./EndedStamp";
import { offerParts } from "./offerParts";

/**
 * Keeps the day and drops the hour. Without an end time neither day is written, and the offer is
 * called a lasting one.
 */
const day = (text: string | undefined) => Format(strToDate(text), "yyyy-MM-dd");

export function OfferCard({ offer }: { offer: Offer }) {
  // The stamp goes by activityDateType alone; the card does not compare endTime with the clock.
  const { activityId, title, titleImg, startTime, endTime, activityDateType } = offer;
  // Nothing here changes the card; these go along with the tap to the detail screen.
  const { isMay, showDilog, allowApplyNum, countTimeUnit } = offer;
  const shows = offerParts(useConfig("page_preferential"));
  return (
    <TouchableOpacity
      testID="offer"
      activeOpacity={0.8}
      style={styles.card}
      onPress={() =>
        NavigationUtil.goPage("ActivitiesDetail", {
          ...{ activityId: String(activityId), title },
          ...{ isMay, showDilog, allowApplyNum, countTimeUnit },
        })
      }
    >
      <ActivityImage picture={titleImg} />
      {shows.texts ? (
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          {shows.period ? (
            <Text style={styles.period}>
              {endTime ? `活动时间：${day(startTime)}至${day(endTime)}` : "活动时间：长期活动"}
            </Text>
          ) : null}
          {shows.ended && same(activityDateType, 3) ? <EndedStamp style={styles.stamp} /> : null}
        </View>
      ) : null}
    </TouchableOpacity>
  );
}

/**
 * The stamp is placed from the lower right corner of the texts, the view it stands in, and takes
 * no room from title or period.
 */
const styles = StyleSheet.create({
  card: {
    width: Screen.width(702),
    marginVertical: Screen.width(8),
    alignSelf: "center",
    borderRadius: Screen.width(8),
    backgroundColor: "#fff",
    overflow: "hidden",
  },
  texts: { paddingVertical: Screen.width(20), paddingHorizontal: Screen.width(24) },
  title: { marginBottom: Screen.width(10), color: "#333333", fontSize: Screen.size(32) },
  period: { color: "#666666", fontSize: Screen.size(26) },
  stamp: { position: "absolute", right: Screen.width(35), bottom: Screen.width(35) },
});
