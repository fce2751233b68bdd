import { expect, it, vi } from "vitest";
import { sendOrFind } from "./sendOrFind";

it("takes what the list holds after a lost answer for done, and nothing that was refused at once", async () => {
  const lost = () => Promise.reject({ code: "ERROR" });
  const refused = vi.fn(async () => ({ code: 40322, msg: "该银行卡已被绑定" }));
  const done = { code: 12200 };
  const isThere = vi.fn(async () => true);

  expect(await sendOrFind("a", refused, isThere)).toMatchObject({ code: 40322 });
  expect(isThere).not.toHaveBeenCalled();
  expect(await sendOrFind("a", lost, isThere)).toEqual(done);

  // The line is still down when the list is asked: the next try finds it, and sends nothing.
  const down = () => Promise.reject(new Error("no answer"));
  expect(await sendOrFind("b", lost, down)).toBeUndefined();
  refused.mockClear();
  expect(await sendOrFind("b", refused, isThere)).toEqual(done);
  expect(refused).not.toHaveBeenCalled();

  // It wasn't done by then, but is by the time that the next try is refused for it.
  expect(await sendOrFind("c", lost, async () => false)).toBeUndefined();
  isThere.mockResolvedValueOnce(false);
  expect(await sendOrFind("c", refused, isThere)).toEqual(done);
});
