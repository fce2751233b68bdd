/*
 * Lets a member attach pictures of a payment and shows such pictures. The panel works on its own
 * list, which starts from the vouchers already attached; uploads add to it and the marks on the
 * pictures take away from it. The caller learns of the result only on confirmation, as a list of
 * addresses, and cancelling hands over nothing. An entry without an address stands for an upload
 * under way, and confirmation has to wait for it.
 */
import { useState } from "react";
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from "react-native";
import { takeOut } from "@/common/logic/timing";
import { ConfirmBox } from "@/common/overlay/Confirm";
import { PopView } from "@/common/overlay/PopView";
import { RT } from "@/common/overlay/RT";
import { quietText } from "@/common/ui/colours";
import { DomainFallbackImage } from "@/common/ui/DomainFallbackImage";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useOnce } from "@/common/ui/useOnce";
import { uploadPicture } from "@/common/webpage/uploadPicture";
import type { ImageKind } from "@/shell/imageUrls";
import { _getUploadCdnAndParseCdnImageUrlByUrl } from "@/shell/siteImages";
import { PAYMENT_VOUCHER_MAX_COUNT } from "./vouchers";

interface VoucherPopupProps {
  visible: boolean;
  /** Addresses of the vouchers that are attached already. */
  value?: readonly string[];
  /**
   * Vouchers beyond it are cut off from the start: of five with a limit of three, the first three
   * remain.
   */
  maxCount?: number;
  /** Gets the addresses. False keeps the popup open with its pictures. */
  onConfirm: (vouchers: string[]) => unknown;
  /**
   * Called on cancelling, on the back key and after a confirmation that was accepted.
   */
  onClose: () => void;
}

/** Here members upload pictures of a payment. What they do counts only once they confirm it. */
export const VoucherPopup = ({ visible, onClose, ...panel }: VoucherPopupProps) => (
  <PopView visible={visible} onGone={onClose} onBackKey={onClose}>
    <VoucherPanel {...panel} onClose={onClose} />
  </PopView>
);

/** A picture, or the place of one that is still on its way. */
interface Entry {
  /**
   * Identifies the entry while its address is still unknown, and tells apart two entries with the
   * same address.
   */
  key: number;
  uri?: string;
}

/**
 * Counts across all popups, so a key is not given out twice while the app runs.
 */
let entries = 0;
/**
 * Takes the address alone, so it can be passed to map directly: the index that map adds is
 * ignored.
 */
const entryOf = (uri?: string): Entry => ({ key: ++entries, uri });

function VoucherPanel({
  value = [],
  maxCount = PAYMENT_VOUCHER_MAX_COUNT,
  onConfirm,
  onClose,
}: Omit<VoucherPopupProps, "visible">) {
  // Read once, when the panel is mounted. A later change of the value doesn't reach the list.
  const [list, setList] = useState(() => value.slice(0, maxCount).map(entryOf));
  // Works on the list as it is at that moment, since uploads report back after later renders. A
  // key that is gone changes nothing.
  const remove = (key: number) => setList((now) => now.filter((entry) => entry.key !== key));

  // The entry is made before the upload starts, so that every message about this upload finds the
  // same key. It joins the list only when the upload is under way; until then no place is shown
  // for it. If the list has filled up meanwhile, the entry is cut off, and its address later
  // matches nothing.
  const upload = () => {
    const entry = entryOf();
    uploadPicture((message) => {
      if (message.type === "uploading") setList((now) => [...now, entry].slice(0, maxCount));
      else if (message.type === "uploadFileUrlMsg") {
        RT.toast(message.params.msg);
        // Frees the place again, so the member can try once more.
        remove(entry.key);
      } else {
        const { url } = message.params;
        // Only the address changes. The entry keeps its key and its place, even if several uploads
        // finish in another order than they began.
        setList((now) => now.map((one) => (one.key === entry.key ? { ...one, uri: url } : one)));
      }
    });
  };

  const confirm = useOnce(async () => {
    // Entries without an address fall out here, so a shorter result means that something is still
    // uploading: three entries with two addresses give 2 < 3, and the popup stays open.
    const vouchers = list.flatMap(({ uri }) => uri ?? []);
    if (vouchers.length < list.length) return RT.toast("请等待凭证上传完成");
    // Only false itself keeps the popup open; a handler that returns nothing closes it. The answer
    // may also be a promise. An empty list is handed over too, which is how a member removes every
    // voucher.
    if ((await onConfirm(vouchers)) !== false) onClose();
  });

  // The hint writes a limit of two as 两, the form that Chinese uses when counting things. The tile
  // for uploading disappears once the list is full, with waiting entries counted in.
  return (
    <ConfirmBox
      title="上传凭证"
      cancelText="取消"
      confirmText="确认"
      onCancel={onClose}
      onConfirm={confirm}
      content={
        <View style={styles.panel}>
          <Text style={styles.hint}>上传图片请选择最小格式</Text>
          <Text style={styles.most}>{`(最多可上传${maxCount === 2 ? "两" : maxCount}张图)`}</Text>
          <View style={styles.frame}>
            {list.map(({ key, uri }) =>
              uri ? (
                <VoucherPicture key={key} uri={uri} size={160} onRemove={() => remove(key)} />
              ) : (
                <View key={key} testID="voucher-uploading" style={[styles.tile, styles.waiting]}>
                  <ActivityIndicator color="#999" />
                </View>
              ),
            )}
            {list.length < maxCount && (
              <TouchableOpacity testID="voucher-upload" style={styles.tile} onPress={upload}>
                <Icon name="cloud-upload-outline" size={Screen.width(56)} color="#999" />
                <Text style={styles.upload}>点击上传图片</Text>
              </TouchableOpacity>
            )}
          </View>
          <Text style={styles.hint}>
            如无法上传图片，请第一时间联系在线客服，否则造成损失自行负责
          </Text>
        </View>
      }
    />
  );
}

