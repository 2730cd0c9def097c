const SECRET = '*******';

/**
 * Masks a number of the pool, landlines too: shows two digits at each end, or only the last one if the number
 * is short.
 */
export function maskCaller(number: string | null | undefined) {
  const written = number ?? '';
  const shown = written.length > 4 ? 2 : 0;
  return written && written.slice(0, shown) + SECRET + written.slice(shown ? -2 : -1);
}
