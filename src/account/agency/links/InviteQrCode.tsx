/*
 * Shows an invite address in a popup as a QR code, with ways to save the picture, copy the text or
 * send it through the phone's share sheet. The popup keeps no open state: it is visible as long as
 * inviteLink is defined, and onClose asks the owner to clear it. The drawn code hands itself over
 * through a ref, from which saving takes a PNG that goes to the album. The row of apps below comes
 * from the operator's configuration and may be absent.
 */
import { LinearGradient } from "expo-linear-gradient";
import { useRef } from "react";
import { Share, StyleSheet, TouchableOpacity, View } from "react-native";
import QRCode from "react-native-qrcode-svg";
import { isOn, same } from "@/common/logic/isOn";
import { PopView } from "@/common/overlay/PopView";
import { RT } from "@/common/overlay/RT";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useOnce } from "@/common/ui/useOnce";
import { saveToAlbum } from "@/platform/photos";
import { copy } from "@/shell/links";
import { useConfig } from "@/store/config/read";

/** What the code view gives of itself once it has drawn. */
interface DrawnCode {
  /**
   * Gives the picture to a callback and returns nothing, which is why pictureOf wraps it in a
   * promise.
   */
  toDataURL(give: (png: string) => void): void;
}

interface InviteQrCodeProps {
  /** The address to show; without one the popup is closed. */
  inviteLink: string | undefined;
  /**
   * The owner must set inviteLink back to undefined here, or the popup stays open.
   */
  onClose: () => void;
}

/** An invite link as a code that others can scan, to be saved, copied or passed on. */
export const InviteQrCode = ({ inviteLink, onClose }: InviteQrCodeProps) => (
  <PopView visible={inviteLink !== undefined} onTouchOutside={onClose} overlayOpacity={0.5}>
    <InviteCard inviteLink={inviteLink ?? ""} onClose={onClose} />
  </PopView>
);

/**
 * An empty inviteLink stands for no address: the frame then stays blank and the ref unset, so that
 * a press on save ends in the failure message.
 */
function InviteCard({ inviteLink, onClose }: { inviteLink: string; onClose: () => void }) {
  // A ref and not state, because the code is read only when save is pressed and its arrival needs
  // no new render.
  const code = useRef<DrawnCode>(undefined);
  const save = useOnce(async () => {
    // A code that is not drawn yet and an album that cannot be written both end in the same
    // message, which asks the user to save by hand.
    try {
      await saveToAlbum(await pictureOf(code.current), "qrcode.png");
      RT.toast("二维码已保存到相册");
    } catch {
      RT.toast("保存到相册失败，请手动保存");
    }
  });

  return (
    <View testID="invite-code" style={styles.card}>
      <LinearGradient colors={["#fdeeee", "#ffffff"]} style={styles.upper}>
        <View style={styles.titleLine}>
          <FadingLine colors={["transparent", "#b3b3b3"]} />
          <Text style={styles.title}>邀请二维码</Text>
          <FadingLine colors={["#b3b3b3", "transparent"]} />
        </View>
        <TouchableOpacity
          testID="close-invite-code"
          hitSlop={8}
          style={styles.close}
          onPress={onClose}
        >
          <Icon name="close" size={Screen.width(36)} color="#999" />
        </TouchableOpacity>
        <View style={styles.frame}>
          {inviteLink ? (
            <QRCode
              value={inviteLink}
              size={Screen.width(292)}
              color="#000"
              backgroundColor="#fff"
              // Readers need white around the code, also in the saved picture.
              quietZone={Screen.width(16)}
              getRef={(drawn: DrawnCode) => {
                // React gives a ref callback null when the view goes away. Kept as undefined, it
                // makes a later save fail cleanly in pictureOf instead of calling a view that is
                // gone.
                code.current = drawn ?? undefined;
              }}
            />
          ) : null}
        </View>
        <TouchableOpacity
          testID="save-invite-code"
          activeOpacity={0.8}
          style={styles.save}
          onPress={save}
        >
          <Text style={styles.saveText}>保存本地</Text>
        </TouchableOpacity>
      </LinearGradient>
      <View style={styles.lower}>
        <Text style={styles.caption}>邀请链接</Text>
        <View style={styles.address}>
          <Text testID="invite-address" numberOfLines={1} style={styles.addressText}>
            {inviteLink}
          </Text>
          <TouchableOpacity hitSlop={8} onPress={() => copy(inviteLink)}>
            <Text style={styles.copy}>复制</Text>
          </TouchableOpacity>
        </View>
        <ShareRow inviteLink={inviteLink} />
      </View>
    </View>
  );
}

/**
 * Turns the callback of the drawn code into a promise for a data URL, so that save can await it
 * within its try block.
 */
