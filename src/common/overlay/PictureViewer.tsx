import { type ReactNode, useEffectEvent, useLayoutEffect, useRef, useState } from "react";
import {
  ActivityIndicator,
  Animated,
  Pressable,
  ScrollView,
  StyleSheet,
  TouchableOpacity,
  useWindowDimensions,
  View,
} from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { saveToAlbum } from "@/platform/photos";
import { Icon } from "../ui/Icon";
import { PlaceholderImage } from "../ui/PlaceholderImage";
import { Screen } from "../ui/Screen";
import { Text } from "../ui/Text";
import { useOnce } from "../ui/useOnce";
import { PopView } from "./PopView";
import { RT, withMask } from "./RT";
import { createZoom } from "./zoom";

interface PictureViewerProps {
  /** Each with the addresses at which it may be found. Without a list, nothing is shown. */
  pictures: readonly (readonly string[])[] | undefined;
  /** The place of the one that is shown first. */
  first?: number;
  onClose: () => void;
  /** The member has turned to the picture at a place. */
  onTurn?: (place: number) => void;
  /** Stands over the lower edge. */
  footer?: ReactNode;
  /** Offers to put the picture in view into the phone's album. */
  saves?: boolean;
}

/**
 * Pictures over the whole screen, turned sideways. A double tap brings one nearer; a tap, a swipe
 * down and the back key close them.
 */
export const PictureViewer = ({ pictures, onClose, ...pages }: PictureViewerProps) => (
  <PopView visible={pictures !== undefined} overlayOpacity={0.92} onTouchOutside={onClose}>
    {pictures && <Pages {...pages} pictures={pictures} onClose={onClose} />}
  </PopView>
);

function Pages({
  pictures,
  first = 0,
  onClose,
  onTurn,
  footer,
  saves,
}: PictureViewerProps & { pictures: readonly (readonly string[])[] }) {
  const { width, height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const [shown, setShown] = useState(first);
  const [isNear, setIsNear] = useState(false);
  /** Where each picture was found, by its place; nothing until it is there. */
  const [found, setFound] = useState<Partial<Record<number, string>>>({});
  // The browser's scroll view doesn't know `contentOffset`.
  const pages = useRef<ScrollView>(null);
  const showFirst = useEffectEvent(() =>
    pages.current?.scrollTo({ x: first * width, animated: false }),
  );
  useLayoutEffect(() => showFirst(), []);
  const follow = (offset: number) => {
    const place = Math.round(offset / width);
    if (place === shown) return;
    setShown(place);
    onTurn?.(place);
  };
  return (
    <View testID="picture-viewer" style={{ width, height }}>
      <ScrollView
        ref={pages}
        horizontal
        pagingEnabled
        scrollEnabled={!isNear}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        contentOffset={{ x: first * width, y: 0 }}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      >
        {pictures.map((addresses, place) => (
          <ZoomedPicture
            // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may stand there twice
            key={place}
            addresses={addresses}
            width={width}
            height={height}
            onClose={onClose}
            onNear={setIsNear}
            onFound={(address) => setFound((known) => ({ ...known, [place]: address }))}
          />
        ))}
      </ScrollView>
      {footer && <View style={styles.footer}>{footer}</View>}
      {saves && (
        <View style={[styles.footer, { paddingBottom: Screen.width(40) + bottom }]}>
          {pictures.length > 1 && (
            <Text style={styles.count}>{`${shown + 1} / ${pictures.length}`}</Text>
          )}
          <SaveButton address={found[shown]} />
        </View>
      )}
    </View>
  );
}

/** Saves the picture at this address; waits while there is none yet. */
function SaveButton({ address }: { address: string | undefined }) {
  const save = useOnce((shown: string) =>
    withMask(undefined, () => saveToAlbum(shown)).then(
      () => RT.toast("图片已保存到相册"),
      () => RT.toast("保存图片失败,请尝试截图保存"),
    ),
  );
  if (!address) {
    return (
      <View testID="picture-loading" style={[styles.save, styles.waiting]}>
        <ActivityIndicator size={Screen.width(28)} color="#fff" />
        <Text style={styles.saveText}>加载中</Text>
      </View>
    );
  }
  return (
    <TouchableOpacity testID="save-picture" style={styles.save} onPress={() => save(address)}>
      <Text style={styles.saveText}>保存图片</Text>
    </TouchableOpacity>
  );
}

function ZoomedPicture({
  addresses,
  width,
  height,
  onClose,
  onNear,
  onFound,
}: {
  addresses: readonly string[];
  width: number;
  height: number;
  onClose: () => void;
  onNear: (isNear: boolean) => void;
  onFound: (address: string) => void;
}) {
  const [host, setHost] = useState(0);
  const close = useEffectEvent(onClose);
  const [zoom] = useState(() => createZoom({ width, height, onNear, onClose: () => close() }));
  const address = addresses[host];
  return (
    <Animated.View style={[{ width, height }, zoom.style]} {...zoom.panHandlers}>
      <Pressable style={styles.whole} onPress={zoom.tap}>
        {address ? (
          <PlaceholderImage
            key={host}
            testID="viewed-picture"
            source={address}
            resizeMode="contain"
            style={{ width, height }}
            onLoad={() => onFound(address)}
            onError={() => setHost(host + 1)}
          />
        ) : (
          <TouchableOpacity
            testID="picture-failed"
            style={styles.failed}
            onPress={() => setHost(0)}
          >
            <Icon name="image-outline" size={Screen.width(96)} color="#fff" />
            <Text style={styles.saveText}>图片加载失败，点击重试</Text>
          </TouchableOpacity>
        )}
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  footer: { position: "absolute", left: 0, right: 0, bottom: 0, alignItems: "center" },
  // In a browser a drag would mark the text that it crosses, and end there.
  whole: { flex: 1, alignItems: "center", justifyContent: "center", userSelect: "none" },
  failed: { alignItems: "center", padding: Screen.width(40), rowGap: Screen.width(24) },
  count: { marginBottom: Screen.width(20), color: "#fff", fontSize: Screen.size(28) },
  save: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    columnGap: Screen.width(12),
    minWidth: Screen.width(260),
    height: Screen.width(76),
    borderRadius: Screen.width(38),
    borderWidth: 1,
    borderColor: "rgba(255,255,255,0.7)",
    backgroundColor: "rgba(0,0,0,0.45)",
  },
  waiting: { opacity: 0.6 },
  saveText: { color: "#fff", fontSize: Screen.size(28) },
});
