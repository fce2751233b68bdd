import { ungrouped } from "./money";

/**
 * What a value from outside (the operator's configuration, the server's answers) has to look like. A
 * shape is written once, where the value is declared; the type of the value follows from it:
 *
 *     const tab = record({ screen: name.needed, label: text, isEnable: loose.or(1) });
 *     type Tab = Value<typeof tab>;          // { screen: string; label?: string; isEnable: Loose }
 *     list(tab).fit(answer)                  // the entries that are tabs; nothing when it is no list
 *
 * What doesn't fit counts as missing, and so does null. `or` says what stands in its place; without a
 * `needed` field a record itself counts as missing. Fields that a record doesn't name stay in it.
 */
export class Shape<Fit, Absent = undefined> {
  constructor(
    /** The value as its readers may rely on it; nothing when it has another shape. */
    readonly fit: (value: unknown) => Fit | undefined,
    /** What stands where there is no value. Shared: never write into it. */
    readonly absent: Absent,
    readonly isNeeded = false,
  ) {}

  or(standard: Fit): Shape<Fit, Fit> {
    return new Shape(this.fit, standard);
  }

  /** For a record that may be absent as a whole. */
  get optional(): Shape<Fit> {
    return new Shape(this.fit, undefined);
  }

  get needed(): Shape<Fit, never> {
    return new Shape(this.fit, undefined as never, true);
  }

  /** The value, or what stands in its place. */
  read(value: unknown): Fit | Absent {
    const fit = value === undefined ? undefined : this.fit(value);
    return fit === undefined ? this.absent : fit;
  }
}

// biome-ignore lint/suspicious/noExplicitAny: stands for every shape
type AnyShape = Shape<any, any>;

/** The type of what a shape lets through. */
export type Value<S> = S extends Shape<infer Fit, unknown> ? Fit : never;

/** The type of a field of this shape, which may be absent. */
type Held<S> = S extends Shape<infer Fit, infer Absent> ? Fit | Absent : never;

export type Fields = Record<string, AnyShape>;
type MayLack<F extends Fields> = {
  [K in keyof F]: undefined extends Held<F[K]> ? K : never;
}[keyof F];
type Needs<F extends Fields> = {
  [K in keyof F]: F[K] extends Shape<unknown, infer Absent>
    ? [Absent] extends [never]
      ? K
      : never
    : never;
}[keyof F];

/** The last line writes the fields out, so that editors show them and not how they came about. */
export type RecordOf<F extends Fields> = {
  [K in Exclude<keyof F, MayLack<F>>]: Held<F[K]>;
} & { [K in MayLack<F>]?: Value<F[K]> } extends infer Whole
  ? { [K in keyof Whole]: Whole[K] }
  : never;

const shape = <Fit>(fit: (value: unknown) => Fit | undefined): Shape<Fit> =>
  new Shape(fit, undefined);

/** A text; a number is read as one. */
export const text = shape((value) => {
  if (typeof value === "string") return value;
  return typeof value === "number" ? String(value) : undefined;
});

/** A text that means something: the name of a screen, a code, an address. */
export const name = shape((value) =>
  typeof value === "string" && value.trim() ? value : undefined,
);

/** A switch or a code, as number, text or true and false. Read it with `isOn` and `same`. */
export type Loose = number | string | boolean;
export const loose = shape((value): Loose | undefined =>
  typeof value === "string" || typeof value === "number" || typeof value === "boolean"
    ? value
    : undefined,
);

/**
 * Money, or another number whose digits count, as it was written, but for commas between thousands.
 * What is only shown is a `code`: it may also come as "88元" or "1.2万".
 */
export const amount = shape((value): number | string | undefined => {
  if (typeof value === "number") return value;
  if (typeof value !== "string" || value.trim() === "") return undefined;
  const plain = ungrouped(value);
  return Number.isFinite(Number(plain)) ? plain : undefined;
});

/** The same above zero: a rate, or what something costs. */
export const positive = shape((value) => {
  const written = amount.fit(value);
  return Number(written) > 0 ? written : undefined;
});

/** An identifier or the code of a state, in the type that it comes in. */
export const code = shape((value): number | string | undefined =>
  typeof value === "number" ? value : name.fit(value),
);

/** A code, an address or the number of a card, always as text, though it may come as a number. */
export const codeText = shape((value) => {
  const written = code.fit(value);
  return written === undefined ? undefined : String(written);
});

