/**
 * The practice server also serves a built app, so then it is where the page comes from.
 * Under the development server the two differ, and the start script names it.
 */
export const practiceOrigin =
  process.env.EXPO_PUBLIC_PRACTICE_ORIGIN ?? globalThis.location?.origin ?? "http://localhost:8787";
