import { File, Paths } from "expo-file-system";
import * as ImagePicker from "expo-image-picker";
import { Asset, requestPermissionsAsync } from "expo-media-library";
import { newIdentifier } from "./identifier";
import type { PickedPicture } from "./photos.types";

export type { PickedPicture } from "./photos.types";

/** The picture as a file on the phone: from a web address, a `data:` address or a local file. */
async function localFile(uri: string, name: string): Promise<string> {
  if (uri.startsWith("file:")) return uri;
  const file = new File(Paths.cache, name);
  if (file.exists) file.delete();
  const data = /^data:[^,]*;base64,(.*)$/s.exec(uri)?.[1];
  if (data === undefined) return (await File.downloadFileAsync(uri, file)).uri;
  file.create();
  file.write(data, { encoding: "base64" });
  return file.uri;
}

/** Puts a picture into the phone's album. Rejects when that fails or the member refuses. */
export async function saveToAlbum(uri: string, name = `${newIdentifier()}.png`): Promise<void> {
  const { granted } = await requestPermissionsAsync(true);
  if (!granted) throw new Error("No leave to write to the album");
  await Asset.create(await localFile(uri, name));
}

/** Lets the member choose a picture; nothing when they turn back. */
export async function pickPicture(): Promise<PickedPicture | undefined> {
  const { assets } = await ImagePicker.launchImageLibraryAsync({ mediaTypes: "images" });
  const picture = assets?.[0];
  if (!picture) return undefined;
  return {
    uri: picture.uri,
    name: picture.fileName ?? "picture.jpg",
    type: picture.mimeType ?? "image/jpeg",
    size: picture.fileSize ?? new File(picture.uri).size ?? 0,
  };
}
