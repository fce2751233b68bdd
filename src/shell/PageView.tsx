import { colord } from "colord";
import type { ReactNode } from "react";
import { ScrollView, type StatusBarStyle, StyleSheet, View } from "react-native";
import { LoadingView } from "@/common/ui/LoadingView";
import type { PageState } from "@/common/ui/pagedList";
import { RetryView } from "@/shell/ui/RetryView";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { chooseHeader } from "./header/chooseHeader";
import { PageHeader, type PageHeaderProps } from "./header/PageHeader";
import { InsetFrame } from "./InsetFrame";

export type PageViewProps = PageHeaderProps & {
  children?: ReactNode;
  showHeader?: boolean;
  /** In the place of the header, where that doesn't show. */
  bar?: ReactNode;
  /** Whether the page scrolls as a whole, or lays out its own content below the header. */
  content?: "scrollView" | "normal";
  pageLoadingState?: PageState;
  reloadHandle?: () => void;
  appBackgroundColor?: string;
  barStyle?: StatusBarStyle;
  topInset?: boolean;
  bottomColor?: string;
  /** Texts of the retry view. */
  tryTips?: string;
  tips?: string;
  subTips?: string;
  /** Of the retry view, where a dark ground lies behind a see-through one. */
  retryColor?: string;
};

/** A see-through ground says nothing about what lies behind it. */
const isDark = (ground: string): boolean => {
  const colour = colord(ground);
  return colour.isValid() && colour.alpha() > 0.5 && colour.isDark();
};

/** The frame of nearly every screen: background, insets, header, and what the loading state asks. */
export const PageView = ({
  children,
  showHeader = true,
  bar,
  content = "scrollView",
  pageLoadingState = 2,
  reloadHandle,
  appBackgroundColor,
  barStyle,
  topInset,
  bottomColor,
  tryTips,
  tips,
  subTips,
  retryColor,
  ...header
}: PageViewProps) => {
  const theme = useTheme();
  const template = useConfig("app_config").template;
  // The strip behind the status bar is one with the header below it.
  const isPlain = showHeader && chooseHeader(template, header.isIndexPage) !== "default";
  const ground = appBackgroundColor || theme.appBackgroundColor;
  return (
    <View style={[styles.fill, { backgroundColor: ground }]}>
      <InsetFrame
        topInset={topInset}
        topInsetBackgroundColor={header.headerBgColor || theme.headerBgColor}
        topInsetGradient={isPlain || header.noShowColor ? undefined : theme.headerBgColorGradient}
        bottomColor={bottomColor}
        barStyle={barStyle || theme.barStyle}
      >
        {showHeader ? <PageHeader {...header} /> : bar}
        {pageLoadingState === 1 ? <LoadingView /> : null}
        {pageLoadingState === 3 ? (
          <RetryView
            onPress={reloadHandle}
            tryTips={tryTips}
            tips={tips}
            subTips={subTips}
            textColor={retryColor ?? (isDark(ground) ? "#fff" : undefined)}
          />
        ) : null}
        {pageLoadingState === 2 && content === "scrollView" ? (
          <ScrollView style={styles.fill} keyboardShouldPersistTaps="handled">
            {children}
          </ScrollView>
        ) : null}
        {pageLoadingState === 2 && content === "normal" ? (
          <View style={styles.fill}>{children}</View>
        ) : null}
      </InsetFrame>
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
