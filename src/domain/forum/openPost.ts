import type { Num } from "@/net/catalogue";
import { NavigationUtil } from "@/shell/navigation";

let opened: Num | undefined;

/** The post that was opened last: lists that hold it bring its row up to date afterwards. */
export const openedPost = (): Num | undefined => opened;

export function openPost(postId: Num | undefined, title?: string): void {
  opened = postId;
  NavigationUtil.goPage("ForumDetails", { postId, title });
}
