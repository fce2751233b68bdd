/*
 * Shows the ways to deposit as a grid of tiles with the chosen tile's form below it on the same
 * page. `DepositPage` loads the offer and mounts `Deposit` only once there is data, so the state
 * in there starts with an offer at hand. A press either leaves for another place or changes the
 * chosen tile. The draft is held above the form and so outlives a change of tile, while the form
 * itself is mounted anew.
 */
import { useRef, useState } from "react";
import { ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { LoadingView } from "@/common/ui/LoadingView";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useFreshPage } from "@/common/ui/usePage";
import { isOffered, tipLines } from "@/domain/money/payTypes";
import { usePayTypes } from "@/domain/money/usePayTypes";
import { ApigetRechargeMergeData } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { NavigationUtil } from "@/shell/navigation";
import { RetryView } from "@/shell/ui/RetryView";
import { thisDevice } from "../deposit/device";
import { useDraft } from "../deposit/draft";
import { ReceiverGone, TipsBox } from "../deposit/forms/parts";
import { openPayLink } from "../deposit/payLinks";
import { hasForm, type Offer, readOffer, type Tile, tilesOf } from "../deposit/tiles";
import { useReceiver } from "../deposit/useReceiver";
import { InlineForm } from "./InlineForm";
import { TileGrid } from "./TileGrid";
import { NoRows } from "./WayRow";

/** Every way to deposit as a tile, and the form of the chosen one below. */
export function DepositPage() {
  const page = useFreshPage({
    load: async () => readOffer(dataOf(await ApigetRechargeMergeData()), thisDevice),
  });
  // Comes before the look at `data`, so this state shows the retry view even if data is there.
  if (page.pageState === 3) return <RetryView onPress={page.retry} />;
  return page.data ? <Deposit offer={page.data} reload={page.reload} /> : <LoadingView />;
}

function Deposit({ offer, reload }: { offer: Offer; reload: () => void }) {
  const tiles = tilesOf(usePayTypes().filter(isOffered), offer);
  // Only tiles with a form can be chosen; the key is what identifies one.
  const way = useReceiver(tiles.filter(hasForm), ({ key }) => key);
  const { chosen } = way;
  const [round, setRound] = useState(0);
  const form = useDraft();
  const scroll = useRef<ScrollView>(null);
  // Lower edge of the grid, in a ref because a new value needs no render: it is read on scrolling
  // and when the hint is pressed.
  const gridEnd = useRef(0);
  // True until the first scroll event measures otherwise.
  const [showsHint, setShowsHint] = useState(true);

  const press = (tile: Tile) => {
    // Without this, pressing the chosen tile again would raise `round` and throw away the amount.
    if (tile === chosen) return;
    if (tile.kind === "link") return openPayLink(tile.link);
    if (tile.kind === "exchange") return NavigationUtil.goPage("PendView");
    // Has no form here: the deposit screen opens with the tile's channel, whose `payTypeId` goes
    // by the name `onlinePayTypeId` there.
    if (tile.kind === "ownWallet") {
      const { type, tips, name } = tile.payType;
      const { payTypeId: onlinePayTypeId, payChannelId } = tile.channel;
      return NavigationUtil.goPage("Recharge", {
        payType: type,
        type: "nei",
        onlinePayTypeId,
        payChannelId,
        tips,
        name,
      });
    }
    // Every change starts a new amount; what else was typed stays, but for who pays.
    way.choose(tile);
    // `round` is part of the form's `key`, so raising it makes React drop the old form with its
    // state and mount a new one.
    setRound(round + 1);
    // The name is cleared for bank and qrcode tiles, the vouchers for qrcode alone; for other
    // kinds the draft stays whole.
    if (tile.kind === "bank" || tile.kind === "qrcode") form.change({ depositorName: "" });
    if (tile.kind === "qrcode") form.change({ vouchers: [] });
  };

  return (
    <View style={styles.fill}>
      <ScrollView
        ref={scroll}
        testID="deposit-page"
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
          // The hint shows while the visible part ends at or above the grid's end. With the grid
          // ending at 900 and a height of 700, it shows up to an offset of 200 and goes at 201.
          const { height } = layoutMeasurement;
          // A page below another screen has none.
          if (height > 0) setShowsHint(contentOffset.y + height <= gridEnd.current);
        }}
      >
        {tiles.length === 0 && <NoRows text="暂无可用充值通道" />}
        <TileGrid
          tiles={tiles}
          chosen={chosen}
          onPress={press}
          onEnd={(bottom) => {
            gridEnd.current = bottom;
          }}
        />
        {way.gone && <ReceiverGone />}
        {chosen && (
          <>
            <InlineForm
              key={`${chosen.key}/${round}`}
              tile={chosen}
              offer={offer}
              form={form}
              reload={reload}
            />
            <TipsBox lines={tipLines(chosen.payType.tips)} />
          </>
        )}
        <View style={styles.end} />
      </ScrollView>
      {showsHint && chosen && (
        <TouchableOpacity
          testID="fill-in-hint"
          activeOpacity={0.8}
          style={styles.hint}
          onPress={() => scroll.current?.scrollTo({ y: gridEnd.current })}
        >
          <Icon name="arrow-down" size={Screen.width(26)} color="#fff" />
          <Text style={styles.hintText}> 填写支付信息</Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  end: { height: Screen.width(60) },
  hint: {
    position: "absolute",
    bottom: Screen.width(40),
    alignSelf: "center",
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: Screen.width(28),
    height: Screen.width(60),
    borderRadius: Screen.width(30),
    backgroundColor: "rgba(0,0,0,0.6)",
  },
  hintText: { color: "#fff", fontSize: Screen.size(24) },
});
