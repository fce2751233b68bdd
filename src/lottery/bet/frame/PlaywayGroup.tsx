/*
 * Drops a row of buttons from the top of a bet screen, one for each kind of play the lottery
 * offers. `playKinds` picks them and knows how to open each; this component marks the one in view
 * and closes itself before another is opened. With a `supportPlayway` of 1, for example, credit is
 * left out and the official button stands alone.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { PopView } from "@/common/overlay/PopView";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { BetCore } from "../core/useBetCore";
import { type BetType, playKinds } from "./playKinds";

interface PlaywayGroupProps {
  visible: boolean;
  close: () => void;
  /** The kind of play on the screen that shows it. */
  betType: BetType;
  core: BetCore;
}

/** Under the title of a bet screen: the lottery's other kind of play. */
export function PlaywayGroup({ core, visible, close, betType }: PlaywayGroupProps) {
  const { look } = core;
  // The panel starts below the safe area and the title bar, so the title stays in sight.
  const { top } = useSafeAreaInsets();
  return (
    <PopView
      visible={visible}
      testID="playway-group"
      overlayOpacity={0.3}
      KeyboardViewStyles={[styles.place, { paddingTop: top + Screen.height(88) }]}
      onTouchOutside={close}
    >
      <View style={styles.panel}>
        {playKinds(core, betType).map(({ betType: kind, name, isShown, open }) => (
          <Pressable
            key={kind}
            testID={`bet-type-${kind}`}
            style={[styles.button, isShown && [styles.shown, { borderColor: look.accent }]]}
            onPress={() => {
              // A press on the kind in view ends here, before `close`, so the panel stays open.
              if (isShown) return;
              // Closes first, while this screen still stands: `open` puts another screen in its
              // place.
              close();
              open();
            }}
          >
            <Text style={[styles.text, isShown && { color: look.accent }]}>{name}玩法</Text>
          </Pressable>
        ))}
      </View>
    </PopView>
  );
}

/**
 * Both states have a border of the same width, so marking a button changes colours but not its
 * size.
 */
const styles = StyleSheet.create({
  place: { justifyContent: "flex-start" },
  panel: {
    flexDirection: "row",
    justifyContent: "center",
    gap: Screen.width(32),
    width: Screen.width(750),
    paddingVertical: Screen.width(36),
    backgroundColor: "#fff",
  },
  button: {
    width: Screen.width(280),
    height: Screen.width(88),
    borderWidth: 1,
    borderColor: "#eee",
    borderRadius: Screen.width(12),
    backgroundColor: "#eee",
    alignItems: "center",
    justifyContent: "center",
  },
  shown: { backgroundColor: "#fff" },
  text: { color: "#666", fontSize: Screen.size(32) },
});
