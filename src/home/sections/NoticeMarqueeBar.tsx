/*
 * Reads the notices from the home state and runs them through a marquee inside a pressable bar.
 * Icons, text style and size come from the caller, with defaults from the theme and the design
 * width.
 */
import type { ReactNode } from "react";
import { Pressable, type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { globalStyle } from "@/common/ui/globalStyle";
import { Icon } from "@/common/ui/Icon";
import { Marquee } from "@/common/ui/Marquee";
import { Screen } from "@/common/ui/Screen";
import { NavigationUtil } from "@/shell/navigation";
import { useTheme } from "@/store/config/theme";
import { useHomeState } from "../frame/homeState";

interface NoticeMarqueeBarProps {
  showLeftIcon?: boolean;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Width and height are expected already scaled, as the defaults are, so callers pass the result
   * of Screen.width and not raw design units.
   */
  MarqueeWidth?: number;
  MarqueeHeight?: number;
}

/** The operator's notices in one running line; a tap opens the message centre. */
export function NoticeMarqueeBar({
  showLeftIcon = true,
  leftIcon,
  rightIcon,
  textStyle,
  MarqueeWidth = Screen.width(638),
  MarqueeHeight = Screen.width(60),
}: NoticeMarqueeBarProps) {
  const { text333, themeColor } = useTheme();
  // Line breaks are removed before display so that a notice stays on one line. Nothing is put in
  // their place: "A", a break and "B" become "AB".
  const noticeScrolList = useHomeState((home) => home.noticeScrolList);
  const loaded = useHomeState((home) => home.loadStatu === 2);
  // The bar disappears only once loading has finished with no notices. Until then it keeps its
  // height while empty, so the page below does not jump when notices arrive.
  if (loaded && noticeScrolList.length === 0) return null;
  return (
    <Pressable
      testID="notices"
      style={[globalStyle.warp, styles.bar, { height: MarqueeHeight }]}
      onPress={() => NavigationUtil.goPage("MessageCenter")}
    >
      {showLeftIcon
        ? (leftIcon ?? <Icon name="laba" size={Screen.width(36)} color={themeColor} />)
        : null}
      {noticeScrolList.length > 0 ? (
        <Marquee
          texts={noticeScrolList.map(({ value }) => value.replace(/[\r\n]/g, ""))}
          width={MarqueeWidth}
          height={MarqueeHeight}
          textStyle={[{ fontSize: Screen.size(28), color: text333 }, textStyle]}
        />
      ) : null}
      {rightIcon}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(16),
    overflow: "hidden",
  },
});
