/*
 * Shows the member's bank cards or the wallets of one kind, depending on the `code` in the route,
 * with the ways to add, unbind and, for wallets, switch the default. Cards and wallets arrive
 * together from `loadAccounts`, and the screen picks its part from them on each render. Changes
 * aren't made in the local list: after switching the default the page is loaded again, so what is
 * seen comes from the platform. Adding and unbinding happen on other screens, which get the same
 * `code` and `name`.
 */
import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { isOn, same } from "@/common/logic/isOn";
import { secondTapOver } from "@/common/logic/timing";
import { PictureViewer } from "@/common/overlay/PictureViewer";
import { withMask } from "@/common/overlay/RT";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useOnce } from "@/common/ui/useOnce";
import { strictState, useFreshPage } from "@/common/ui/usePage";
import { useWithdrawTypes } from "@/domain/money/withdrawTypes";
import {
  cardsLeft,
  getcurrWalletList,
  type HeldWallet,
  reviewNotice,
} from "@/domain/payout/accounts";
import { loadAccounts } from "@/domain/payout/loadAccounts";
import { NoAccount } from "@/domain/payout/NoAccount";
import { ApimemberwithdrawalwalletDefaultSet } from "@/net/catalogue";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { uploadedPicture } from "@/shell/siteImages";
import { useAppSelector } from "@/store";
import { BankCardFace, WalletFace } from "./CardFaces";

/** The member's accounts of one kind, as a stack of cards. */
export function Bankcard({ route }: ScreenProps<"Bankcard">) {
  const { code = "", name = "" } = route.params ?? {};
  const page = useFreshPage({ load: loadAccounts });
  const types = useWithdrawTypes();
  const mostCards = useAppSelector((state) => state.App.serviceConfig.member_bind_many_cards_count);
  // Undefined keeps the viewer closed; closing it sets that value again.
  const [pictures, setPictures] = useState<string[][]>();

  // Until the first load is through both lists are empty, so `isEmpty` is true then as well.
  // `strictState` gets the page along with it for that reason.
  const { cards = [], wallets = [] } = page.data ?? {};
  const isBank = same(code, 2);
  // Empty for bank cards, which keeps the wallet faces and the review notice below out of that
  // view.
  const shown = isBank ? [] : getcurrWalletList(wallets, code, types);
  const isEmpty = (isBank ? cards : shown).length === 0;
  // Concerns bank cards only. Undefined leaves out the line with the number left and keeps the add
  // button; 0 shows the line and takes the button away. Wallets can be added whatever it says.
  const left = cardsLeft(mostCards, cards.length);

  // Passes on the kind, so that the next screen works on the same accounts as this one.
  const open = (screen: "Bindcard" | "UnbindCard") => NavigationUtil.goPage(screen, { code, name });
  const switchDefault = useOnce(async ({ isDefault, withdrawalWalletId }: HeldWallet) => {
    await withMask("修改中", async () => {
      // Works as a switch: a wallet that is the default sends 0 and gives it up, another one sends
      // 1.
      const next = { isDefault: isOn(isDefault) ? 0 : 1, mwwId: withdrawalWalletId };
      // Whatever the answer, the list tells which wallet is the default now.
      if (await ApimemberwithdrawalwalletDefaultSet(next).catch(() => undefined)) {
        // Awaited inside the masked work, so that this work ends only once the reload is done.
        await page.reload();
      }
    });
    // Part of the same run, so `switchDefault` isn't finished until this wait is over too.
    await secondTapOver();
  });

  return (
    <PageView
      title={`${name}管理`}
      pageLoadingState={strictState(page, isEmpty)}
      reloadHandle={page.retry}
    >
      <View style={styles.page}>
        {isEmpty && <NoAccount code={code} name={name} />}
        {isBank &&
          cards.map((card, place) => (
            <BankCardFace
              key={card.bankcardId}
              card={card}
              place={place}
              onPress={() => open("UnbindCard")}
            />
          ))}
        {shown.map((wallet, place) => (
          <WalletFace
            key={wallet.withdrawalWalletId}
            wallet={wallet}
            code={code}
            place={place}
            onPress={() => open("UnbindCard")}
            switchDefault={() => switchDefault(wallet)}
            showPicture={() => setPictures([uploadedPicture(wallet.receiveAddressQrcode)])}
          />
        ))}
        {shown.length > 0 && <Text style={styles.notice}>{reviewNotice}</Text>}
        {isBank && left !== undefined && (
          <Text testID="cards-left" style={styles.left}>
            您还可以绑定<Text style={styles.count}>{left}</Text>/{String(mostCards)}张银行卡
          </Text>
        )}
        {(!isBank || left !== 0) && (
          <TouchableOpacity
            testID="add-account"
            style={styles.add}
            onPress={() => open("Bindcard")}
          >
            <Icon name="U+E690" size={Screen.width(40)} color="#11C0FF" />
            <Text style={styles.addText}>添加{isBank ? "银行卡" : name}</Text>
          </TouchableOpacity>
        )}
      </View>
      <PictureViewer pictures={pictures} onClose={() => setPictures(undefined)} />
    </PageView>
  );
}

/**
 * The sizes are worked out once, when the module loads; a later change of the window doesn't reach
 * them.
 */
const styles = StyleSheet.create({
  page: { padding: Screen.width(24) },
  notice: {
    marginTop: Screen.width(24),
    color: "#e02020",
    fontSize: Screen.size(26),
    lineHeight: Screen.size(40),
    textAlign: "center",
  },
  left: {
    marginTop: Screen.width(24),
    color: "#666",
    fontSize: Screen.size(28),
    textAlign: "center",
  },
  count: { color: "#ffa800" },
  add: {
    height: Screen.width(92),
    marginTop: Screen.width(24),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: "#b3b3b3",
    borderRadius: Screen.width(8),
    backgroundColor: "#fff",
  },
  addText: { marginLeft: Screen.width(12), color: "#11C0FF", fontSize: Screen.size(30) },
});
