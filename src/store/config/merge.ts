import { deepmergeCustom } from "deepmerge-ts";

const merge = deepmergeCustom({
  // A list that the operator sends replaces the default one.
  mergeArrays: false,
  // An operator's null says no more than a missing field: it doesn't wipe out a default.
  filterValues: (values) => {
    const given = values.filter((value) => value !== undefined && value !== null);
    return given.length > 0 ? given : values.slice(0, 1);
  },
});

/**
 * Lays records over each other, key by key at every depth, into the first one; later ones win.
 * The records inside are new ones: nothing is written into a source.
 */
export const deepAssign = <Target extends object>(target: Target, ...sources: object[]): Target =>
  Object.assign(target, merge(target, ...sources));
