/** A page has no start picture of its own. */
export const keepSplash = (): void => {};
export const hideSplash = (): void => {};
