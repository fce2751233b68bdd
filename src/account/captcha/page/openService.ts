/** As far as this app uses the entry function of the outside captcha service. */
interface CaptchaService {
  initNECaptchaWithFallback(
    config: {
      element: string;
      captchaId: string;
      width: string;
      mode: "popup";
      apiVersion: 2;
      feedbackEnable: boolean;
      popupStyles: { position: "fixed" };
      onVerify(error: unknown, result?: { validate: string }): void;
      onClose(): void;
    },
    onLoad: (captcha: { verify(): void }) => void,
    onError: (error: unknown) => void,
  ): void;
}

interface ServiceOptions {
  captchaId: string;
  /** Of the service's entry script. */
  address: string;
  onPass: (validate: string) => void;
  onClose: () => void;
  onError: (description: string) => void;
}

/** Loads the outside captcha service and opens its captcha at once. */
export function openService({ captchaId, address, onPass, onClose, onError }: ServiceOptions) {
  const start = () =>
    (window as unknown as CaptchaService).initNECaptchaWithFallback(
      {
        element: "#captcha",
        captchaId,
        width: "250px",
        mode: "popup",
        apiVersion: 2,
        feedbackEnable: false,
        popupStyles: { position: "fixed" },
        onVerify: (error, result) => {
          // After a wrong try the captcha brings a new one by itself. After a right one it shows so.
          if (!error && result) setTimeout(() => onPass(result.validate), 500);
        },
        onClose,
      },
      (captcha) => captcha.verify(),
      // The service keeps count, and lets the member through when it fails too often.
      (error) => console.warn(error),
    );

  const script = document.createElement("script");
  script.src = address;
  script.onload = () => setTimeout(start, 300);
  script.onerror = () => onError(new URL(script.src).host);
  document.head.appendChild(script);
}
