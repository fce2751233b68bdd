let epoch = 0;

/**
 * Which login the app is in. A request notes it when it is sent; when its answer arrives under
 * another one, the answer may no longer change the login or anything about the member.
 */
export const currentLogin = (): number => epoch;

/** For what belongs to one member: an answer that comes when somebody else is logged in counts as none. */
export async function ofThisLogin<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const login = currentLogin();
  const answer = await ask();
  if (login !== currentLogin()) throw new Error("Somebody else is logged in");
  return answer;
}

/**
 * Begins a new login, or the time without one. The client calls this when a login or a
 * registration succeeds; whatever ends a login (logout, clearing the member) calls it as well.
 */
export const startLogin = (): number => {
  epoch += 1;
  return epoch;
};
