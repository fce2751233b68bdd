/** A page has no start picture of its own. */
export const hideSplash = (): void => {};
