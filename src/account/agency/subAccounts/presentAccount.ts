import { APIqueryPageLower, type LowerMember } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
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
    if (found || !answer?.list.length || page >= Number(answer.totalPage)) return found;
  }
}
