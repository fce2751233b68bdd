import { RT } from "@/common/overlay/RT";
import { nextPage } from "@/common/ui/pagedList";
import {
  APIqueryPageLower,
  ApiupdateMemberAccount,
  type LowerMember,
  type LowerMemberChange,
} from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { sendOrFind } from "@/net/sendOrFind";
import { everyDirectAccount, filterQuery } from "./filter";

/** The account of this name below the agent as it stands now. */
export async function presentAccount(
  name: string,
  allLevels = true,
): Promise<LowerMember | undefined> {
  const query = filterQuery({ ...everyDirectAccount, account: name, allLevels }, Date.now());
  // Longer names that hold this one are found, too, and may fill the first pages.
  for (let page = 1; ; page += 1) {
    const answer = dataOf(await APIqueryPageLower({ ...query, page }));
    const found = answer?.list.find(
      ({ memberAccount }) => memberAccount.toLowerCase() === name.toLowerCase(),
    );
    if (found || nextPage([answer ?? {}], page, "totalPage") === undefined) return found;
  }
}

/** The same before a change. Where there is nothing to change, the agent has heard why. */
export async function accountToChange(name: string): Promise<LowerMember | undefined> {
  try {
    const present = await presentAccount(name);
    if (!present) RT.toast("找不到该账号");
    return present;
  } catch {
    return undefined;
  }
}

/** Changes the account of this name. Where the answer is lost, the account itself tells of it. */
export const changeAccount = (name: string, change: LowerMemberChange) =>
  sendOrFind(
    `change ${JSON.stringify(change)}`,
    () => ApiupdateMemberAccount(change),
    async () => {
      const present: Partial<Record<string, unknown>> = (await presentAccount(name)) ?? {};
      return Object.entries(change).every(
        ([field, value]) => Number(present[field]) === Number(value),
      );
    },
  );
