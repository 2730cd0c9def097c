/** A browser tells the broker itself when there is no space. */
export const unlessFull = (reason: string) => reason;
