/** The practice server also serves the app's pages, so in the browser it is where the page is from. */
export const practiceOrigin = globalThis.location?.origin ?? "http://localhost:8787";
