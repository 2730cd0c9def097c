type Bounds = { earliest?: Date; latest?: Date };

/**
 * The time that a choice begins with. Outside of the bounds phones show the nearest one that they
 * allow, but answer the one that they were given.
 */
export function withinBounds(time: Date, { earliest, latest }: Bounds) {
  if (earliest && time < earliest) return earliest;
  return latest && time > latest ? latest : time;
}
