/*
 * Teaches how to get and use USDT on one page: a head picture, a video, lessons as slides and an
 * introduction in text. The video is an HTML element built by film, wrapped by createdWeb and
 * shown in a WebPage. Lessons holds the page's only state, the chosen lesson, and receives the
 * function at from the page so that its slides use the same picture folder. The other texts are
 * constant lists.
 */
import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Carousel } from "@/common/ui/Carousel";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { createdWeb } from "@/common/webpage/pageBuilders";
import { escapeHtml } from "@/common/webpage/pageText";
import { WebPage } from "@/common/webpage/WebPage";
import { PageView } from "@/shell/PageView";
import { useConfig } from "@/store/config/read";
import { ClearHeader } from "./ClearHeader";
import { Backdrop, Picture } from "./Picture";
import { usdtLessons } from "./usdtLessons";

/** Of the page between its pictures. */
const ground = "#0f6f66";
const green = "#26a17b";

const films = ["火币充值", "imToken充值", "USDT提款"];

/**
 * Each heading is a picture, 256 by 56, with its paragraphs below. The picture name is the key of
 * a block and the text the key of a paragraph.
 */
const introduction = [
  {
    picture: "title1.5ac193e7.png",
    texts: [
      "泰达币（USDT）是与美元挂钩的代币，1枚可以兑换1美元，由发行方的储备支持。您可以在交易所用法定货币买入，也可以随时卖出。",
      "它记录在区块链上，价值稳定，转账不受时间和地区限制。",
    ],
  },
  {
    picture: "title2.56ec9772.png",
    texts: [
      "定价简单：1枚USDT就是1美元，金额一目了然。",
      "价值稳定：由法定货币支持，价格不像其他虚拟币那样大起大落。",
      "公开透明：储备接受审计，每一笔交易都可以在区块链上查到。",
    ],
  },
];

/**
 * The video starts from its own controls, as no autoplay is set. The playsinline attributes ask
 * for playback within the page and work together with allowsInlineMediaPlayback on the WebPage.
 */
const film = (cdn: string): string => {
  // The host lands inside double-quoted attributes, where a raw quote mark would end the value
  // early. It is escaped once here and used for both poster and src.
  const host = escapeHtml(cdn);
  return `<video controls playsinline webkit-playsinline x5-playsinline x-webkit-airplay="allow" style="width:100%;height:100%;background:#000" poster="${host}/app/help/huobihelp.png" src="${host}/video1.mp4"></video>`;
};

/** How to get USDT, and how to pay and be paid with it. */
export function UsdtRechargeCourse() {
  const { cdn } = useConfig("site_config");
  const at = (name: string) => `${cdn}/app/help/usdt/${name}`;
  // The second picture is pulled up by 90 units and lies over the foot of the 834-high head, being
  // drawn after it; its left margin of 30 centres its 690 on 750. The video's height of 100% needs
  // a parent with a definite height, which is why createdWeb is given the rule for html and body.
  // Without it the video would not fill the web view.
  return (
    <PageView showHeader={false} headerBgColor={green} noShowColor appBackgroundColor={ground}>
      <ClearHeader />
      <Picture uri={at("bg.bee87f5c.jpg")} size={[750, 834]} fit="stretch" color="#16806c" />
      <Picture uri={at("section2.1f5ea0b2.png")} size={[690, 178]} style={styles.overlap} />
      <Backdrop uri={at("section3.681b1493.jpg")} style={styles.films}>
        <Text style={styles.filmsTitle}>视频交易教程</Text>
        <View style={styles.filmBar}>
          {films.map((name, place) => (
            <Text key={name} style={[styles.filmTab, place === 0 && styles.chosen]}>
              {name}
            </Text>
          ))}
        </View>
        <View style={styles.screen}>
          <WebPage
            source={{ html: createdWeb(film(cdn), "html, body { height: 100%; padding: 0 }") }}
            style={styles.film}
            allowsInlineMediaPlayback
            mediaPlaybackRequiresUserAction={false}
            mixedContentMode="always"
          />
        </View>
      </Backdrop>
      <Backdrop uri={at("section4.0bce3931.jpg")} style={styles.lessons}>
        <Lessons at={at} />
      </Backdrop>
      <Backdrop uri={at("section5.3f444208.jpg")} style={styles.introduction}>
        <Picture uri={at("hl.38545a35.png")} size={[524, 148]} style={styles.centred} />
        {introduction.map(({ picture, texts }) => (
          <View key={picture}>
            <Picture uri={at(picture)} size={[256, 56]} style={styles.heading} />
            {texts.map((text) => (
              <Text key={text} style={styles.paragraph}>
                {text}
              </Text>
            ))}
          </View>
        ))}
      </Backdrop>
    </PageView>
  );
}

