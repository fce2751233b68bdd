import { randomInt, randomUUID } from "node:crypto";
import { type Fields, Refusal, text } from "../call";
import { asSource, label, svg } from "../pictures/svg";
import type { Member } from "./members";
import { systemParameters } from "./systemParameters";
import type { World } from "./world";

/** A field of the registration form, as the platform describes it to the app. */
export interface RegisterColumn {
  attributeValue: string;
  attributeName: string;
  sortNum: number;
  isMust: 0 | 1;
  isShow: 0 | 1;
  message?: string;
  redTip?: string;
  ruleType?: number;
}

const column = (
  attributeValue: string,
  attributeName: string,
  sortNum: number,
  isMust: 0 | 1,
  more: Partial<RegisterColumn> = {},
): RegisterColumn => ({
  attributeValue,
  attributeName,
  sortNum,
  isMust,
  isShow: 1,
  message: `请输入${attributeName}`,
  ...more,
});

const usualColumns = [
  column("memberAccount", "用户名", 1, 1, { ruleType: 1 }),
  column("loginPassword", "密码", 2, 1, { ruleType: 1 }),
  column("rePassword", "确认密码", 3, 1),
  column("mobile", "手机号", 5, 0, { redTip: "用于找回密码，请填写本人手机号" }),
  column("promoteCode", "推广码", 4, 0),
];

/** Logs in from a new place: the platform wants to know for certain who it is. */
const travellingAccount = "travel55";

const hide = (known: string, from: number, to?: number): string => {
  const hidden = known.slice(from, to);
  return known.slice(0, from) + "*".repeat(hidden.length) + (to ? known.slice(to) : "");
};

/** What the platform asks, besides the password, of whoever logs in or registers. */
export class EntryChecks {
  registerColumns: RegisterColumn[] = usualColumns;
  /** Codes of the picture captchas, by the identifier that the app gave them. */
  private readonly codes = new Map<string, string>();
  private readonly proofs = new Set<string>();
  private readonly wrongPasswords = new Map<string, number>();

  constructor(private readonly world: World) {}

  private get parameters() {
    return systemParameters(this.world);
  }

  /** A picture captcha as the source of a picture. */
  picture(identifier: string): string {
    const code = String(randomInt(1000, 10_000));
    this.codes.set(identifier, code);
    const digits = [...code].map((digit, place) => {
      const [x, tilt] = [42 + place * 52, randomInt(-18, 19)];
      return `<g transform="rotate(${tilt} ${x} 30)">${label(digit, x, 31, 42, `fill="hsl(${randomInt(360)} 60% 38%)" font-weight="700"`)}</g>`;
    });
    const line = `<path d="M4 ${randomInt(12, 48)} Q120 ${randomInt(-10, 70)} 236 ${randomInt(12, 48)}" fill="none" stroke="#9aa5b1" stroke-width="2"/>`;
    const drawing = svg(240, 60, `<rect width="240" height="60" fill="#f3f5f8"/>${digits}${line}`);
    return asSource(drawing);
  }

  /** What a passed slider captcha hands out; good for one login or registration. */
  issueProof(): string {
    const proof = randomUUID();
    this.proofs.add(proof);
    return proof;
  }

  needsCaptcha(account: string): boolean {
    const limit = Number(this.parameters.login_need_captcha_error_count);
    return (this.wrongPasswords.get(account.toLowerCase()) ?? 0) >= limit;
  }

  /** Refuses a request without the captcha of this site. */
  checkCaptcha(params: Fields): void {
    const type = text(this.parameters.sys_captcha_type);
    if (type === "100" || type === "101") {
      if (this.proofs.has(text(params.zhuakuaiValidate))) return;
      throw new Refusal(type === "100" ? 21308 : 21888, "请完成滑块验证", { is_need_captcha: 1 });
    }
    const code = this.codes.get(text(params.uuid));
    if (code && code === text(params.verifyCode)) return;
    throw new Refusal(20105, "验证码错误", { is_need_captcha: 1 });
  }

  /** A captcha counts once. */
  spendCaptcha(params: Fields): void {
    this.codes.delete(text(params.uuid));
    this.proofs.delete(text(params.zhuakuaiValidate));
  }

  wrongPassword(account: string): Refusal {
    const name = account.toLowerCase();
    this.wrongPasswords.set(name, (this.wrongPasswords.get(name) ?? 0) + 1);
    return new Refusal(20101, "账号或密码错误", {
      is_need_captcha: this.needsCaptcha(name) ? 1 : 0,
    });
  }

  rightPassword(account: string): void {
    this.wrongPasswords.delete(account.toLowerCase());
  }

  /** Refuses a member who is somewhere else than usual until he completes what is known of him. */
  checkIdentity({ memberAccount, profile }: Member, params: Fields): void {
    if (memberAccount !== travellingAccount) return;
    const { mobile = "", realName = "" } = profile;
    if (params.mobileBuquanItem === mobile && params.realnameBuquanItem === realName) return;
    const isFirst = params.mobileBuquanItem === undefined;
    throw new Refusal(400_000, isFirst ? "请补全身份信息" : "身份信息不正确，请重新补全", {
      need_buquan_item_type: 210,
      mobile_buquan_item: hide(mobile, 3, 7),
      realname_buquan_item: hide(realName, 1),
    });
  }
}
