/*
 * Lays out the red bag activity with a row of five tiles, one grab button, the latest winners and
 * the rules. The state comes in through redBag; this page adds only what the press needs. A press
 * asks for a bag, waits half a second and then either stores the amount in won, which opens the
 * Opened pop-up, or reports it in a toast if the user has gone elsewhere. Closing the pop-up sets
 * won back to undefined.
 */
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { delay } from "@/common/logic/timing";
import { PopView } from "@/common/overlay/PopView";
import { RT } from "@/common/overlay/RT";
import { Icon } from "@/common/ui/Icon";
import { LoadingView } from "@/common/ui/LoadingView";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useBusyPress } from "@/common/ui/useBusyPress";
import { useIsStillInView } from "@/common/ui/useIsInView";
import { BackButton } from "@/shell/header/BackButton";
import { PageView } from "@/shell/PageView";
import { RetryView } from "@/shell/ui/RetryView";
import { useTranslateText } from "@/store/config/read";
import { GrabsLeft } from "./GrabsLeft";
import type { RedBagLook } from "./looks";
import { GrabButtonPicture, KeepButtonPicture, OpenedRedBag, RedBagTile } from "./pictures";
import { RedBagRules } from "./RedBagRules";
import { RedBagStatus, useIsPlanned } from "./RedBagStatus";
import { TopPicture, useGround } from "./TopPicture";
import type { RedBag } from "./useRedBag";
import { WinnersTicker } from "./WinnersTicker";

/**
 * Serves as the tiles' places and keys, and its length is the modulus of the running light, so a
 * sixth entry would need no other change there.
 */
const tiles = [0, 1, 2, 3, 4];
const labels = { before: "离活动开始: ", running: "离活动结束: " };

/** A light runs over five red bags while one is grabbed. */
export function TilesRedBag({ look, redBag }: { look: RedBagLook; redBag: RedBag }) {
  const { info, activity, notice, count, grab, won, setWon } = redBag;
  const ground = useGround(look);
  const isPlanned = useIsPlanned(activity);
  const { amountUnit } = useTranslateText();
  // A function and not a value: it is called after the waiting, when what was true at the time of
  // the press may no longer hold.
  const isStillInView = useIsStillInView();
  // True during the request alone, and it shows the button as pressed. The light follows
  // isGrabbing instead, which comes from useBusyPress.
  const [isAsking, setIsAsking] = useState(false);
  // The button is released before the half second of delay, and the result appears after it. Out
  // of view, a won amount is told by toast, because the pop-up belongs to this page; a grab
  // without an amount then says nothing.
  const [press, isGrabbing] = useBusyPress(async () => {
    setIsAsking(true);
    const amount = await grab();
    setIsAsking(false);
    await delay(500);
    if (isStillInView()) setWon(amount);
    else if (amount) RT.toast(`抢到红包：${amount}${amountUnit.name}`);
  });
  // The header is off and the page states are handled here, so BackButton stands outside the three
  // branches and can be used while loading and after a failure too. The picture is placed
  // absolutely and comes first, so the rest is drawn over it.
  return (
    <PageView
      showHeader={false}
      content="normal"
      appBackgroundColor={ground}
      headerBgColor={ground}
      noShowColor
      bottomColor="#ff9c00"
    >
      {info.pageState === 1 ? <LoadingView /> : null}
      {info.pageState === 3 ? <RetryView textColor="#fff" onPress={info.retry} /> : null}
      {info.pageState === 2 ? (
        <ScrollView testID="red-bag-page" contentContainerStyle={styles.page}>
          <View style={styles.picture}>
            <TopPicture picture={look.picture} />
          </View>
          <View style={styles.head}>
            <RedBagStatus
              activity={activity}
              labels={labels}
              over={notice || "活动已结束"}
              style={styles.status}
            />
          </View>
          <GrabsLeft count={count} />
          <Tiles isRunning={isGrabbing} />
          <Text style={styles.name}>{isPlanned ? activity?.name : ""}</Text>
          <TouchableOpacity testID="grab" activeOpacity={0.9} onPress={press}>
            <GrabButtonPicture isPressed={isAsking} />
          </TouchableOpacity>
          <WinnersTicker />
          <RedBagRules rules={activity?.rules ?? ""} kind={look.rules} />
        </ScrollView>
      ) : null}
      <BackButton boxStyles={styles.back} color="#fff" />
      <Opened amount={won} onClose={() => setWon(undefined)} />
    </PageView>
  );
}

