import { Image } from "expo-image";
import { type ReactNode, useState } from "react";
import { ActivityIndicator, type ImageStyle, type StyleProp, StyleSheet, View } from "react-native";
import { withOwnSize } from "@/platform/pictureSize";
import { Icon } from "./Icon";
import { contentFit, type ResizeMode } from "./PlaceholderImage";
import { Screen } from "./Screen";
import { Text } from "./Text";

/** Heights that pictures turned out to have, so that one seen before takes its place at once. */
const heights = new Map<string, number>();

export interface AutoHeightImageProps {
  source: { uri?: string | null } | null | undefined;
  /** In layout units; the window's width when not given. */
  width?: number;
  /** Until the picture is there. */
  defaultHeight?: number;
  resizeMode?: ResizeMode;
  showActivityIndicator?: boolean;
  onError?: () => void;
  /** Shown in place of a picture that can't be loaded. */
  errorImage?: string | number;
  errorImgStyle?: StyleProp<ImageStyle>;
  showPlaceholder?: boolean;
  placeholderColor?: string;
  children?: ReactNode;
}

/** A picture of a given width, as high as its own proportions make it. */
export function AutoHeightImage({
  source,
  width = Screen.width(750),
  defaultHeight = (196 * width) / 702,
  resizeMode = "stretch",
  showActivityIndicator = true,
  onError,
  errorImage,
  errorImgStyle,
  showPlaceholder = true,
  placeholderColor = "#cfd8dc",
}: AutoHeightImageProps) {
  const uri = source?.uri ?? "";
  const key = `${uri}-${width}`;
  /** How loading this very address ended. */
  const [ended, setEnded] = useState<{ key: string; height?: number }>();
  const outcome = ended?.key === key ? ended : undefined;
  const height = outcome?.height ?? heights.get(key) ?? defaultHeight;
  const isFailed = outcome !== undefined && outcome.height === undefined;
  const isLoading = uri !== "" && outcome === undefined && !heights.has(key);

  return (
    <View
      style={{
        width,
        minHeight: height,
        backgroundColor:
          showPlaceholder && (isLoading || uri === "") ? placeholderColor : undefined,
      }}
    >
      {uri !== "" && !isFailed && (
        <Image
          key={uri}
          source={uri}
          contentFit={contentFit(resizeMode)}
          style={{ width, height, opacity: isLoading ? 0 : 1 }}
          onLoad={({ source: loaded }) =>
            withOwnSize(uri, loaded, (picture) => {
              const own =
                picture.width > 0 ? (width / picture.width) * picture.height : defaultHeight;
              heights.set(key, own);
              setEnded({ key, height: own });
            })
          }
          onError={() => {
            setEnded({ key });
            onError?.();
          }}
        />
      )}
      {isFailed &&
        (errorImage ? (
          <Image
            source={errorImage}
            contentFit={contentFit(resizeMode)}
            style={[{ width, height: defaultHeight }, errorImgStyle]}
          />
        ) : (
          <View style={[styles.failed, { width, height: defaultHeight }]}>
            <Icon name="tupianjiazaishibai-03" size={Screen.width(80)} color="#666" />
            <Text style={styles.failedText}>图片加载失败</Text>
          </View>
        ))}
      {isLoading && showActivityIndicator && (
        <View style={styles.loading}>
          <ActivityIndicator color="#aaaaaa" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  failed: { alignItems: "center", justifyContent: "center", backgroundColor: "#fff" },
  failedText: { marginTop: 4, color: "#666", fontSize: 16 },
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    // In a browser a press that begins on it would be lost when it goes.
    pointerEvents: "none",
  },
});
