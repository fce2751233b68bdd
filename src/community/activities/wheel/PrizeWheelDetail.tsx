/*
 * Shows one prize wheel over a full-width picture, with the number of draws left, the rules below
 * and a header that fades in. The activity, its rules and its background arrive as route
 * parameters; the prizes are loaded here, and so is a page colour taken from the background
 * picture. The wheel is mounted only once there are prizes, and with it the hook that does the
 * drawing. The scroll offset is shared between the scroll view, which writes it, and the header,
 * which reads it.
 */
import { useState } from "react";
import { ActivityIndicator, Animated, StyleSheet, TouchableOpacity, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { EmptyText } from "@/common/ui/EmptyText";
import { Icon } from "@/common/ui/Icon";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { AutoHeightWebView } from "@/common/webpage/AutoHeightWebView";
import { createdWeb } from "@/common/webpage/pageBuilders";
import { ApiprizeWheelInfo, type WheelPrize } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { imageColour } from "@/platform/imageColour";
import { BackButton } from "@/shell/header/BackButton";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { RetryView } from "@/shell/ui/RetryView";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { DrawResult } from "./DrawResult";
import { useDraw } from "./useDraw";
import { usePulse } from "./useWheelTurn";
import { Wheel } from "./Wheel";
import { sectorsOf } from "./wheelRules";

/**
 * Stands in when no colour can be got from the background picture.
 */
const usualColour = "#027AFF";

/** Drawing prizes of one activity. Another activity starts with everything of its own. */
export function PrizeWheelDetail({ route: { params } }: ScreenProps<"PrizeWheelDetail">) {
  const activityId = params?.activityId;
  // Compared with undefined and not just tested for truth, so an id of 0 still opens its page.
  if (activityId === undefined) {
    return (
      <PageView title="幸运大转盘">
        <EmptyText />
      </PageView>
    );
  }
  // A new key makes React drop the old page with its scroll offset, prizes and draw, where the
  // same component would otherwise keep them. The id is passed again after the spread because only
  // the checked constant is known to be defined.
  return <DrawPage key={activityId} {...params} activityId={activityId} />;
}

interface DrawPageProps {
  activityId: string | number;
  rules?: string;
  backgroundImage?: string;
}

function DrawPage({ activityId, rules, backgroundImage }: DrawPageProps) {
  const { cdn } = useConfig("site_config");
  // A prefix for file names, so the slash at its end is needed here and in everything that
  // receives it.
  const pictures = `${cdn}/app/images/prize_wheel/`;
  const ground = backgroundImage || `${pictures}bg.webp`;
  const colour = usePage({
    question: ground,
    // A failure ends as the usual colour, so a picture that cannot be read does not turn into an
    // error of the page.
    load: (address) => imageColour(address).catch(() => usualColour),
  });
  // An activity without prizes gives an empty list, which is not a failure: neither the wheel nor
  // the retry view appears, and the picture and the rules stay.
  const prizes = usePage({
    load: async () => dataOf(await ApiprizeWheelInfo(activityId))?.prizes ?? [],
  });
  // Made once by the initialiser and kept for the life of the page. Scrolling changes the value
  // inside the object, so no setter is needed and the page does not render again for it.
  const [scrolled] = useState(() => new Animated.Value(0));
  return (
    <PageView showHeader={false} topInset={false} content="normal" appBackgroundColor={colour.data}>
      <Animated.ScrollView
        testID="wheel-page"
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], {
          useNativeDriver: false,
        })}
      >
        <View style={styles.picture}>
          <PlaceholderImage source={ground} resizeMode="contain" style={StyleSheet.absoluteFill} />
          {prizes.pageState === 3 ? (
            <View style={styles.retry}>
              <RetryView textColor="#fff" onPress={prizes.retry} />
            </View>
          ) : null}
          {prizes.data?.length ? (
            <DrawPlace activityId={activityId} prizes={prizes.data} pictures={pictures} />
          ) : null}
        </View>
        <Rules rules={rules} pictures={pictures} />
      </Animated.ScrollView>
      <Header activityId={activityId} scrolled={scrolled} />
    </PageView>
  );
}

interface DrawPlaceProps {
  activityId: string | number;
  prizes: readonly WheelPrize[];
  pictures: string;
}

