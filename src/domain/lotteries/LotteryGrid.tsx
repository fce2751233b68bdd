import type { ReactNode } from "react";
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { Icon } from "@/common/ui/Icon";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { getLotteryDefaultPlayway } from "@/shell/betRoute";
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
  periods?: boolean | "wholeMinutes";
  /** Whether the lottery opens on official or on credit play, in the tile's corner. */
  playMark?: boolean;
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
  /** Closes the grid. */
  more?: { name: string; text: string; open: () => void };
}

/** Lotteries as tiles in columns. */
export function LotteryGrid({
  lotteries,
  look,
  onPress,
  tileStyles,
  textColor,
  tileColor,
  more,
}: LotteryGridProps) {
  const { text333, borderColor } = useTheme();
  const icon = Screen.width(look.iconSize);
  const size = { width: icon, height: icon };
  const drawn = { look, styles: tileStyles, textColor: textColor ?? text333 };
  const tile = (key: string, open: () => void, content: ReactNode) => (
    <Pressable
      key={key}
      testID={`lottery-${key}`}
      onPress={open}
      style={({ pressed }) => [
        { width: `${100 / look.columns}%`, backgroundColor: tileColor },
        look.lines && [styles.lined, { borderColor }],
        pressed && styles.pressed,
      ]}
    >
      {content}
    </Pressable>
  );
  return (
    <View style={styles.grid}>
      {lotteries.map((lottery) =>
        tile(
          lottery.lotteryCode,
          () => onPress(lottery),
          <>
            <Tile
              {...drawn}
              picture={
                <LotteryImage
                  lottery={lottery}
                  style={size}
                  placeholderColor={look.placeholderColor}
                />
              }
              name={lottery.lotteryName}
              periods={look.periods && periodsText(lottery, look.periods === "wholeMinutes")}
            />
            {look.playMark ? (
              <Text style={styles.playMark}>
                {getLotteryDefaultPlayway({ item: lottery }) === 1 ? "官" : "信"}
              </Text>
            ) : null}
          </>,
        ),
      )}
      {more
        ? tile(
            "more",
            more.open,
            <Tile
              {...drawn}
              picture={
                <View style={[styles.more, size]}>
                  <Icon name="apps" size={icon * 0.5} color="#fff" />
                </View>
              }
              name={more.name}
              periods={more.text}
            />,
          )
        : null}
    </View>
  );
}

interface TileProps {
  picture: ReactNode;
  name?: string;
  periods?: string | false;
  look: TileLook;
  styles?: TileStyles;
  textColor: string;
}

function Tile({ picture, name, periods, look, styles: own = {}, textColor }: TileProps) {
  const { text757575 } = useTheme();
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
        {picture}
        {look.hotMark ? <HotMark /> : null}
      </View>
      <View style={[look.beside ? styles.textBeside : styles.textBelow, own.textBox]}>
        {name ? (
          <Text
            numberOfLines={1}
            style={[
              styles.name,
              !look.beside && styles.centred,
              { color: textColor },
              own.titleStyle,
            ]}
          >
            {name}
          </Text>
        ) : null}
        {periods ? (
          <Text
            numberOfLines={1}
            style={[
              styles.periods,
              !look.beside && styles.centred,
              { color: text757575 },
              own.desStyle,
            ]}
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
  periods: { fontSize: Screen.size(22), marginTop: Screen.width(8) },
  playMark: {
    position: "absolute",
    top: Screen.width(8),
    right: Screen.width(8),
    width: Screen.width(40),
    height: Screen.width(40),
    borderRadius: Screen.width(20),
    overflow: "hidden",
    lineHeight: Screen.width(40),
    textAlign: "center",
    fontSize: Screen.size(24),
    color: "#fff",
    backgroundColor: "#f6a518",
  },
  more: {
    borderRadius: Screen.width(24),
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#f6a518",
  },
  hotMark: {
    position: "absolute",
    top: -Screen.width(6),
    right: -Screen.width(10),
    width: Screen.width(40),
    height: Screen.width(40),
  },
});
