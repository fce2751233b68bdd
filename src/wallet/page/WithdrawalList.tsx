/*
 * Lists the enabled ways to withdraw and gives each a row that fits its code: a plain one, the
 * exchange between members, or a multi-wallet row that opens others below it. Plain rows and bound
 * accounts lead to the withdrawal form, the exchange to its own flow, and wallets still to be
 * bound to the binding form. The forms are opened through the trade password helper. Accounts are
 * loaded once their row is opened, while the exchange settings are loaded with the row and again
 * on focus.
 */
import { useState } from "react";
import { LayoutAnimation, StyleSheet, View } from "react-native";
import { same } from "@/common/logic/isOn";
import { hidenWalletNumber } from "@/common/logic/text";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { strictState, useFreshPage, usePage } from "@/common/ui/usePage";
import { MULTI_WALLET_TYPE } from "@/domain/money/payWallets";
import { openWithTradePassword } from "@/domain/money/tradePassword";
import { entryIcon, walletIcon } from "@/domain/money/walletIcons";
import { getMultiWalletWithdrawWallets } from "@/domain/money/walletRules";
import { useWithdrawTypes, type WithdrawType } from "@/domain/money/withdrawTypes";
import { getcurrWalletList } from "@/domain/payout/accounts";
import { ApimemberwithdrawalwalletList } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { RetryView } from "@/shell/ui/RetryView";
import { useConfig } from "@/store/config/read";
import { isApprovedNow } from "../withdrawal/isApprovedNow";
import { payeesOf } from "../withdrawal/payee";
import { bonusNote, loadSellerSettings, openSelling } from "./orderExchange";
import { NoRows, OpenMark, RowSpinner, WayRow } from "./WayRow";

/** Every way to withdraw, but those that the page leaves out. */
export function WithdrawalList({ without = [] }: { without?: readonly string[] }) {
  // Codes are compared strictly, as strings: `without` of ["1000"] takes out the exchange row and
  // leaves the rest.
  const types = useWithdrawTypes().filter(
    ({ code, isEnabled }) => isEnabled && !without.includes(code),
  );
  return (
    <View>
      <Text style={styles.title}>提现方式</Text>
      {types.map((type) => (
        <Method key={type.code} type={type} />
      ))}
    </View>
  );
}

/**
 * Picks the row for a code. The two special kinds are components of their own because they need
 * hooks of their own; calling those here, after a condition, would break React's fixed order of
 * hooks.
 */
function Method({ type }: { type: WithdrawType }) {
  const { cdn } = useConfig("site_config");
  const { code, name, subName, subNameColor } = type;
  if (same(code, MULTI_WALLET_TYPE)) return <MultiWalletMethod type={type} />;
  if (code === "1000") return <ExchangeMethod type={type} />;
  // The form is told the method alone; an account is not chosen yet, unlike in the multi-wallet
  // rows. A method named 银行卡 reads 银行卡提现 here.
  return (
    <WayRow
      icon={walletIcon(cdn, code)}
      name={`${name}提现`}
      note={subName}
      noteColor={subNameColor}
      onPress={() => openWithTradePassword("Withdrawal", { code, name })}
    />
  );
}

/** Another member's deposit pays the withdrawal. */
function ExchangeMethod({ type: { code, name, subName, subNameColor } }: { type: WithdrawType }) {
  const { cdn } = useConfig("site_config");
  // Serves two ends: the bonus behind the name, which is empty until an answer is there, and the
  // fallback for a press.
  const settings = usePage({ load: loadSellerSettings, reload: "focus" });
  // A press asks for the settings anew. What is passed here counts if that request fails, so a row
  // that has loaded once can still open.
  return (
    <WayRow
      icon={walletIcon(cdn, code)}
      name={name + bonusNote(settings.data)}
      note={subName}
      noteColor={subNameColor}
      onPress={() => openSelling(settings.data)}
    />
  );
}