/** The wheel, and under it how many draws are left: the picture behind says what the number is. */
function DrawPlace({ activityId, prizes, pictures }: DrawPlaceProps) {
  // Being in view governs two things here: it is handed to the pulse, and out of view the result
  // is held back from the pop-up without being closed.
  const { press, rotate, left, drawn, close, isInView } = useDraw(activityId, prizes);
  const scale = usePulse(isInView);
  return (
    <>
      <View style={styles.wheel}>
        <Wheel
          pictures={pictures}
          sectors={sectorsOf(prizes)}
          rotate={rotate}
          scale={scale}
          onDraw={press}
        />
      </View>
      <Text testID="draws-left" style={styles.left}>
        {left ?? "-"}
      </Text>
      <DrawResult pictures={pictures} drawn={isInView ? drawn : undefined} onClose={close} />
    </>
  );
}

/**
 * The second overflow-wrap wins where the web view knows "anywhere"; an older one ignores it and
 * keeps break-word. Either way a long word or address cannot push the text wider than the box.
 */
const ruleStyles = `body { padding: 8px; overflow-wrap: break-word; overflow-wrap: anywhere }
img { max-width: 100%; height: auto }`;

/**
 * The heading comes after the card, so it lies on top of it. It is 84 high and the card starts 42
 * down, so the card's upper edge runs behind its middle; the card's own padding of 60 keeps the
 * text clear of the lower half. Without rules the card stays, at its minimum height.
 */
const Rules = ({ rules, pictures }: { rules: string | undefined; pictures: string }) => (
  <View style={styles.rules}>
    <View style={styles.card}>
      {rules ? (
        <AutoHeightWebView
          source={{ html: createdWeb(rules, ruleStyles), baseUrl: "" }}
          autoHeight
          enableH5Route
          width={Screen.width(580)}
          cover={<ActivityIndicator color="#aaaaaa" />}
        />
      ) : null}
    </View>
    <PlaceholderImage
      source={`${pictures}rules.webp`}
      resizeMode="contain"
      style={styles.heading}
    />
  </View>
);

/** Lies over the picture, and gets a ground once the page has moved. */
function Header({
  activityId,
  scrolled,
}: {
  activityId: string | number;
  scrolled: Animated.Value;
}) {
  // The page is told to leave out its own top inset, so the header has to keep clear of the status
  // bar itself.
  const { top } = useSafeAreaInsets();
  const { headerBgColor } = useTheme();
  // Clear up to an offset of 50, half covered at 125 and full from 200 on. The clamp holds it at 0
  // and 1 outside that range, also when the page is pulled down past its top.
  const opacity = scrolled.interpolate({
    inputRange: [50, 200],
    outputRange: [0, 1],
    extrapolate: "clamp",
  });
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          { opacity, backgroundColor: headerBgColor || "#000000", pointerEvents: "none" },
        ]}
      />
      <BackButton color="#fff" />
      <Text style={styles.title}>幸运大转盘</Text>
      <TouchableOpacity
        testID="wheel-records"
        style={styles.records}
        onPress={() => NavigationUtil.goPage("PrizeWheelRecords", { activityId, back: true })}
      >
        <Icon name="chongtijilu" size={Screen.size(44)} color="#fff" />
      </TouchableOpacity>
    </View>
  );
}

/**
 * The positions over the picture depend on one another. It is 1516 high and the wheel ends 174
 * above its bottom, so the number of draws starts at 1516 - 174 + 42 = 1384, which is 42 below the
 * wheel. The retry view ends at the same 174. Whoever moves the wheel has to move these along.
 */
const styles = StyleSheet.create({
  picture: { width: Screen.width(750), height: Screen.width(1516) },
  wheel: { position: "absolute", left: Screen.width(25), bottom: Screen.width(174) },
  retry: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: Screen.width(174),
    height: Screen.width(700),
  },
  left: {
    position: "absolute",
    left: 0,
    right: 0,
    top: Screen.width(1516 - 174 + 42),
    color: "#fff",
    fontSize: Screen.size(48),
    fontWeight: "bold",
    textAlign: "center",
  },
  rules: { alignItems: "center", paddingTop: Screen.width(42), paddingBottom: Screen.width(80) },
  card: {
    width: Screen.width(660),
    minHeight: Screen.width(200),
    paddingTop: Screen.width(60),
    paddingBottom: Screen.width(30),
    alignItems: "center",
    borderWidth: Screen.width(8),
    borderColor: "#ffcf5c",
    borderRadius: Screen.width(30),
    backgroundColor: "#fff",
  },
  heading: {
    position: "absolute",
    top: 0,
    width: Screen.width(360),
    height: Screen.width(84),
  },
  header: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    zIndex: 10,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
  title: { color: "#fff", fontSize: Screen.size(36) },
  records: {
    width: Screen.width(100),
    height: Screen.height(88),
    alignItems: "center",
    justifyContent: "center",
  },
});
