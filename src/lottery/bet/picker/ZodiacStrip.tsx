import { Pressable, StyleSheet, View } from "react-native";
import { same } from "@/common/logic/isOn";
import type { LiveState } from "@/common/logic/liveState";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { recordOf } from "@/domain/betting/order";
import { getCurrYearAnimal } from "@/domain/draws/drawZodiac";
import { findAnimalImgName, type ZodiacSign, zodiacSort } from "@/domain/draws/zodiac";
import { periodOnSale } from "@/domain/periods/period";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import type { BetLook } from "../core/look";

interface ZodiacStripProps<State extends object> {
  lotteryCode: string;
  lotteryTypeCode: string;
  look: BetLook;
  picker: LiveState<State>;
  /** All numbers of the sign are picked. */
  isWhole: (state: State, sign: ZodiacSign) => boolean;
  press: (sign: ZodiacSign) => void;
}

/** The twelve signs of the year in which the period on sale is drawn; each picks its numbers. */
export function ZodiacStrip<State extends object>({
  lotteryCode,
  lotteryTypeCode,
  ...signs
}: ZodiacStripProps<State>) {
  const mode = useConfig("lottery_config").lhcQuickSelectionMode;
  const drawn = useAppSelector((state) => {
    const record = recordOf(state.Lottery.lotteryLatelyLpVo, lotteryCode);
    return record && periodOnSale(record)?.theoryDrawingDate;
  });
  if (!same(mode, "zodiac")) return null;
  return (
    <View style={[styles.strip, { backgroundColor: signs.look.signs }]} testID="zodiacs">
      {zodiacSort(getCurrYearAnimal(drawn, lotteryTypeCode)).map(
        (sign) => sign && <SignButton key={sign.name} {...signs} sign={sign} />,
      )}
    </View>
  );
}

function SignButton<State extends object>({
  picker,
  look,
  isWhole: readWhole,
  press,
  sign,
}: Omit<ZodiacStripProps<State>, "lotteryCode" | "lotteryTypeCode"> & { sign: ZodiacSign }) {
  const { cdn } = useConfig("site_config");
  const pictures = useConfig("lottery_config").zodiacBgList;
  const isWhole = useLiveState(picker, (state) => readWhole(state, sign));
  const picture = pictures?.length ? findAnimalImgName(pictures, sign.name) : "";
  return (
    <Pressable
      testID={`zodiac-${sign.name}`}
      accessible={false}
      style={[styles.sign, isWhole && { backgroundColor: look.picked }]}
      onPress={() => press(sign)}
    >
      {picture ? (
        <>
          <PlaceholderImage
            source={{
              uri: `${cdn}/${look.zodiacPictures}/${isWhole ? picture.bg_active : picture.bg}.png`,
            }}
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

const styles = StyleSheet.create({
  strip: {
    flexDirection: "row",
    flexWrap: "wrap",
    marginTop: Screen.width(12),
    paddingVertical: Screen.width(8),
    borderRadius: Screen.width(12),
  },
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
