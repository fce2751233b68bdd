import { isOn, same } from "@/common/logic/isOn";
import { hasTag } from "@/common/logic/text";
import { escapeHtml } from "@/common/webpage/pageText";
import type { OnlinePayOrder } from "@/net/catalogue";

/** How an online payment is made: the payment service decides. */
export type PayWay =
  | { kind: "link"; address: string }
  | { kind: "picture"; address: string }
  | { kind: "code"; text: string }
  /** A page that sends itself on to the payment service. */
  | { kind: "form"; form: string };

/** The service's form as it describes it: names, values and address reach it unchanged. */
function builtForm({ actionFormUrl, formMap }: OnlinePayOrder): string {
  if (!actionFormUrl || typeof formMap !== "object" || formMap === null) {
    throw new Error("A form without an address or fields");
  }
  const inputs = Object.entries(formMap).map(
    ([name, value]) => `<input name="${escapeHtml(name)}" value="${escapeHtml(value)}">`,
  );
  return `<form method="post" style="display:none" action="${escapeHtml(actionFormUrl)}">${inputs.join("")}</form><p style="text-align:center">跳转中···</p>`;
}

/** Throws where the order can't be paid as it stands. */
export function payWayOf(order: OnlinePayOrder): PayWay {
  const sent = typeof order.codeUrl === "string" ? order.codeUrl : "";
  if (isOn(order.isActionForm)) return { kind: "form", form: builtForm(order) };
  if (isOn(order.isDirectJump) || same(order.isDirectJump, 3)) {
    return { kind: "link", address: sent.trim() };
  }
  if (isOn(order.isImgCodeUrl)) return { kind: "picture", address: sent.trim() };
  if (hasTag(sent, "form")) return { kind: "form", form: sent };
  return { kind: "code", text: sent.trim() };
}
