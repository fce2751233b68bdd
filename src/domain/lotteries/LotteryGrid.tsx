import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import type { LotteryItem } from "@/store/lottery/types";
import { periodsText, showsHotMark } from "./gridRules";
import { LotteryImage } from "./LotteryImage";

/** How a grid's tiles look. Sizes are design units. */
export interface TileLook {
  columns: number;
  iconSize: number;
  /** Texts stand beside the icon, not under it. */
  beside?: boolean;
  height?: number;
  /** How often the lottery is drawn stands under its name. */
  periods?: boolean;
  /** A mark over the icon of hot lotteries. */
  hotMark?: boolean;
  /** Thin lines between the tiles. */
  lines?: boolean;
  placeholderColor?: string;
}

/** What a home template lays over the tiles. */
export interface TileStyles {
  gameItemStyle?: StyleProp<ViewStyle>;
  textBox?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  desStyle?: StyleProp<TextStyle>;
}

interface LotteryGridProps {
  lotteries: readonly LotteryItem[];
  look: TileLook;
  onPress: (lottery: LotteryItem) => void;
  tileStyles?: TileStyles;
  textColor?: string;
  tileColor?: string;
}

/** Lotteries as tiles in columns. */
export function LotteryGrid({
  lotteries,
  look,
  onPress,
  tileStyles,
  textColor,
  tileColor,
}: LotteryGridProps) {
  const { text333, borderColor } = useTheme();
  return (
    <View style={styles.grid}>
      {lotteries.map((lottery) => (
        <Pressable
          key={lottery.lotteryCode}
          testID={`lottery-${lottery.lotteryCode}`}
          onPress={() => onPress(lottery)}
          style={({ pressed }) => [
            { width: `${100 / look.columns}%`, backgroundColor: tileColor },
            look.lines && [styles.lined, { borderColor }],
            pressed && styles.pressed,
          ]}
        >
          <Tile
            lottery={lottery}
            look={look}
            styles={tileStyles}
            textColor={textColor ?? text333}
          />
        </Pressable>
      ))}
    </View>
  );
}

function Tile({
  lottery,
  look,
  styles: own = {},
  textColor,
}: {
  lottery: LotteryItem;
  look: TileLook;
  styles?: TileStyles;
  textColor: string;
}) {
  const icon = Screen.width(look.iconSize);
  const periods = look.periods ? periodsText(lottery) : "";
  return (
    <View
      style={[
        styles.tile,
        look.beside && styles.beside,
        look.height !== undefined && { height: Screen.width(look.height) },
        own.gameItemStyle,
      ]}
    >
      <View>
        <LotteryImage
          lottery={lottery}
          style={{ width: icon, height: icon }}
          placeholderColor={look.placeholderColor}
        />
        {look.hotMark ? <HotMark /> : null}
      </View>
      <View style={[look.beside ? styles.textBeside : styles.textBelow, own.textBox]}>
        {lottery.lotteryName ? (
          <Text
            numberOfLines={1}
            style={[
              styles.name,
              !look.beside && styles.centred,
              { color: textColor },
              own.titleStyle,
            ]}
          >
            {lottery.lotteryName}
          </Text>
        ) : null}
        {periods ? (
          <Text
            numberOfLines={1}
            style={[styles.periods, !look.beside && styles.centred, own.desStyle]}
          >
            {periods}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

function HotMark() {
  const { cdn } = useConfig("site_config");
  const { isShowGameTabLotteryHotIcon } = useConfig("app_config");
  if (!showsHotMark(isShowGameTabLotteryHotIcon)) return null;
  return (
    <PlaceholderImage
      source={{ uri: `${cdn}/app/template/misapa01/images/tesavo-hot.png` }}
      style={styles.hotMark}
    />
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap" },
  pressed: { opacity: 0.6 },
  lined: {
    borderRightWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  tile: {
    alignItems: "center",
    justifyContent: "center",
    paddingVertical: Screen.width(12),
    paddingHorizontal: Screen.width(8),
  },
  beside: {
    flexDirection: "row",
    justifyContent: "flex-start",
    paddingHorizontal: Screen.width(24),
    borderRadius: Screen.width(16),
  },
  textBeside: { flex: 1, marginLeft: Screen.width(18) },
  textBelow: { alignSelf: "stretch", marginTop: Screen.width(10) },
  centred: { textAlign: "center" },
  name: { fontSize: Screen.size(28) },
  periods: { fontSize: Screen.size(22), color: "#999", marginTop: Screen.width(8) },
  hotMark: {
    position: "absolute",
    top: -Screen.width(6),
    right: -Screen.width(10),
    width: Screen.width(40),
    height: Screen.width(40),
  },
});
