let epoch = 0;

/**
 * Which login the app is in. A request notes it when it is sent; when its answer arrives under
 * another one, the answer may no longer change the login or anything about the member.
 */
export const currentLogin = (): number => epoch;

/**
 * Begins a new login, or the time without one. The client calls this when a login or a
 * registration succeeds; whatever ends a login (logout, clearing the member) calls it as well.
 */
export const startLogin = (): number => {
  epoch += 1;
  return epoch;
};
