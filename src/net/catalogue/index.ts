/*
 * The platform's operations, one row each, beside the records that they take and answer: a row names
 * the answer's data, the parameters, the path as the platform spells it and, where it is not the
 * plain one, the form in which the parameters travel (see `operation.ts`).
 */
export * from "./activities";
export * from "./common";
export * from "./deposit";
export * from "./forum";
export * from "./games";
export * from "./lottery";
export * from "./member";
export * from "./orderExchange";
export * from "./savings";
export * from "./site";
export * from "./wallet";
