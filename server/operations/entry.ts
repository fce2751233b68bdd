import { type Operations, Refusal, text } from "../call";
import { EntryChecks } from "../world/entryChecks";

/** What the login and registration forms ask before anybody is logged in. */
export const entryOperations: Operations = {
  "memberuser/captchaBase64": ({ world, params }) =>
    world.part(EntryChecks).picture(text(params.uuid)),
  /** 0: this account needs a captcha. */
  "memberuser/checkCode": ({ world, params }) =>
    world.part(EntryChecks).needsCaptcha(text(params.memberAccount)) ? 0 : 1,
  "retgistercolumn/list": ({ world }) => world.part(EntryChecks).registerColumns,
  /** 0: no agent owns the address that the app came by, so that members may name theirs. */
  "sysdomain/query": () => {
    throw new Refusal("0", "该域名未绑定推广码");
  },
};
