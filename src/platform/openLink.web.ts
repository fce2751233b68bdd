/**
 * Opens a link in a tab of its own, which learns nothing of this page. An app scheme opens nothing
 * in a browser that doesn't know it; the browser tells the member itself.
 */
export async function openSystemLink(link: string): Promise<void> {
  window.open(link, "_blank", "noopener,noreferrer");
}

export async function openWithChooser(_link: string): Promise<void> {
  throw new Error("A browser has no chooser");
}
