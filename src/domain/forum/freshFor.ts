/** Whoever comes back to a list of the forum after so many milliseconds has it loaded again. */
export const freshFor = 30_000;
