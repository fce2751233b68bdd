/** Something sent that moves money, for as long as nobody knows whether it did. */
export interface Doubt {
  /** Whether it may go out. Asks the member when the very same one did before without an answer. */
  maySend: () => Promise<boolean>;
  /** No answer came, so it may have been booked. */
  unanswered: () => void;
  /** It is booked. A mere refusal would say nothing about the try before. */
  booked: () => void;
}

export type DoubtAbout = (order: unknown) => Doubt;

/** Remembers what went out without an answer, by member and content. */
export function createDoubts(parts: {
  /** Who is logged in: the same after logging in again. */
  member: () => string;
  /** Whether the member wants to send the same once more, though it may have been booked. */
  sendAgain: () => Promise<boolean>;
}): DoubtAbout {
  const open = new Set<string>();
  return (order) => {
    const content = JSON.stringify([parts.member(), order]);
    return {
      maySend: async () => !open.has(content) || (await parts.sendAgain()),
      unanswered: () => open.add(content),
      booked: () => open.delete(content),
    };
  };
}
