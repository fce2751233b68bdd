/**
 * Shows a slider captcha over the screen. Answers with the proof that the next login or registration
 * sends as `zhuakuaiValidate`, or with nothing when the member closed the captcha. Never rejects.
 */
export type OpenCaptcha = () => Promise<string | undefined>;

/** The platform's own captcha (captcha type "101"); its proof is the token of the passed check. */
export type OpenSelfHostedCaptcha = OpenCaptcha;

/** The outside captcha service (captcha type "100"); its proof is the text that it hands out. */
export type OpenHostedCaptcha = OpenCaptcha;
