const minute = 60_000;

/** The largest unit first, each with its length. */
const units: [name: string, length: number][] = [
  ["年", 365 * 24 * 60 * minute],
  ["个月", 30 * 24 * 60 * minute],
  ["天", 24 * 60 * minute],
  ["小时", 60 * minute],
  ["分钟", minute],
];

/** How long ago something was, in the largest unit that fits. */
export function ageText(time: number, now: number): string {
  const age = now - time;
  const [name, length] = units.find((unit) => age >= unit[1]) ?? [];
  return name && length ? `${Math.floor(age / length)}${name}前` : "刚刚";
}
