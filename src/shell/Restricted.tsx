/*
 * Draws the full-page notices for visitors whom the platform refuses. Both exported screens share
 * one layout and differ in their texts and in whether they pass `retry`. That one prop decides on
 * the whole row of buttons, customer service included. Colours are fixed here instead of read from
 * the theme.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { InsetFrame } from "./InsetFrame";
import { openKefuUrl } from "./kefu/openKefu";
import { useCloseScreen } from "./useCloseScreen";

/**
 * Both languages stand on the page together, so neither text may be left out.
 */
type Texts = { chinese: string; english: string };

const region: Texts = {
  chinese: "由于您所在地区的限制，您所尝试的网页无法打开。非常抱歉给您带来的不便。",
  english:
    "Due to the location in which you are trying to access to this page havebeen restricted. we apologize for the inconvenience caused.",
};

/**
 * Differs from `region` only in the reason that it gives, so a change of wording belongs in both.
 */
const address: Texts = {
  chinese: "由于您的ip地址被限制，您所尝试的网页无法打开。非常抱歉给您带来的不便。",
  english:
    "Due to the ip location in which you are trying to access to this page havebeen restricted. we apologize for the inconvenience caused.",
};

/** The platform refuses visitors of this region. */
export const W403 = () => <Restricted texts={region} retry={useCloseScreen()} />;

/** The platform refuses this address; only the back key leads away. */
export const W10008 = () => <Restricted texts={address} />;

/**
 * The white ground lies outside the frame, whose spacers have no colour of their own here; so it
 * also shows behind the status bar, which needs dark content to stay readable. `retry` receives
 * the press event as its argument, while `openKefuUrl` is wrapped so that it gets none.
 */
const Restricted = ({ texts, retry }: { texts: Texts; retry?: () => void }) => (
  <View style={styles.page}>
    <InsetFrame barStyle="dark-content">
      <View style={styles.content}>
        <View style={styles.picture}>
          <Icon name="globe-outline" size={Screen.size(220)} color="#d9dde5" />
          <View style={styles.lock}>
            <Icon name="lock-closed" size={Screen.size(72)} color="#db443c" />
          </View>
        </View>
        <Text style={styles.heading}>限制访问(FORBIDDEN ACCESS)</Text>
        <Text style={styles.salutation}>尊敬的客户</Text>
        <Text style={styles.text}>{texts.chinese}</Text>
        <Text style={styles.salutation}>Dear Customers</Text>
        <Text style={styles.text}>{texts.english}</Text>
        {retry ? (
          <View style={styles.buttons}>
            <TouchableOpacity style={styles.button} onPress={() => openKefuUrl()}>
              <Text style={styles.buttonText}>联系客服</Text>
            </TouchableOpacity>
            <TouchableOpacity style={[styles.button, styles.filled]} onPress={retry}>
              <Text style={[styles.buttonText, styles.filledText]}>重新访问</Text>
            </TouchableOpacity>
          </View>
        ) : null}
      </View>
    </InsetFrame>
  </View>
);

/**
 * `filled` and `filledText` must come after the styles that they override in the arrays above. The
 * row of buttons takes 280 + 30 + 280 = 590 of width, or 710 with the page's padding of 60 on both
 * sides, which leaves little room for wider ones. A radius of 42 is half the button's height and
 * makes its ends round.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  content: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: Screen.width(60),
  },
  picture: { marginBottom: Screen.height(50) },
  lock: {
    position: "absolute",
    right: -Screen.size(20),
    bottom: -Screen.size(10),
    padding: Screen.size(10),
    borderRadius: Screen.size(50),
    backgroundColor: "#fff",
  },
  heading: { fontSize: Screen.size(36), fontWeight: "bold", color: "#333" },
  salutation: {
    alignSelf: "flex-start",
    marginTop: Screen.height(40),
    fontSize: Screen.size(28),
    color: "#333",
  },
  text: {
    alignSelf: "flex-start",
    marginTop: Screen.height(12),
    fontSize: Screen.size(26),
    lineHeight: Screen.size(42),
    color: "#666",
  },
  buttons: { flexDirection: "row", gap: Screen.width(30), marginTop: Screen.height(70) },
  button: {
    width: Screen.width(280),
    height: Screen.height(84),
    borderRadius: Screen.height(42),
    borderWidth: 1,
    borderColor: "#db443c",
    alignItems: "center",
    justifyContent: "center",
  },
  buttonText: { fontSize: Screen.size(30), color: "#db443c" },
  filled: { backgroundColor: "#db443c" },
  filledText: { color: "#fff" },
});