/** The member's accounts with outside wallets, and the wallets that more can be bound of. */
function MultiWalletMethod({ type }: { type: WithdrawType }) {
  const { cdn } = useConfig("site_config");
  const [isOpen, setOpen] = useState(false);
  // Lives beside `isOpen`, not inside the opened part, so closing the outer row and opening it
  // again finds the list of bindable wallets as it was left.
  const [isBinding, setBinding] = useState(false);
  // Those without a row of their own can still be bound.
  const types = useWithdrawTypes();
  const wallets = getMultiWalletWithdrawWallets(types);
  // Tied to `isOpen`, so a member who leaves the row closed causes no request for accounts.
  const page = useFreshPage({
    enabled: isOpen,
    // A reply without data becomes an empty list, which leads to the note that no wallet is bound
    // instead of to a failure.
    load: async () => dataOf(await ApimemberwithdrawalwalletList()) ?? [],
  });
  // Before the first answer this is empty. The rows below are drawn from it whatever the state is,
  // so known accounts stay visible while a spinner or a retry stands above them.
  const accounts = getcurrWalletList(page.data ?? [], type.code, types);
  // One that has just been bound must not be told to be missing.
  const state = accounts.length > 0 ? page.pageState : strictState(page, true);
  // Wraps a change of state into a press handler. The animation has to be configured before the
  // change, because it applies to the next layout; the other way round is not how LayoutAnimation
  // is meant to be called.
  const animated = (change: () => void) => () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    change();
  };
  const { code, name } = type;
  return (
    <>
      <WayRow
        icon={walletIcon(cdn, code)}
        name={`${name}提现`}
        note={type.subName}
        noteColor={type.subNameColor}
        right={<OpenMark isOpen={isOpen} />}
        onPress={animated(() => setOpen(!isOpen))}
      />
      {isOpen && (
        <>
          {state === 1 && (
            <View style={styles.state}>
              <RowSpinner />
            </View>
          )}
          {state === 3 && (
            <View style={styles.failed}>
              <RetryView tips="加载失败" onPress={page.retry} />
            </View>
          )}
          {state === 2 && accounts.length === 0 && <NoRows text="暂无已绑定的提现钱包" />}
          {accounts.map((account) => {
            const { withdrawalWalletId, walletType, receiveAddress, isDefault, wallet } = account;
            // Decides three things for the row: whether it is dimmed, whether 审核中 replaces the
            // arrow, and whether a press has to ask again.
            const isApproved = same(account.isApproveSuc, 1);
            // Fetches the accounts again and brings them into the shape that the approval check
            // works with. Cards play no part in this row, so their list is empty; a reload that
            // yields nothing counts as no wallets.
            const reload = async () =>
              payeesOf(walletType, { cards: [], wallets: (await page.reload()) ?? [] });
            // Depth 1 indents the row to 24 + 48 = 72 and makes its icon smaller; the wallets to
            // bind stand at depth 2, so at 120.
            return (
              <WayRow
                key={withdrawalWalletId}
                depth={1}
                icon={walletIcon(cdn, walletType)}
                name={`${wallet?.displayName}${same(isDefault, 1) ? "（默认）" : ""}`}
                note={hidenWalletNumber(receiveAddress)}
                dimmed={!isApproved}
                right={isApproved ? undefined : <Text style={styles.checked}>审核中</Text>}
                onPress={async () => {
                  // A dimmed row can still be pressed, since approval may have come after the list
                  // was loaded. An approved account skips the check and goes straight on; for
                  // another one, the form opens if the check says yes, and otherwise this handler
                  // does nothing more.
                  if (isApproved || (await isApprovedNow({ id: withdrawalWalletId }, reload))) {
                    // `code` and `name` are those of the method, while the wallet type and the id
                    // single out the account, so the form can start with the one that was pressed.
                    openWithTradePassword("Withdrawal", {
                      code,
                      name,
                      walletType,
                      withdrawalWalletId,
                    });
                  }
                }}
              />
            );
          })}
          <WayRow
            depth={1}
            icon={walletIcon(cdn, code)}
            name="绑定新的钱包"
            right={<OpenMark isOpen={isBinding} />}
            onPress={animated(() => setBinding(!isBinding))}
          />
          {isBinding && wallets.length === 0 && <NoRows text="暂无可绑定的钱包" />}
          {isBinding &&
            wallets.map(({ walletType, name: walletName, displayName }) => (
              <WayRow
                key={walletName}
                depth={2}
                icon={entryIcon(cdn, walletName)}
                name={displayName}
                onPress={() =>
                  openWithTradePassword("Bindcard", { code: walletType, name: displayName })
                }
              />
            ))}
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  title: { padding: Screen.width(24), color: quietText, fontSize: Screen.size(28) },
  state: { padding: Screen.width(28), backgroundColor: "#fff" },
  failed: { height: Screen.width(320), backgroundColor: "#fff" },
  checked: { color: "#f08c1e", fontSize: Screen.size(24) },
});
