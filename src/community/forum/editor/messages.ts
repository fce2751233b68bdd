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
  /** The member wants to put a picture into the text. */
  | { type: "choosePicture" };

export type EditorOrder = { type: "getContent" } | { type: "addPicture"; url: string };

/** Reads what the page says; nothing for a text that is none of its messages. */
export function readEditorMessage(text: string): EditorMessage | undefined {
  try {
    const message = JSON.parse(text) as EditorMessage | null;
    const isKnown = message?.type === "getFtextContent" || message?.type === "choosePicture";
    return isKnown ? message : undefined;
  } catch {
    return undefined;
  }
}
