/*
 * Pins down how an order's flags and `codeUrl` choose the way to pay, and how a form is built from
 * separate fields.
 */
import { expect, it } from "vitest";
import { payWayOf } from "./payWay";

/**
 * The "&" shows whether an address is left alone, as in a link, or escaped, as in a form.
 */
const address = "https://pay.example/?a=1&b=2";

// Flags come as numbers or text. Without one, a closing form tag makes a form, while a lone
// opening tag stays a code.
it.each([
  [
    { codeUrl: address, isDirectJump: "3" },
    { kind: "link", address },
  ],
  [
    { codeUrl: address, isImgCodeUrl: 1 },
    { kind: "picture", address },
  ],
  [{ codeUrl: " " }, { kind: "code", text: "" }],
  [{}, { kind: "code", text: "" }],
  [{ codeUrl: address }, { kind: "code", text: address }],
  [{ codeUrl: "<FORM>" }, { kind: "code", text: "<FORM>" }],
  [{ codeUrl: "<b></form>" }, { kind: "form", form: "<b></form>" }],
  [
    { codeUrl: address, isDirectJump: 0, isImgCodeUrl: "0" },
    { kind: "code", text: address },
  ],
])("%j is paid as %j", (order, way) => {
  expect(payWayOf(order)).toEqual(way);
});

it("builds a form whose values reach the service unchanged", () => {
  // Both flags are on: the form has to win over the direct jump.
  const order = { isActionForm: "1", isDirectJump: 1, actionFormUrl: address };
  expect(payWayOf({ ...order, formMap: { sign: `a"b&<c>`, empty: "" } })).toEqual({
    kind: "form",
    form: `<form method="post" style="display:none" action="https://pay.example/?a=1&amp;b=2"><input name="sign" value="a&quot;b&amp;&lt;c&gt;"><input name="empty" value=""></form><p style="text-align:center">跳转中···</p>`,
  });
  // Here `formMap` is absent, so no form can be built.
  expect(() => payWayOf(order)).toThrow();
});
