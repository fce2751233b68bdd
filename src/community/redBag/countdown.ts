const two = (value: number) => String(Math.floor(value)).padStart(2, "0");

/** "01天02小时03分04秒". */
export const timeLeft = (left: number): string => {
  const seconds = Math.max(0, left) / 1000;
  return `${two(seconds / 86_400)}天${two((seconds / 3600) % 24)}小时${two((seconds / 60) % 60)}分${two(seconds % 60)}秒`;
};

/** Where an activity stands: both its ends count to it. */
export const stageAt = (
  { begin, end }: { begin: number; end: number },
  now: number,
): "before" | "running" | "over" => {
  // An end that can't be read is none to wait for.
  if (!(now <= end)) return "over";
  return now <= begin ? "before" : "running";
};
