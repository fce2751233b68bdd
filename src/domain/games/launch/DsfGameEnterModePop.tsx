/*
 * Shows one button for each way of opening a game that it is given, and reports the tapped one
 * through choose. enterGame puts it on an overlay and waits for that answer before it starts the
 * game.
 */
import { StyleSheet, View } from "react-native";
import { PopView } from "@/common/overlay/PopView";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import type { OpenWay } from "./openWays";

/**
 * The Record type demands a title for each OpenWay, so a new way can't be added without one.
 */
const titles: Record<OpenWay, string> = {
  browser: "浏览器打开",
  app: "App中打开",
  link: "复制链接",
};

/** Where the member wants the game to open. */
export function DsfGameEnterModePop({
  ways,
  choose,
}: {
  /**
   * Drawn in the order given. It may hold a single way: flags "011" for PT outside an iPhone leave
   * only the link.
   */
  ways: readonly OpenWay[];
  choose: (way: OpenWay) => void;
}) {
  return (
    <PopView modal={false} testID="open-ways">
      <View style={styles.box}>
        <Text style={styles.title}>温馨提示</Text>
        <Text style={styles.line}>为了更好的用户体验和流畅度，建议您</Text>
        <Text style={[styles.line, styles.advice]}>复制链接使用Chrome浏览器打开</Text>
        {ways.map((way) => (
          <LoadingButton
            key={way}
            testID={`open-${way}`}
            title={titles[way]}
            containerStyle={styles.button}
            textStyle={styles.buttonTitle}
            onClick={() => choose(way)}
          />
        ))}
      </View>
    </PopView>
  );
}

/**
 * Margins add up here: the first button stands 16 + 20 = 36 below the advice.
 */
const styles = StyleSheet.create({
  box: {
    width: Screen.width(600),
    padding: Screen.width(36),
    borderRadius: Screen.width(20),
    backgroundColor: "#fff",
  },
  title: {
    marginBottom: Screen.width(24),
    color: "#333",
    fontSize: Screen.size(34),
    fontWeight: "bold",
    textAlign: "center",
  },
  line: {
    color: "#666",
    fontSize: Screen.size(27),
    lineHeight: Screen.size(42),
    textAlign: "center",
  },
  advice: { marginBottom: Screen.width(16), color: "#333" },
  button: {
    height: Screen.width(80),
    marginTop: Screen.width(20),
    borderRadius: Screen.width(40),
  },
  buttonTitle: { fontSize: Screen.size(30) },
});
