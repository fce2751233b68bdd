/*
 * Shows a crash notice with a countdown whose length comes from the common config, and calls
 * reconnect when it reaches zero.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { getCommonConfig } from "@/store/config/read";

/** Counts down after a crash of the page, then loads it again. */
export function CrashReconnect({ reconnect }: { reconnect: () => void }) {
  // Read once, on mounting. A missing or non-numeric setting gives 0, so the reconnecting text
  // shows at once and reconnect follows on the first tick.
  const [seconds, setSeconds] = useState(
    () => Number(getCommonConfig("imCrashReConnectAfterTime")) || 0,
  );
  // An effect event sees the current seconds without restarting the interval. From 3 the ticks
  // leave 2, 1 and 0, and the third calls reconnect.
  const tick = useEffectEvent(() => {
    const left = Math.max(0, seconds - 1);
    setSeconds(left);
    if (left === 0) reconnect();
  });
  useEffect(() => {
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, []);
  return (
    <View testID="chat-crash" style={styles.cover}>
      <Icon name="wanfashuoming" size={Screen.size(120)} color="#00bd09" />
      <Text style={styles.text}>
        {seconds > 0 ? `页面发生了故障,${seconds}秒后重新连接` : "正在重新连接"}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    rowGap: Screen.width(30),
    backgroundColor: "#ededed",
  },
  text: { color: "#666", fontSize: Screen.size(30) },
});