/** The light stays where it stood when the grab ended. */
function Tiles({ isRunning }: { isRunning: boolean }) {
  // Nothing resets this when a run ends, so the next run goes on from the same tile.
  const [lit, setLit] = useState(0);
  // The cleanup stops the timer both when isRunning turns false and when the tiles are unmounted.
  useEffect(() => {
    if (!isRunning) return;
    // The update works from the previous place, since the effect doesn't run again at each step
    // and would go on seeing the old lit. After place 4 comes (4 + 1) % 5 = 0; at 100 ms a step,
    // one round takes half a second.
    const timer = setInterval(() => setLit((place) => (place + 1) % tiles.length), 100);
    return () => clearInterval(timer);
  }, [isRunning]);
  return (
    <View style={styles.tiles}>
      {tiles.map((place) => (
        <View key={place} style={[styles.tile, place === lit && styles.lit]}>
          <RedBagTile size={96} />
        </View>
      ))}
    </View>
  );
}

/**
 * Open for as long as amount is defined. The keep button, the cross, the back key and onGone all
 * do the same: keeping sends no request of its own.
 */
function Opened({ amount, onClose }: { amount: string | undefined; onClose: () => void }) {
  const { amountUnit } = useTranslateText();
  return (
    <PopView
      visible={amount !== undefined}
      overlayOpacity={0.5}
      onBackKey={onClose}
      onGone={onClose}
    >
      <View testID="red-bag-won">
        <OpenedRedBag />
        <Text style={styles.won}>
          <Text style={styles.amount}>{amount}</Text> {amountUnit.name}
        </Text>
        <TouchableOpacity testID="keep-red-bag" style={styles.keep} onPress={onClose}>
          <KeepButtonPicture />
        </TouchableOpacity>
        <TouchableOpacity
          testID="close-red-bag-won"
          hitSlop={10}
          style={styles.close}
          onPress={onClose}
        >
          <Icon name="U+E641" size={Screen.width(50)} color="#fff" />
        </TouchableOpacity>
      </View>
    </PopView>
  );
}

/**
 * The head's fixed height reserves room over the absolute picture, and flex-end sets the countdown
 * at its lower edge. The back button needs its zIndex to stay above the scrolling page.
 */
const styles = StyleSheet.create({
  page: { alignItems: "center", paddingBottom: Screen.width(40) },
  picture: { position: "absolute", top: 0, left: 0 },
  back: { position: "absolute", top: 0, left: 0, zIndex: 10 },
  head: { height: Screen.width(440), justifyContent: "flex-end" },
  status: { color: "#fff", fontSize: Screen.size(34), fontWeight: "bold" },
  tiles: { flexDirection: "row", columnGap: Screen.width(14), marginTop: Screen.width(24) },
  tile: {
    padding: Screen.width(10),
    borderWidth: Screen.width(4),
    borderColor: "#fe7807",
    borderRadius: Screen.width(16),
    backgroundColor: "#fff",
  },
  lit: { backgroundColor: "#fe7807" },
  name: {
    minHeight: Screen.width(44),
    marginVertical: Screen.width(24),
    color: "#fff",
    fontSize: Screen.size(32),
  },
  won: {
    position: "absolute",
    top: Screen.width(370),
    left: 0,
    right: 0,
    color: "#d92d27",
    fontSize: Screen.size(32),
    textAlign: "center",
  },
  amount: { fontSize: Screen.size(58), fontWeight: "bold" },
  keep: { position: "absolute", bottom: Screen.width(120), alignSelf: "center" },
  close: { position: "absolute", top: 0, right: Screen.width(20) },
});
