import { LinearGradient } from "expo-linear-gradient";
import { createContext, type ReactNode, use } from "react";
import { StatusBar, type StatusBarStyle, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { KeyboardAwareBox } from "@/common/ui/KeyboardAwareBox";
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

/** As tall as the system's bar or buttons at the window's lower edge. */
export const BottomInsetSpacer = ({ enabled = true, backgroundColor }: SpacerProps) => {
  const { bottom } = useSafeAreaInsets();
  return <View style={{ height: enabled ? bottom : 0, backgroundColor }} />;
};

/** True for screens above something that keeps clear of the lower edge itself, as the tab bar does. */
export const LowerEdgeIsKept = createContext(false);

export type InsetFrameProps = {
  topInset?: boolean;
  topInsetBackgroundColor?: string;
  /** The header's gradient, which the area behind the status bar continues. */
  topInsetGradient?: string;
  /** Continues a bar at the page's foot; without it the page's own ground shows. */
  bottomColor?: string;
  barStyle?: StatusBarStyle;
  children?: ReactNode;
};

/**
 * Keeps content clear of the window's edges and of an open keyboard. The status bar always lies over
 * the page.
 */
export const InsetFrame = ({
  topInset = true,
  topInsetBackgroundColor,
  topInsetGradient,
  bottomColor,
  barStyle,
  children,
}: InsetFrameProps) => {
  const { top, bottom } = useSafeAreaInsets();
  const isKept = use(LowerEdgeIsKept);
  const colours = topInset && top > 0 ? gradientColours(topInsetGradient) : null;
  return (
    // The keyboard may cover the strip for the system's bar.
    <KeyboardAwareBox overlap={isKept ? 0 : bottom}>
      {colours ? (
        <LinearGradient colors={colours} {...leftToRight} style={[styles.top, { height: top }]} />
      ) : (
        <TopInsetSpacer enabled={topInset} backgroundColor={topInsetBackgroundColor} />
      )}
      {barStyle ? <StatusBar barStyle={barStyle} /> : null}
      {children}
      <BottomInsetSpacer enabled={!isKept} backgroundColor={bottomColor} />
    </KeyboardAwareBox>
  );
};

const styles = StyleSheet.create({
  top: { zIndex: 999 },
});
