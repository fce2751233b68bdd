import { liveState } from "@/common/logic/liveState";
import { once } from "@/common/logic/timing";
import { RT, showMaskLoading, withMask } from "@/common/overlay/RT";
import { enterHome } from "@/domain/landing/landing";
import { ApiLogin, ApiRegister, ApiRetgistercolumn, ApiSysdomainQuery } from "@/net/catalogue";
import { hasCode, isSuccess } from "@/net/reply";
import { dispatch, store } from "@/store";
import { getServiceConfig } from "@/store/app/operations";
import { configValue } from "@/store/config/read";
import {
  type CaptchaPopups,
  captchaKind,
  demandedSlider,
  openSlider,
  parameters,
  type Slider,
  switchCaptcha,
} from "../form/captchaKind";
import { pictureCaptcha } from "../form/pictureCaptcha";
import { typedFields } from "../form/typedText";
import { isCodeColumn, noColumns, type RegisterColumns, registerColumns } from "./columns";
import { failureLine } from "./failureLine";
import { asksForCode, type RegisterFields, registerProblem } from "./registerRules";

export interface RegisterPopups extends CaptchaPopups {
  /** Whether the member accepts the terms. */
  askConsent(): Promise<boolean>;
  /** The form could not be loaded: try again, or leave the screen. */
  askRetry(reasons: string): Promise<"retry" | "leave" | undefined>;
  /** Resolves when the member has read it. */
  tellRegistered(message: string): Promise<unknown>;
  leave(): void;
}

export interface RegisterState {
  fields: RegisterFields;
  columns: RegisterColumns;
  acceptsTerms: boolean;
}

/**
 * What went out without an answer: the platform may have opened this account. It outlasts the screen,
 * which members leave to try again.
 */
let unanswered: RegisterFields = {};

/** Everything that a register screen does, without the screen. */
export function createRegisterForm(popups: RegisterPopups) {
  const state = liveState<RegisterState>({ fields: {}, columns: noColumns, acceptsTerms: false });
  const picture = pictureCaptcha(() => type({ verifyCode: "" }));
  let isOpen = false;

  const type = (changes: RegisterFields) =>
    state.set({ fields: { ...state.get().fields, ...changes } });

  /** A picture that the form shows and that has not been asked for yet. */
  const providePicture = () => {
    if (asksForCode(state.get().columns, parameters()) && !picture.get().uuid) picture.renew();
  };

  /** Returns what went wrong, a line for each request. */
  const fetchColumns = async (): Promise<string | undefined> => {
    const [columns, domain] = await Promise.allSettled([ApiRetgistercolumn(), ApiSysdomainQuery()]);
    const domainAnswer = domain.status === "fulfilled" ? domain.value : undefined;
    const takesPromoteCode = hasCode(domainAnswer, 0);
    const lines = [
      columns.status === "fulfilled" && isSuccess(columns.value) ? [] : [failureLine(columns)],
      takesPromoteCode || isSuccess(domainAnswer) ? [] : [failureLine(domain)],
    ].flat();
    if (lines.length > 0) return lines.join("\n");

    const sent = columns.status === "fulfilled" ? (columns.value?.data ?? []) : [];
    const config = configValue("common_config").promoteCodeConfig;
    const built = registerColumns(sent, takesPromoteCode, config);
    state.set({ columns: built });
    if (built.promoteCode) type({ promoteCode: built.promoteCode });
    return undefined;
  };

  const loadColumns = async (): Promise<void> => {
    while (isOpen) {
      const problem = await withMask("加载中", fetchColumns);
      if (problem === undefined || !isOpen) return;
      const choice = await popups.askRetry(problem);
      if (choice === "leave") popups.leave();
      if (choice !== "retry") return;
    }
  };

  /** One registration. With a slider as result the platform wants that one solved, at once. */
  const attempt = async (demanded: Slider | undefined): Promise<Slider | undefined> => {
    const { columns } = state.get();
    const fields = typedFields(state.get().fields);
    const { memberAccount = "", password = "" } = fields;
    const mayBeOpen =
      memberAccount === unanswered.memberAccount && password === unanswered.password;
    const kind = captchaKind(parameters());
    const usual = kind !== "picture" && columns.shown.some(isCodeColumn) ? kind : undefined;
    const slider = demanded ?? usual;
    const proof = slider && (await openSlider(slider, popups));
    if (slider && !proof) return undefined;

    const uncover = showMaskLoading("注册中");
    try {
      const body = {
        ...fields,
        ...(kind === "picture" && { uuid: picture.get().uuid }),
        ...(proof && { zhuakuaiValidate: proof }),
      };
      let answer = mayBeOpen ? await ApiLogin({ memberAccount, password, self: true }) : undefined;
      if (!isSuccess(answer)) {
        answer = await ApiRegister(
          Object.fromEntries(Object.entries(body).filter(([, value]) => value)),
        );
      }
      if (isSuccess(answer)) {
        unanswered = {};
        await enterHome("register", () => {
          uncover();
          return popups.tellRegistered(answer.msg ?? "");
        });
        return undefined;
      }
      const next = demandedSlider(answer);
      if (next) switchCaptcha(next);
      else if (hasCode(answer, 21301)) {
        if (kind === "hosted") switchCaptcha("picture");
      } else if (mayBeOpen && answer?.msg) {
        RT.toast(`${answer.msg}，若该账号刚由您注册，请直接登录`);
      }
      picture.drop();
      providePicture();
      return next;
    } catch {
      unanswered = fields;
      // The client has said why. The platform may have got the form, and with it the picture's code.
      if (asksForCode(state.get().columns, parameters())) picture.renew(true);
      return undefined;
    } finally {
      uncover();
    }
  };

  return {
    state,
    picture,
    type,
    toggleTerms: () => state.set({ acceptsTerms: !state.get().acceptsTerms }),

    /** Runs for as long as the screen stands; returns what ends it. */
    start(): () => void {
      isOpen = true;
      const stops = [state.subscribe(providePicture), store.subscribe(providePicture)];
      // The columns don't wait for it: a form that is sent without them lacks the promote code.
      dispatch(getServiceConfig()).catch((failure) => console.warn("System parameters:", failure));
      loadColumns();
      return () => {
        isOpen = false;
        for (const stop of stops) stop();
      };
    },

    /** The register button. One run lasts until the member has landed or must do something. */
    submit: once(async (): Promise<void> => {
      const { fields, columns } = state.get();
      const problem = registerProblem(typedFields(fields), columns, parameters());
      if (problem) {
        RT.toast(problem);
        return;
      }
      if (!state.get().acceptsTerms) {
        if (!(await popups.askConsent())) return;
        state.set({ acceptsTerms: true });
      }
      let slider = await attempt(undefined);
      while (slider) slider = await attempt(slider);
    }),
  };
}

export type RegisterForm = ReturnType<typeof createRegisterForm>;
