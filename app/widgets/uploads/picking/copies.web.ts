// A browser makes no copies of what is picked.
export const needCopy = () => {};
export const forgetCopy = () => {};
export const leaveCopy = () => {};
export const isGone = () => false;
export const tidyCopies = () => {};
export const withoutLeftovers = <Picked>(pick: () => Promise<Picked[]>) => pick();
export const filesIn = () => [];
