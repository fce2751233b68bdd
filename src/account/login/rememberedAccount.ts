import { storage } from "@/platform/storage";

export interface RememberedAccount {
  memberAccount: string;
  password: string;
}

/** Lies in the phone's secure store; the silent login at start reads it too. */
const key = "USERACCOUNT";

export const loadRememberedAccount = async (): Promise<RememberedAccount | undefined> => {
  const account = await storage.load<Partial<RememberedAccount>>({ key }).catch(() => undefined);
  return account?.memberAccount
    ? { memberAccount: account.memberAccount, password: account.password ?? "" }
    : undefined;
};

/** Without an account: forgets the one that was remembered. */
export const rememberAccount = (account: RememberedAccount | undefined): Promise<void> =>
  account ? storage.save({ key, data: account }) : storage.remove({ key });
