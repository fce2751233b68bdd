import { ApiBankLists, ApimemberwithdrawalwalletList } from "@/net/catalogue";
import { dataOf } from "@/net/reply";

/** The member's bank cards and wallets, of every kind. */
export async function loadAccounts() {
  const [cards, wallets] = await Promise.all([
    ApiBankLists().then(dataOf),
    ApimemberwithdrawalwalletList().then(dataOf),
  ]);
  return { cards: cards ?? [], wallets: wallets ?? [] };
}
