/** The part of a phone's key-value store that is needed here. */
export interface Backing {
  getItem(name: string): Promise<string | null>;
  setItem(name: string, text: string): Promise<unknown>;
  removeItem(name: string): Promise<unknown>;
}

export interface EntryAddress {
  key: string;
  /** For keys that hold one entry per identifier, for example one per order. */
  id?: string | number;
}

const entryName = ({ key, id }: EntryAddress) => (id === undefined ? key : `${key}/${id}`);

/**
 * JSON values under a key, with a cache in front. Values under the `secretKeys` go to `secure`;
 * one that an older version left in the open is moved there when it is first read.
 *
 * A phone whose store is full or locked forgets values when the app ends. Until then they stand,
 * and nothing that the member does fails for it: saving and removing never reject.
 */
export function createKeyValueStore(parts: {
  plain: Backing & { getAllKeys(): Promise<readonly string[]> };
  secure: Backing;
  secretKeys: readonly string[];
}) {
  const { plain, secure, secretKeys } = parts;
  /** Text as stored, so that every load gives a record of its own; null: known to be absent. */
  const cache = new Map<string, string | null>();
  let lastWrite: Promise<unknown> = Promise.resolve();

  const backingOf = (name: string) => (secretKeys.includes(name) ? secure : plain);

  /** Writes follow each other, so that what was said last is also what stays. */
  const write = (name: string, step: () => Promise<unknown>): Promise<void> => {
    const done = lastWrite.then(step).then(
      () => undefined,
      () => console.warn(`The phone's store refuses ${name}`),
    );
    lastWrite = done;
    return done;
  };

  const erase = (name: string) =>
    Promise.all([...new Set([backingOf(name), plain])].map((backing) => backing.removeItem(name)));

  const put = (name: string, text: string) => {
    cache.set(name, text);
    return write(name, async () => {
      try {
        await backingOf(name).setItem(name, text);
        if (secretKeys.includes(name)) await plain.removeItem(name);
      } catch (refusal) {
        // What it replaces must not come back with the next start: it may be an ended login.
        await erase(name);
        throw refusal;
      }
    });
  };

  const drop = (name: string) => {
    cache.set(name, null);
    return write(name, () => erase(name));
  };

  const read = async (name: string): Promise<string | null> => {
    const kept = await backingOf(name).getItem(name);
    if (kept !== null || !secretKeys.includes(name)) return kept;
    const open = await plain.getItem(name);
    if (open !== null && !cache.has(name)) {
      await write(name, async () => {
        await secure.setItem(name, open);
        await plain.removeItem(name);
      });
    }
    return open;
  };

  return {
    /** Whether anything is safe from others who use this device. */
    keepsSecrets: secretKeys.length > 0,

    save: (entry: EntryAddress & { data: unknown }): Promise<void> =>
      put(entryName(entry), JSON.stringify(entry.data ?? null)),

    /** Rejects when nothing is stored there. */
    load: async <T>(entry: EntryAddress): Promise<T> => {
      const name = entryName(entry);
      if (!cache.has(name)) {
        const text = await read(name);
        // A save or a removal that came meanwhile is newer than what was read.
        if (!cache.has(name)) cache.set(name, text);
      }
      const text = cache.get(name) ?? null;
      if (text === null) throw new Error(`Nothing stored under ${name}`);
      return JSON.parse(text) as T;
    },

    remove: (entry: EntryAddress): Promise<void> => drop(entryName(entry)),
    removeItem: (key: string): Promise<void> => drop(key),

    /** Removes every entry with an identifier under this key. */
    clearMapForKey: async (key: string): Promise<void> => {
      await lastWrite;
      const names = new Set([...cache.keys(), ...(await plain.getAllKeys())]);
      await Promise.all([...names].filter((name) => name.startsWith(`${key}/`)).map(drop));
    },
  };
}
