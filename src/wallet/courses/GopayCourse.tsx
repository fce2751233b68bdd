/*
 * Draws the introduction to a wallet as a stack of sections, from a pink banner with downloads and
 * lesson buttons down to a footer with the downloads again and a QR code. Texts and picture names
 * sit in constant lists above the component, which turns them into views, while the pictures' host
 * comes from the config at render time. A press on a lesson button hands that lesson's key in
 * gopayLessons to the GopayCourseDetail route, which looks it up in the same record. Downloads
 * serves banner and footer with the same addresses and differs between them in looks alone.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import { useConfig } from "@/store/config/read";
import { downloads } from "../outsideSites";
import { ClearHeader } from "./ClearHeader";
import { Download } from "./Download";
import { gopayLessons } from "./gopayLessons";
import { Backdrop, Picture } from "./Picture";

/**
 * Serves both as a ground under white text and as a text colour on light grounds. The two must not
 * meet: sectionTitle is pink, so the section on a pink ground lays styles.white over it.
 */
const pink = "#f13c70";

/**
 * Both pictures are drawn at 180 by 180, so no size is listed here, unlike in the two lists
 * further down. The text doubles as the React key and must stay unique within the list.
 */
const features = [
  { picture: "mian1.45ef07b6.png", text: "24/7交易无国界" },
  { picture: "mian2.486b8efb.png", text: "支援主流加密貨幣" },
];
const coinPoints = ["价格稳定，与人民币等值", "可在多个平台和签约商户使用"];
/**
 * The const assertion keeps each size a pair such as [590, 470]; without it TypeScript would infer
 * number[], which Picture's two-number tuple does not accept. These pictures are drawn with fit
 * "contain", so one whose proportions differ from its size is shown whole inside the box.
 */
const functions = [
  {
    title: "存取GOP币",
    text: "用钱包随时收款和转出GOP币",
    picture: "mian2-1.ea0d74ca.png",
    size: [590, 590],
  },
  {
    title: "买卖GOP币",
    text: "与其他用户直接交易：下单、付款、收币，三步完成",
    picture: "mian2-2.c663a1a9.png",
    size: [590, 470],
  },
] as const;
/**
 * Here the picture comes before its texts and gets no fit, which leaves the choice to
 * PlaceholderImage. The pictures are narrower than worldBlock's 500 units; that width is there for
 * the texts, which have 420 left to wrap in after sectionText's padding of 40 on both sides.
 */
const worldwide = [
  {
    title: "跨境交易",
    text: "随时随地交易，不受国界限制",
    picture: "mian3-1.8dbf0e4d.png",
    size: [300, 300],
  },
  {
    title: "游戏网站充值",
    text: "用钱包扫描网站的二维码即可充值",
    picture: "mian3-2.68335c12.png",
    size: [300, 260],
  },
] as const;

