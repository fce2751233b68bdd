import { addElement, setSize } from "./element";
import { kinds } from "./kinds";
import { loadPictures } from "./loadPictures";
import { packRecord } from "./packRecord";
import { showSlider, showTaps } from "./puzzles";
import { request } from "./request";
import type { Behaviour, Captcha } from "./types";

interface CaptchaOptions {
  generateUrl: string;
  checkUrl: string;
  holder: Element;
  /** Given the platform's whole answer, once the member has read that it was right. */
  onPass: (answer: unknown) => void;
  onClose: () => void;
}

const RESULT_TIME = 1000;
const LEAVING_TIME = 500;

const textOf = (code: unknown, { pressedAt, releasedAt }: Behaviour): string => {
  if (code === 200) return `验证成功,耗时${(releasedAt - pressedAt) / 1000}秒`;
  return code === undefined || code === 0 || code === 4001
    ? "验证失败，请重新尝试!"
    : "验证码被黑洞吸走了！";
};

/** Shows the platform's captchas on a card, one after the other, until the member solves one. */
export function runCaptcha(options: CaptchaOptions): void {
  const card = addElement(options.holder, "card");
  const result = addElement(card, "result");
  const spinner = addElement(card, "spinner");
  const foot = addElement(card, "foot");
  let stage: HTMLElement | undefined;
  let passed = false;
  /** Counts the captchas: what belongs to an earlier one comes too late. */
  let round = 0;

  const next = () => {
    if (passed) return;
    const current = ++round;
    const old = stage;
    stage = undefined;
    result.className = "result";
    spinner.hidden = false;
    old?.classList.add("leaving");
    setTimeout(
      async () => {
        old?.remove();
        if (current !== round) return;
        // Without an answer the spinner stays: the member can ask again, or close.
        const answer = await request<{ id?: unknown; captcha?: Captcha }>(options.generateUrl, {});
        if (current === round) await show(current, answer?.id, answer?.captcha ?? {});
      },
      old ? LEAVING_TIME : 0,
    );
  };

  const show = async (current: number, id: unknown, captcha: Captcha) => {
    const kind = kinds.get(captcha.type);
    const pictures = kind && (await loadPictures(captcha));
    if (current !== round) return;
    spinner.hidden = true;
    if (!kind || !pictures) return;

    stage = addElement(card, "stage");
    const title = addElement(stage, "title", kind.title);
    const room = addElement(stage, "room");
    if (kind.drag === undefined && kind.taps === undefined) {
      addElement(room, "notice", captcha.data?.value);
      return;
    }
    if (kind.pictureThen !== undefined && pictures.template) {
      title.appendChild(pictures.template);
      title.appendChild(document.createTextNode(kind.pictureThen));
    }
    const picture = addElement(room, "picture");
    setSize(picture, pictures);
    picture.appendChild(pictures.background);

    const onDone = (behaviour: Behaviour) => check(current, id, behaviour);
    const puzzle = { stage, picture, pictures, onDone };
    if (kind.drag) showSlider(puzzle, kind.drag);
    else showTaps(puzzle, kind.taps ?? 0);
  };

  const check = async (current: number, id: unknown, behaviour: Behaviour) => {
    const data = packRecord(behaviour);
    const answer = await request<{ code?: unknown }>(options.checkUrl, {
      id,
      data,
      drives: "",
      ki: "",
    });
    if (current !== round) return;
    passed = answer?.code === 200;
    result.textContent = textOf(answer?.code, behaviour);
    result.className = passed ? "result right" : "result wrong";
    setTimeout(() => {
      if (current !== round) return;
      if (!passed) return next();
      card.remove();
      options.onPass(answer);
    }, RESULT_TIME);
  };

  addElement(foot, "refresh", "", "button").addEventListener("click", next);
  addElement(foot, "close", "", "button").addEventListener("click", () => {
    if (passed) return;
    round += 1;
    card.remove();
    options.onClose();
  });
  next();
}
