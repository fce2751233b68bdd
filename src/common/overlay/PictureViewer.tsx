import { type ReactNode, useEffectEvent, useState } from "react";
import {
  Animated,
  Pressable,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from "react-native";
import { PlaceholderImage } from "../ui/PlaceholderImage";
import { PopView } from "./PopView";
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
}: PictureViewerProps & { pictures: readonly (readonly string[])[] }) {
  const { width, height } = useWindowDimensions();
  const [shown, setShown] = useState(first);
  const [isNear, setIsNear] = useState(false);
  const follow = (offset: number) => {
    const place = Math.round(offset / width);
    if (place === shown) return;
    setShown(place);
    onTurn?.(place);
  };
  return (
    <View testID="picture-viewer" style={{ width, height }}>
      <ScrollView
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
          />
        ))}
      </ScrollView>
      {footer && <View style={styles.footer}>{footer}</View>}
    </View>
  );
}

function ZoomedPicture({
  addresses,
  width,
  height,
  onClose,
  onNear,
}: {
  addresses: readonly string[];
  width: number;
  height: number;
  onClose: () => void;
  onNear: (isNear: boolean) => void;
}) {
  const [host, setHost] = useState(0);
  const close = useEffectEvent(onClose);
  const [zoom] = useState(() => createZoom({ width, height, onNear, onClose: () => close() }));
  return (
    <Animated.View style={[{ width, height }, zoom.style]} {...zoom.panHandlers}>
      <Pressable accessible={false} onPress={zoom.tap}>
        <PlaceholderImage
          testID="viewed-picture"
          source={addresses[host]}
          resizeMode="contain"
          style={{ width, height }}
          onError={() => setHost((tried) => Math.min(tried + 1, addresses.length - 1))}
        />
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  footer: { position: "absolute", left: 0, right: 0, bottom: 0, alignItems: "center" },
});
