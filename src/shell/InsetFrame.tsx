import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { StatusBar, type StatusBarStyle, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { gradientColours, leftToRight } from "./header/gradient";

type SpacerProps = { enabled?: boolean; backgroundColor?: string };

/** As tall as what the window's top edge hides: status bar, notch. */
export const TopInsetSpacer = ({
  enabled = true,
  backgroundColor = "transparent",
}: SpacerProps) => {
  const { top } = useSafeAreaInsets();
  return <View style={[styles.top, { height: enabled ? top : 0, backgroundColor }]} />;
};

export const BottomInsetSpacer = ({
  enabled = true,
  backgroundColor = "rgba(255,255,255,0.5)",
}: SpacerProps) => {
  const { bottom } = useSafeAreaInsets();
  return <View style={{ height: enabled ? bottom : 0, backgroundColor }} />;
};

export type InsetFrameProps = {
  topInset?: boolean;
  topInsetBackgroundColor?: string;
  /** The header's gradient, which the area behind the status bar continues. */
  topInsetGradient?: string;
  bottomInset?: boolean;
  bottomColor?: string;
  barStyle?: StatusBarStyle;
  children?: ReactNode;
};

/** Keeps content clear of the window's edges. The status bar always lies over the page. */
export const InsetFrame = ({
  topInset = true,
  topInsetBackgroundColor,
  topInsetGradient,
  bottomInset = false,
  bottomColor,
  barStyle,
  children,
}: InsetFrameProps) => {
  const { top } = useSafeAreaInsets();
  const colours = topInset && top > 0 ? gradientColours(topInsetGradient) : null;
  return (
    <View style={styles.fill}>
      {colours ? (
        <LinearGradient colors={colours} {...leftToRight} style={[styles.top, { height: top }]} />
      ) : (
        <TopInsetSpacer enabled={topInset} backgroundColor={topInsetBackgroundColor} />
      )}
      {barStyle ? <StatusBar barStyle={barStyle} /> : null}
      {children}
      <BottomInsetSpacer enabled={bottomInset} backgroundColor={bottomColor} />
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  top: { zIndex: 999 },
});
