/*
 * Runs a chase sheet through its own calls, with a mocked `ask` in place of the server, and reads
 * back the rows that follow from its state. Each test opens a fresh sheet with its periods loaded,
 * then compares multiples, period numbers or counts with worked values. The rows are worked out
 * anew at every reading, so an expectation sees all the calls before it. Giving `ask` another
 * answer and loading again lets periods close, fail or come late.
 */
import { expect, it, vi } from "vitest";
import { createChaseSheet, sheetRows, shownCount } from "./chaseSheet";

const periods = (from: number, count = 12) =>
  Array.from({ length: count }, (_, place) => ({ periodsNumber: String(from + place) }));

async function openSheet({ cost = 2, count = 12 } = {}) {
  const ask = vi.fn(async () => periods(100, count));
  const sheet = createChaseSheet(ask);
  await sheet.load();
  const rows = () => sheetRows(sheet.state.get(), cost);
  const multiples = () => rows().map(({ chaseMultiplier }) => chaseMultiplier);
  const numbers = () => rows().map(({ periodsNumber }) => periodsNumber);
  // Gives -1 while no row carries the mark of the first multiple at the limit.
  const marked = () => rows().findIndex(({ first }) => first);
  return { sheet, ask, multiples, numbers, marked };
}

it.each([
  ["the same for all", { count: "3" }, [1, 1, 1], -1],
  [
    "grown every second period",
    { count: "7", interval: "2", factor: "2" },
    [1, 1, 2, 2, 4, 4, 8],
    -1,
  ],
  ["at the limit from the start", { count: "2", multiple: "9999" }, [10000, 10000], 0],
])("multiples: %s", async (_, fields, wanted, place) => {
  const { sheet, multiples, marked } = await openSheet();
  sheet.change(fields);
  expect(multiples()).toEqual(wanted);
  expect(marked()).toBe(place);
});

it("no period stakes more than the server can count", async () => {
  const { sheet, multiples, marked } = await openSheet({ cost: 200_000 });
  sheet.change({ multiple: "5000", count: "2" });
  // 4999 × 200,000 is 999,800,000; a multiple of 5000 would make it 1,000,000,000 and is cut.
  expect(multiples()).toEqual([4999, 4999]);
  expect(marked()).toBe(0);
  sheet.change({ multiple: "4000", factor: "2", count: "3" });
  // Doubling gives 4000, 8000 and 16,000: the first still fits, the other two are cut, so the mark
  // moves to row 1.
  expect(multiples()).toEqual([4000, 4999, 4999]);
  expect(marked()).toBe(1);
});

it("opens with every period; one that is chosen then stays one", async () => {
  const { sheet, ask, numbers } = await openSheet();
  expect(shownCount(sheet.state.get())).toBe("12");
  sheet.change({ count: "1" });
  ask.mockResolvedValue(periods(101));
  await sheet.load();
  expect(numbers()).toEqual(["101"]);
});

it("the start keeps its period until that has closed, and the chase its length", async () => {
  const { sheet, ask, numbers } = await openSheet();
  sheet.startWith("102");
  expect(shownCount(sheet.state.get())).toBe("10");
  for (const [from, first] of [
    [101, "102"],
    [102, "102"],
    [103, "103"],
  ] as const) {
    ask.mockResolvedValue(periods(from));
    await sheet.load();
    // Once 102 has closed, the chase begins with 103, and the count of 10 that `startWith` stored
    // cuts the 12 on offer.
    expect(numbers()[0]).toBe(first);
    expect(numbers()).toHaveLength(10);
  }
});

it("another start keeps the chosen number of periods, as far as they are on offer", async () => {
  const { sheet, numbers } = await openSheet();
  sheet.change({ count: "5" });
  for (const [start, periods] of [
    ["103", 5],
    ["110", 2],
    ["101", 5],
  ] as const) {
    // From 110 only 110 and 111 are left, so the count drops to 2. At 101 it is 5 again, because
    // the sheet keeps the wanted number apart from the shown one.
    sheet.startWith(start);
    expect(numbers()[0]).toBe(start);
    expect(numbers()).toHaveLength(periods);
    expect(shownCount(sheet.state.get())).toBe(String(periods));
  }
});

it("periods that don't load leave the plan and stay due; an older answer changes nothing", async () => {
  const { sheet, ask, numbers } = await openSheet({ count: 2 });
  ask.mockRejectedValueOnce(new Error("lost"));
  await sheet.load();
  expect(sheet.state.get()).toMatchObject({ isStale: true, isLoading: false });
  expect(numbers()).toEqual(["100", "101"]);

  let answer = (_: ReturnType<typeof periods>) => {};
  ask.mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        answer = resolve;
      }),
  );
  // `load` calls `ask` before its first await, so `answer` is already set here and the next load
  // gets the next mocked answer.
  const older = sheet.load();
  ask.mockResolvedValueOnce(periods(102, 2));
  await sheet.load();
  answer(periods(101, 2));
  await older;
  expect(numbers()).toEqual(["102", "103"]);
});

it("an emptied field counts as 1 at once", async () => {
  const { sheet, multiples } = await openSheet({ count: 3 });
  sheet.change({ multiple: "5", factor: "2" });
  sheet.change({ multiple: "" });
  expect(multiples()).toEqual([1, 2, 4]);
  sheet.change({ count: "" });
  expect(multiples()).toEqual([1]);
});

it("a multiple set by hand stays at its place when a period closes, and goes with the plan", async () => {
  const { sheet, ask, multiples } = await openSheet({ count: 4 });
  sheet.change({ count: "4", factor: "2" });
  sheet.changeRow(3, "1");
  sheet.changeRow(1, "");
  ask.mockResolvedValue(periods(101, 4));
  await sheet.load();
  // Typed multiples are kept by place, not by period number, and an emptied one stays empty
  // instead of falling back to 2.
  expect(multiples()).toEqual([1, "", 4, "1"]);
  sheet.change({ count: "2" });
  sheet.change({ count: "4" });
  expect(multiples()).toEqual([1, "", 4, "1"]);
  sheet.startWith("101");
  expect(multiples()).toEqual([1, 2, 4, 8]);
  sheet.changeRow(3, "1");
  // A change without `count` clears the typed multiples, whereas the changes of `count` alone
  // above kept them.
  sheet.change({ factor: "3" });
  expect(multiples()).toEqual([1, 3, 9, 27]);
});
