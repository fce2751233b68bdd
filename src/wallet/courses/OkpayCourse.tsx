/*
 * Draws the introduction to a wallet inside OkpayFrame: a hero with slogans, downloads and a
 * warning, then one block for each entry of features, then a footer that offers the downloads once
 * more. Picture addresses are built during rendering from the base that useHelpPictures gives,
 * while the download addresses are read once as the module loads. The component keeps no state,
 * and each press on a download is left to Download.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { downloads } from "../outsideSites";
import { Download } from "./Download";
import { OkpayFrame } from "./OkpayFrame";
import { Picture } from "./Picture";
import { useHelpPictures } from "./useHelpPictures";

/**
 * The const assertion keeps size a two-number tuple, as Picture demands. Each entry of lines
 * becomes a Text of its own, so the break falls where the list is split, though a long line such
 * as the last one still wraps by itself. Titles are the keys of the blocks and lines the keys
 * within a block, so neither may repeat there.
 */
const features = [
  {
    picture: "index_icon_1.png",
    size: [248, 248],
    title: "加密货币",
    lines: ["为您提供高安全性的", "交易方式免除使用法币"],
  },
  {
    picture: "index_icon_2.png",
    size: [248, 248],
    title: "稳定货币",
    lines: ["汇率稳定性高", "恒定人民币币值"],
  },
  {
    picture: "index_icon_3.png",
    size: [248, 248],
    title: "操作简单",
    lines: ["挂单、付款、打币", "买卖只要三步即可完成"],
  },
  {
    picture: "earth_bg.png",
    size: [560, 360],
    title: "全球部署服务器",
    lines: ["不受时间及国界限制，无论何时何地都能完成交易"],
  },
] as const;

/**
 * iOS has two addresses and Android one. The large iOS buttons take ios, and otherIos appears only
 * behind the second link below them; the Android button and both links under it share android.
 * Hero and footer use the same three values, so a changed address reaches both.
 */
const { ios, otherIos, android } = downloads.okpay;

/** The OKPay wallet: what it does, and where to get it. */
export function OkpayCourse() {
  const help = useHelpPictures();
  // Every picture on this page lies in one folder: at("tip_icon.png") gives the base followed by
  // /app/help/okpay/tip_icon.png.
  const at = (name: string) => `${help}/app/help/okpay/${name}`;
  // The decoration comes first in the hero so that the slogans and buttons are painted over it. It
  // is 624 wide and pushed 100 past the right edge, so on a 750-unit screen it starts at 226,
  // while the download column reaches from 36 to 356 and overlaps it.
  return (
    <OkpayFrame>
      <View style={styles.hero}>
        <Picture uri={at("index_large_icon_1.png")} size={[624, 588]} style={styles.decoration} />
        <Text style={styles.slogan}>飙速加值 畅行游戏</Text>
        <Text style={styles.slogan}>超快充值 极致体验</Text>
        <View style={styles.downloads}>
          <Picture uri={at("index_icon_0.png")} size={[156, 156]} fit="contain" />
          <Download
            address={ios}
            title="ios下载"
            system="ios"
            style={[styles.button, styles.ios]}
          />
          <View style={styles.links}>
            <Download address={ios} title="切换地址一" />
            <Download address={otherIos} title="切换地址二" />
          </View>
          <Download
            address={android}
            title="Android下载"
            system="android"
            style={[styles.button, styles.android]}
          />
          <View style={styles.links}>
            <Download address={android} title="切换地址一" />
            <Download address={android} title="切换地址二" />
          </View>
        </View>
        <View style={styles.tip}>
          <Picture uri={at("tip_icon.png")} size={[78, 78]} />
          <Text style={styles.tipText}>
            友情提示：亲爱的OKpay用户没有收到款项，切记不要打币，如有操作失误，损失自行承担
          </Text>
        </View>
      </View>
      {features.map(({ picture, size, title, lines }) => (
        <View key={title} style={styles.feature}>
          <Picture uri={at(picture)} size={size} />
          <Text style={styles.featureTitle}>{title}</Text>
          {lines.map((line) => (
            <Text key={line} style={styles.featureText}>
              {line}
            </Text>
          ))}
        </View>
      ))}
      <View style={styles.footer}>
        <Picture uri={at("index_qr.png")} size={[200, 200]} />
        <Text style={styles.footerText}>OK pay 钱包</Text>
        <Download address={ios} title="ios下载" system="ios" style={[styles.large, styles.ios]} />
        <View style={styles.bar}>
          <Download address={ios} title="iOS下载地址1" />
          <Download address={otherIos} title="iOS下载地址2" />
        </View>
        <Download
          address={android}
          title="Android下载"
          system="android"
          style={[styles.large, styles.android]}
        />
        <View style={styles.bar}>
          <Download address={android} title="Android下载地址1" />
          <Download address={android} title="Android下载地址2" />
        </View>
      </View>
    </OkpayFrame>
  );
}

/**
 * The hero's overflow must stay hidden, or the decoration would stick out past the edge. The light
 * text colours count on the dark page that OkpayFrame sets. The ios and android styles hold
 * nothing but a colour and are paired with button in the hero or large in the footer, which bring
 * the size. The links row fills the 320 units of its column, which puts its two links under the
 * ends of the button.
 */
const styles = StyleSheet.create({
  hero: { paddingTop: Screen.width(80), paddingHorizontal: Screen.width(36), overflow: "hidden" },
  decoration: { position: "absolute", top: 0, right: -Screen.width(100) },
  slogan: {
    marginBottom: Screen.width(16),
    color: "#fff",
    fontSize: Screen.size(52),
  },
  downloads: {
    width: Screen.width(320),
    alignItems: "center",
    marginTop: Screen.width(60),
    rowGap: Screen.width(20),
  },
  button: { width: Screen.width(320), height: Screen.width(72) },
  ios: { backgroundColor: "#d06e5a" },
  android: { backgroundColor: "#79a89c" },
  links: { width: "100%", flexDirection: "row", justifyContent: "space-between" },
  tip: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(20),
    marginTop: Screen.width(40),
    padding: Screen.width(24),
    borderRadius: Screen.width(8),
    backgroundColor: "#34333b",
  },
  tipText: { flex: 1, color: "#ddd", fontSize: Screen.size(24), lineHeight: Screen.size(38) },
  feature: { alignItems: "center", marginTop: Screen.width(100) },
  featureTitle: {
    marginVertical: Screen.width(24),
    color: "#fff",
    fontSize: Screen.size(40),
  },
  featureText: {
    paddingHorizontal: Screen.width(60),
    textAlign: "center",
    color: "#ccc",
    fontSize: Screen.size(28),
    lineHeight: Screen.size(46),
  },
  footer: { alignItems: "center", paddingVertical: Screen.width(100), rowGap: Screen.width(24) },
  footerText: { color: "#fff", fontSize: Screen.size(30) },
  large: { width: Screen.width(376), height: Screen.width(80) },
  bar: {
    width: Screen.width(690),
    flexDirection: "row",
    justifyContent: "space-around",
    backgroundColor: "#2a2931",
  },
});
