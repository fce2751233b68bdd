/**
 * How often a list stands in a column that moves up without end, so that the window stays filled
 * until the column starts over.
 */
export const repetitions = (items: number, inView: number): number =>
  items >= inView ? 2 : 1 + Math.ceil((2 * inView) / items);

/** The step that follows, and whether the column starts over before it. */
export const nextStep = (step: number, items: number): { step: number; startsOver: boolean } =>
  step >= items ? { step: 1, startsOver: true } : { step: step + 1, startsOver: false };
