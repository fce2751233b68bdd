/** Small grey text on grounds that are light on every site; elsewhere it is the theme's `text757575`. */
export const quietText = "#757575";
