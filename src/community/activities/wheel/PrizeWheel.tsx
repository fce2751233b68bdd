/*
 * Lists the prize wheels as cards and opens the one that is touched. One request brings the list,
 * and its state drives the loading and retry display of the whole page. A card passes on what the
 * list already knows, such as rules and background, as route parameters, so the detail page has
 * only the prizes to ask for.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { AutoHeightImage } from "@/common/ui/AutoHeightImage";
import { ListFooter } from "@/common/ui/ListFooter";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { useActivityColours } from "@/domain/activities/activityColours";
import { ApiprizeWheelList, type PrizeWheel as WheelActivity } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { useIsLoggedIn } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import { HeaderSegments, HeaderTitle } from "../HeaderSegments";

/**
 * Goes without an activityId, unlike the button on the page of a single wheel, which sends its
 * own.
 */
const openRecords = () => NavigationUtil.goPage("PrizeWheelRecords", { back: true });

/** The prize wheels that can be turned. */
export function PrizeWheel() {
  const colours = useActivityColours();
  // Decides whether the header offers the records. Their segment opens another page and does not
  // switch the content here, so the selected one stays 0.
  const isLoggedIn = useIsLoggedIn();
  const wheels = usePage({ load: async () => dataOf(await ApiprizeWheelList()) });
  return (
    <PageView
      appBackgroundColor={colours.appBg}
      headerBgColor={colours.headerBg}
      pageLoadingState={wheels.pageState}
      reloadHandle={wheels.retry}
      center={
        isLoggedIn ? (
          <HeaderSegments
            titles={["抽奖中心", "抽奖记录"]}
            selected={0}
            onSelect={(position) => position === 1 && openRecords()}
          />
        ) : (
          <HeaderTitle title="抽奖中心" />
        )
      }
    >
      <View style={styles.list}>
        {wheels.data?.map((wheel) => (
          <WheelCard key={String(wheel.id)} wheel={wheel} />
        ))}
        <ListFooter statu={2} />
      </View>
    </PageView>
  );
}

function WheelCard({ wheel }: { wheel: WheelActivity }) {
  const { tabContainerStyle, t3 } = useActivityColours();
  // The H5 variant of image and rules wins where there is one; || lets an empty text fall back to
  // the plain field as well. A missing start or end leaves its side of the period blank.
  const { id, name, imageUrlH5, imageUrl, rulesH5, rules, startTime, endTime } = wheel;
  const open = () =>
    NavigationUtil.goPage("PrizeWheelDetail", {
      activityId: id,
      title: name,
      rules: rulesH5 || rules,
      backgroundImage: wheel.backgroundImageH5 || "",
    });
  return (
    <TouchableOpacity testID="wheel" activeOpacity={0.8} style={styles.card} onPress={open}>
      <AutoHeightImage source={{ uri: imageUrlH5 || imageUrl }} width={Screen.width(702)} />
      <View style={[styles.texts, { backgroundColor: tabContainerStyle }]}>
        <Text numberOfLines={2} style={[styles.name, { color: t3 }]}>
          {name}
        </Text>
        <Text numberOfLines={1} style={[styles.period, { color: t3 }]}>
          {`${startTime ?? ""}至${endTime ?? ""}`}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

/**
 * The card needs overflow hidden, or the image would cover its rounded upper corners.
 */
const styles = StyleSheet.create({
  list: { alignItems: "center", paddingTop: Screen.width(12) },
  card: {
    width: Screen.width(702),
    marginVertical: Screen.width(12),
    borderRadius: Screen.width(12),
    overflow: "hidden",
  },
  texts: { padding: Screen.width(24) },
  name: { fontSize: Screen.size(32), fontWeight: "bold" },
  period: { marginTop: Screen.width(10), fontSize: Screen.size(25) },
});
