import { choose, G2, G3, N2, N3, orderedPairs, product, sums, typed } from "./makers";

/** Rules of the plays on three digits; the same wherever such plays occur. */
export const threeDigitRules = {
  groupSum: sums(G3),
  groupMixed: typed(3, "same"),
  groupSix: choose(3),
  groupThree: orderedPairs(),
  directSum: sums(N3),
  directTyped: typed(3),
  direct: product(3),
};

/** Rules of the plays on two digits. */
export const twoDigitRules = {
  groupSum: sums(G2),
  groupTyped: typed(2, "same"),
  group: choose(2),
  directSum: sums(N2),
  directTyped: typed(2),
  direct: product(2),
};
