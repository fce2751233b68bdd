import { type LiveState, liveState } from "@/common/logic/liveState";
import { uuid } from "@/common/logic/text";
import { ApiCaptchaBase64 } from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import { configValue } from "@/store/config/read";

interface Picture {
  /** Identifies the picture to the platform; empty while none has been asked for. */
  uuid: string;
  /** Address or data of the picture; empty until it has come. */
  source: string;
}

export interface PictureCaptcha extends Pick<LiveState<Picture>, "get" | "subscribe"> {
  /** Asks for a new picture. `keeps`: without an answer the one before stays, which may still serve. */
  renew(keeps?: boolean): Promise<void>;
  /** The picture has been used up. */
  drop(): void;
}

const none: Picture = { uuid: "", source: "" };

/** `forgetCode` empties the field: what was typed belongs to the picture before. */
export function pictureCaptcha(forgetCode: () => void): PictureCaptcha {
  const picture = liveState(none);
  return {
    get: picture.get,
    subscribe: picture.subscribe,
    drop() {
      picture.set(none);
      forgetCode();
    },
    async renew(keeps = false) {
      const before = picture.get();
      const asked = uuid();
      picture.set({ uuid: asked, source: "" });
      if (!keeps) forgetCode();
      const answer = await ApiCaptchaBase64({ uuid: asked }).catch(() => undefined);
      // Another picture has been asked for since: this one would not fit its identifier.
      if (picture.get().uuid !== asked) return;
      if (keeps && !answer && before.source) return picture.set(before);
      if (keeps) forgetCode();
      const failed = `${configValue("site_config").cdn}/pc/common/verificationCodeError.png`;
      picture.set({ source: (isSuccess(answer) && answer.data) || failed });
    },
  };
}
