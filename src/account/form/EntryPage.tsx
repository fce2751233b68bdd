/*
 * Lays out a full-screen page in layers: an optional picture behind everything, a scroll view with
 * logo and form, and a header fixed on top. Scrolling writes its position into one Animated.Value,
 * from which HeaderGround derives its opacity, so the header's ground can appear without a React
 * render. The look decides colours, picture and header ground, and the way prop decides what
 * stands at the header's left.
 */
import { useFocusEffect } from "@react-navigation/native";
import { LinearGradient } from "expo-linear-gradient";
import { type ReactElement, type ReactNode, useState } from "react";
import { Animated, Platform, StyleSheet, TouchableOpacity, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Icon } from "@/common/ui/Icon";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { onBackKey } from "@/platform/backKey";
import { BackButton } from "@/shell/header/BackButton";
import { KefuButton } from "@/shell/header/KefuButton";
import { PageHeader } from "@/shell/header/PageHeader";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import { EntryLogo } from "./EntryLogo";
import type { Look } from "./look";
import { useEntrySite } from "./useEntrySite";

export interface EntryPageProps {
  look: Look;
  title?: string;
  /** How the member leaves: to the home after an expired login, or nowhere while one is required. */
  way: "back" | "home" | "none";
  /** At the right of the header; the customer service where it is left out. */
  right?: ReactElement;
  /** In place of the operator's logo. */
  logo?: ReactNode;
  children?: ReactNode;
}

/** The page of a login or register screen: ground, logo and a header that appears on scrolling. */
export function EntryPage({ look, title, way, right, logo, children }: EntryPageProps) {
  const { top } = useSafeAreaInsets();
  // Kept in state, with a function that creates it once, so the scroll view and the header share
  // the same value for the life of the page. A new value on each render would lose the position
  // reached so far.
  const [offset] = useState(() => new Animated.Value(0));
  const { cdn, picture } = useEntrySite();
  const { header } = look;
  // The site's own picture wins over the look's usual one, which is a path to be put after cdn. If
  // the look leaves that out too, the result is undefined, which the next line tests for.
  const ground = picture ?? (look.usualPicture && cdn + look.usualPicture);
  // A ground may exist and still not be drawn here, since only looks with "page" put it behind the
  // whole page. EntryLogo gets the same flag and then leaves out its gradient, which would cover
  // the picture.
  const hasPicture = look.picture === "page" && ground !== undefined;

  return (
    <PageView
      showHeader={false}
      content="normal"
      topInset={false}
      appBackgroundColor={look.page}
      barStyle={look.barStyle}
    >
      {hasPicture ? (
        <PlaceholderImage source={ground} resizeMode="cover" style={StyleSheet.absoluteFill} />
      ) : null}
      <Animated.ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
          useNativeDriver: Platform.OS !== "web",
        })}
      >
        {logo ? (
          <View style={{ paddingTop: top }}>{logo}</View>
        ) : (
          <EntryLogo look={look} isOnPicture={hasPicture} />
        )}
        {children}
        {look.card ? <View style={styles.content} /> : null}
      </Animated.ScrollView>
      <View style={[styles.header, { paddingTop: top }]}>
        <HeaderGround ground={header.ground} offset={offset} />
        <PageHeader
          noShowColor
          headerBoxStyle={styles.clear}
          left={<Way way={way} header={header} />}
          center={
            <Text style={[styles.title, { color: header.colour }]} numberOfLines={1}>
              {title}
            </Text>
          }
          right={right ?? <KefuButton color={header.colour} />}
        />
      </View>
    </PageView>
  );
}

/**
 * Only the home variant takes over the back key, through HomeButton. For "none" there is neither a
 * button nor a key handler here.
 */
function Way({ way, header }: { way: EntryPageProps["way"]; header: Look["header"] }) {
  if (way === "none") return null;
  if (way === "back") return <BackButton color={header.colour} />;
  return <HomeButton header={header} />;
}

/**
 * Shared by the button and the back key, so that both lead to the same place.
 */
const goHome = () => NavigationUtil.navigate("IndexPage");

/**
 * The back key is handled only while this screen has focus: useFocusEffect takes what onBackKey
 * returns as its clean-up. A handler that outlived the focus would send members home from other
 * screens.
 */
function HomeButton({ header }: { header: Look["header"] }) {
  // The screens below belong to whoever was logged in.
  useFocusEffect(() =>
    onBackKey(() => {
      goHome();
      return true;
    }),
  );
  return (
    <TouchableOpacity testID="go-home" style={styles.home} onPress={goHome}>
      {header.home === "icon" ? (
        <Icon name="U+E606" size={Screen.size(40)} color={header.colour} />
      ) : (
        <Text style={[styles.homeText, { color: header.colour }]}>首页</Text>
      )}
    </TouchableOpacity>
  );
}

interface HeaderGroundProps {
  ground: Look["header"]["ground"];
  offset: Animated.Value;
}

/**
 * An object fades in its colour over 50 of scrolling, "shade" fades in a dark gradient over 70,
 * and any other string is a colour shown from the start.
 */
function HeaderGround({ ground, offset }: HeaderGroundProps) {
  // Turns the scroll position into an opacity: with a distance of 50, an offset of 25 gives 0.5.
  // The clamp keeps it at 1 beyond that, and at 0 for the negative offsets of an iOS bounce.
  const appears = (distance: number) =>
    offset.interpolate({
      inputRange: [0, distance],
      outputRange: [0, 1],
      extrapolate: "clamp",
    });
  if (typeof ground === "object") {
    return (
      <Animated.View
        style={[StyleSheet.absoluteFill, { backgroundColor: ground.fade, opacity: appears(50) }]}
      />
    );
  }
  if (ground === "shade") {
    return (
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: appears(70) }]}>
        <LinearGradient colors={["#000000", "rgba(0,0,0,0)"]} style={styles.fill} />
      </Animated.View>
    );
  }
  return <View style={[StyleSheet.absoluteFill, { backgroundColor: ground }]} />;
}

/**
 * The content grows to at least the height of the scroll view, which gives growing children room
 * to reach the lower edge. The empty view after a card uses the same style to take up space that
 * is left.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  fill: { flex: 1 },
  header: { position: "absolute", top: 0, left: 0, right: 0 },
  clear: { backgroundColor: "transparent" },
  title: { fontSize: Screen.size(36) },
  home: {
    height: Screen.height(88),
    paddingHorizontal: Screen.width(30),
    justifyContent: "center",
  },
  homeText: { fontSize: Screen.size(32), fontWeight: "600" },
});
