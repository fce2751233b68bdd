/*
 * Builds order bodies from one shared record and checks the bet text and the stop flag that they
 * carry. The display words are connected first, because the bet text is turned back into the
 * server's words while a body is built.
 */
import { expect, it } from "vitest";
import { connectPlays } from "../plays/host";
import { createBetParam } from "../plays/official/betRecord";
import { chaseBetBody, normalBetBody } from "./order";

const bigAndEven = createBetParam({
  betCount: 2,
  betContent: "大大 双双",
  playwayCode: "DXDS",
  playwayName: "大小单双",
  playwayTypeName: "大小单双",
});

it("sends the server's own words for those that the operator has renamed", () => {
  const named = (name: string) => ({ name });
  connectPlays({
    displayWords: () => ({
      k3DA: named("大大"),
      k3XIAO: named("小小"),
      k3DAN: named("单单"),
      k3SHUANG: named("双双"),
      k3DXDSPickerTitle: named("形态"),
    }),
  });
  const order = { lotteryCode: "FFK3", lotteryTypeCode: "K3", records: [bigAndEven] };
  const bodies = [
    normalBetBody({ ...order, kind: "bets" }),
    normalBetBody({ ...order, kind: "quick" }),
    chaseBetBody({ ...order, kind: "chase", rows: [], stopAfterWin: false }),
  ];
  // "bets" and "chase" go through `serverText`, which makes "大大" into "大"; "quick" keeps its text,
  // as that is already the server's.
  expect(bodies.map((body) => body.orderDetailFormList[0]?.betContent)).toEqual([
    "大 双",
    "大大 双双",
    "大 双",
  ]);
  // The bodies hold copies, so the member's own record keeps its displayed words.
  expect(bigAndEven.betContent).toBe("大大 双双");
});

it.each([
  [true, 1],
  [false, 0],
])("a chase that stops after a win: %s", (stopAfterWin, isStop) => {
  const order = { lotteryCode: "FFK3", lotteryTypeCode: "K3", records: [bigAndEven], rows: [] };
  expect(chaseBetBody({ ...order, kind: "chase", stopAfterWin }).isStop).toBe(isStop);
});
