/** Design units that a button needs beside its title. */
const space = { icon: 44, between: 16, edges: 24 };

interface Measured {
  hasIcon: boolean;
  /** Of its title in one line, in design units: 0 without a title, nothing until it is measured. */
  titleWidth: number | undefined;
}

/** How many buttons stand in a row: as many as the widest of them allows, and at most three. */
export function buttonColumns(buttons: readonly Measured[], barWidth: number): number {
  const most = Math.min(3, buttons.length);
  if (!barWidth || buttons.some(({ titleWidth }) => titleWidth === undefined)) return most;
  const widest = Math.max(
    ...buttons.map(({ hasIcon, titleWidth = 0 }) => {
      const icon = hasIcon ? space.icon + (titleWidth ? space.between : 0) : 0;
      return titleWidth + icon + space.edges;
    }),
  );
  if (widest > barWidth / 2) return 1;
  return widest > barWidth / 3 ? Math.min(2, most) : most;
}

/** Which edges of a button have a line to a neighbour. */
export const buttonLines = (place: number, count: number, columns: number) => ({
  right: place < count - 1 && (place + 1) % columns !== 0,
  bottom: Math.floor(place / columns) < Math.ceil(count / columns) - 1,
});
