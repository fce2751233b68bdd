import { randomUUID } from "node:crypto";
import { Refusal } from "../call";
import type { Member } from "./members";

const MAX_SIZE = 15 * 1024 * 1024;

/** The picture formats that are taken, by the bytes they begin with. */
const formats: { type: string; mime: string; fits(bytes: Buffer): boolean }[] = [
  { type: "png", mime: "image/png", fits: (b) => b.readUInt32BE(0) === 0x89504e47 },
  { type: "jpg", mime: "image/jpeg", fits: (b) => b.readUIntBE(0, 3) === 0xffd8ff },
  { type: "gif", mime: "image/gif", fits: (b) => b.toString("latin1", 0, 4) === "GIF8" },
  { type: "webp", mime: "image/webp", fits: (b) => b.toString("latin1", 8, 12) === "WEBP" },
];

/** Pictures that members have sent. */
export class Uploads {
  private readonly files = new Map<
    string,
    { mime: string; bytes: Buffer<ArrayBuffer>; sentBy: number }
  >();

  /** Keeps a picture and answers its stored address: path, file type and storage kind. */
  async keep(member: Member, file: File): Promise<string> {
    if (file.size > MAX_SIZE) throw new Refusal(50101, "上传图片过大，请上传小于15MB的图片");
    const bytes = Buffer.from(await file.arrayBuffer());
    const format = bytes.length > 12 && formats.find(({ fits }) => fits(bytes));
    if (!format) throw new Refusal(50102, "图片格式不支持，请重新选择");
    const path = `/upload/${randomUUID()}.${format.type}`;
    this.files.set(path, { mime: format.mime, bytes, sentBy: member.memberId });
    return [path, format.type, "qiniu"].join("@,@");
  }

  find(path: string) {
    return this.files.get(path);
  }
}