const pictureOf = (code: DrawnCode | undefined): Promise<string> =>
  new Promise((resolve, reject) => {
    if (!code) return reject(new Error("The code is not drawn yet"));
    // Whatever stands from "data:" to the first comma is cut off before the prefix is put on.
    // "AAAA" and "data:image/png;base64,AAAA" thus give the same result, with the prefix once.
    code.toDataURL((png) => resolve(`data:image/png;base64,${png.replace(/^data:[^,]*,/, "")}`));
  });

/**
 * The colours run from left to right, as only x changes between start and end. The two lines
 * beside the title take mirrored colours, so both fade away from it.
 */
const FadingLine = ({ colors }: { colors: [string, string] }) => (
  <LinearGradient colors={colors} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.fade} />
);

/**
 * Looked up by the code in the operator's list. A code without an entry here still gets its place
 * in the row, with its name but with neither icon nor coloured circle.
 */
const pictures: Partial<Record<string, { icon: string; color: string }>> = {
  WeChat: { icon: "logo-wechat", color: "#07c160" },
  WeChatMoments: { icon: "aperture", color: "#34b4e4" },
  QQ: { icon: "chatbubble-ellipses", color: "#12b7f5" },
  FaceBook: { icon: "logo-facebook", color: "#1877f2" },
  Telegram: { icon: "paper-plane", color: "#2aabee" },
};

/** The apps that the operator names. Each opens the phone's own choice of where the address goes. */
function ShareRow({ inviteLink }: { inviteLink: string }) {
  const { isShowShareBtnApp, shareAppListApp } = useConfig("common_config").promoteLinkConfig;
  // An app drops out only where isEnable matches 0. The order of the operator's list is kept.
  const entries = shareAppListApp.filter(({ isEnable }) => !same(isEnable, 0));
  // The switch alone is not enough: without an enabled app the row is left out together with its
  // top margin.
  if (!isOn(isShowShareBtnApp) || entries.length === 0) return null;
  const share = () => {
    // Whoever turns back there has seen why nothing was sent.
    Share.share({ message: inviteLink }).catch(() => undefined);
  };
  return (
    <View style={styles.share}>
      {entries.map(({ key, code = "", name }) => {
        const picture = pictures[code];
        return (
          <TouchableOpacity
            key={key ?? code}
            testID={`share-${code}`}
            style={styles.app}
            onPress={share}
          >
            <View style={[styles.picture, picture && { backgroundColor: picture.color }]}>
              {picture ? <Icon name={picture.icon} size={Screen.width(46)} color="#fff" /> : null}
            </View>
            <Text numberOfLines={1} style={styles.appName}>
              {name}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

/**
 * Radii of half the height give round shapes: 40 for the app pictures of 80, and 39 for the ends
 * of the save button of 78. The frame of 336 leaves 22 on each side of the code of 292, border
 * included. The card hides its overflow so that the gradient does not cover the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    width: Screen.width(650),
    borderRadius: Screen.width(20),
    backgroundColor: "#fff",
    overflow: "hidden",
  },
  upper: { alignItems: "center", paddingVertical: Screen.width(36) },
  titleLine: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(20) },
  title: { color: "#333", fontSize: Screen.size(34), fontWeight: "bold" },
  fade: { width: Screen.width(110), height: 1 },
  close: { position: "absolute", top: Screen.width(20), right: Screen.width(20) },
  frame: {
    width: Screen.width(336),
    height: Screen.width(336),
    marginVertical: Screen.width(30),
    borderWidth: 1,
    borderColor: "#ddd",
    borderRadius: Screen.width(16),
    backgroundColor: "#fff",
    alignItems: "center",
    justifyContent: "center",
  },
  save: {
    width: Screen.width(336),
    height: Screen.width(78),
    borderRadius: Screen.width(39),
    backgroundColor: "#e5383b",
    alignItems: "center",
    justifyContent: "center",
  },
  saveText: { color: "#fff", fontSize: Screen.size(30), fontWeight: "bold" },
  lower: { paddingHorizontal: Screen.width(50), paddingBottom: Screen.width(40) },
  caption: { color: "#333", fontSize: Screen.size(28), fontWeight: "bold" },
  address: {
    width: Screen.width(550),
    height: Screen.width(76),
    marginTop: Screen.width(16),
    paddingHorizontal: Screen.width(20),
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(20),
    borderWidth: 1,
    borderColor: "#ddd",
    borderRadius: Screen.width(12),
  },
  addressText: { flex: 1, color: "#666", fontSize: Screen.size(26) },
  copy: { color: "#e5383b", fontSize: Screen.size(28) },
  share: { flexDirection: "row", justifyContent: "space-between", marginTop: Screen.width(36) },
  app: { flex: 1, alignItems: "center", rowGap: Screen.width(12) },
  picture: {
    width: Screen.width(80),
    height: Screen.width(80),
    borderRadius: Screen.width(40),
    alignItems: "center",
    justifyContent: "center",
  },
  appName: { color: "#666", fontSize: Screen.size(22) },
});