/** The GOPay wallet: what it does, where to get it, and the way to its lessons. */
export function GopayCourse() {
  const { cdn } = useConfig("site_config");
  // The slash after the host is written here, so cdn is expected without one at its end. For
  // example, at("qrcode.672898b9.png") gives cdn followed by /app/help/gopay/qrcode.672898b9.png.
  const at = (name: string) => `${cdn}/app/help/gopay/${name}`;
  // Backdrop's picture lies behind its children and takes no part in the layout, so those sections
  // get their height from their contents or their style. The lesson buttons follow the key order
  // of gopayLessons, and a new entry there yields a button with no change here. In a style array
  // the later entry wins: rule with longRule keeps its height of 6 and its orange, but is 460 wide
  // instead of 128.
  return (
    <PageView showHeader={false} headerBgColor={pink} noShowColor appBackgroundColor="#fff">
      <ClearHeader />
      <Backdrop uri={at("bj.ad1b03fa.png")} style={styles.banner}>
        <Text style={styles.name}>GOPay钱包</Text>
        <Text style={styles.slogan}>畅行游戏</Text>
        <Downloads
          label={styles.bannerLabel}
          ios={{ style: styles.whitePill, color: pink }}
          android={{ style: styles.salmonPill, color: "#fff" }}
        />
        <View style={styles.lessons}>
          {Object.entries(gopayLessons).map(([type, lesson]) => (
            <TouchableOpacity
              key={type}
              testID={`lesson-${type}`}
              activeOpacity={0.8}
              style={styles.lesson}
              onPress={() => NavigationUtil.goPage("GopayCourseDetail", { type })}
            >
              <Text style={styles.lessonText}>{lesson?.title}</Text>
            </TouchableOpacity>
          ))}
        </View>
      </Backdrop>

      <View style={styles.features}>
        {features.map(({ picture, text }) => (
          <View key={text} style={styles.feature}>
            <Picture uri={at(picture)} size={[180, 180]} />
            <Text style={styles.featureText}>{text}</Text>
            <View style={styles.rule} />
          </View>
        ))}
      </View>

      <Backdrop uri={at("mian1-bj.3ca0f720.png")} style={styles.coin}>
        <Picture uri={at("mian-1.9e7b689e.png")} size={[124, 142]} />
        <View>
          <Text style={styles.coinName}>GOP币</Text>
          {coinPoints.map((text) => (
            <View key={text} style={styles.point}>
              <Icon name="checkmark-circle" size={Screen.width(30)} color={pink} />
              <Text style={styles.pointText}>{text}</Text>
            </View>
          ))}
        </View>
      </Backdrop>

      <View style={styles.functions}>
        <Text style={styles.functionsTitle}>GOPay钱包功能</Text>
        <View style={[styles.rule, styles.longRule]} />
        {functions.map(({ title, text, picture, size }) => (
          <View key={title} style={styles.section}>
            <Text style={styles.sectionTitle}>{title}</Text>
            <Text style={styles.sectionText}>{text}</Text>
            <Picture uri={at(picture)} size={size} fit="contain" />
          </View>
        ))}
      </View>

      <Backdrop uri={at("mian3-bj.623aec75.png")} style={styles.world}>
        <Text style={styles.worldTitle}>一个账号 遨游全球</Text>
        <View style={[styles.rule, styles.longRule]} />
        {worldwide.map(({ title, text, picture, size }) => (
          <View key={title} style={[styles.section, styles.worldBlock]}>
            <Picture uri={at(picture)} size={size} />
            <Text style={[styles.sectionTitle, styles.white]}>{title}</Text>
            <Text style={[styles.sectionText, styles.white]}>{text}</Text>
          </View>
        ))}
      </Backdrop>

      <View style={styles.footer}>
        <Text style={styles.footerTitle}>获得您的GOPay钱包</Text>
        <Downloads
          label={styles.footerLabel}
          ios={{ style: styles.pinkBox, color: "#fff" }}
          android={{ style: styles.outlineBox, color: pink }}
        />
        <View style={styles.code}>
          <Picture uri={at("qrcode.672898b9.png")} size={[266, 266]} />
        </View>
      </View>
    </PageView>
  );
}

/**
 * What differs by system and place in Downloads. It is spread onto Download after the other props,
 * so a field added here would reach Download too and could replace its address or title. Downloads
 * returns a fragment, which makes its labels and rows direct children of the banner or footer,
 * centred by that parent's alignItems. A label is left out when its system's address is "".
 */
type Look = { style: object; color: string };

/** Each system's downloads under its name, as far as there are any. */
const Downloads = ({ label, ios, android }: { label: object; ios: Look; android: Look }) => (
  <>
    {downloads.gopay.ios !== "" && <Text style={[styles.label, label]}>iOS下载地址：</Text>}
    <View style={styles.downloads}>
      {["IOS下载1", "IOS下载2"].map((title) => (
        <Download key={title} address={downloads.gopay.ios} title={title} system="ios" {...ios} />
      ))}
    </View>
    {downloads.gopay.android !== "" && <Text style={[styles.label, label]}>Android下载地址：</Text>}
    <View style={styles.downloads}>
      {["Android下载1", "Android下载2", "Android下载3"].map((title) => (
        <Download
          key={title}
          address={downloads.gopay.android}
          title={title}
          system="android"
          {...android}
        />
      ))}
    </View>
  </>
);

/**
 * Must stand above styles, which spreads it while the module loads. The radius of 33 is half the
 * height of 66 and gives fully round ends; pinkBox and outlineBox set 16 after the spread and so
 * replace it. Two pills with their gap take 290 + 24 + 290 = 604 units, while three would need
 * 918, so on a 750-unit screen the third Android button wraps to a second row.
 */
