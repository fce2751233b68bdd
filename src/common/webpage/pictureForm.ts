import type { PickedPicture } from "@/platform/photos";

/** The phone reads the file itself while it sends the form. */
export const pictureForm = async ({ uri, name, type }: PickedPicture): Promise<FormData> => {
  const form = new FormData();
  form.append("file", { uri, name, type } as unknown as Blob);
  return form;
};
