/*
 * Shows the platforms of one kind as a grid of logos under a banner carousel and a button to the
 * transfer page. The platform list is loaded into the store and read back from there, then
 * narrowed by the kind that the route or the tab names. The banners load on their own, so their
 * state never decides what the page around them shows. A tap on a platform passes it to
 * dsfStartGame with the kind as it was asked for.
 */
import { ActivityIndicator, Pressable, StyleSheet, View } from "react-native";
import { Carousel } from "@/common/ui/Carousel";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { platformsOfKind } from "@/domain/games/categories";
import { PlatformLogo } from "@/domain/games/PlatformLogo";
import { dsfStartGame } from "@/domain/games/startGame";
import { ApigetLoopimgList } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { BackButton } from "@/shell/header/BackButton";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { ScreenProps, TabScreenProps } from "@/shell/routes";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { dispatch, useAppSelector } from "@/store";
import { useTheme } from "@/store/config/theme";
import { getPlatformList } from "@/store/dsf/operations";

/** Kinds that are played in a platform's hall, and how platforms name them among their types. */
const typeCodes: Record<string, string | undefined> = {
  realman: "realman",
  sports: "sports",
  dianjing: "dianjing",
  elegameSports: "dianjing",
};

/** The platforms of one kind: live tables, sports or e-sports. A tap opens the platform's hall. */
export function DsfPlatformList({
  route,
  routeConfig,
}: ScreenProps<"DsfPlatformList"> & TabScreenProps) {
  // Params that name a type are used alone. Otherwise the tab's own are laid over them: { back:
  // true } with a configured { type: "sports" } gives a sports page with a back button.
  const given: { type?: string; title?: string; back?: boolean } = route.params ?? {};
  // A button may open the tab without saying what it shows.
  const { type, title, back } = given.type ? given : { ...given, ...routeConfig?.params };
  const theme = useTheme();
  // The result of the load is not used here. What counts is that it fills the store, from which
  // the next line reads.
  const page = usePage({ load: () => dispatch(getPlatformList()) });
  const listed = useAppSelector((state) => state.Dsf.platfromisShowGameList);
  // A kind that is missing or not in the table gives no code, and the grid then stays empty
  // instead of showing platforms of every kind.
  const typeCode = type && typeCodes[type];
  // The second test looks for the code anywhere within the platform's types, so "realman,sports"
  // would pass for either kind, and a platform without types passes for none. With "elegameSports"
  // the search is for "dianjing", while the tap still hands on "elegameSports".
  const platforms = typeCode
    ? platformsOfKind(listed, typeCode).filter((platform) =>
        String(platform.supportGameTypeCode ?? "").includes(typeCode),
      )
    : [];

  return (
    <PageView
      title={title || "大厅"}
      appBackgroundColor={theme.bg2}
      left={back ? <BackButton /> : null}
      pageLoadingState={page.pageState}
      reloadHandle={page.retry}
    >
      <Banners />
      <View style={[styles.bar, { borderBottomColor: theme.borderColor }]}>
        <LoadingButton
          testID="to-transfer"
          title="额度转换"
          containerStyle={styles.transfer}
          textStyle={styles.transferTitle}
          onClick={() => NavigationUtil.goPage("Transfer")}
        />
      </View>
      <View style={styles.grid}>
        {platforms.map((platform) => (
          <Pressable
            key={platform.platformCode}
            testID={`hall-${platform.platformCode}`}
            style={({ pressed }) => [styles.platform, pressed && styles.pressed]}
            onPress={() => dsfStartGame({ platform, dsfType: type })}
          >
            <PlatformLogo platformCode={platform.platformCode} style={styles.logo} />
            <Text numberOfLines={1} style={[styles.name, { color: theme.text333 }]}>
              {platform.platformName}
            </Text>
          </Pressable>
        ))}
      </View>
    </PageView>
  );
}

/**
 * One size for the carousel, its pictures and the waiting box, so that the content below does not
 * jump when the banners arrive.
 */
const size = { width: Screen.width(750), height: Screen.width(320) };

/**
 * Has a page state of its own, apart from the platform list's, and offers no retry.
 */
function Banners() {
  const { themeColor } = useTheme();
  // Before an answer there is no data. The empty array lets the length be read below all the same.
  const { data = [], pageState } = usePage({
    load: async () => dataOf(await ApigetLoopimgList()),
  });
  // State 1 is the waiting one. It has to be tested before the length, or the room for the banners
  // would be given up while they are still on their way.
  if (pageState === 1) {
    return (
      <View style={[size, styles.waiting]}>
        <ActivityIndicator size="large" color={themeColor} />
      </View>
    );
  }
  // Reached once the waiting is over: without pictures the banner takes no room at all.
  if (data.length === 0) return null;
  return (
    <Carousel
      items={data}
      {...size}
      renderItem={({ imgUrl }) => (
        <PlaceholderImage
          source={{ uri: imgUrl }}
          resizeMode="stretch"
          placeholderColor="#cfd8dc"
          style={size}
        />
      )}
    />
  );
}

/**
 * A platform takes a quarter of the width and the row wraps, so the fifth one starts a second
 * line.
 */
const styles = StyleSheet.create({
  waiting: { alignItems: "center", justifyContent: "center" },
  bar: {
    alignItems: "flex-end",
    paddingVertical: Screen.width(16),
    paddingHorizontal: Screen.width(24),
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  transfer: {
    width: Screen.width(170),
    height: Screen.width(60),
    borderRadius: Screen.width(30),
  },
  transferTitle: { color: "#fff", fontSize: Screen.size(27) },
  grid: { flexDirection: "row", flexWrap: "wrap", paddingVertical: Screen.width(12) },
  platform: { width: "25%", alignItems: "center", paddingVertical: Screen.width(16) },
  pressed: { opacity: 0.6 },
  logo: { width: Screen.width(150), height: Screen.width(150), borderRadius: Screen.width(24) },
  name: {
    maxWidth: Screen.width(170),
    marginTop: Screen.width(10),
    fontSize: Screen.size(25),
    lineHeight: Screen.size(36),
  },
});