/**
 * A component of its own so that choosing a lesson redraws this part alone and leaves the page
 * with its video untouched.
 */
function Lessons({ at }: { at: (name: string) => string }) {
  const [chosen, choose] = useState(0);
  // The empty list stands in when there is no lesson at this place, so Carousel still gets an
  // array.
  const slides = usdtLessons[chosen]?.slides ?? [];
  // The key on Carousel makes React build a new one for each lesson; otherwise the old one would
  // keep its inner state while its slides were swapped. Of the 1020 units of height, a slide's
  // picture takes 800 and the margin below it 40, which leaves 180 for the caption.
  return (
    <>
      <Text style={styles.lessonsTitle}>泰达币交易过程图 — 新手指南</Text>
      <View style={styles.tabs}>
        {usdtLessons.map(({ title }, place) => (
          <TouchableOpacity
            key={title}
            testID={place === chosen ? "lesson-chosen" : "lesson"}
            style={[styles.tab, place === chosen ? styles.chosen : styles.open]}
            onPress={() => choose(place)}
          >
            <Text style={styles.tabText}>{title}</Text>
          </TouchableOpacity>
        ))}
      </View>
      <Carousel
        key={chosen}
        items={slides}
        width={Screen.width(750)}
        height={Screen.width(1020)}
        renderItem={({ picture, text }) => (
          <View style={styles.slide}>
            <Picture uri={at(picture)} size={[495, 800]} fit="stretch" color="#cfd8dc" />
            <Text style={styles.caption}>{text}</Text>
          </View>
        )}
      />
    </>
  );
}

/**
 * Three tabs with their left margins take 3 × (196 + 16) = 636 of the 640 units in tabs, so a
 * slightly wider tab or margin would leave two in a row. The film's 630 by 1120 is a 9:16 upright
 * format, and the screen's 1170 holds it with 30 of padding above and 20 to spare below. The
 * chosen style marks both the film bar's tab and the lesson's tab, so a new colour changes both.
 */
const styles = StyleSheet.create({
  overlap: { marginLeft: Screen.width(30), marginTop: -Screen.width(90) },
  films: {
    backgroundColor: ground,
    paddingHorizontal: Screen.width(30),
    paddingBottom: Screen.width(40),
  },
  filmsTitle: {
    marginVertical: Screen.width(40),
    textAlign: "center",
    color: "#fff",
    fontSize: Screen.size(38),
  },
  filmBar: {
    flexDirection: "row",
    backgroundColor: green,
    borderTopLeftRadius: Screen.width(20),
    borderTopRightRadius: Screen.width(20),
    overflow: "hidden",
  },
  filmTab: {
    flex: 1,
    textAlign: "center",
    color: "#fff",
    fontSize: Screen.size(28),
    lineHeight: Screen.width(76),
  },
  chosen: { backgroundColor: "#00725c" },
  screen: { height: Screen.width(1170), paddingTop: Screen.width(30), backgroundColor: "#fff" },
  film: { alignSelf: "center", width: Screen.width(630), height: Screen.width(1120) },
  lessons: { alignItems: "center", backgroundColor: "#0b5650" },
  lessonsTitle: {
    marginTop: Screen.width(80),
    marginBottom: Screen.width(32),
    color: "#fff",
    fontSize: Screen.size(38),
  },
  tabs: {
    width: Screen.width(640),
    flexDirection: "row",
    flexWrap: "wrap",
    marginBottom: Screen.width(40),
  },
  tab: {
    width: Screen.width(196),
    height: Screen.width(52),
    marginLeft: Screen.width(16),
    marginTop: Screen.width(16),
    alignItems: "center",
    justifyContent: "center",
    borderRadius: Screen.width(8),
  },
  open: { borderWidth: StyleSheet.hairlineWidth, borderColor: "#fff" },
  tabText: { color: "#fff", fontSize: Screen.size(32) },
  slide: { width: Screen.width(750), alignItems: "center" },
  caption: {
    width: Screen.width(600),
    marginTop: Screen.width(40),
    textAlign: "center",
    color: "#fff",
    fontSize: Screen.size(28),
    lineHeight: Screen.size(40),
  },
  introduction: { padding: Screen.width(30) },
  centred: { alignSelf: "center" },
  heading: { marginTop: Screen.width(40), marginBottom: Screen.width(32) },
  paragraph: {
    marginBottom: Screen.width(30),
    color: "rgba(0,0,0,0.87)",
    fontSize: Screen.size(28),
    lineHeight: Screen.size(44),
  },
});
