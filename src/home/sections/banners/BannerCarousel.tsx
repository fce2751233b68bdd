import { useEffect, useRef, useState } from "react";
import { ActivityIndicator, Pressable, ScrollView, StyleSheet, View } from "react-native";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import type { Banner } from "@/net/catalogue";
import { useTheme } from "@/store/config/theme";
import { useIsInView } from "../useIsInView";

const width = Screen.width(750);
const height = Screen.width(284);
const stay = 4000;

/** The operator's banners, which turn by themselves. Until there are any, their place is kept. */
export function BannerCarousel({
  banners,
  onPress,
}: {
  banners: readonly Banner[];
  onPress: (banner: Banner) => void;
}) {
  const { themeColor } = useTheme();
  if (banners.length === 0) {
    return (
      <View style={[styles.area, styles.waiting]}>
        <ActivityIndicator size="large" color={themeColor} />
      </View>
    );
  }
  return <Slides banners={banners} onPress={onPress} />;
}

function Slides({ banners, onPress }: Parameters<typeof BannerCarousel>[0]) {
  const [shown, setShown] = useState(0);
  const pages = useRef<ScrollView>(null);
  const at = useRef(0);
  const held = useRef(false);
  const count = banners.length;
  const isInView = useIsInView();

  useEffect(() => {
    if (count < 2 || !isInView) return;
    const timer = setInterval(() => {
      if (held.current) return;
      // Behind the last banner stands the first one again: from there it goes on unseen.
      const from = at.current >= count ? 0 : at.current;
      if (from !== at.current) pages.current?.scrollTo({ x: 0, animated: false });
      requestAnimationFrame(() => pages.current?.scrollTo({ x: (from + 1) * width }));
    }, stay);
    return () => clearInterval(timer);
  }, [count, isInView]);

  const slides = count > 1 ? [...banners, ...banners.slice(0, 1)] : banners;
  return (
    <View style={styles.area}>
      <ScrollView
        ref={pages}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onTouchStart={() => {
          held.current = true;
        }}
        onTouchEnd={() => {
          held.current = false;
        }}
        onTouchCancel={() => {
          held.current = false;
        }}
        onScroll={({ nativeEvent }) => {
          at.current = Math.round(nativeEvent.contentOffset.x / width);
          setShown(at.current % count);
        }}
      >
        {slides.map((banner, place) => (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: the first banner stands here twice
            key={place}
            testID={`banner-${place}`}
            onPress={() => onPress(banner)}
          >
            <PlaceholderImage
              source={{ uri: banner.imgUrl }}
              resizeMode="stretch"
              placeholderColor="#cfd8dc"
              style={styles.picture}
            />
          </Pressable>
        ))}
      </ScrollView>
      {count > 1 ? (
        <View style={styles.marks}>
          {banners.map((_banner, place) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: one mark for each place
              key={place}
              style={[styles.mark, place === shown && styles.current]}
            />
          ))}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { width, height },
  waiting: { alignItems: "center", justifyContent: "center" },
  picture: { width, height },
  marks: {
    position: "absolute",
    bottom: Screen.width(16),
    alignSelf: "center",
    flexDirection: "row",
    columnGap: Screen.width(10),
    pointerEvents: "none",
  },
  mark: {
    width: Screen.width(12),
    height: Screen.width(12),
    borderRadius: Screen.width(6),
    backgroundColor: "rgba(255,255,255,0.5)",
  },
  current: { width: Screen.width(32), backgroundColor: "#fff" },
});
