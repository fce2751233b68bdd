import type { ReactNode, Ref } from "react";
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { useTheme } from "@/store/config/theme";

interface HomeScrollProps {
  ground?: string;
  contentStyle?: StyleProp<ViewStyle>;
  ref?: Ref<ScrollView>;
  /** How far the page has left its top. */
  onScroll?: (offset: number) => void;
  children: ReactNode;
}

/** The sections of a home one under the other, where these scroll as one page. */
export function HomeScroll({ ref, ground, contentStyle, onScroll, children }: HomeScrollProps) {
  const { bg1 } = useTheme();
  return (
    <ScrollView
      ref={ref}
      scrollEventThrottle={16}
      overScrollMode="never"
      onScroll={onScroll && (({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y))}
      style={{ backgroundColor: ground ?? bg1 }}
      contentContainerStyle={[styles.page, contentStyle]}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: Screen.width(24) },
});
