/** Runs a listener. What it throws is its own fault: whoever told it goes on. */
export function tell(listener: () => void): void {
  try {
    listener();
  } catch (error) {
    console.error("A listener failed:", error);
  }
}

export interface Listeners {
  /** Returns what takes the listener away again. */
  add(listener: () => void): () => void;
  tellAll(): void;
}

/** Those who want to hear of a change. */
export function createListeners(): Listeners {
  const listeners = new Set<() => void>();
  return {
    add(listener) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    tellAll() {
      // One that comes meanwhile has seen the change; one that has left hears nothing any more.
      for (const listener of [...listeners]) if (listeners.has(listener)) tell(listener);
    },
  };
}
