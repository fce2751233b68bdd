import { StyleSheet } from "react-native";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { templatePictures } from "@/shell/siteImages";
import { useConfig } from "@/store/config/read";

/** The operator keeps a picture for every entry and group of the menu, under its name. */
export const MenuPicture = ({ name, size = 52 }: { name: string; size?: number }) => {
  const { cdn } = useConfig("site_config");
  const uri = `${templatePictures(cdn)}/lolofa/my/${encodeURIComponent(name)}.png`;
  const width = Screen.width(size);
  return (
    <PlaceholderImage
      source={{ uri }}
      placeholderColor="#666"
      style={[styles.picture, { width, height: width }]}
    />
  );
};

const styles = StyleSheet.create({ picture: { borderRadius: Screen.width(10) } });
