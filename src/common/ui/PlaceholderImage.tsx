import { Image, type ImageProps, type ImageSource } from "expo-image";
import { useState } from "react";
import { type ImageStyle, type StyleProp, StyleSheet, View } from "react-native";

export type ResizeMode = "cover" | "contain" | "stretch" | "center";

/** What fits a picture into its box, in the terms of the image view. */
export const contentFit = (mode: ResizeMode = "cover"): ImageProps["contentFit"] =>
  mode === "stretch" ? "fill" : mode === "center" ? "scale-down" : mode;

interface PlaceholderImageProps {
  source: ImageSource | string | number | null | undefined;
  style?: StyleProp<ImageStyle>;
  resizeMode?: ResizeMode;
  /** Shown while the picture loads and after a failure. */
  placeholder?: ImageSource | number;
  placeholderColor?: string;
  /** "none": it is fetched anew whenever it is drawn. */
  cachePolicy?: ImageProps["cachePolicy"];
  onLoad?: (size: { width: number; height: number }) => void;
  onError?: () => void;
  testID?: string;
}

/** Whether there is anything to load. */
const addressOf = (source: PlaceholderImageProps["source"]): string | number | undefined =>
  typeof source === "object" && source !== null ? source.uri : (source ?? undefined);

/** Loads a picture before it is drawn, so that it stands there at once. */
export const loadPictureAhead = (address: string): void => {
  Image.prefetch(address).catch(() => undefined);
};

const fadeTime = 200;

/** A picture that fades in over a placeholder. */
export function PlaceholderImage({
  source,
  style,
  resizeMode,
  placeholder,
  placeholderColor,
  cachePolicy,
  onLoad,
  onError,
  testID,
}: PlaceholderImageProps) {
  const address = addressOf(source);
  const [loaded, setLoaded] = useState<typeof address>(undefined);
  const [failed, setFailed] = useState<typeof address>(undefined);
  const hasLoaded = address !== undefined && loaded === address;
  const background =
    placeholderColor && !hasLoaded ? { backgroundColor: placeholderColor } : undefined;

  if (!address && !placeholder) {
    return <View testID={testID} style={[background, style as StyleProp<object>]} />;
  }
  return (
    <Image
      testID={testID}
      source={address && failed !== address ? source : placeholder}
      cachePolicy={cachePolicy}
      placeholder={placeholder}
      placeholderContentFit={contentFit(resizeMode)}
      contentFit={contentFit(resizeMode)}
      transition={fadeTime}
      style={[styles.clip, background, style]}
      // A browser would take the mouse away from whatever moves the picture.
      draggable={false}
      onLoad={(event) => {
        // The ground stays below the picture until that has faded in.
        setTimeout(() => setLoaded(address), fadeTime);
        if (failed !== address) onLoad?.(event.source);
      }}
      onError={() => {
        setFailed(address);
        onError?.();
      }}
    />
  );
}

const styles = StyleSheet.create({ clip: { overflow: "hidden" } });
