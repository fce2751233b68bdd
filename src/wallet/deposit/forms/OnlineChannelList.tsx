/*
 * Lists the channels of an online pay type as rows with title, limits and note, and marks the
 * chosen one. It holds no state: a press goes to onChoose, and the mark moves once the caller
 * passes another chosen channel. What a channel leaves unsaid about its currency is taken from the
 * pay type, which also gives all rows the same picture.
 */
import { Keyboard, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import type { OnlinePayType, PayChannel } from "@/net/catalogue";
import { ListRow } from "@/shell/ui/ListRow";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { limitsBeside } from "../amount";
import { channelTitle } from "../channels";
import { AccountLabel } from "./AccountLabel";
import { NoChannels } from "./parts";

/** The channels of an online pay type, one of them chosen. */
export function OnlineChannelList({
  channels,
  payType,
  chosen,
  onChoose,
}: {
  channels: readonly PayChannel[];
  /**
   * Undefined until the channels' page has loaded its info, hence the optional reads below.
   */
  payType: Partial<OnlinePayType> | undefined;
  chosen: PayChannel | undefined;
  onChoose: (channel: PayChannel) => void;
}) {
  const { cdn } = useConfig("site_config");
  const { themeColor } = useTheme();
  // Stands in for the whole list, so the member reads a notice instead of an empty space.
  if (channels.length === 0) return <NoChannels />;
  return (
    <View>
      {channels.map((channel) => {
        // By id, since a reload can bring new objects for the same channels.
        const isChosen = channel.payChannelId === chosen?.payChannelId;
        const bounds = { min: channel.payAmountMin, max: channel.payAmountMax };
        // The channel's own currency wins; an empty string counts as none and falls back to the
        // pay type's.
        const limits = limitsBeside(channel.currencyType || payType?.currencyType, bounds);
        return (
          <ListRow
            key={channel.payChannelId}
            testID={isChosen ? "channel-chosen" : "channel"}
            icon={
              <Icon
                name={isChosen ? "checkmark-circle" : "ellipse-outline"}
                size={Screen.width(40)}
                color={isChosen ? themeColor : "#ccc"}
              />
            }
            onPress={() => {
              // The amount field above may still have the focus, and the keyboard would cover the
              // fields that belong to the picked channel.
              Keyboard.dismiss();
              onChoose(channel);
            }}
          >
            <AccountLabel
              icon={`${cdn}/pay_icon/${payType?.payTypeIcon || payType?.payTypeCode}.png`}
              title={`${channelTitle(channel)}(限额:${limits})`}
              note={channel.payNote}
            />
          </ListRow>
        );
      })}
    </View>
  );
}
