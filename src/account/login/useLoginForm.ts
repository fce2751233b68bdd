/*
 * Ties a login form object to the React screen that shows it: creates it, starts it, and renders
 * again as its state changes. It also works out from the typed fields and the service
 * configuration whether to show the picture code field.
 */
import { useEffect, useState } from "react";
import { useLiveState } from "@/common/ui/useLiveState";
import { useAppSelector } from "@/store";
import { openHostedCaptcha, openSelfHostedCaptcha } from "../captcha/openCaptchas";
import { typedFields } from "../form/typedText";
import { askIdentity } from "../identity/askIdentity";
import { createLoginForm } from "./loginForm";
import { dueCaptcha } from "./loginRules";

/** The login form of one screen, for as long as that stands. */
export function useLoginForm() {
  // The initialiser keeps one form across renders; creating it directly in the body would drop
  // what was typed.
  const [form] = useState(() =>
    createLoginForm({ openHostedCaptcha, openSelfHostedCaptcha, askIdentity }),
  );
  // What `start` returns becomes the effect's cleanup.
  useEffect(() => form.start(), [form]);
  const state = useLiveState(form.state);
  const parameters = useAppSelector((store) => store.App.serviceConfig);
  return { form, state, asksForCode: dueCaptcha(typedFields(state), parameters) === "picture" };
}
