/*
 * Shows one of three things in a pressable area: a spinner while a picture is on its way, the
 * stored picture, or an invitation to upload one. It holds no state of its own. The parent owns
 * the address and the uploading flag, which lets its form check both before it is sent, and an
 * upload reports back through the two callbacks.
 */
import { ActivityIndicator, StyleSheet, TouchableOpacity } from "react-native";
import { RT } from "@/common/overlay/RT";
import { quietText } from "@/common/ui/colours";
import { DomainFallbackImage } from "@/common/ui/DomainFallbackImage";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { uploadPicture } from "@/common/webpage/uploadPicture";
import { _getPortraitsParseCdnImageUrl } from "@/shell/siteImages";

/** The picture of the code that payers scan. A press chooses one, or another. */
export function CodeUpload({
  stored,
  onUpload,
  isUploading,
  setIsUploading,
}: {
  /** The address that the platform keeps it under; empty while there is none. */
  stored: string;
  /**
   * Called only with the address of a finished upload. The parent must pass it back as stored for
   * the picture to appear.
   */
  onUpload: (stored: string) => void;
  isUploading: boolean;
  setIsUploading: (isUploading: boolean) => void;
}) {
  const { uploadCdn, urlMainProcessed } = _getPortraitsParseCdnImageUrl(stored);
  const upload = () =>
    uploadPicture((message) => {
      // Each message sets the flag anew, so whatever follows "uploading" ends the spinner, success
      // or not. A failed upload only shows its text; the earlier address is untouched and its
      // picture comes back.
      setIsUploading(message.type === "uploading");
      if (message.type === "uploadFileUrl") onUpload(message.params.url);
      else if (message.type === "uploadFileUrlMsg") RT.toast(message.params.msg);
    });

  return (
    <TouchableOpacity
      testID="upload-code"
      activeOpacity={0.8}
      disabled={isUploading}
      style={styles.area}
      onPress={upload}
    >
      {isUploading && <ActivityIndicator color="#999" />}
      {!isUploading && stored !== "" && (
        <DomainFallbackImage
          testID="uploaded-code"
          source={urlMainProcessed}
          domains={uploadCdn}
          useAutoHeightImg
          autoHeightImgWidth={Screen.width(280)}
        />
      )}
      {!isUploading && stored === "" && (
        <>
          <Icon name="qr-code-outline" size={Screen.width(100)} color="#b3b3b3" />
          <Text style={styles.text}>点击上传收款二维码</Text>
        </>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  area: {
    alignItems: "center",
    marginTop: Screen.width(12),
    paddingVertical: Screen.width(44),
    borderRadius: Screen.width(12),
    backgroundColor: "#fff",
  },
  text: { marginTop: Screen.width(20), color: quietText, fontSize: Screen.size(28) },
});
