/*
 * Checks how the operator's columns become the form's list, and which problem the form reports
 * first. The first group looks at what registerColumns builds. The second passes such built
 * columns to registerProblem and isFormFull, so the two modules are tested as they work together.
 * Parameters start from defServiceConfig, and a case overrides the ones it is about.
 */
import { describe, expect, it, vi } from "vitest";
import type { RegisterColumn } from "@/net/catalogue";
import { defServiceConfig } from "@/store/config/defaults";
import { type PromoteCodeConfig, registerColumns } from "./columns";
import { isFormFull, registerProblem } from "./registerRules";

// Vitest hoists these calls above the imports, so the modules under test never load the real
// platform code. One test module serves all five paths.
vi.mock("@/platform/storage", () => import("@/store/testing/phone"));
vi.mock("@/platform/deviceInfo", () => import("@/store/testing/phone"));
vi.mock("@/platform/appState", () => import("@/store/testing/phone"));
vi.mock("@/platform/push", () => import("@/store/testing/phone"));
vi.mock("@/common/overlay/RT", () => import("@/store/testing/phone"));

/**
 * The message differs from the name, so an expected "need mobile" proves that the column's own
 * message is used and not the "请输入" fallback.
 */
const column = (attributeValue: string, more: Partial<RegisterColumn> = {}): RegisterColumn => ({
  attributeValue,
  attributeName: attributeValue,
  message: `need ${attributeValue}`,
  ...more,
});

describe("columns", () => {
  // Sort numbers come as text and as numbers. The expected order 1, 2, 9, 10 is numeric; compared
  // as text, "10" would come before "2".
  const sent = [
    column("verifyCode", { sortNum: "9" }),
    column("promoteCode", { sortNum: 2, isAllowUpdate: 1 }),
    column("loginPassword", { redTip: "hint" }),
    column("mobile", { sortNum: 10 }),
    column("realName", { sortNum: "1" }),
  ];
  const fieldsOf = (takesPromoteCode: boolean, config?: PromoteCodeConfig) =>
    registerColumns(sent, takesPromoteCode, config).shown.map((shown) => shown.attributeValue);

  it("keeps the operator's order and leaves out what every form has", () => {
    expect(fieldsOf(true)).toEqual(["realName", "promoteCode", "verifyCode", "mobile"]);
    expect(fieldsOf(false)).toEqual(["realName", "verifyCode", "mobile"]);
    // The column sent as `loginPassword` is not among the shown ones, yet its hint is still found,
    // under the key `password`.
    expect(registerColumns(sent, true).byField.password?.redTip).toBe("hint");
  });

  // Each row holds the configuration, the expected `isAllowUpdate` of the shown column and the
  // expected code. A blank code counts as none and leaves the 1 that was sent; the number 77 comes
  // out as text.
  it.each([
    [{}, 1, undefined],
    [{ defPromoteCode: " " }, 1, undefined],
    [{ defPromoteCode: "A1" }, 1, "A1"],
    [{ defPromoteCode: "A1", isReadonly: "0", isAllowUpdate: 2 }, 0, "A1"],
    [{ defPromoteCode: "A1", isReadonly: "", isAllowUpdate: "2" }, undefined, "A1"],
    [{ defPromoteCode: 77, isReadonly: 5 }, 1, "77"],
  ])("promote code with %o", (config, access, code) => {
    const columns = registerColumns(sent, true, config);
    const shown = columns.shown.find(({ attributeValue }) => attributeValue === "promoteCode");
    expect([shown?.isAllowUpdate, columns.promoteCode]).toEqual([access, code]);
  });
});

describe("the first problem of the form", () => {
  // Valid as it stands: these columns carry no rule type, so type 1 applies, which allows the
  // underscore in "anna_88".
  const good = { memberAccount: "anna_88", password: "secret1", repassword: "secret1" };
  const columns = (more: RegisterColumn[] = []) =>
    registerColumns([column("memberAccount"), column("loginPassword"), ...more], true);
  // Both flags matter: the row with `isShow: 0` expects no problem although `isMust` is 1.
  const must = { isMust: 1, isShow: "1" };

  // Each row holds a name, changed fields, changed parameters, additional columns and the expected
  // problem. In "the account repeated" the two passwords differ as well; the account message wins
  // because registerProblem makes that comparison first. "1anna8" fits the pattern of type 1, so
  // only the parameter can refuse it.
  it.each([
    ["nothing", {}, {}, [], undefined],
    ["no account", { memberAccount: "" }, {}, [], "请输入用户名"],
    [
      "a digit first",
      { memberAccount: "1anna8" },
      { is_must_start_with_eng_reg: "1" },
      [],
      "请输入首位是英文的用户名",
    ],
    ["no repetition", { repassword: "" }, {}, [], "请再次输入密码"],
    [
      "the account repeated",
      { repassword: "anna_88", password: "secret1" },
      {},
      [],
      "密码不能与用户名相同",
    ],
    ["another repetition", { repassword: "secret2" }, {}, [], "两次输入的密码不相同"],
    ["a required column", {}, {}, [column("mobile", must)], "need mobile"],
    ["a column not asked for", {}, {}, [column("mobile", { isMust: 1, isShow: 0 })], undefined],
    ["no code", {}, {}, [column("verifyCode", must)], "need verifyCode"],
    [
      "no code where a slider stands",
      {},
      { sys_captcha_type: 101 },
      [column("verifyCode", must)],
      undefined,
    ],
  ])("%s", (_, fields, parameters, more, problem) => {
    const all = { ...defServiceConfig, ...parameters };
    expect(registerProblem({ ...good, ...fields }, columns(more), all)).toBe(problem);
  });

  it("counts as filled without the code that a slider stands for", () => {
    const asked = columns([column("verifyCode", must)]);
    // The same incomplete form is judged twice: under "0" the missing code counts, under "100" it
    // is filtered out before the search for gaps.
    const under = (type: string) => ({ ...defServiceConfig, sys_captcha_type: type });
    expect(isFormFull(good, asked, under("0"))).toBe(false);
    expect(isFormFull(good, asked, under("100"))).toBe(true);
  });

  it("forbids signs in the account alone, and never without a rule type", () => {
    const forbidding = { ...defServiceConfig, is_forbid_sym_account_reg: "1" };
    const typed = (type?: number) =>
      registerColumns(
        [column("memberAccount", { ruleType: type }), column("loginPassword", { ruleType: type })],
        true,
      );
    const secret = { password: "secret_1", repassword: "secret_1" };
    const signs = { memberAccount: "anna_88", ...secret };
    // The switch moves type 2 to type 5, whose message this is. The underscore in "secret_1"
    // raises no problem, as the next check shows with a plain account name.
    expect(registerProblem(signs, typed(2), forbidding)).toBe(
      "请输入6-16位,小写字母+数字,组成的用户名",
    );
    expect(registerProblem({ memberAccount: "anna88", ...secret }, typed(2), forbidding)).toBe(
      undefined,
    );
    // A missing type becomes NaN, which fails the range test for the switch and falls back to type
    // 1, where signs are allowed.
    expect(registerProblem(signs, typed(), forbidding)).toBeUndefined();
  });
});
