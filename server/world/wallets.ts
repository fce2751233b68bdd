import type { PlatformTransfer } from "@/net/catalogue";
import { Refusal } from "../call";
import { Ledger } from "./ledger";
import type { Member } from "./members";
import { yuan } from "./money";
import { wallClock } from "./periods";
import { platforms } from "./platforms";
import type { World } from "./world";

interface Transfer {
  member: Member;
  platformCode: string;
  /** Negative: back to the central wallet. */
  cents: number;
  at: number;
}

/** Such a platform plays with the central wallet. */
export const sharesWallet = (platformCode: string): boolean =>
  platforms.some((one) => one.platformCode === platformCode && one.isShowTransfer === 0);

/** What the members hold on the game platforms, in hundredths, and how it got there. */
export class PlatformWallets {
  private readonly cents = new Map<string, number>();
  private readonly transfers: Transfer[] = [];

  constructor(private readonly world: World) {}

  of(member: Member, platformCode: string): number {
    if (sharesWallet(platformCode)) return member.cents;
    return this.cents.get(`${member.memberId}/${platformCode}`) ?? 0;
  }

  /** Moves money from the central wallet to the platform; a negative amount comes back. */
  move(member: Member, platformCode: string, cents: number): void {
    if (sharesWallet(platformCode)) throw new Refusal(40203, "该平台无需转账");
    const there = this.of(member, platformCode) + cents;
    if (there < 0 || member.cents < cents) throw new Refusal(40201, "余额不足");
    this.transfers.push({ member, platformCode, cents, at: this.world.now() });
    const orderNo = `T${this.transfers.length}`;
    const change = cents > 0 ? "toPlatform" : "fromPlatform";
    this.world.part(Ledger).move(member, change, -cents, { orderNo, remarks: platformCode });
    this.cents.set(`${member.memberId}/${platformCode}`, there);
  }

  /** What a game there brings, or takes when `cents` is negative. */
  settle(member: Member, platformCode: string, cents: number): void {
    const there = this.of(member, platformCode) + cents;
    if (there < 0) throw new Refusal(40201, "余额不足");
    if (sharesWallet(platformCode)) {
      this.world.part(Ledger).move(member, "game", cents, { remarks: platformCode });
    } else {
      this.cents.set(`${member.memberId}/${platformCode}`, there);
    }
  }

  /** Brings everything back to the central wallet. */
  empty(member: Member): void {
    for (const { platformCode } of platforms) {
      if (sharesWallet(platformCode)) continue;
      const cents = this.of(member, platformCode);
      if (cents > 0) this.move(member, platformCode, -cents);
    }
  }

  /** A member's transfers, newest first. */
  transfersOf(member: Member): PlatformTransfer[] {
    return this.transfers
      .map((transfer, place) => ({ ...transfer, orderNo: `T${place + 1}` }))
      .filter((transfer) => transfer.member === member)
      .reverse()
      .map(({ orderNo, platformCode, cents, at }) => ({
        orderNo,
        transferType: cents > 0 ? 1 : 2,
        platformName:
          platforms.find((one) => one.platformCode === platformCode)?.platformName ?? platformCode,
        status: 3,
        amount: yuan(Math.abs(cents)),
        creationTime: wallClock(at),
      }));
  }
}
