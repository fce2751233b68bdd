/*
 * Tells the player that a game did not open and offers ways on: retry, go back and, when the game
 * has an address, open it in the browser or copy its link. It holds no state; the parent decides
 * when it shows and what retrying and leaving do. Whether the address is empty settles the
 * message, the set of buttons and the layout of the back button. The failed source is printed at
 * the bottom as plain text.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { copy, openURLasync } from "@/shell/links";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { gamePicture, gameTitle, type PlayedGame } from "./playedGame";

/** In place of a game that could not be loaded. */
export function WebviewErrorPanel({
  game,
  address,
  source,
  onReload,
  onBack,
}: {
  /**
   * Supplies the picture, the name and the title in the message. The title adds the game's code
   * only where there is no picture to recognise the game by.
   */
  game: PlayedGame;
  /** Where else the game can be opened; empty for one that came as a page. */
  address: string;
  /** What could not be loaded. */
  source: string;
  /**
   * Expected to clear the parent's failure state, as that is what takes this panel away again.
   */
  onReload: () => void;
  /**
   * Leaves the game's screen altogether; it does not return to the page that failed.
   */
  onBack: () => void;
}) {
  // Undefined when the game has no picture path, in which case the alert badge is left out
  // together with the picture it sits on.
  const picture = gamePicture(game);
  // Built once and placed in one of two spots: beside the copy button, sharing the row half and
  // half, when there is an address, or alone under the retry button at full button size when there
  // is none.
  const back = (
    <LoadingButton
      testID="game-back"
      title="返回"
      containerStyle={[styles.button, styles.quiet, address ? styles.half : undefined]}
      textStyle={styles.quietTitle}
      onClick={onBack}
    />
  );
  // The content grows to at least the height of the panel, so a short one is centred and a tall
  // one scrolls. The source has a scroll view of its own inside, which needs nestedScrollEnabled
  // to scroll on Android.
  return (
    <ScrollView testID="game-error" style={styles.page} contentContainerStyle={styles.content}>
      {picture ? (
        <View>
          <PlaceholderImage source={{ uri: picture }} style={styles.picture} />
          <View style={styles.badge}>
            <Icon name="alert" size={Screen.size(30)} color="#fff" />
          </View>
        </View>
      ) : null}
      <Text style={styles.name}>{game.gameItem?.gameName}</Text>
      <Text style={styles.message}>
        {address ? `打开${gameTitle(game)}超时,可尝试从浏览器中打开` : `打开${gameTitle(game)}超时`}
      </Text>
      <LoadingButton
        testID="game-retry"
        title="重试"
        containerStyle={styles.button}
        textStyle={styles.buttonTitle}
        onClick={onReload}
      />
      {address ? (
        <>
          <LoadingButton
            testID="game-browser"
            title="浏览器打开"
            containerStyle={[styles.button, styles.quiet]}
            textStyle={styles.quietTitle}
            onClick={() => openURLasync(address)}
          />
          <View style={styles.row}>
            <LoadingButton
              testID="game-copy"
              title="复制链接"
              containerStyle={[styles.button, styles.quiet, styles.half]}
              textStyle={styles.quietTitle}
              onClick={() => copy(address)}
            />
            {back}
          </View>
        </>
      ) : (
        back
      )}
      <ScrollView style={styles.source} nestedScrollEnabled>
        <Text style={styles.sourceText}>{source}</Text>
      </ScrollView>
    </ScrollView>
  );
}

/**
 * The source box is capped at 300 and told not to grow, since a scroll view otherwise takes the
 * free height and a game that came as html can be very long. The half style undoes the button's
 * own width so that flex can divide the row. The badge's radius is half its side, 26 of 52, which
 * makes it a circle.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#000" },
  content: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    padding: Screen.width(60),
  },
  picture: { width: Screen.width(180), height: Screen.width(180), borderRadius: Screen.width(30) },
  badge: {
    position: "absolute",
    right: -Screen.width(16),
    bottom: -Screen.width(16),
    width: Screen.width(52),
    height: Screen.width(52),
    borderRadius: Screen.width(26),
    backgroundColor: "#e5383b",
    alignItems: "center",
    justifyContent: "center",
  },
  name: {
    marginTop: Screen.width(36),
    color: "#fff",
    fontSize: Screen.size(36),
    fontWeight: "bold",
    textAlign: "center",
  },
  message: {
    marginTop: Screen.width(16),
    marginBottom: Screen.width(36),
    color: "#b9bec9",
    fontSize: Screen.size(28),
    lineHeight: Screen.size(42),
    textAlign: "center",
  },
  button: {
    height: Screen.width(84),
    marginTop: Screen.width(20),
    borderRadius: Screen.width(42),
  },
  buttonTitle: { fontSize: Screen.size(30) },
  quiet: { backgroundColor: "rgba(255,255,255,0.14)" },
  quietTitle: { color: "#fff", fontSize: Screen.size(30) },
  row: { width: "100%", flexDirection: "row", columnGap: Screen.width(20) },
  half: { flex: 1, width: "auto" },
  source: { maxHeight: Screen.width(300), marginTop: Screen.width(36), flexGrow: 0 },
  sourceText: { color: "#777d8a", fontSize: Screen.size(22), lineHeight: Screen.size(32) },
});
