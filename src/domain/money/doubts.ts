/** Something sent that moves money, for as long as nobody knows whether it did. */
export interface Doubt {
  /** Whether it may go out. Asks the member when the very same one did before without an answer. */
  maySend: () => Promise<boolean>;
  /** It is on its way, or no answer came: it may have been booked. */
  unanswered: () => void;
  /** This try was turned down, which says nothing about the ones before. */
  refused: () => void;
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
  /** How many tries of each nobody knows the end of. */
  const open = new Map<string, number>();
  return (order) => {
    const content = JSON.stringify([parts.member(), order]);
    const count = (change: 1 | -1) => {
      open.set(content, Math.max(0, (open.get(content) ?? 0) + change));
    };
    return {
      maySend: async () => !open.get(content) || (await parts.sendAgain()),
      unanswered: () => count(1),
      refused: () => count(-1),
      booked: () => open.delete(content),
    };
  };
}
