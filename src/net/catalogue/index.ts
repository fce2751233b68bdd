/*
 * The platform's operations, one row each, beside the records that they take and answer: a row names
 * the parameters, the path as the platform spells it, the form in which the parameters travel where it
 * is not the plain one, and the shape of what the app reads of the answer (see `operation.ts`).
 */
export * from "./activities";
export * from "./common";
export * from "./deposit";
export * from "./forum";
export * from "./games";
export * from "./lottery";
export * from "./member";
export * from "./orderExchange";
export type { Page } from "./pages";
export * from "./savings";
export * from "./site";
export * from "./wallet";