/** An uploaded voucher, with a mark that takes it away. */
export function VoucherPicture({
  uri,
  size,
  kind = "minImageImage",
  onPress,
  onRemove,
}: {
  uri: string;
  /** In design units. */
  size: number;
  kind?: ImageKind;
  /**
   * Without it the picture doesn't dim under a finger.
   */
  onPress?: () => void;
  /**
   * Without it there is no mark, and the picture is only for looking at.
   */
  onRemove?: () => void;
}) {
  const { uploadCdn, urlMainProcessed } = _getUploadCdnAndParseCdnImageUrlByUrl(uri, kind);
  // Both sides scale with the width of the screen, which keeps the picture square.
  const side = { width: Screen.width(size), height: Screen.width(size) };
  return (
    <TouchableOpacity testID="voucher" activeOpacity={onPress ? 0.8 : 1} onPress={onPress}>
      <DomainFallbackImage
        source={urlMainProcessed}
        domains={uploadCdn}
        resizeMode="contain"
        style={[side, styles.picture]}
      />
      {onRemove && (
        <TouchableOpacity
          testID="voucher-remove"
          hitSlop={Screen.width(8)}
          style={styles.remove}
          onPress={() => takeOut(onRemove)}
        >
          <Icon name="close" size={Screen.width(24)} color="#fff" />
        </TouchableOpacity>
      )}
    </TouchableOpacity>
  );
}

/**
 * As large as the pictures in the panel, which are drawn at 160 too, so nothing shifts when an
 * upload is done.
 */
const tile = { width: Screen.width(160), height: Screen.width(160) };
const styles = StyleSheet.create({
  panel: { paddingHorizontal: Screen.width(24), paddingBottom: Screen.width(24) },
  hint: {
    color: quietText,
    fontSize: Screen.size(24),
    lineHeight: Screen.size(36),
    textAlign: "center",
  },
  most: { color: "#e02020", fontSize: Screen.size(24), textAlign: "center" },
  frame: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "center",
    gap: Screen.width(24),
    marginVertical: Screen.width(20),
    padding: Screen.width(24),
    borderWidth: 1,
    borderStyle: "dashed",
    borderColor: "#ccc",
    borderRadius: Screen.width(8),
  },
  tile: { ...tile, alignItems: "center", justifyContent: "center" },
  waiting: { backgroundColor: "#eee" },
  upload: { marginTop: Screen.width(8), color: "#666", fontSize: Screen.size(22) },
  picture: { backgroundColor: "#f5f5f5", borderRadius: Screen.width(6) },
  remove: {
    position: "absolute",
    top: -Screen.width(10),
    right: -Screen.width(10),
    width: Screen.width(34),
    height: Screen.width(34),
    borderRadius: Screen.width(17),
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#000",
  },
});
