/*
 * Lays out the red bag activity as a scrolling page: a picture on top, a countdown, a carousel of
 * bags to press, and the rules. The state comes in through redBag and is not kept here. A press
 * runs grab and stores its result in won, which opens the Won pop-up; closing that sets won back
 * to undefined, ready for the next grab. The look supplies the picture, the ground colour, the
 * kind of rules and the unit.
 */
import { ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { PopView } from "@/common/overlay/PopView";
import { withMask } from "@/common/overlay/RT";
import { Carousel } from "@/common/ui/Carousel";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useOnce } from "@/common/ui/useOnce";
import { openKefuUrl } from "@/shell/kefu/openKefu";
import { PageView } from "@/shell/PageView";
import { useTranslateText } from "@/store/config/read";
import { GrabsLeft } from "./GrabsLeft";
import type { RedBagLook } from "./looks";
import { CarouselFrame, CornerCoins, RedBagTile, WonPicture } from "./pictures";
import { RedBagRules } from "./RedBagRules";
import { RedBagStatus, useIsPlanned } from "./RedBagStatus";
import { TopPicture, useGround } from "./TopPicture";
import type { RedBag } from "./useRedBag";

/**
 * Two entries give the carousel something to turn. renderItem ignores the value and every slide
 * has the same press, so it makes no difference which bag is touched.
 */
const bags = [1, 2];
/**
 * The keys are the stages that RedBagStatus looks up, and the time left is appended directly, so
 * each label ends with its own colon.
 */
const labels = { before: "距离活动开始：", running: "距离活动结束：" };

/** Red bags turn by, and a touch opens one. */
export function CarouselRedBag({ look, redBag }: { look: RedBagLook; redBag: RedBag }) {
  const { info, activity, count, grab, won, setWon } = redBag;
  const ground = useGround(look);
  // False as long as the clock reads 0, even with an activity at hand. The caption is then an
  // empty string, and its minimum height keeps the frame below from moving.
  const isPlanned = useIsPlanned(activity);
  // grab is handed over uncalled, so that withMask can start it. A grab that yields undefined
  // leaves the pop-up shut, since Won opens for a defined amount only.
  const press = useOnce(async () => setWon(await withMask("翻红包···", grab)));
  // Loading and failure are left to PageView through pageLoadingState and reloadHandle.
  // CarouselFrame is placed absolutely and comes first, so it lies behind the carousel. The rules'
  // card depends on there being rules, or the coins would decorate an empty box.
  return (
    <PageView
      title="红包活动"
      content="normal"
      appBackgroundColor={ground}
      bottomColor={ground}
      pageLoadingState={info.pageState}
      reloadHandle={info.retry}
    >
      <ScrollView testID="red-bag-page" overScrollMode="never">
        <TopPicture picture={look.picture} />
        <View style={styles.content}>
          <View style={styles.pill}>
            <RedBagStatus
              activity={activity}
              labels={labels}
              over="暂无红包活动! "
              style={styles.status}
            />
          </View>
          <Text style={styles.caption}>{isPlanned ? "红包活动" : ""}</Text>
          <View style={styles.frame}>
            <CarouselFrame style={styles.ground} />
            <Carousel
              items={bags}
              width={Screen.width(680)}
              height={Screen.width(240)}
              interval={2000}
              renderMarks={noMarks}
              renderItem={() => (
                <View style={styles.slide}>
                  <TouchableOpacity testID="grab" onPress={press}>
                    <RedBagTile size={200} />
                  </TouchableOpacity>
                </View>
              )}
            />
            <GrabsLeft count={count} />
          </View>
          {activity?.rules ? (
            <View style={styles.rules}>
              <CornerCoins size={90} style={styles.upperCoins} />
              <RedBagRules rules={activity.rules} kind={look.rules} />
              <CornerCoins size={130} style={styles.lowerCoins} />
            </View>
          ) : null}
          <Text style={styles.service}>
            {" 本活动如有疑问请联系： "}
            <Text testID="red-bag-service" style={styles.serviceLink} onPress={() => openKefuUrl()}>
              在线客服
            </Text>
          </Text>
        </View>
      </ScrollView>
      <Won amount={won} unit={look.unit} onClose={() => setWon(undefined)} />
    </PageView>
  );
}

/**
 * Stands in for the carousel's marks with an empty view. Defined outside the component, it stays
 * the same function from one render to the next.
 */
const noMarks = () => <View />;

/**
 * An undefined amount means closed; an empty string or "0" would still open the pop-up. A given
 * unit goes before the configured one.
 */
interface WonProps {
  amount: string | undefined;
  unit: string | undefined;
  onClose: () => void;
}

function Won({ amount, unit, onClose }: WonProps) {
  const { amountUnit } = useTranslateText();
  // The back key, the cross and onGone all end in onClose. It may run twice for one closing, which
  // does no harm because it merely sets won to undefined again.
  return (
    <PopView
      visible={amount !== undefined}
      overlayOpacity={0.5}
      onBackKey={onClose}
      onGone={onClose}
    >
      <View testID="red-bag-won" style={styles.won}>
        <WonPicture />
        <View style={styles.wonTexts}>
          <Text style={styles.wonText}>恭喜您</Text>
          <Text style={styles.wonText}>
            获得<Text style={styles.amount}>{amount}</Text>
            {unit ?? amountUnit.name}红包
          </Text>
        </View>
        <TouchableOpacity testID="close-red-bag-won" hitSlop={10} onPress={onClose}>
          <Icon name="U+E641" size={Screen.width(50)} color="#fff" />
        </TouchableOpacity>
      </View>
    </PopView>
  );
}

/**
 * The negative margin of content pulls the texts up over the top picture, so it has to be adjusted
 * together with that picture's height. The frame is 320 high and the carousel 240, which leaves 80
 * for the grabs left.
 */
const styles = StyleSheet.create({
  content: {
    alignItems: "center",
    marginTop: -Screen.width(610),
    paddingBottom: Screen.width(40),
  },
  pill: {
    minHeight: Screen.width(64),
    justifyContent: "center",
    paddingHorizontal: Screen.width(36),
    borderRadius: Screen.width(32),
    backgroundColor: "#fff",
  },
  status: { color: "#d92d27", fontSize: Screen.size(28) },
  caption: {
    minHeight: Screen.width(50),
    marginVertical: Screen.width(18),
    color: "#fff",
    fontSize: Screen.size(36),
    fontWeight: "bold",
  },
  frame: { width: Screen.width(702), height: Screen.width(320), alignItems: "center" },
  ground: { position: "absolute" },
  slide: {
    width: Screen.width(680),
    height: Screen.width(240),
    alignItems: "center",
    justifyContent: "center",
  },
  rules: {
    width: Screen.width(702),
    minHeight: Screen.width(240),
    marginTop: Screen.width(40),
    padding: Screen.width(30),
    borderRadius: Screen.width(24),
    backgroundColor: "#fff",
  },
  upperCoins: { position: "absolute", top: -Screen.width(40), left: -Screen.width(6) },
  lowerCoins: { position: "absolute", bottom: -Screen.width(30), right: -Screen.width(10) },
  service: { marginTop: Screen.width(50), color: "#fff", fontSize: Screen.size(28) },
  serviceLink: { color: "#ffe14d", textDecorationLine: "underline" },
  won: { alignItems: "center" },
  wonTexts: { position: "absolute", top: Screen.width(400), alignItems: "center" },
  wonText: { color: "#fff", fontSize: Screen.size(36), lineHeight: Screen.size(60) },
  amount: { color: "#ffe14d", fontSize: Screen.size(40), fontWeight: "bold" },
});
