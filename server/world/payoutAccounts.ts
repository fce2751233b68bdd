/*
 * Keeps in memory which bank cards and wallets each member has bound for withdrawals. Binding
 * looks up or validates the input first and throws a Refusal before anything is stored, so a
 * refused call leaves the accounts as they were. A wallet starts unapproved and must pass through
 * approveWallets before setDefault accepts it. The methods reach a member's record through of,
 * which hands out the live object.
 */
import type { BankCard, BankType, WithdrawalWallet } from "@/net/catalogue";
import { type Fields, Refusal, text } from "../call";
import type { Member } from "./members";
import type { World } from "./world";

const bank = (bankTypeId: number, bankCode: string, bankName: string, currencyType = "CNY") => ({
  bankTypeId,
  bankCode,
  bankName,
  currencyType,
});

/** The banks whose cards the site pays to. */
export const banks: BankType[] = [
  bank(1, "ICBC", "中国工商银行"),
  bank(2, "ABC", "中国农业银行"),
  bank(3, "BOC", "中国银行"),
  bank(4, "CCB", "中国建设银行"),
  bank(5, "CMB", "招商银行"),
  bank(6, "COMM", "交通银行"),
  bank(7, "PSBC", "中国邮政储蓄银行"),
  bank(8, "TWBANK", "台湾银行", "TWD"),
  bank(9, "BBL", "盘谷银行", "THB"),
];

interface Accounts {
  cards: BankCard[];
  wallets: WithdrawalWallet[];
}

/** The bank cards and wallets on which members take their money out. */
export class PayoutAccounts {
  private readonly byMember = new Map<number, Accounts>();
  /**
   * Shared by cards and wallets and raised before use: the first binding gets 501, the next 502,
   * whichever kind they are.
   */
  private lastId = 500;

  /**
   * The members must exist by now: without demo88 the store simply starts empty.
   */
  constructor(world: World) {
    const member = world.members.find("demo88");
    if (!member) return;
    this.bindCard(member, { bankTypeId: 1, bankcardNo: "6222021001116245701" });
    this.bindWallet(member, {
      walletType: 10,
      receiveAddress: "TQn9Y2khEsLJW1ChVWFMSMeRDow5KcbLSE",
      coinType: "USDT",
      protocolName: "TRC20",
    });
    // bindWallet leaves the wallet with isApproveSuc 0, so without this call setDefault would
    // refuse it.
    this.approveWallets();
  }

  /**
   * A first look already creates the empty record. Callers push into what they get back, so it
   * must not become a copy.
   */
  of({ memberId }: Member): Accounts {
    let accounts = this.byMember.get(memberId);
    if (!accounts) {
      accounts = { cards: [], wallets: [] };
      this.byMember.set(memberId, accounts);
    }
    return accounts;
  }

  bindCard(member: Member, { bankTypeId, bankcardNo }: Fields): void {
    const type = banks.find((one) => text(one.bankTypeId) === text(bankTypeId));
    if (!type) throw new Refusal(40320, "请选择该卡所属银行");
    const number = text(bankcardNo);
    if (!/^\d{11,30}$/.test(number)) throw new Refusal(40321, "银行卡号错误");
    // A card number is unique across members, and binding one's own card a second time is refused
    // too.
    const everybodys = [...this.byMember.values()].flatMap(({ cards }) => cards);
    if (everybodys.some((card) => card.bankcardNo === number)) {
      throw new Refusal(40322, "该银行卡已被绑定");
    }
    const { bankCode, bankName, currencyType } = type;
    this.of(member).cards.push({
      bankcardId: ++this.lastId,
      bankcardNo: number,
      bankCode,
      bankName,
      currencyType,
    });
  }

  /** A new wallet can be used once the site has approved it. */
  bindWallet(member: Member, fields: Fields): void {
    const receiveAddress = text(fields.receiveAddress);
    if (!receiveAddress || /\s/.test(receiveAddress)) throw new Refusal(40323, "收款地址错误");
    this.of(member).wallets.push({
      withdrawalWalletId: ++this.lastId,
      walletType: Number(fields.walletType),
      receiveAddress,
      receiveAddressQrcode: text(fields.receiveAddressQrcode),
      isApproveSuc: 0,
      isDefault: 0,
      coinType: text(fields.coinType),
      protocolName: text(fields.protocolName),
    });
  }

  /**
   * Covers the waiting wallets of every member at once; repeating it changes nothing.
   */
  approveWallets(): void {
    for (const { wallets } of this.byMember.values()) {
      for (const wallet of wallets) wallet.isApproveSuc = 1;
    }
  }

  /** A kind of wallet has one default at most. */
  setDefault(member: Member, id: unknown, isDefault: boolean): void {
    const { wallets } = this.of(member);
    const chosen = wallets.find(({ withdrawalWalletId }) => text(withdrawalWalletId) === text(id));
    // An id that is not among this member's wallets ends in the same refusal as an unapproved one.
    if (!chosen?.isApproveSuc) throw new Refusal(40324, "该钱包正在审核中");
    // Clearing the kind comes before setting the choice, otherwise the chosen wallet would lose
    // its flag again. Defaults of another walletType stay.
    for (const wallet of wallets) {
      if (wallet.walletType === chosen.walletType) wallet.isDefault = 0;
    }
    chosen.isDefault = isDefault ? 1 : 0;
  }

  /**
   * Only this member's record is searched, and an id that matches nothing removes nothing. The
   * filters put new arrays into the record, so an array taken from it earlier goes stale.
   */
  unbind(member: Member, { bankcardId, mwwId }: Fields): void {
    const accounts = this.of(member);
    accounts.cards = accounts.cards.filter((card) => text(card.bankcardId) !== text(bankcardId));
    accounts.wallets = accounts.wallets.filter(
      ({ withdrawalWalletId }) => text(withdrawalWalletId) !== text(mwwId),
    );
  }
}
