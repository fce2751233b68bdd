/*
 * Shows one wallet entry as a row that unfolds into its channels. The entry's type leads to a pay
 * type code, the code to one of the enabled pay types, and that one's id to the channels, which
 * are loaded once the row is open. Pressing a channel opens the deposit screen with both the entry
 * and the channel named.
 */
import { useState } from "react";
import { LayoutAnimation, StyleSheet } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import type { PayType } from "@/domain/money/payTypes";
import { entryIcon } from "@/domain/money/walletIcons";
import { getWalletByRechargeChannel, walletByEntryType } from "@/domain/money/walletRules";
import type { OnlinePayType, PayChannel } from "@/net/catalogue";
import { NavigationUtil } from "@/shell/navigation";
import { useConfig } from "@/store/config/read";
import { channelTitle } from "../deposit/channels";
import { channelsOf } from "../deposit/loadChannels";
import { NoRows, OpenMark, RowSpinner, WayRow } from "./WayRow";

/** The icon of the wallet that a channel leads to. */
function channelIcon(cdn: string, entry: PayType, channel: PayChannel): string {
  const { payTypeIcon } = channel;
  // An icon equal to the entry's own code says nothing about the channel. With an own code of A, a
  // channel icon of B is used as it is, while A or none falls through to the wallet found for the
  // channel, and last to the entry.
  const own = walletByEntryType(entry.type)?.payTypeCode;
  if (payTypeIcon && payTypeIcon !== own) return `${cdn}/pay_icon/${payTypeIcon}.png`;
  return entryIcon(cdn, getWalletByRechargeChannel(channel)?.name ?? entry.type);
}

/** The wallet that stands for many: its channels are looked up when it is opened. */
export function MultiWalletRows({
  entry,
  payTypes,
}: {
  entry: PayType;
  payTypes: readonly OnlinePayType[];
}) {
  const { cdn } = useConfig("site_config");
  const [isOpen, setOpen] = useState(false);
  const code = walletByEntryType(entry.type)?.payTypeCode;
  const payType = payTypes.find(({ payTypeCode }) => payTypeCode === code);
  const page = usePage({
    question: payType?.payTypeId,
    enabled: isOpen,
    reload: "focus",
    // Without a matching pay type the answer is an empty list, so the opened row says that there
    // are no channels.
    load: async (payTypeId) => (payTypeId === undefined ? [] : channelsOf(payTypeId)),
  });
  // Both flags need an open row: a waiting state on a closed one would make `toggle` return early,
  // and it could not be opened.
  const isFailed = isOpen && page.pageState === 3;
  const isLoading = isOpen && page.pageState === 1;

  // One press has three meanings: ignored while loading, a retry after a failure, otherwise open
  // or close. A failed row therefore stays open.
  const toggle = () => {
    if (isLoading) return;
    if (isFailed) return page.retry();
    // Has to come before the state change, as it animates the next layout.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setOpen(!isOpen);
  };
  const mark = isFailed ? <Text style={styles.retry}>点击重试</Text> : <OpenMark isOpen={isOpen} />;
  return (
    <>
      <WayRow
        icon={entryIcon(cdn, entry.type)}
        name={entry.name}
        note={entry.subName}
        noteColor={entry.subNameColor}
        right={isLoading ? <RowSpinner /> : mark}
        onPress={toggle}
      />
      {isOpen && page.data?.length === 0 && <NoRows text="暂无可用充值通道" />}
      {isOpen &&
        page.data?.map((channel) => (
          <WayRow
            key={channel.payChannelId}
            depth={1}
            icon={channelIcon(cdn, entry, channel)}
            name={channelTitle(channel)}
            onPress={() =>
              NavigationUtil.goPage("Recharge", {
                payType: entry.type,
                type: "online",
                name: entry.name,
                onlinePayTypeId: payType?.payTypeId,
                onlinePayTypeCode: payType?.payTypeCode,
                currencyType: payType?.currencyType,
                payChannelId: channel.payChannelId,
              })
            }
          />
        ))}
    </>
  );
}

const styles = StyleSheet.create({ retry: { color: quietText, fontSize: Screen.size(24) } });
