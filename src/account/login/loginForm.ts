import { liveState } from "@/common/logic/liveState";
import { inOrder, once } from "@/common/logic/timing";
import { RT, showMaskLoading, withMask } from "@/common/overlay/RT";
import { enterHome } from "@/domain/landing/landing";
import { ApimemberuserCheckCode } from "@/net/catalogue";
import { hasCode, isSuccess } from "@/net/reply";
import type { Answer } from "@/net/types";
import { dispatch, store } from "@/store";
import { getServiceConfig } from "@/store/app/operations";
import { asksForCaptcha, login } from "@/store/user/operations";
import {
  loadRememberedAccount,
  type RememberedAccount,
  rememberAccount,
} from "@/store/user/rememberedAccount";
import {
  type CaptchaPopups,
  demandedSlider,
  openSlider,
  parameters,
  switchCaptcha,
} from "../form/captchaKind";
import { pictureCaptcha } from "../form/pictureCaptcha";
import { typedFields, withoutBlanks } from "../form/typedText";
import { type CompletedItems, type IdentityQuestion, identitySteps } from "../identity/completion";
import { dueCaptcha, type LoginFields, type LoginState, loginProblem } from "./loginRules";

export interface LoginPopups extends CaptchaPopups {
  /** Resolves with nothing when the member closes it. */
  askIdentity(question: IdentityQuestion): Promise<CompletedItems | undefined>;
}

/** The platform has asked who this is; it lasts for as long as the form holds this account. */
interface IdentityCheck {
  memberAccount: string;
  /** Slider proof of the login that was answered so: it counts for the next one too. */
  proof: string;
  question: IdentityQuestion;
  completed?: CompletedItems;
}

/** Everything that a login screen does, without the screen. */
export function createLoginForm(popups: LoginPopups) {
  const state = liveState<LoginState>({
    memberAccount: "",
    password: "",
    verifyCode: "",
    remembers: false,
    needsCaptcha: false,
    exemptAccount: "",
  });
  const picture = pictureCaptcha(() => state.set({ verifyCode: "" }));
  let identity: IdentityCheck | undefined;
  /** The account that the form was filled with, for as long as nobody has typed over it. */
  let restored: RememberedAccount | undefined;
  const captchaAnswer = inOrder();

  const typed = () => typedFields(state.get());
  const captcha = () => dueCaptcha(typed(), parameters());

  /** A picture that is due and has not been asked for yet. */
  const providePicture = () => {
    if (captcha() === "picture" && !picture.get().uuid) picture.renew();
  };

  const type = (changes: Partial<LoginFields>) => {
    const account = withoutBlanks(changes.memberAccount ?? restored?.memberAccount ?? "");
    if (restored && account !== restored.memberAccount) {
      // Whoever logs in now hasn't asked for it, and the password is another member's.
      const isTheirs = state.get().password === restored.password;
      state.set({ remembers: false, ...(isTheirs && { password: "" }) });
      restored = undefined;
    }
    state.set(changes);
  };

  /** Asks whether this account may log in without a captcha. */
  const checkExemption = async () => {
    const { memberAccount } = typed();
    if (!memberAccount) return;
    const counts = captchaAnswer();
    const answer = await ApimemberuserCheckCode({ memberAccount }).catch(() => undefined);
    if (memberAccount !== typed().memberAccount || !counts()) return;
    // Only the number 0 says no; other codes say nothing good either.
    const isExempt = isSuccess(answer) && answer.data !== 0;
    state.set(
      isExempt ? { exemptAccount: memberAccount, needsCaptcha: false } : { exemptAccount: "" },
    );
  };

  const restoreAccount = async () => {
    const account = await loadRememberedAccount();
    const { memberAccount, password } = state.get();
    // Somebody who is typing already is not interrupted.
    if (!account || memberAccount || password) return;
    restored = account;
    state.set({ ...account, remembers: true });
    await checkExemption();
  };

  const reloadParameters = async () => {
    await withMask("更新验证码", () => dispatch(getServiceConfig())).catch((failure) =>
      console.warn("System parameters:", failure),
    );
  };

  /** What follows from a refusal. True: the login starts over at once. */
  const handleRefusal = async (
    answer: Answer,
    sent: { memberAccount: string; proof: string; completed: boolean },
  ): Promise<boolean> => {
    // What was asked before doesn't know of this.
    captchaAnswer()();
    state.set({ needsCaptcha: asksForCaptcha(answer?.data) ?? state.get().needsCaptcha });

    if (hasCode(answer, 400000)) {
      const { memberAccount, proof } = sent;
      const question = { memberAccount, ...(answer?.data as object | undefined) };
      if (identitySteps(question).length > 0) {
        if (sent.completed) RT.toast(answer?.msg);
        identity = { memberAccount, proof, question };
        return true;
      }
      // The platform asks for something that it doesn't hold.
      identity = undefined;
      RT.toast("无法校验身份，请联系客服");
    }

    const slider = demandedSlider(answer);
    if (slider) {
      if (identity) identity.proof = "";
      state.set({ needsCaptcha: true });
      switchCaptcha(slider);
    } else if (hasCode(answer, 21301)) {
      await reloadParameters();
    }
    picture.drop();
    providePicture();
    return slider !== undefined;
  };

  /** One login. True: the platform's answer starts another one. */
  const attempt = async (): Promise<boolean> => {
    const { memberAccount, password, verifyCode } = typed();
    const due = captcha();
    const problem = loginProblem(typed(), due);
    if (problem) {
      RT.toast(problem);
      return false;
    }

    const check = identity?.memberAccount === memberAccount ? identity : undefined;
    const usesSlider = due === "hosted" || due === "selfHosted";
    const proof = usesSlider ? check?.proof || (await openSlider(due, popups)) : "";
    if (proof === undefined) return false;
    if (check && !check.completed) {
      check.completed = await popups.askIdentity(check.question);
      if (!check.completed) return false;
    }

    const uncover = showMaskLoading("登录中");
    try {
      const answer = await dispatch(
        login({
          memberAccount,
          password,
          ...(verifyCode && { verifyCode }),
          ...(due === "picture" && { uuid: picture.get().uuid }),
          ...(usesSlider && { zhuakuaiValidate: proof }),
          ...check?.completed,
        }),
      );
      if (!isSuccess(answer)) {
        return await handleRefusal(answer, { memberAccount, proof, completed: Boolean(check) });
      }
      await rememberAccount(state.get().remembers ? { memberAccount, password } : undefined);
      await enterHome("login");
    } catch {
      // The client has said why. The platform may have got the login, and with it the picture's code.
      if (captcha() === "picture") picture.renew(true);
    } finally {
      uncover();
    }
    return false;
  };

  return {
    state,
    picture,
    type,
    checkExemption,
    toggleRemember: () => state.set({ remembers: !state.get().remembers }),

    /** Runs for as long as the screen stands; returns what ends it. */
    start(): () => void {
      const stops = [state.subscribe(providePicture), store.subscribe(providePicture)];
      providePicture();
      dispatch(getServiceConfig()).catch((failure) => console.warn("System parameters:", failure));
      restoreAccount();
      return () => {
        for (const stop of stops) stop();
      };
    },

    /** The login button. One run lasts until the member has landed or must do something. */
    submit: once(async (): Promise<void> => {
      let again = true;
      while (again) again = await attempt();
    }),
  };
}
