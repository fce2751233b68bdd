/*
 * Draws one row at the end of a list, chosen by `statu`: a press for more, a spinner, a closing
 * note or a press to try again. It keeps no state of its own, so a press only calls the owner, and
 * the row changes when the owner passes another `statu`.
 */
import {
  ActivityIndicator,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import type { FooterState } from "./pagedList";
import { Screen } from "./Screen";
import { Text } from "./Text";

interface ListFooterProps {
  /** 0 idle, 1 loading, 2 no more data, 3 failed. */
  statu?: FooterState;
  loading0Text?: string;
  loading1Text?: string;
  loading2Text?: string;
  /**
   * Stands on a row that can be pressed, as does `loading0Text`; the other two rows take no press.
   */
  loading3Text?: string;
  /** Loads more. A list that has not grown does so by itself no second time. */
  onMore?: () => void;
  /**
   * Called in state 3 only. Without it that row still takes the press and nothing follows, whereas
   * the row of state 0 is disabled when `onMore` is missing.
   */
  onReload?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The end of a paged list. */
export const ListFooter = ({
  statu = 0,
  loading0Text = "点击加载更多...",
  loading1Text = "加载中···",
  loading2Text = "没有更多的数据了",
  loading3Text = "加载失败，点击重试",
  onMore,
  onReload,
  style,
}: ListFooterProps) => (
  <View testID="list-footer" style={style}>
    {statu === 0 && (
      <Pressable disabled={!onMore} style={styles.box} onPress={onMore}>
        <Text style={styles.text}>{loading0Text}</Text>
      </Pressable>
    )}
    {statu === 1 && (
      <View style={styles.box}>
        <ActivityIndicator size={Screen.width(28)} color="#000" style={styles.spinner} />
        <Text style={styles.text}>{loading1Text}</Text>
      </View>
    )}
    {statu === 2 && (
      <View style={styles.box}>
        <Text style={styles.text}>{loading2Text}</Text>
      </View>
    )}
    {statu === 3 && (
      <Pressable style={styles.box} onPress={() => onReload?.()}>
        <Text style={styles.text}>{loading3Text}</Text>
      </Pressable>
    )}
  </View>
);

/**
 * The four rows share `box` and with it one height, so the end of the list doesn't jump when the
 * state changes.
 */
const styles = StyleSheet.create({
  box: {
    height: Screen.width(100),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
  },
  spinner: { marginRight: Screen.width(10) },
  text: { color: "#666", fontSize: Screen.size(28) },
});
