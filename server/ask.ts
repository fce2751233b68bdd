import type { Fields } from "./call";
import { findOperation } from "./operations";
import type { Member } from "./world/members";
import type { World } from "./world/world";

/**
 * Asks operations as this member, without a connection and on the member's word alone. Gives their
 * data, or throws what they refuse.
 */
export const askAs =
  (world: World, member: Member) =>
  (path: string, params: Fields = {}, body: unknown = params): unknown => {
    const operation = findOperation(path);
    if (!operation) throw new Error(`No operation ${path}`);
    return operation.run({
      world,
      params: { pathId: operation.pathId, ...params },
      body,
      origin: "http://localhost",
      member,
      visitor: member,
      logIn: () => undefined,
      logOut: () => undefined,
    });
  };
