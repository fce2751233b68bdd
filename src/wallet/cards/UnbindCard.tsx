/*
 * Lists the member's accounts of one kind and unbinds one after a question and the trade password.
 * A press hands useTradePassword the account and a label: check asks the question with that label,
 * send makes the request that suits the account, and done reloads the page. The same loader feeds
 * the page and tells send whether the account is still held. Cards and wallets are known by
 * different ids, and the Account type keeps them apart all the way.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { isOn, same } from "@/common/logic/isOn";
import { hidenWalletNumber } from "@/common/logic/text";
import { RT } from "@/common/overlay/RT";
import { useAskPanel } from "@/common/overlay/useAskPanel";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { strictState, usePage } from "@/common/ui/usePage";
import { useTradePassword } from "@/domain/money/useTradePassword";
import { useWithdrawTypes } from "@/domain/money/withdrawTypes";
import { BankLogo } from "@/domain/payout/AccountPictures";
import {
  getcurrWalletList,
  type HeldWallet,
  markedBankName,
  usdtNetwork,
} from "@/domain/payout/accounts";
import { loadAccounts } from "@/domain/payout/loadAccounts";
import {
  ApideleteBankCard,
  ApimemberwithdrawalwalletunEnable,
  type BankCard,
} from "@/net/catalogue";
import { sendOrFind } from "@/net/sendOrFind";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { ListRow } from "@/shell/ui/ListRow";
import { useAppSelector } from "@/store";
import { useTheme } from "@/store/config/theme";

/**
 * The property name tells a card from a wallet. The whole object is spread into the request, so
 * the names have to stay those of the request's fields. They also enter the key given to
 * sendOrFind: a card and a wallet that share the id 7 still get different keys.
 */
type Account = { bankcardId: BankCard["bankcardId"] } | { mwwId: HeldWallet["withdrawalWalletId"] };

/**
 * Looks only in the list of the account's own kind, so a wallet with the same id can't make a card
 * seem held. An empty list gives false.
 */
const isHeld = (account: Account, { cards, wallets }: Awaited<ReturnType<typeof loadAccounts>>) =>
  "mwwId" in account
    ? wallets.some((wallet) => same(wallet.withdrawalWalletId, account.mwwId))
    : cards.some((card) => same(card.bankcardId, account.bankcardId));

/** The member's accounts of one kind, each with a way to give it up. */
export function UnbindCard({ route }: ScreenProps<"UnbindCard">) {
  const { code = "", name = "" } = route.params ?? {};
  const page = usePage({ load: loadAccounts });
  const types = useWithdrawTypes();
  const ask = useAskPanel();
  // While this is off the rows still show, but without the button to unbind.
  const mayUnbind = useAppSelector((state) =>
    isOn(state.App.serviceConfig.is_allow_update_bankcard),
  );
  // The label serves only the question; send takes the account alone. Both are fixed at the press,
  // so a list that changes while the question is open can't change which account is meant. A
  // confirmed question gives undefined, as walletFault does for a form without a fault, and
  // anything else gives false.
  const { press } = useTradePassword<unknown, [Account, label: string]>({
    check: async (_account, label) =>
      (await ask<true>((answer) => <Question name={name} label={label} answer={answer} />))
        ? undefined
        : false,
    // The last function answers whether the unbinding has taken effect: it calls loadAccounts
    // again instead of using the page's data, and the account's absence means yes. If that load
    // throws, the error passes on and isn't mistaken for absence.
    send: (tradePassword, account) =>
      sendOrFind(
        `unbind ${JSON.stringify(account)}`,
        () =>
          "mwwId" in account
            ? ApimemberwithdrawalwalletunEnable({ ...account, tradePassword })
            : ApideleteBankCard({ ...account, tradePassword }),
        async () => !isHeld(account, await loadAccounts()),
      ),
    done: () => {
      RT.toast("解绑成功");
      return page.reload();
    },
    // Another phone may have given it up.
    refused: page.retry,
  });

  // Until the page has data both lists are empty, so the code below renders no rows and needs no
  // check of its own.
  const { cards = [], wallets = [] } = page.data ?? {};
  // Code 2 lists the cards; with another code the wallets are narrowed down by getcurrWalletList.
  const isBank = same(code, 2);
  const labelOf = (wallet: HeldWallet) => {
    // The wallet's own display name comes first. Without one, code 10 is told by its network and
    // other kinds by the name from the route. The masked address follows in each case, which tells
    // apart two wallets of one kind. The row and the question share this text, so the member sees
    // the same words in both.
    const kind = wallet.wallet?.displayName ?? (same(code, 10) ? usdtNetwork(wallet) : name);
    return `${kind} ${hidenWalletNumber(wallet.receiveAddress)}`;
  };
  return (
    <PageView
      title={`${name}管理`}
      pageLoadingState={strictState(page, false)}
      reloadHandle={page.retry}
    >
      {isBank &&
        cards.map((card) => (
          <ListRow
            key={card.bankcardId}
            testID="account"
            icon={
              mayUnbind && (
                <Unbind
                  onPress={() =>
                    press(
                      { bankcardId: card.bankcardId },
                      `${markedBankName(card)} ${hidenWalletNumber(card.bankcardNo)}`,
                    )
                  }
                />
              )
            }
            showIcon={mayUnbind}
          >
            <View style={styles.row}>
              <BankLogo bankCode={card.bankCode} size={80} style={styles.logo} />
              <View style={styles.texts}>
                <Text style={styles.name}>{markedBankName(card)}</Text>
                <Text style={styles.number}>{hidenWalletNumber(card.bankcardNo)}</Text>
              </View>
            </View>
          </ListRow>
        ))}
      {!isBank &&
        getcurrWalletList(wallets, code, types).map((wallet) => (
          <ListRow
            key={wallet.withdrawalWalletId}
            testID="account"
            icon={
              mayUnbind && (
                <Unbind
                  onPress={() => press({ mwwId: wallet.withdrawalWalletId }, labelOf(wallet))}
                />
              )
            }
            showIcon={mayUnbind}
          >
            <View style={styles.row}>
              <Text style={styles.name}>{labelOf(wallet)}</Text>
            </View>
          </ListRow>
        ))}
    </PageView>
  );
}

