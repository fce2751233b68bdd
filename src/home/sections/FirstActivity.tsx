/*
 * Shows one picture that leads to the page of activities, or holds its place while the home's data
 * is still on the way. Picture and progress come from the home's state, and the operator's switch
 * from the settings.
 */
import { Pressable, StyleSheet } from "react-native";
import { DomainFallbackImage } from "@/common/ui/DomainFallbackImage";
import { Screen } from "@/common/ui/Screen";
import { NavigationUtil } from "@/shell/navigation";
import { _getUploadCdnAndParseCdnImageUrlByUrl } from "@/shell/siteImages";
import { useConfig } from "@/store/config/read";
import { useHomeState } from "../frame/homeState";
import { homeTexts } from "../frame/homeTexts";

/**
 * The picture of the operator's newest activity, as high as it is, or cut to a height. Its place is
 * kept while the home loads.
 */
export function FirstActivity({ height }: { height?: number }) {
  const picture = useHomeState((home) => home.firstActivity?.titleImg);
  const isLoading = useHomeState((home) => home.loadStatu < 2);
  const { isShowHomeFirstActivty } = homeTexts(useConfig("app_config"));
  // With a picture it is shown. Without one, the place stays only while loading and only if the
  // switch is on; otherwise an empty strip would remain after loading ends.
  if (!picture && !(isLoading && isShowHomeFirstActivty)) return null;
  // The picture may still be undefined here, while its place is kept; the press is disabled for
  // that time.
  const { uploadCdn, urlMainProcessed } = _getUploadCdnAndParseCdnImageUrlByUrl(picture);
  return (
    <Pressable
      testID="first-activity"
      disabled={!picture}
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
