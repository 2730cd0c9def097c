/**
 * Phones round sizes and scroll positions to their pixels: what should be 250 is measured as 249.99998,
 * and a list may come to rest a pixel before its end. So whatever compares them does it here.
 */
const ROUNDED = 1;

export const isAt = (measured: number, place: number) => Math.abs(measured - place) <= ROUNDED;

export const hasReached = (measured: number, place: number) => measured >= place - ROUNDED;

/** How many pieces of this size fit. */
export const countFitting = (measured: number, size: number) => Math.floor((measured + ROUNDED) / size);
