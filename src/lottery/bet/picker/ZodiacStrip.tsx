/*
 * Offers the zodiac signs as buttons that pick their numbers in the bet picker. The store gives
 * the drawing date of the period on sale, from which the signs and their numbers are worked out.
 * ZodiacStrip then draws them as ticks in a scrolling line or as pictures in a grid, according to
 * the look. The buttons keep no state of their own: a press goes to the caller, and whether a sign
 * is picked is read back from the picker.
 */
import { useEffect } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { same } from "@/common/logic/isOn";
import type { LiveState } from "@/common/logic/liveState";
import { Icon } from "@/common/ui/Icon";
import { loadPictureAhead, PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { getCurrYearAnimal } from "@/domain/draws/drawZodiac";
import { findAnimalImgName, type ZodiacSign, zodiacSort } from "@/domain/draws/zodiac";
import { recordOf } from "@/domain/lotteries/recordOf";
import { periodOnSale } from "@/domain/periods/period";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import type { BetLook } from "../core/look";

/**
 * Generic in the picker's state, which this code never looks into: isWhole is the one reader of
 * it, so pickers of different shapes can share the strip.
 */
interface ZodiacStripProps<State extends object> {
  lotteryCode: string;
  lotteryTypeCode: string;
  look: BetLook;
  picker: LiveState<State>;
  /** All numbers of the sign are picked. */
  isWhole: (state: State, sign: ZodiacSign) => boolean;
  /**
   * Called for a picked sign as well, so the caller decides whether a second press takes the
   * numbers back.
   */
  press: (sign: ZodiacSign) => void;
}

/** The zodiac signs with their numbers in the year in which the period on sale is drawn. */
export function useSaleSigns(lotteryCode: string, lotteryTypeCode: string): ZodiacSign[] {
  // Selects the date alone. With no record for the lottery, or no period on sale, it is undefined
  // and is passed on as such.
  const drawn = useAppSelector((state) => {
    const record = recordOf(state.Lottery.lotteryLatelyLpVo, lotteryCode);
    return record && periodOnSale(record)?.theoryDrawingDate;
  });
  return getCurrYearAnimal(drawn, lotteryTypeCode);
}

/** The twelve signs of the year in which the period on sale is drawn; each picks its numbers. */
export function ZodiacStrip<State extends object>({
  lotteryCode,
  lotteryTypeCode,
  ...signs
}: ZodiacStripProps<State>) {
  const mode = useConfig("lottery_config").lhcQuickSelectionMode;
  const signsOnSale = useSaleSigns(lotteryCode, lotteryTypeCode);
  // Must stay below the hooks above: React needs the same hooks in each render, and the mode may
  // change while the strip is mounted.
  if (!same(mode, "zodiac")) return null;
  const ground = { backgroundColor: signs.look.signs };
  const hasTicks = signs.look.signsAs === "ticks";
  // Both kinds take the same props, so one list of buttons serves either layout.
  const Sign = hasTicks ? TickedSign : PicturedSign;
  // Empty places in the sorted list are passed over.
  const buttons = zodiacSort(signsOnSale).map(
    (sign) => sign && <Sign key={sign.name} {...signs} sign={sign} />,
  );
  return hasTicks ? (
    <ScrollView
      horizontal
      testID="zodiacs"
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={[styles.line, ground]}
    >
      {buttons}
    </ScrollView>
  ) : (
    <View style={[styles.strip, ground]} testID="zodiacs">
      {buttons}
    </View>
  );
}

/**
 * The two codes are left out because they have done their work once the signs are known.
 */
interface SignProps<State extends object>
  extends Omit<ZodiacStripProps<State>, "lotteryCode" | "lotteryTypeCode"> {
  sign: ZodiacSign;
}

function TickedSign<State extends object>({
  picker,
  look,
  isWhole,
  press,
  sign,
}: SignProps<State>) {
  // Derived from the picked numbers, not from the press, so the tick also follows numbers picked
  // or dropped elsewhere.
  const isTicked = useLiveState(picker, (state) => isWhole(state, sign));
  return (
    <Pressable testID={`zodiac-${sign.name}`} style={styles.ticked} onPress={() => press(sign)}>
      <Icon
        name={isTicked ? "checkmark-circle" : "ellipse-outline"}
        size={Screen.width(32)}
        color={look.accent}
      />
      <Text style={styles.tickedName}>{sign.name}</Text>
    </Pressable>
  );
}

function PicturedSign<State extends object>({
  picker,
  look,
  isWhole: readWhole,
  press,
  sign,
}: SignProps<State>) {
  const { cdn } = useConfig("site_config");
  const pictures = useConfig("lottery_config").zodiacBgList;
  // The reader is renamed to readWhole above so that its answer can bear the name isWhole.
  const isWhole = useLiveState(picker, (state) => readWhole(state, sign));
  // With no pictures configured, or none found for the sign, this is falsy and the sign is drawn
  // as a dark disc with its name.
  const picture = pictures?.length ? findAnimalImgName(pictures, sign.name) : "";
  const folder = `${cdn}/${look.zodiacPictures}`;
  const pickedPicture = picture ? `${folder}/${picture.bg_active}.png` : "";
  // Loads the picked picture before it is needed, so that the first press need not wait for it. It
  // runs again only when the address changes.
  useEffect(() => {
    if (pickedPicture) loadPictureAhead(pickedPicture);
  }, [pickedPicture]);
  return (
    <Pressable
      testID={`zodiac-${sign.name}`}
      style={[styles.sign, isWhole && { backgroundColor: look.picked }]}
      onPress={() => press(sign)}
    >
      {picture ? (
        <>
          <PlaceholderImage
            source={isWhole ? pickedPicture : `${folder}/${picture.bg}.png`}
            style={styles.picture}
          />
          <Text style={[styles.name, isWhole && { color: look.onAccent }]}>{sign.name}</Text>
        </>
      ) : (
        <View style={styles.disc}>
          <Text style={styles.light}>{sign.name}</Text>
        </View>
      )}
    </Pressable>
  );
}

/**
 * Six signs fill a line, so twelve make two. The width is rounded down on purpose: 6 × 16.66 =
 * 99.96 fits, whereas 6 × 16.67 = 100.02 would push the sixth sign to the next line.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: "row",
    flexWrap: "wrap",
    marginTop: Screen.width(12),
    paddingVertical: Screen.width(8),
    borderRadius: Screen.width(12),
  },
  line: { flexGrow: 0, marginTop: Screen.width(12), borderRadius: Screen.width(12) },
  ticked: {
    flexDirection: "row",
    alignItems: "center",
    height: Screen.width(68),
    paddingHorizontal: Screen.width(14),
  },
  tickedName: { marginLeft: Screen.width(6), color: "#666", fontSize: Screen.size(26) },
  sign: {
    width: "16.66%",
    alignItems: "center",
    paddingVertical: Screen.width(8),
    borderRadius: Screen.width(10),
  },
  picture: { width: Screen.width(56), height: Screen.width(56) },
  name: { marginTop: Screen.width(4), color: "#666", fontSize: Screen.size(24) },
  light: { color: "#fff" },
  disc: {
    width: Screen.width(60),
    height: Screen.width(60),
    borderRadius: Screen.width(30),
    backgroundColor: "#515159",
    alignItems: "center",
    justifyContent: "center",
  },
});
