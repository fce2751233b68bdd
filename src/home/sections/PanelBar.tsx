/*
 * Fills the shared header bar with the logo at the left, a picture in the middle and the customer
 * service button at the right. The picture comes from the operator's template when a path is
 * configured; otherwise a drawing of coloured balls takes its place at the same size.
 */
import { StyleSheet, View } from "react-native";
import Svg, { Circle } from "react-native-svg";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { HeaderBar } from "@/shell/header/HeaderBar";
import { KefuButton } from "@/shell/header/KefuButton";
import { SiteLogo } from "@/shell/header/SiteLogo";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";

/** The header of homes with a member's panel: the logo, a picture of the operator's, and help. */
export function PanelBar({ height }: { height: number }) {
  const { headerBgColor, headerBgColorGradient } = useTheme();
  return (
    <HeaderBar
      height={height}
      backgroundColor={headerBgColor}
      gradient={headerBgColorGradient}
      centerInset={220}
      left={
        <View style={styles.logo}>
          <SiteLogo widest={180} />
        </View>
      }
      center={<HeaderPicture />}
      right={<KefuButton />}
    />
  );
}

/**
 * Shared by the hosted picture and the drawing, so the header looks equally filled with either.
 * The drawing's view box has the same 280 to 70 ratio and thus scales without distortion.
 */
const picture = { width: Screen.width(280), height: Screen.width(70) };

function HeaderPicture() {
  const { cdn, project_name } = useConfig("site_config");
  const path = useConfig("app_config").template?.headerBgImg;
  // An empty path counts as none, like a missing template.
  if (!path) return <Balls />;
  return (
    <PlaceholderImage
      source={{ uri: `${cdn}/project/${project_name}/${path}` }}
      resizeMode="contain"
      style={picture}
    />
  );
}

const rim = { stroke: "#fff", strokeOpacity: 0.8, strokeWidth: 2 };
/**
 * Each colour makes one ball and also serves as its key, so no colour may appear twice. Centres
 * lie at 50 + place * 60, which is 50, 110, 170 and 230; a fifth would land at 290, outside the
 * view box of 280.
 */
const colours = ["#e5534b", "#f0a23c", "#3fae6a", "#4a83e0"];

/** Balls of a draw. */
const Balls = () => (
  <Svg {...picture} viewBox="0 0 280 70">
    {colours.map((colour, place) => (
      <Circle key={colour} cx={50 + place * 60} cy={35} r={24} {...rim} fill={colour} />
    ))}
    {colours.map((colour, place) => (
      <Circle key={colour} cx={50 + place * 60} cy={33} r={13} fill="#fff" fillOpacity={0.92} />
    ))}
    {colours.map((colour, place) => (
      <Circle key={colour} cx={43 + place * 60} cy={20} r={4} fill="#fff" fillOpacity={0.6} />
    ))}
  </Svg>
);

const styles = StyleSheet.create({ logo: { marginLeft: Screen.width(24) } });
