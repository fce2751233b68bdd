import { storage } from "@/platform/storage";

export interface RememberedAccount {
  memberAccount: string;
  password: string;
}

/** Lies in the phone's secure store. The silent login at start uses it. */
const key = "USERACCOUNT";

export const loadRememberedAccount = async (): Promise<RememberedAccount | undefined> => {
  const account = await storage.load<Partial<RememberedAccount>>({ key }).catch(() => undefined);
  return account?.memberAccount
    ? { memberAccount: account.memberAccount, password: account.password ?? "" }
    : undefined;
};

/** Without an account: forgets the one that was remembered. A browser remembers no password. */
export const rememberAccount = (account: RememberedAccount | undefined): Promise<void> => {
  if (!account) return storage.remove({ key });
  const password = storage.keepsSecrets ? account.password : "";
  return storage.save({ key, data: { ...account, password } });
};

/** A new password takes the old one's place where this account is the remembered one. */
export async function renewRememberedPassword(
  memberAccount: string,
  password: string,
): Promise<void> {
  const held = await loadRememberedAccount();
  if (held?.memberAccount.toLowerCase() !== memberAccount.toLowerCase()) return;
  await rememberAccount({ ...held, password });
}
