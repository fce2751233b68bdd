/*
 * Draws the box around the notices: a head, a close button, an optional way back, and a content
 * area of fixed height. The look decides the shape: with a bar colour the head shows the title as
 * text, without one it shows a picture taken from the configuration. The frame keeps no state, so
 * the title, the colour and what the buttons do all come from the caller.
 */
import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useConfig } from "@/store/config/read";

/**
 * The two measures differ in unit. The frame scales the width itself but uses the height as it
 * comes, so width 700 goes with height Screen.height(910); scaling the height again would distort
 * the box.
 */
export interface NoticeLook {
  /** In design units. */
  width: number;
  /** Of the content, in layout units. */
  height: number;
  /** Where the close button stands. */
  close: "corner" | "outside";
  /** Colour of a bar with the title; without one there is the operator's picture. */
  bar?: string;
  /** Of the mark for the notice in view. */
  dot?: string;
}

interface NoticeFrameProps {
  look: NoticeLook;
  /**
   * Drawn only where the look has a bar. An empty title leaves the bar plain, as while the titles
   * are listed below it.
   */
  title: string;
  /** Its head names the platform's notices where there is no picture. */
  isAccordion: boolean;
  /**
   * Lies behind the head in every look, so it also backs the picture and the text that may replace
   * it.
   */
  background: string;
  /**
   * Called by whichever of the two close buttons the look asks for.
   */
  close: () => void;
  /** To the titles, where the popup has them. */
  back?: () => void;
  /**
   * Cut off at the look's height, so content that may be longer has to scroll by itself.
   */
  children: ReactNode;
}

/** The box that all notices stand in. */
export function NoticeFrame(props: NoticeFrameProps) {
  const { look, title, isAccordion, background, close, back, children } = props;
  // Exactly one close button is drawn: a round one above the box, or one in the right corner of
  // the head. Both carry the same testID, so a test finds it in either look.
  const isOutside = look.close === "outside";
  return (
    <View style={{ width: Screen.width(look.width) }}>
      {isOutside ? (
        <TouchableOpacity
          testID="close-notices"
          hitSlop={12}
          style={styles.outside}
          onPress={close}
        >
          <Icon name="guanbi1" size={Screen.size(25)} color="#fff" />
        </TouchableOpacity>
      ) : null}
      <View style={[styles.head, { backgroundColor: background }]}>
        {look.bar ? (
          <Text
            numberOfLines={2}
            style={[styles.title, title.length > mostInLine && styles.longTitle]}
          >
            {title}
          </Text>
        ) : (
          <HeadPicture isAccordion={isAccordion} />
        )}
        {back ? (
          <TouchableOpacity
            testID="notice-titles"
            style={[styles.control, styles.back]}
            onPress={back}
          >
            <Icon name="jiantou-left" size={Screen.size(34)} color="#fff" />
          </TouchableOpacity>
        ) : null}
        {isOutside ? null : (
          <TouchableOpacity
            testID="close-notices"
            style={[styles.control, styles.close]}
            onPress={close}
          >
            <LinearGradient
              colors={["rgba(0,0,0,0)", "rgba(0,0,0,0.2)"]}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={StyleSheet.absoluteFill}
            />
            <Icon name="guanbi1" size={Screen.size(34)} color="#fff" />
          </TouchableOpacity>
        )}
      </View>
      <View style={[styles.content, { height: look.height }]}>{children}</View>
    </View>
  );
}

/**
 * Used only without a bar. A configured path "a.png" is loaded from the cdn as "/a.png"; without a
 * path the default bar picture is used, except in the accordion, which shows a fixed text instead.
 */
function HeadPicture({ isAccordion }: { isAccordion: boolean }) {
  const { cdn } = useConfig("site_config");
  const { popupTopbarBackgroundApp: path } = useConfig("notice_config");
  if (isAccordion && !path) return <Text style={styles.title}>平台公告</Text>;
  return (
    <PlaceholderImage
      source={{ uri: path ? `${cdn}/${path}` : `${cdn}/app/notice/bar.png` }}
      resizeMode="cover"
      style={StyleSheet.absoluteFill}
    />
  );
}

/**
 * Also the width of the corner controls and the side margin of the title, which keeps centred text
 * clear of both buttons. A bar 600 wide thus leaves 600 - 2 × 100 = 400 for the title, and nine
 * signs of 40 with 4 between them take 396.
 */
const headHeight = Screen.width(100);
/** Nine signs would just fill the narrowest bar, but phones round their size up. */
const mostInLine = 8;
const corner = Screen.width(21);

/**
 * A long title drops to a smaller size, and its two lines of 40 take 80 of the head's 100. The
 * head clips its overflow because the picture and the gradient would otherwise cover the rounded
 * corners.
 */
const styles = StyleSheet.create({
  head: {
    height: headHeight,
    alignItems: "center",
    justifyContent: "center",
    borderTopLeftRadius: corner,
    borderTopRightRadius: corner,
    overflow: "hidden",
  },
  title: {
    alignSelf: "stretch",
    marginHorizontal: headHeight,
    textAlign: "center",
    color: "#fff",
    fontSize: Screen.size(40),
    letterSpacing: Screen.width(4),
  },
  longTitle: { fontSize: Screen.size(28), lineHeight: Screen.size(40), letterSpacing: 0 },
  control: {
    position: "absolute",
    top: 0,
    width: headHeight,
    height: headHeight,
    alignItems: "center",
    justifyContent: "center",
  },
  back: { left: 0 },
  close: { right: 0 },
  outside: {
    alignSelf: "flex-end",
    width: Screen.width(50),
    height: Screen.width(50),
    marginBottom: Screen.width(50),
    borderWidth: Screen.width(2),
    borderColor: "#fff",
    borderRadius: Screen.width(25),
    alignItems: "center",
    justifyContent: "center",
  },
  content: {
    overflow: "hidden",
    backgroundColor: "#fff",
    borderBottomLeftRadius: Screen.width(20),
    borderBottomRightRadius: Screen.width(20),
  },
});
