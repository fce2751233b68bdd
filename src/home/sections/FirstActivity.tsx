import { Pressable, StyleSheet } from "react-native";
import { DomainFallbackImage } from "@/common/ui/DomainFallbackImage";
import { Screen } from "@/common/ui/Screen";
import { NavigationUtil } from "@/shell/navigation";
import { _getUploadCdnAndParseCdnImageUrlByUrl } from "@/shell/siteImages";
import { useHomeState } from "../frame/homeState";

/** The picture of the operator's newest activity, as high as it is, or cut to a height. */
export function FirstActivity({ height }: { height?: number }) {
  const picture = useHomeState((home) => home.firstActivity?.titleImg);
  if (!picture) return null;
  const { uploadCdn, urlMainProcessed } = _getUploadCdnAndParseCdnImageUrlByUrl(picture);
  return (
    <Pressable
      testID="first-activity"
      style={styles.activity}
      onPress={() => NavigationUtil.goPage("Activities")}
    >
      <DomainFallbackImage
        source={urlMainProcessed}
        domains={uploadCdn}
        useAutoHeightImg={!height}
        resizeMode={height ? "cover" : "stretch"}
        style={{ width: Screen.width(750), height: Screen.width(height ?? 0) }}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({ activity: { marginVertical: Screen.width(12) } });
