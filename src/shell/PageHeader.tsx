import type { ReactElement } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

/** An element for a header slot; null leaves the slot empty, leaving it out shows the default. */
export type HeaderSlot = ReactElement | null;

export type PageHeaderProps = {
  title?: string;
  left?: HeaderSlot;
  center?: HeaderSlot;
  right?: HeaderSlot;
  headerBgColor?: string;
  /** Over everything else, for example transparent while a page stands at its top. */
  headerBoxStyle?: StyleProp<ViewStyle>;
  /** Without the theme's gradient. */
  noShowColor?: boolean;
  /** Home pages may have a header of their own. */
  isIndexPage?: boolean;
};

export const PageHeader = (_props: PageHeaderProps) => <View />;
