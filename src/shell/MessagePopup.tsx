/*
 * Shows unread site messages in a card over the app, one at a time. `showMessagePopup` puts the
 * card on the overlay stack and returns its key, while closing goes through the store: the cross,
 * the last button and the web view's `onH5Route` all dispatch `closeUserNoMessage`. Inside the
 * card one index chooses the message, and a change of message reports it as read and then fetches
 * the unread count anew.
 */
import { useEffect, useState } from "react";
import { ActivityIndicator, ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { PopView } from "@/common/overlay/PopView";
import { type OverlayKey, ROVirivir } from "@/common/overlay/stack";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { AutoHeightWebView } from "@/common/webpage/AutoHeightWebView";
import { createdUEditorWeb } from "@/common/webpage/pageBuilders";
import { ApiMessagereadByIds, type SiteMessage } from "@/net/catalogue";
import { dispatch } from "@/store";
import { useTheme } from "@/store/config/theme";
import { getNoReadMsgCount } from "@/store/user/operations";
import { closeUserNoMessage } from "@/store/user/state";

/** Shows the messages that the platform wants read now; the store keeps the key and closes it. */
export const showMessagePopup = (messages: SiteMessage[]): OverlayKey =>
  ROVirivir.show(
    <PopView>
      <MessagePopup messages={messages} close={() => dispatch(closeUserNoMessage())} />
    </PopView>,
  );

/**
 * The card can't take itself down, it only calls `close`; the overlay stays until whoever holds
 * the key reacts to the store.
 */
type Props = { messages: SiteMessage[]; close: () => void };

/** One message after the other; each counts as read as soon as it is on show. */
const MessagePopup = ({ messages, close }: Props) => {
  const { buttonColor, buttonFrontColor } = useTheme();
  const [place, setPlace] = useState(0);
  // Undefined for an empty list: then nothing is reported as read, and since 0 >= -1 the button
  // closes the card.
  const message = messages[place];
  const id = message?.messageId;
  const isLast = place >= messages.length - 1;

  // Depends on the id alone, so a redraw doesn't report a message twice. The count is fetched only
  // after the report has succeeded, or it would still include this message. A failure of either
  // request is swallowed and leaves the card usable.
  useEffect(() => {
    if (id === undefined) return;
    ApiMessagereadByIds([id])
      // Otherwise the next letter would not make the count grow.
      .then(() => dispatch(getNoReadMsgCount()))
      .catch(() => undefined);
  }, [id]);

  // The key on the scroll view builds it anew for each place, so the next message starts at its
  // top instead of where the last one was left.
  return (
    <View style={styles.card} testID="message-popup">
      <View style={[styles.crest, { backgroundColor: buttonColor }]}>
        <Icon name="mail-open-outline" size={Screen.size(72)} color={buttonFrontColor} />
      </View>
      <TouchableOpacity testID="close-message" style={styles.close} onPress={close}>
        <Icon name="guanbi1" size={Screen.size(36)} color="#999" />
      </TouchableOpacity>
      <ScrollView key={place} style={styles.body}>
        <Text style={styles.title}>{message?.messageTitle}</Text>
        <AutoHeightWebView
          source={{ html: createdUEditorWeb(message?.content) }}
          autoHeight
          width={Screen.width(648)}
          enableH5Route
          onH5Route={close}
          cover={<ActivityIndicator color="#aaa" />}
        />
      </ScrollView>
      <TouchableOpacity
        style={[styles.button, { backgroundColor: buttonColor }]}
        onPress={isLast ? close : () => setPlace(place + 1)}
      >
        <Text style={[styles.buttonText, { color: buttonFrontColor }]}>
          {isLast ? "知道了" : "下一条"}
        </Text>
      </TouchableOpacity>
    </View>
  );
};

/**
 * The web view's width follows from the card: 690 less a padding of 21 on both sides is 648, so
 * change them together. The crest is 140 high and raised by 70, which puts half of it above the
 * card; the top padding of 80 keeps the content clear of the other half.
 */
const styles = StyleSheet.create({
  card: {
    width: Screen.width(690),
    paddingTop: Screen.width(80),
    paddingHorizontal: Screen.width(21),
    paddingBottom: Screen.width(30),
    borderRadius: Screen.size(24),
    backgroundColor: "#fff",
  },
  crest: {
    position: "absolute",
    top: -Screen.width(70),
    alignSelf: "center",
    width: Screen.width(140),
    height: Screen.width(140),
    borderRadius: Screen.width(70),
    borderWidth: Screen.width(8),
    borderColor: "#fff",
    alignItems: "center",
    justifyContent: "center",
  },
  close: {
    position: "absolute",
    top: Screen.width(10),
    right: Screen.width(10),
    width: Screen.width(64),
    height: Screen.width(64),
    alignItems: "center",
    justifyContent: "center",
  },
  body: { height: Screen.height(600) },
  title: {
    marginVertical: Screen.height(20),
    fontSize: Screen.size(34),
    fontWeight: "bold",
    color: "#333",
    textAlign: "center",
  },
  button: {
    height: Screen.width(88),
    marginTop: Screen.height(24),
    borderRadius: Screen.width(44),
    alignItems: "center",
    justifyContent: "center",
  },
  buttonText: { fontSize: Screen.size(32) },
});
