import { expect, it, vi } from "vitest";
import { createDoubts } from "./doubts";
import { createMoneySender } from "./moneySender";

it("tells of a missing answer, and sends the very same again only when the member wants that", async () => {
  const sendAgain = vi.fn(async () => false);
  const toast = vi.fn();
  const refreshBalance = vi.fn();
  let login = 1;
  const sendMoney = createMoneySender({
    doubtAbout: createDoubts({ member: () => "demo88", sendAgain }),
    refreshBalance,
    login: () => login,
    toast,
  });
  const lost = vi.fn(async (): Promise<{ code: number }> => {
    throw { code: "ERROR" };
  });
  const answered = vi.fn(async () => ({ code: 12200 }));
  const refused = vi.fn(async () => ({ code: 40201 }));

  expect(await sendMoney(["transfer", "100"], lost)).toBeUndefined();
  expect(toast).toHaveBeenCalledTimes(1);
  expect(refreshBalance).toHaveBeenCalledTimes(1);

  expect(await sendMoney(["transfer", "100"], answered)).toBeUndefined();
  expect(answered).not.toHaveBeenCalled();
  expect(await sendMoney(["transfer", "200"], answered)).toEqual({ code: 12200 });

  // A refused second try says nothing about the first one; a booked one settles it.
  sendAgain.mockResolvedValue(true);
  await sendMoney(["transfer", "100"], refused);
  await sendMoney(["transfer", "100"], answered);
  expect(sendAgain).toHaveBeenCalledTimes(3);
  await sendMoney(["transfer", "100"], answered);
  expect(sendAgain).toHaveBeenCalledTimes(3);

  // One still under way may be booked as well: its screen may have been left and opened anew.
  let answer = (_reply: { code: number }) => {};
  const late = sendMoney(
    ["transfer", "400"],
    () => new Promise<{ code: number }>((resolve) => (answer = resolve)),
  );
  await Promise.resolve();
  sendAgain.mockResolvedValue(false);
  expect(await sendMoney(["transfer", "400"], answered)).toBeUndefined();
  answer({ code: 40201 });
  await late;
  expect(await sendMoney(["transfer", "400"], answered)).toEqual({ code: 12200 });

  // Nor does a page that a server in between sends tell what became of it.
  toast.mockClear();
  const page = "<html></html>" as unknown as { code: number };
  expect(await sendMoney(["transfer", "500"], async () => page)).toBeUndefined();
  expect(toast).toHaveBeenCalledTimes(1);

  // The next member hears nothing about the one before.
  toast.mockClear();
  await sendMoney(["transfer", "300"], async () => {
    login += 1;
    return lost();
  });
  expect(toast).not.toHaveBeenCalled();
});
