/*
 * Holds the data that tells the login screens apart: which parts they show and in what order,
 * their wording and their links. One table maps a skin name to its `LoginSkin`, and most entries
 * begin with a shared set of wordings and then replace some of them. It is plain data without
 * state, so changing a screen's layout or labels means editing its entry here.
 */
import type { FormSkin } from "../form/EntryForm";
import type { SkinName } from "../form/look";

type Part = "fields" | "remember" | "submit" | "links" | "service";
type Link = "register" | "try" | "browse" | "forgot";

/** What differs between the login screens besides their looks. */
export interface LoginSkin extends FormSkin<Part, Link> {
  account: string;
  password: string;
  submit: string;
  remember: { control: "box" | "switch"; label: string; isColoured?: boolean };
  forgot: { label: string; colour?: string; opensService?: boolean };
  /** The way to the register screen, where it is one of the links. */
  register?: { lead?: string; label: string };
  /**
   * A skin that lists "register", here or in `headerLinks`, also sets `register` for its wording.
   * The compiler doesn't check that pairing, since `register` is optional.
   */
  links: Link[];
  /** The button only works once every field is filled. */
  needsFullForm?: boolean;
  /** In place of the operator's logo. */
  ownLogo?: boolean;
}

/**
 * Spread first in an entry, so that what the entry sets itself wins: `sasani1` ends up with
 * "请输入账号" for `account`. The spread is shallow, so an entry that gives `forgot` a colour has to
 * repeat its label too.
 */
const usual = {
  account: "请输入用户名",
  password: "请输入密码",
  submit: "登录",
  forgot: { label: "忘记密码" },
};
const noAccount = { lead: "没有账号？", label: "注册" };

/**
 * The `Record` type makes a new `SkinName` without an entry a compile error.
 */
export const loginSkins: Record<SkinName, LoginSkin> = {
  sasani1: {
    ...usual,
    title: "登录",
    account: "请输入账号",
    order: ["fields", "remember", "submit", "links"],
    remember: { control: "box", label: "记住登录", isColoured: true },
    forgot: { label: "忘记密码", colour: "#b3b3b3" },
    register: noAccount,
    links: ["register", "try"],
  },
  Tusami01: {
    ...usual,
    title: "登录",
    order: ["fields", "submit", "remember", "links"],
    remember: { control: "box", label: "记住登录" },
    register: noAccount,
    links: ["register", "try"],
  },
  nesama: {
    ...usual,
    account: "请输入账号",
    order: ["fields", "remember", "submit", "links"],
    remember: { control: "box", label: "记住密码" },
    forgot: { label: "忘记密码?" },
    links: ["browse", "try"],
    headerLinks: [],
    needsFullForm: true,
  },
  vesaqu: {
    ...usual,
    order: ["fields", "remember", "submit"],
    remember: { control: "switch", label: "记住登录" },
    register: { label: "注册" },
    links: [],
    headerLinks: ["register", "try"],
    foot: ["#24282b", "#2f3538"],
  },
  nisasi: {
    ...usual,
    order: ["fields", "remember", "submit", "service"],
    remember: { control: "switch", label: "记住登录" },
    forgot: { label: "忘记密码", opensService: true },
    register: { label: "注册" },
    links: [],
    headerLinks: ["register", "try"],
    foot: ["#e5f1ff", "#cfe3fb"],
  },
  posaga: {
    ...usual,
    order: ["fields", "remember", "submit", "links"],
    remember: { control: "switch", label: "记住登录" },
    register: { lead: "还没账号？", label: "极速注册" },
    links: ["register"],
    headerLinks: ["try"],
  },
  losafa: {
    title: "用户登录",
    account: "请填写账号",
    password: "请填写密码",
    submit: "立即登录",
    order: ["fields", "remember", "submit", "links"],
    remember: { control: "box", label: "记住密码", isColoured: true },
    forgot: { label: "忘记密码", colour: "#bbbbbb" },
    register: { label: "立即注册" },
    links: ["register", "try", "forgot"],
    ownLogo: true,
  },
};
