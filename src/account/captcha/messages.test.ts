/*
 * Feeds readMessage texts that it must accept and texts that it must turn into undefined.
 */
import { expect, it } from "vitest";
import { readMessage } from "./messages";

const passed = { source: "ZHuaiKuai", type: "onVerify", params: { validate: "proof" } };

// "null" parses but holds no message; the last text is not JSON and makes the parser throw.
it.each([
  [JSON.stringify(passed), passed],
  ['{"source":"ZHuaiKuai","type":"onClose"}', { source: "ZHuaiKuai", type: "onClose" }],
  ['{"source":"ZHuaiKuai","type":"onReady"}', undefined],
  [JSON.stringify({ ...passed, source: "other" }), undefined],
  ["null", undefined],
  ["__APP_WEBVIEW_HEIGHT__:20", undefined],
])("reads %s", (text, message) => {
  expect(readMessage(text)).toEqual(message);
});
