/*
 * Draws the frame shared by the course pages of a wallet: a coloured header with the logo and a
 * menu button, the page's content in a scroll view, and a menu laid over the top of that content.
 * The button flips one open flag and animates one height; the menu is always mounted and is merely
 * clipped to nothing while that height is 0. The caller decides through two route names where the
 * menu entries lead.
 */
import { type ReactNode, useState } from "react";
import { Animated, ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { BackButton } from "@/shell/header/BackButton";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import { Picture } from "./Picture";

interface WalletCourseFrameProps {
  /**
   * Spread straight into `Picture`, so the keys have to match that component's props.
   */
  logo: { uri: string; size: readonly [width: number, height: number] };
  headerColor: string;
  pageColor: string;
  /** Where the entries of the menu lead. */
  home: "OkpayCourse" | "TopayCourse";
  lessons: "OkpayCourseDetail" | "TopayCourseDetail";
  children: ReactNode;
}

/** Pages about a wallet: its logo in the header, and a menu that slides out below it. */
export function WalletCourseFrame({
  logo,
  headerColor,
  pageColor,
  home,
  lessons,
  children,
}: WalletCourseFrameProps) {
  const [isOpen, setOpen] = useState(false);
  // Made once by the lazy initialiser and kept in state, so that a new render doesn't replace the
  // value in the middle of an animation.
  const [height] = useState(() => new Animated.Value(0));
  const toggle = () => {
    setOpen(!isOpen);
    // `isOpen` is still the value from before the tap here, so true means closing. The open height
    // of 168 is the two entries at 84 each and has to grow with them, as the menu hides its
    // overflow. Height is a layout property, which the native driver can't animate.
    Animated.timing(height, {
      toValue: isOpen ? 0 : Screen.width(168),
      duration: 300,
      useNativeDriver: false,
    }).start();
  };
  const entries = [
    { title: "首页", route: home },
    { title: "教程", route: lessons },
  ];
  return (
    <PageView
      content="normal"
      headerBgColor={headerColor}
      noShowColor
      appBackgroundColor={pageColor}
      barStyle="light-content"
      left={<BackButton color="#fff" />}
      center={<Picture {...logo} fit="contain" />}
      right={
        <TouchableOpacity testID="course-menu" style={styles.button} onPress={toggle}>
          <View style={styles.stroke} />
          <View style={styles.stroke} />
          <View style={styles.stroke} />
        </TouchableOpacity>
      }
    >
      <ScrollView>{children}</ScrollView>
      <Animated.View style={[styles.menu, { height, backgroundColor: headerColor }]}>
        {entries.map(({ title, route }) => (
          <TouchableOpacity
            key={route}
            style={styles.entry}
            onPress={() => NavigationUtil.goPage(route)}
          >
            <Text style={styles.entryText}>{title}</Text>
          </TouchableOpacity>
        ))}
      </Animated.View>
    </PageView>
  );
}

const styles = StyleSheet.create({
  button: {
    width: Screen.width(88),
    height: Screen.width(68),
    alignItems: "center",
    justifyContent: "center",
    rowGap: Screen.width(10),
    backgroundColor: "#fff",
  },
  stroke: { width: Screen.width(44), height: Screen.width(4), backgroundColor: "#888" },
  menu: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    overflow: "hidden",
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: "rgba(255,255,255,0.1)",
  },
  entry: {
    height: Screen.width(84),
    justifyContent: "center",
    paddingHorizontal: Screen.width(32),
  },
  entryText: { color: "#fff", fontSize: Screen.size(30) },
});