const pill = {
  width: Screen.width(290),
  height: Screen.width(66),
  borderRadius: Screen.width(33),
};
/**
 * Screen.width and Screen.size run once here, at load, so a later change of the window does not
 * reach these sizes. Two lesson buttons of 244 fit into the 600 of lessons, and a third would need
 * 732, so they stand in pairs. The banner and world styles carry their own pink, which keeps the
 * white text readable until the picture above it has loaded.
 */
const styles = StyleSheet.create({
  banner: { alignItems: "center", paddingBottom: Screen.width(40), backgroundColor: pink },
  name: { marginTop: Screen.width(100), color: "#fff", fontSize: Screen.size(76) },
  slogan: { marginTop: Screen.width(72), color: "#fff", fontSize: Screen.size(32) },
  label: {
    marginTop: Screen.width(28),
    textAlign: "center",
    fontSize: Screen.size(28),
    lineHeight: Screen.width(78),
  },
  bannerLabel: {
    width: Screen.width(480),
    color: "#fff",
    backgroundColor: "rgba(255,255,255,0.1)",
  },
  footerLabel: { width: Screen.width(632), color: pink, backgroundColor: "#f5f5f5" },
  downloads: {
    width: "100%",
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "center",
    gap: Screen.width(24),
    marginTop: Screen.width(28),
  },
  whitePill: { ...pill, backgroundColor: "#fff" },
  salmonPill: { ...pill, backgroundColor: "#ff8a8a", borderWidth: 1, borderColor: "#fff" },
  pinkBox: { ...pill, borderRadius: Screen.width(16), backgroundColor: pink },
  outlineBox: {
    ...pill,
    borderRadius: Screen.width(16),
    borderWidth: 1,
    borderColor: pink,
    backgroundColor: "#fff",
  },
  lessons: {
    width: Screen.width(600),
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-around",
    rowGap: Screen.width(40),
    marginTop: Screen.width(40),
  },
  lesson: {
    width: Screen.width(244),
    height: Screen.width(86),
    alignItems: "center",
    justifyContent: "center",
    borderRadius: Screen.width(43),
    backgroundColor: "#ff9f1a",
  },
  lessonText: { color: "#fff", fontSize: Screen.size(40) },
  features: { alignItems: "center", paddingTop: Screen.width(80) },
  feature: {
    width: Screen.width(520),
    height: Screen.width(480),
    alignItems: "center",
    justifyContent: "center",
    marginBottom: Screen.width(80),
    borderWidth: 1,
    borderColor: "#eee",
  },
  featureText: { marginVertical: Screen.width(12), color: "#333", fontSize: Screen.size(36) },
  rule: { width: Screen.width(128), height: Screen.width(6), backgroundColor: "#ff9f1a" },
  longRule: { width: Screen.width(460), marginTop: Screen.width(12) },
  coin: {
    height: Screen.width(400),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    columnGap: Screen.width(60),
    backgroundColor: "#fff5f8",
  },
  coinName: { color: pink, fontSize: Screen.size(52) },
  point: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(12),
    marginTop: Screen.width(30),
  },
  pointText: { color: "#666", fontSize: Screen.size(28) },
  functions: { alignItems: "center", paddingVertical: Screen.width(100) },
  functionsTitle: { color: "#333", fontSize: Screen.size(60) },
  section: { alignItems: "center", marginTop: Screen.width(120) },
  sectionTitle: {
    marginVertical: Screen.width(24),
    textAlign: "center",
    color: pink,
    fontSize: Screen.size(48),
  },
  sectionText: {
    marginBottom: Screen.width(32),
    paddingHorizontal: Screen.width(40),
    textAlign: "center",
    color: quietText,
    fontSize: Screen.size(28),
    lineHeight: Screen.size(44),
  },
  world: {
    alignItems: "center",
    paddingVertical: Screen.width(100),
    backgroundColor: pink,
  },
  worldTitle: { color: "#fff", fontSize: Screen.size(72), fontWeight: "bold" },
  worldBlock: { width: Screen.width(500) },
  white: { color: "#fff" },
  footer: { alignItems: "center", padding: Screen.width(60) },
  footerTitle: { color: "#333", fontSize: Screen.size(48) },
  code: {
    marginTop: Screen.width(40),
    borderWidth: Screen.width(20),
    borderColor: "#f5f5f5",
  },
});
