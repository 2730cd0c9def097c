/** Only needed in browsers: phones go by where rows stand. */
export const Cell = undefined;
