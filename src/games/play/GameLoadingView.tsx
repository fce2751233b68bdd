/*
 * Draws the cover shown over a game while it loads: picture, names, a glowing line of letters and
 * a progress bar. The progress comes from the parent as a fraction from 0 to 1, so this view keeps
 * no loading state and can be dropped at any moment. Two independent animations run on it, one
 * that brings the content in once and one that loops through the letters, and each is stopped when
 * its component unmounts.
 */
import { useEffect, useState } from "react";
import { Animated, Easing, Platform, StyleSheet, View } from "react-native";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { gamePicture, gameTitle, type PlayedGame } from "./playedGame";

/**
 * The native driver does not exist on the web, so the animations run in JavaScript there. It can
 * move opacity and transform but not layout styles such as width, which is why the progress bar is
 * not driven by it.
 */
const useNativeDriver = Platform.OS !== "web";
/**
 * Spreading splits the string by character, giving five letters. Each letter also serves as its
 * own React key below, so the text must not repeat one.
 */
const letters = [..."游戏加载中"];

/** Covers a game until its page stands. */
export function GameLoadingView({ game, progress }: { game: PlayedGame; progress: number }) {
  // Runs from 0 to 1 and is made once per mount, since a new value on a later render would lose
  // the animation in progress.
  const [arrival] = useState(() => new Animated.Value(0));
  const picture = gamePicture(game);
  // Rounded for the text only: 0.426 reads "43%" while the bar is drawn at 42.6%.
  const percent = `${Math.round(progress * 100)}%` as const;

  useEffect(() => {
    const rise = Animated.timing(arrival, {
      toValue: 1,
      delay: 200,
      duration: 500,
      easing: Easing.out(Easing.cubic),
      useNativeDriver,
    });
    rise.start();
    return () => rise.stop();
  }, [arrival]);

  // The content starts 18 below its place and rises as it fades in; halfway, at 0.5, it is 9
  // below.
  const translateY = arrival.interpolate({ inputRange: [0, 1], outputRange: [18, 0] });
  return (
    <View testID="game-loading" style={styles.page}>
      <Animated.View style={[styles.content, { opacity: arrival, transform: [{ translateY }] }]}>
        {picture ? <PlaceholderImage source={{ uri: picture }} style={styles.picture} /> : null}
        <Text style={styles.name}>{game.gameItem?.gameName}</Text>
        <Text style={styles.platform}>{gameTitle(game)}</Text>
        <GlowingText />
        <View style={styles.bar}>
          <View style={[styles.filled, { width: `${progress * 100}%` }]} />
        </View>
        <Text style={styles.percent}>{percent}</Text>
      </Animated.View>
    </View>
  );
}

/** A light runs through the letters. */
function GlowingText() {
  const [light] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // The light travels from 0 to 6 for five letters. Each letter peaks when the light equals its
    // place, so the last one, at place 4, is dim again at 5, and all of them rest at 0.5 until the
    // loop restarts at 6.
    const run = Animated.loop(
      Animated.timing(light, {
        toValue: letters.length + 1,
        duration: 1300,
        easing: Easing.linear,
        useNativeDriver,
      }),
    );
    run.start();
    return () => run.stop();
  }, [light]);
  return (
    <View style={styles.letters}>
      {letters.map((letter, place) => (
        <Animated.Text
          key={letter}
          allowFontScaling={false}
          style={[
            styles.letter,
            {
              opacity: light.interpolate({
                inputRange: [place - 1, place, place + 1],
                outputRange: [0.5, 1, 0.5],
                extrapolate: "clamp",
              }),
            },
          ]}
        >
          {letter}
        </Animated.Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#000",
  },
  content: { width: Screen.width(480), alignItems: "center" },
  picture: {
    width: Screen.width(200),
    height: Screen.width(200),
    marginBottom: Screen.width(28),
    borderRadius: Screen.width(32),
  },
  name: { color: "#fff", fontSize: Screen.size(36), fontWeight: "bold", textAlign: "center" },
  platform: { marginTop: Screen.width(12), color: "#b9bec9", fontSize: Screen.size(26) },
  letters: { flexDirection: "row", marginTop: Screen.width(56) },
  letter: { marginHorizontal: 1, color: "#fff", fontSize: Screen.size(28) },
  bar: {
    width: "100%",
    height: Screen.width(8),
    marginTop: Screen.width(24),
    borderRadius: Screen.width(4),
    backgroundColor: "rgba(255,255,255,0.2)",
    overflow: "hidden",
  },
  filled: { height: "100%", backgroundColor: "#f5a83c" },
  percent: { marginTop: Screen.width(14), color: "#b9bec9", fontSize: Screen.size(24) },
});
