import { Refusal } from "../call";
import type { Member } from "./members";

/** What the members hold on the game platforms, in hundredths. */
export class PlatformWallets {
  private readonly cents = new Map<string, number>();

  of(member: Member, platformCode: string): number {
    return this.cents.get(`${member.memberId}/${platformCode}`) ?? 0;
  }

  /** Moves money from the central wallet to the platform; a negative amount comes back. */
  move(member: Member, platformCode: string, cents: number): void {
    const there = this.of(member, platformCode) + cents;
    if (there < 0 || member.cents < cents) throw new Refusal(40201, "余额不足");
    member.cents -= cents;
    this.cents.set(`${member.memberId}/${platformCode}`, there);
  }

  /** Brings everything back to the central wallet. */
  empty(member: Member): void {
    for (const [key, cents] of this.cents) {
      if (!key.startsWith(`${member.memberId}/`)) continue;
      member.cents += cents;
      this.cents.set(key, 0);
    }
  }
}
