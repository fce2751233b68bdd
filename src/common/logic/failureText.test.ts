import { expect, it } from "vitest";
import { failureText } from "./failureText";

it("reads whatever was thrown", () => {
  expect(failureText({ code: 2, msg: "请先登录" })).toBe("请先登录");
  expect(failureText(new Error("timeout"))).toBe("timeout");
  expect(failureText("访问受限")).toBe("访问受限");
  expect(failureText({ code: 0, msg: "" })).toBe("请求失败");
  // A screen that shows a failure only when it has a text must never get an empty one.
  expect(failureText(new Error())).toBe("Error");
});
