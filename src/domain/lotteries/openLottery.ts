import { withMask } from "@/common/overlay/RT";
import { kindOnOffer } from "@/shell/betRoute";
import { _lotteryJump, type LotteryJump } from "@/shell/lotteryJump";
import { NavigationUtil } from "@/shell/navigation";
import { dispatch, store } from "@/store";
import { getLotteryList } from "@/store/lottery/operations";
import type { LotteryItem } from "@/store/lottery/types";
import { type GridSection, gridRoute } from "./gridRules";

/** Opens the bet screen that a lottery of a home section leads to. */
export function openFromGrid(lottery: LotteryItem, section: GridSection): void {
  const { lotteryCode, lotteryTypeCode, lotteryName } = lottery;
  NavigationUtil.goPage(gridRoute(lottery, section), {
    lotteryCode,
    lotteryTypeCode,
    lotteryName,
  });
}

/** As above, but a section without a play kind of its own takes the lottery's usual way in. */
export function openFromGroup(lottery: LotteryItem, section: GridSection): void {
  if (section === "LotteryPurchase" || section === "LotteryCredit") {
    NavigationUtil.goPage(section, { ...lottery });
  } else {
    _lotteryJump({ item: lottery, tagCode: lottery.lotteryTypeCode });
  }
}

const jumpTypes = { LotteryPurchase: "lottery", LotteryCredit: "credit" } as const;

/** By way of the operator's page between, where there is one, to the play that the section is for. */
export function jumpFromSection(item: LotteryItem, section: GridSection): void {
  const jumpType = section in jumpTypes ? jumpTypes[section as keyof typeof jumpTypes] : undefined;
  _lotteryJump({ item, jumpType });
}

/** Opens the bet screen of a lottery that is known by its code, or says that it is off sale. */
export async function openLottery(
  lotteryCode?: string,
  { tagCode, jumpType }: Pick<LotteryJump, "tagCode" | "jumpType"> = {},
): Promise<void> {
  const find = (lotteries: readonly LotteryItem[]) =>
    lotteries.find((one) => one.lotteryCode === lotteryCode);
  let item = find(store.getState().Lottery.lotteryList);
  if (!item) {
    // It may have come on sale since the list was loaded. Left alone, the bet screen would open when
    // the member is long elsewhere.
    const loaded = await withMask("加载中", () => dispatch(getLotteryList(true))).catch(
      () => undefined,
    );
    // A failed request has told the member itself.
    if (!loaded) return;
    item = find(loaded);
  }
  _lotteryJump({ item, tagCode, jumpType: kindOnOffer(item, jumpType) });
}
