import type { FormSkin } from "../form/EntryForm";
import type { SkinName } from "../form/look";

type Part = "fields" | "terms" | "submit" | "links" | "service";
type Link = "login" | "try";

/** What differs between the register screens besides their looks. */
export interface RegisterSkin extends FormSkin<Part, Link> {
  submit: string;
  /** The way to the login screen, where it is one of the links. */
  login?: { lead?: string; label: string };
  links: Link[];
  /** The button is dimmed until every field is filled; it reacts all the same. */
  dimsUntilFull?: boolean;
  /** Names stand before the fields in place of drawings, and no logo above them. */
  hasLabels?: boolean;
}

const hasAccount = { lead: "已有帐号？", label: "立即登录" };

export const registerSkins: Record<SkinName, RegisterSkin> = {
  sasani1: {
    title: "注册",
    submit: "注册",
    order: ["fields", "terms", "submit", "links"],
    login: hasAccount,
    links: ["login", "try"],
  },
  Tusami01: {
    title: "注册",
    submit: "注册",
    order: ["fields", "submit", "terms", "links"],
    login: hasAccount,
    links: ["login", "try"],
  },
  nesama: {
    submit: "注册",
    order: ["fields", "terms", "submit"],
    links: [],
    headerLinks: [],
    dimsUntilFull: true,
  },
  vesaqu: {
    submit: "注册",
    order: ["fields", "terms", "submit"],
    login: { label: "登录" },
    links: [],
    headerLinks: ["login", "try"],
    foot: ["#24282b", "#2f3538"],
  },
  nisasi: {
    submit: "注册",
    order: ["fields", "terms", "submit", "service"],
    login: { label: "登录" },
    links: [],
    headerLinks: ["login", "try"],
    foot: ["#e5f1ff", "#cfe3fb"],
  },
  posaga: {
    submit: "注册",
    order: ["fields", "terms", "submit", "links"],
    login: { lead: "已有账号？", label: "立即登录" },
    links: ["login"],
    headerLinks: ["try"],
  },
  losafa: {
    title: "用户注册",
    submit: "确定",
    order: ["fields", "links", "terms", "submit"],
    login: { label: "已有帐号？立即登录" },
    links: ["login"],
    hasLabels: true,
  },
};
