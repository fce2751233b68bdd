/*
 * Runs the bet counts and prints one line with the worst ratios; bench.mjs captures that output as
 * its bets figure.
 */
import { benchCounts } from "./betCounts";

/**
 * Copies first, since sort would reorder the caller's list.
 */
const byRatio = <T extends { ratio: number }>(figures: T[]) =>
  [...figures].sort((first, second) => second.ratio - first.ratio);

const { plays, typed } = benchCounts();
const [worst] = byRatio(plays);
const [slowest] = byRatio(typed);
if (!worst || !slowest) throw new Error("Nothing was measured");

console.log(
  `largest selection at most ${worst.ratio.toFixed(1)} times its smallest (${worst.play}, ` +
    `${plays.length} plays); ${slowest.entries} typed entries ${slowest.read.toFixed(0)} ms, ` +
    `${slowest.ratio.toFixed(1)} times splitting the text (${slowest.play})`,
);