/**
 * Stands in the rows of cards and wallets alike. The hitSlop lets a press count up to 12 beyond
 * the small text on each side.
 */
function Unbind({ onPress }: { onPress: () => void }) {
  const { buttonColor } = useTheme();
  return (
    <TouchableOpacity testID="unbind" hitSlop={12} onPress={onPress}>
      <Text style={[styles.unbind, { color: buttonColor }]}>解除绑定</Text>
    </TouchableOpacity>
  );
}

function Question({
  name,
  label,
  answer,
}: {
  name: string;
  /** The account that was pressed: its row may have moved under the finger. */
  label: string;
  /**
   * A call with true confirms; a call with nothing, as the cancel button makes, leaves the account
   * bound.
   */
  answer: (given?: true) => void;
}) {
  const { buttonColor } = useTheme();
  return (
    <>
      <View style={styles.warning}>
        <Text style={styles.warningText}>解除后{name}服务将不可用</Text>
      </View>
      <View style={styles.choice}>
        <Text testID="account-label" style={styles.name}>
          {label}
        </Text>
      </View>
      <TouchableOpacity style={styles.choice} onPress={() => answer(true)}>
        <Text style={[styles.choiceText, { color: buttonColor }]}>确认解除绑定</Text>
      </TouchableOpacity>
      <TouchableOpacity style={styles.choice} onPress={() => answer()}>
        <Text style={styles.choiceText}>取消</Text>
      </TouchableOpacity>
    </>
  );
}

/**
 * The question borrows the name style from the rows for its label, so a change to it shows in both
 * places.
 */
const styles = StyleSheet.create({
  row: { minHeight: Screen.width(82), flexDirection: "row", alignItems: "center" },
  logo: { backgroundColor: "#f5f5f5" },
  texts: { flex: 1, minWidth: 0, marginLeft: Screen.width(20) },
  name: { color: "#333", fontSize: Screen.size(28) },
  number: { marginTop: Screen.width(8), color: quietText, fontSize: Screen.size(26) },
  unbind: { fontSize: Screen.size(28) },
  warning: {
    height: Screen.width(66),
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#b3b3b3",
  },
  warningText: { color: "#fff", fontSize: Screen.size(24) },
  choice: {
    height: Screen.width(96),
    alignItems: "center",
    justifyContent: "center",
    borderTopWidth: 1,
    borderTopColor: "#eee",
  },
  choiceText: { color: "#333", fontSize: Screen.size(30) },
});
