import { pickPicture } from "@/platform/photos";
import { hasCode } from "../logic/reply";
import { uuid } from "../logic/text";
import { debounce, once } from "../logic/timing";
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
const send = (form: FormData): Promise<string> =>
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
 * and then either its address or what went wrong; nothing at all when the member turns back.
 * A browser opens its chooser only when this is called straight from a press.
 */
export const uploadPicture = async (tell: (message: UploadMessage) => void): Promise<void> => {
  const fail = (reason: unknown) =>
    tell({ type: "uploadFileUrlMsg", params: { msg: uploadFailureText(reason) } });

  const picture = await choose().catch(fail);
  if (!picture) return;
  tell({ type: "uploading" });
  if (picture.size > pictureLimit) return fail(tooLarge);
  let reply: UploadReply | null;
  try {
    reply = JSON.parse(await send(await pictureForm(picture)));
  } catch (reason) {
    return fail(reason);
  }
  if (hasCode(reply, 12200) && reply?.data) {
    tell({ type: "uploadFileUrl", params: { url: reply.data } });
  } else fail(reply?.msg);
};