/** A number; one in a text is taken out of it. */
export const number = shape((value) => {
  const written = amount.fit(value);
  return written === undefined ? undefined : Number(written);
});

/** A whole number from `least` to `most`. */
export const whole = (least = 0, most = Number.MAX_SAFE_INTEGER) =>
  shape((value) => {
    const read = number.fit(value);
    const fits = Number.isInteger(read) && Number(read) >= least && Number(read) <= most;
    return fits ? read : undefined;
  });

/** Whatever comes, for values that are only passed on. */
export const anything = shape((value) => value ?? undefined);

/** The needed field for which a record was refused last. */
let lacked = "";
const reasonFor = (refused: unknown, by: AnyShape): string => {
  lacked = "";
  by.fit(refused);
  return lacked ? `lacks "${lacked}"` : "has another form";
};

type Tell = (reason: string, extent?: string) => void;
let listener: Tell | undefined;

/** Reads a value, and tells why anything in it counts as missing: for whoever tries another server. */
export function readTelling<Fit, Absent>(
  by: Shape<Fit, Absent>,
  value: unknown,
  tell: Tell,
): Fit | Absent {
  listener = tell;
  const read = by.read(value);
  listener = undefined;
  const isNone = value === undefined || value === null || value === "";
  if (read === by.absent && !isNone && by.fit(value) === undefined) tell(reasonFor(value, by));
  return read;
}

/** The entries that fit, in their order. */
export const list = <Entry>(entry: Shape<Entry, unknown>): Shape<Entry[]> =>
  shape((value) => {
    if (!Array.isArray(value)) return undefined;
    const read = value.map(entry.fit);
    const kept = read.filter((one): one is Awaited<Entry> => one !== undefined);
    const dropped = value.length - kept.length;
    if (dropped && listener) {
      const reason = reasonFor(value[read.indexOf(undefined)], entry);
      listener(`an entry ${reason}`, ` (${dropped} of ${value.length} dropped)`);
    }
    return kept;
  });

/** The same, and nothing at all when an entry doesn't fit: for lists that may hide none. */
export const wholeList = <Entry>(entry: Shape<Entry, unknown>): Shape<Entry[]> => {
  const entries = list(entry);
  return shape((value) => {
    const fit = entries.fit(value);
    return fit?.length === (value as unknown[])?.length ? fit : undefined;
  });
};

/** A list that may come as its only entry. */
export const oneOrMore = <Entry>(entry: Shape<Entry, unknown>): Shape<Entry[]> => {
  const entries = list(entry);
  return shape((value) => entries.fit(Array.isArray(value) ? value : [value]));
};

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** A record. Where none comes, one of the fields' own standards stands, unless a field is needed. */
export function record<F extends Fields>(
  fields: F,
): Shape<RecordOf<F>, [Needs<F>] extends [never] ? RecordOf<F> : undefined> {
  const readFields = (value: unknown) => {
    if (!isRecord(value)) return undefined;
    const read = { ...value };
    for (const [field, shape] of Object.entries(fields)) {
      const held = shape.read(value[field]);
      if (held !== undefined) read[field] = held;
      else if (shape.isNeeded) {
        lacked = field;
        return undefined;
      } else delete read[field];
    }
    return read as RecordOf<F>;
  };
  return new Shape(readFields, readFields({}) as never);
}

/** Values of one kind under keys that the sender chooses. */
export const table = <Entry>(entry: Shape<Entry, unknown>): Shape<Record<string, Entry>> =>
  shape((value) =>
    isRecord(value)
      ? (Object.fromEntries(
          Object.entries(value)
            .map(([key, one]) => [key, entry.fit(one)] as const)
            .filter(([, one]) => one !== undefined),
        ) as Record<string, Entry>)
      : undefined,
  );

/** The first of several shapes that fits. */
export const either = <First, Second>(
  first: Shape<First, unknown>,
  second: Shape<Second, unknown>,
): Shape<First | Second> => shape<First | Second>((value) => first.fit(value) ?? second.fit(value));

/** Where "none" is an answer, and not the lack of one. */
export const orNull = <Fit>(one: Shape<Fit, unknown>): Shape<Fit | null> =>
  shape<Fit | null>((value) => (value === null ? null : one.fit(value)));

/** What is sent as a text that holds JSON. */
export const json = <Fit>(content: Shape<Fit, unknown>): Shape<Fit> =>
  shape((value) => {
    if (typeof value !== "string") return content.fit(value);
    try {
      return content.fit(JSON.parse(value));
    } catch {
      return undefined;
    }
  });
