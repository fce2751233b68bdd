import { periodTime } from "./period";

const two = (n: number) => String(n).padStart(2, "0");

/**
 * The time left as digits: hours, minutes and seconds of two digits each, more hour digits from
 * 100 hours on. Zeros before the clock is known, without an end and after it.
 */
export function countdownDigits(end: string | number | null | undefined, now: number): string {
  const left = periodTime(end) - now;
  if (now === 0 || left <= 0) return "000000";
  const seconds = Math.floor(left / 1000);
  return two(Math.floor(seconds / 3600)) + two(Math.floor(seconds / 60) % 60) + two(seconds % 60);
}

export interface CountdownParts {
  hours: string;
  minutes: string;
  seconds: string;
}

/** The last four digits are minutes and seconds, whatever the number of hours. */
export function splitDigits(digits: string): CountdownParts {
  return {
    hours: digits.slice(0, -4),
    minutes: digits.slice(-4, -2),
    seconds: digits.slice(-2),
  };
}

/** "HH:MM:SS", as most countdowns show it. */
export function clockText(digits: string): string {
  const { hours, minutes, seconds } = splitDigits(digits);
  return `${hours}:${minutes}:${seconds}`;
}
