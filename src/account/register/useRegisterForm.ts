/*
 * Ties one register form to the life of a React component and hands the screen its state and the
 * service parameters.
 */
import { useEffect, useState } from "react";
import { useLiveState } from "@/common/ui/useLiveState";
import { useCloseScreen } from "@/shell/useCloseScreen";
import { useAppSelector } from "@/store";
import { openHostedCaptcha, openSelfHostedCaptcha } from "../captcha/openCaptchas";
import { askConsent, askRetry, tellRegistered } from "./dialogs";
import { createRegisterForm } from "./registerForm";

const popups = {
  openHostedCaptcha,
  openSelfHostedCaptcha,
  askConsent,
  askRetry,
  tellRegistered,
};

/** The register form of one screen, for as long as that stands. */
export function useRegisterForm() {
  const leave = useCloseScreen();
  // The initializer's result is kept across renders, and with it the typed fields and the first
  // `leave`.
  const [form] = useState(() => createRegisterForm({ ...popups, leave }));
  // `start` returns its own stop function, which React calls on unmount.
  useEffect(() => form.start(), [form]);
  const state = useLiveState(form.state);
  const parameters = useAppSelector((store) => store.App.serviceConfig);
  return { form, state, parameters };
}
