/** What a member has written, as the page tells it. */
export interface WrittenPost {
  /** Missing while no area is chosen. */
  areaId?: string;
  title: string;
  content: string;
  textContent: string;
  isReplyShow: boolean;
}

export type EditorMessage =
  | { type: "getFtextContent"; params: WrittenPost }
  /** The same after every change. */
  | { type: "changed"; params: WrittenPost }
  /** The member wants to put a picture into the text. */
  | { type: "choosePicture" };

export type EditorOrder =
  | { type: "getContent" }
  /** Goes on with what was written before. */
  | { type: "continue"; post: WrittenPost }
  | { type: "addPicture"; url: string };

const types: readonly unknown[] = ["getFtextContent", "changed", "choosePicture"];

/** Reads what the page says; nothing for a text that is none of its messages. */
export function readEditorMessage(text: string): EditorMessage | undefined {
  try {
    const message = JSON.parse(text) as EditorMessage | null;
    return message && types.includes(message.type) ? message : undefined;
  } catch {
    return undefined;
  }
}
