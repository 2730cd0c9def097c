import { reloadAppAsync } from 'expo';

// A browser leaves the page as it is.
export const isLeftToUpdates = () => false;
export const startAnew = () => {};
export const outliveErrors = () => {};
export const restart = () => reloadAppAsync();
