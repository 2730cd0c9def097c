// A browser leaves the page as it is.
export const tellFirstScreen = () => {};
export const isLeftToUpdates = () => false;
export const startAnew = () => {};
export const outliveErrors = () => {};
