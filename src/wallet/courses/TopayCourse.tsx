/*
 * Draws the introduction to a wallet inside TopayFrame: a banner with download buttons, two
 * features, a service section and a closing block of downloads. Pictures come from two bases, both
 * given by useHelpPictures, and the download addresses are read once at load. IosDownloads and
 * AndroidDownloads are shared by the banner and the closing block, so a change to either shows in
 * both places.
 */
import { StyleSheet, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { downloads } from "../outsideSites";
import { Download } from "./Download";
import { Backdrop, Picture } from "./Picture";
import { TopayFrame, topayDark } from "./TopayFrame";
import { useHelpPictures } from "./useHelpPictures";

/**
 * These pictures are the ones taken from the general base, under /mobile/testclient/img/; the
 * others on the page use the base for "topay".
 */
const features = [
  {
    picture: "tip2m.c2276cc7.png",
    title: "强大又好用的钱包操作无门槛",
    text: "持有、使用和管理数字货币所需的工具都在这里。界面清楚，步骤简单，不看教程也能上手，第一次使用数字货币的用户同样可以轻松完成收付。",
  },
  {
    picture: "tip3m.f65ea7e4.png",
    title: "钱包、交易、充值、提现一站搞定",
    text: "转账、支付、收款、打币、充值和提现都在同一个应用里完成，不必在多个平台之间来回切换。",
  },
];
const points = ["多重风控机制", "24*7客服为您在线解决问题"];

/**
 * Read at module level because the two button components below need them as well as the page.
 */
const { ios, otherIos, android } = downloads.topay;

/** The TOPay wallet: what it does, and where to get it. */
export function TopayCourse() {
  const help = useHelpPictures();
  // The same base that TopayFrame uses for its logo. It goes into at, while help above serves the
  // feature icons.
  const site = useHelpPictures("topay");
  const at = (name: string) => `${site}/static/img/${name}`;
  // The page is set to white because its texts are dark, while the frame's default is topayDark.
  // In the conditions, a chain of || gives the first address that is not empty, or the last one if
  // all before it are: with "", "" and "x" it gives "x", so the block shows. It disappears only
  // when all three are empty, and within it each title depends on its own system's addresses.
  return (
    <TopayFrame pageColor="#fff">
      <Backdrop uri={at("bannerm.126a5684.png")} style={styles.banner}>
        <Text style={styles.headline}>随时随地、全球范围、畅玩游戏</Text>
        <Text style={styles.line}>安全好用的钱包，风控严格，便捷易用</Text>
        <View style={styles.buttons}>
          <IosDownloads />
          <AndroidDownloads />
        </View>
      </Backdrop>
      {features.map(({ picture, title, text }) => (
        <View key={title} style={styles.feature}>
          <Picture uri={`${help}/mobile/testclient/img/${picture}`} size={[48, 48]} />
          <Text style={styles.featureTitle}>{title}</Text>
          <Text style={styles.featureText}>{text}</Text>
        </View>
      ))}
      <Picture uri={at("texturem.dc76a9a1.png")} size={[750, 168]} style={styles.texture} />
      <View style={styles.service}>
        <View style={styles.pair}>
          <Picture uri={at("real1.fab54f34.png")} size={[192, 252]} />
          <Picture uri={at("service1m.dcbc1730.png")} size={[192, 252]} style={styles.lower} />
        </View>
        {points.map((point) => (
          <View key={point} style={styles.point}>
            <View style={styles.pointMark} />
            <Text style={styles.pointText}>{point}</Text>
          </View>
        ))}
      </View>
      {(ios || otherIos || android) !== "" && (
        <View style={styles.downloads}>
          {(ios || otherIos) !== "" && <Text style={styles.downloadsTitle}>苹果下载地址</Text>}
          <View style={styles.buttons}>
            <IosDownloads />
          </View>
          {android !== "" && <Text style={styles.downloadsTitle}>安卓下载地址</Text>}
          <View style={styles.buttons}>
            <AndroidDownloads />
          </View>
        </View>
      )}
    </TopayFrame>
  );
}

/**
 * The const assertion keeps system the literal "ios" instead of a plain string. The Android
 * buttons write their own system after the spread, and the later prop wins; put before it, they
 * would come out as iOS.
 */
const look = { system: "ios", color: topayDark } as const;

/**
 * A fragment, so that the buttons become direct children of the buttons row and its wrapping and
 * percentages apply to them.
 */
const IosDownloads = () => (
  <>
    <Download {...look} address={ios} title="IOS下载一" style={styles.button} />
    <Download {...look} address={otherIos} title="IOS下载二" style={styles.button} />
  </>
);

const AndroidDownloads = () => (
  <>
    <Download
      {...look}
      system="android"
      address={android}
      title="安卓下载一"
      style={styles.button}
    />
    <Download
      {...look}
      system="android"
      address={android}
      title="安卓下载二"
      style={styles.button}
    />
  </>
);

/**
 * Two buttons of 47% fill 94% of a row, and space-between turns the other 6% into the gap. At a
 * width of 520 that is about 244 for a button and 31 between them. A third does not fit, so the
 * banner's four buttons form two rows, iOS above Android. The lower style drops the second service
 * picture by 64 to stagger the pair.
 */
const styles = StyleSheet.create({
  banner: {
    height: Screen.width(422),
    alignItems: "center",
    justifyContent: "center",
    rowGap: Screen.width(24),
    paddingHorizontal: Screen.width(24),
    backgroundColor: topayDark,
  },
  headline: { color: "#fff", fontSize: Screen.size(42), fontWeight: "bold" },
  line: { color: "#fff", fontSize: Screen.size(28) },
  buttons: {
    width: Screen.width(520),
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    rowGap: Screen.width(20),
  },
  button: { width: "47%", height: Screen.width(60), backgroundColor: "#d4a467" },
  feature: { width: "65%", alignSelf: "center", alignItems: "center", marginTop: Screen.width(64) },
  featureTitle: {
    marginVertical: Screen.width(20),
    textAlign: "center",
    color: "#333",
    fontSize: Screen.size(32),
    fontWeight: "bold",
  },
  featureText: { color: quietText, fontSize: Screen.size(26), lineHeight: Screen.size(44) },
  texture: { marginTop: Screen.width(64) },
  service: { paddingHorizontal: Screen.width(64), paddingVertical: Screen.width(40) },
  pair: {
    flexDirection: "row",
    justifyContent: "space-between",
    marginBottom: Screen.width(40),
  },
  lower: { marginTop: Screen.width(64) },
  point: { flexDirection: "row", alignItems: "center", marginTop: Screen.width(24) },
  pointMark: {
    width: 2,
    height: Screen.width(20),
    marginRight: Screen.width(16),
    backgroundColor: "#d4a467",
  },
  pointText: { color: quietText, fontSize: Screen.size(28) },
  downloads: {
    alignItems: "center",
    paddingHorizontal: Screen.width(64),
    paddingVertical: Screen.width(48),
    rowGap: Screen.width(32),
    backgroundColor: "#f3f7fc",
  },
  downloadsTitle: { color: "#333", fontSize: Screen.size(34) },
});
