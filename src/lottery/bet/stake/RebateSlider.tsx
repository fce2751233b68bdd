import Slider from "@react-native-community/slider";
import {
  LayoutAnimation,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from "react-native";
import { accAdd } from "@/common/logic/decimal";
import type { LiveState } from "@/common/logic/liveState";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { useLiveState } from "@/common/ui/useLiveState";
import type { Rebate } from "@/domain/betting/odds";

interface RebateSliderProps {
  live: LiveState<Rebate>;
  /** Of the buttons, the thumb, and one side of the track. */
  color: string;
  /** Colours the side that stands for the rebate, not the one that stands for the odds. */
  marksRebate?: boolean;
  style?: StyleProp<ViewStyle>;
}

const grey = "#ddd";

/** A higher rebate is paid for with lower odds: the slider's right end is no rebate. */
export function RebateSlider({ live, color, marksRebate = false, style }: RebateSliderProps) {
  const rpRateCurrent = useLiveState(live, (state) => state.rpRateCurrent);
  const rpRateCurrentMax = useLiveState(live, (state) => state.rpRateCurrentMax);
  const step = (by: number) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    live.set({ rpRateCurrent: Math.min(rpRateCurrentMax, Math.max(0, accAdd(rpRateCurrent, by))) });
  };
  return (
    <>
      <Pressable testID="more-rebate" hitSlop={8} onPress={() => step(-1)}>
        <Icon name="add-circle-outline" size={Screen.width(40)} color={color} />
      </Pressable>
      <Slider
        testID="rebate"
        style={[styles.slider, style]}
        minimumValue={0}
        maximumValue={rpRateCurrentMax}
        step={1}
        value={rpRateCurrent}
        minimumTrackTintColor={marksRebate ? grey : color}
        maximumTrackTintColor={marksRebate ? color : grey}
        thumbTintColor={color}
        onValueChange={(value) => live.set({ rpRateCurrent: value })}
      />
      <Pressable testID="less-rebate" hitSlop={8} onPress={() => step(1)}>
        <Icon name="remove-circle-outline" size={Screen.width(40)} color={color} />
      </Pressable>
    </>
  );
}

const styles = StyleSheet.create({ slider: { height: Screen.width(64) } });
