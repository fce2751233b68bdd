/*
 * Puts the picked picture's bytes into a form, then revokes its address, so an object URL serves
 * only once.
 */
import type { PickedPicture } from "@/platform/photos";

export const pictureForm = async ({ uri, name }: PickedPicture): Promise<FormData> => {
  const picture = await (await fetch(uri)).blob();
  URL.revokeObjectURL(uri);
  const form = new FormData();
  form.append("file", picture, name);
  return form;
};
