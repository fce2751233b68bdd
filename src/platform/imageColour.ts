import { Image } from "expo-image";

const digits =
  "0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz#$%*+,-.:;=?@[]^_{|}~";

/** The mean colour of a picture, "#d8383a". Rejects for one that can't be loaded. */
export async function imageColour(address: string): Promise<string> {
  // A blur of one single spot: behind two signs about its size stands nothing but its colour.
  const blur = await Image.generateBlurhashAsync(address, [1, 1]);
  if (!blur) throw new Error("The picture has no colour");
  const colour = [...blur.slice(2, 6)].reduce((sum, sign) => sum * 83 + digits.indexOf(sign), 0);
  return `#${colour.toString(16).padStart(6, "0")}`;
}
