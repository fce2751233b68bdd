/** A page can't close the tab that the member opened. */
export const exitApp = (): void => {};
