import type { BuyOrder, RechargeRecord, SellOrder, WithdrawalRecord } from "@/net/catalogue";
import type { Member } from "./members";
import { wallClock } from "./periods";
import type { World } from "./world";

/**
 * Orders between members, as the money records list them. Nobody trades here yet: `demo88` has one
 * that buys and one that sells, and both wait for the other side.
 */
export class ExchangeOrders {
  private readonly creationTime: string;

  constructor(private readonly world: World) {
    this.creationTime = wallClock(world.now());
  }

  private isTrader(member: Member): boolean {
    return member === this.world.members.find("demo88");
  }

  buying(member: Member): (RechargeRecord & Pick<BuyOrder, "rgdStatus">)[] {
    if (!this.isTrader(member)) return [];
    return [
      {
        rechargeRecordId: 95_001,
        orderNo: "RG95001",
        rechargeType: "1000",
        rechargeAmount: "200.00",
        status: 2,
        rgdStatus: 10,
        creationTime: this.creationTime,
      },
    ];
  }

  selling(member: Member): (WithdrawalRecord & Pick<SellOrder, "wgdStatus">)[] {
    if (!this.isTrader(member)) return [];
    return [
      {
        withdrawalRecordId: 96_001,
        orderNo: "WG96001",
        withdrawalType: "1000",
        withdrawalAmount: "300.00",
        status: 1,
        wgdStatus: 20,
        creationTime: this.creationTime,
      },
    ];
  }
}
