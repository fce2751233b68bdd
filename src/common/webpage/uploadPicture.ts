import { pickPicture } from "@/platform/photos";
import { hasCode } from "../logic/reply";
import { uuid } from "../logic/text";
import { debounce, once } from "../logic/timing";
import { RT, showMaskLoading } from "../overlay/RT";
import { webPageParts } from "./connection";
import { pictureForm } from "./pictureForm";
import { pictureLimit, tooLarge, uploadFailureText } from "./uploadTexts";

export type UploadMessage =
  | { type: "uploading" }
  /** The address under which the server keeps the picture. */
  | { type: "uploadFileUrl"; params: { url: string } }
  /** What went wrong, in words for the member. */
  | { type: "uploadFileUrlMsg"; params: { msg: string } };

interface UploadReply {
  code?: number | string;
  msg?: string;
  data?: string;
}

/** How long an upload may stand still. On a slow line a photo takes minutes. */
const patience = 30_000;

/** The server's answer. Rejects with a text that `uploadFailureText` understands. */
const send = (form: FormData, ended?: AbortSignal): Promise<string> =>
  new Promise((resolve, reject) => {
    const { baseUrl, getToken, getSign } = webPageParts();
    const identifier = uuid();
    // The phone's own `fetch` can't send files; this object can, and it also tells how far it is.
    const request = new XMLHttpRequest();
    request.open("POST", `${baseUrl().replace(/\/+$/, "")}/corvil/api/v1/oss/upload`);
    request.setRequestHeader("x-auth-token", getToken());
    request.setRequestHeader("x-auth-uu", identifier);
    request.setRequestHeader("x-auth-sign", getSign(identifier));
    // Each sign of progress puts it off. Once the request has ended, it changes nothing.
    const giveUp = debounce(patience, () => {
      reject("timeout");
      request.abort();
    });
    ended?.addEventListener("abort", () => {
      reject("ended");
      request.abort();
    });
    request.upload.onprogress = giveUp;
    request.onerror = () => reject("network error");
    request.onload = () => {
      if (request.status < 200 || request.status > 299) reject(`status code ${request.status}`);
      else resolve(request.responseText);
    };
    giveUp();
    request.send(form);
  });

const choose = once(pickPicture);

/**
 * Lets the member choose a picture and sends it to the server. Says "uploading" once one is chosen,
 * and then either its address or what went wrong; nothing at all when the member turns back, and
 * nothing more once `ended` is aborted.
 * A browser opens its chooser only when this is called straight from a press.
 */
export const uploadPicture = async (
  tell: (message: UploadMessage) => void,
  ended?: AbortSignal,
): Promise<void> => {
  const fail = (reason: unknown) =>
    tell({ type: "uploadFileUrlMsg", params: { msg: uploadFailureText(reason) } });

  const picture = await choose().catch(fail);
  if (!picture) return;
  tell({ type: "uploading" });
  if (picture.size > pictureLimit) return fail(tooLarge);
  let reply: UploadReply | null;
  try {
    const form = await pictureForm(picture);
    if (ended?.aborted) return;
    reply = JSON.parse(await send(form, ended));
  } catch (reason) {
    return ended?.aborted ? undefined : fail(reason);
  }
  if (hasCode(reply, 12200) && reply?.data) {
    tell({ type: "uploadFileUrl", params: { url: reply.data } });
  } else fail(reply?.msg);
};

/**
 * The same under a spinner that covers the app, until the member presses the back key. Gives the
 * picture's address; nothing where it came to nothing, which the member has been told.
 */
export const uploadUnderMask = async (tips: string): Promise<string | undefined> => {
  const upload = new AbortController();
  let uncover = () => {};
  let stored: string | undefined;
  await uploadPicture((message) => {
    if (message.type === "uploading") uncover = showMaskLoading(tips, () => upload.abort());
    else if (message.type === "uploadFileUrlMsg") RT.toast(message.params.msg);
    else stored = message.params.url;
  }, upload.signal);
  uncover();
  return stored;
};
