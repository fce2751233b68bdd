import type { PickedPicture } from "./photos.types";

export type { PickedPicture } from "./photos.types";

/** A browser has no album: the picture is downloaded as a file. */
export async function saveToAlbum(uri: string, name = "picture.png"): Promise<void> {
  const answer = await fetch(uri);
  if (!answer.ok) throw new Error(`The picture could not be loaded: ${answer.status}`);
  const address = URL.createObjectURL(await answer.blob());
  const link = document.createElement("a");
  link.href = address;
  link.download = name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(address), 10_000);
}

/** Lets the member choose a picture; nothing when they turn back. */
export const pickPicture = (): Promise<PickedPicture | undefined> =>
  new Promise((resolve) => {
    const field = document.createElement("input");
    field.type = "file";
    field.accept = "image/*";
    field.onchange = () => {
      const file = field.files?.[0];
      resolve(
        file && {
          uri: URL.createObjectURL(file),
          name: file.name,
          type: file.type,
          size: file.size,
        },
      );
    };
    field.oncancel = () => resolve(undefined);
    field.click();
  });
