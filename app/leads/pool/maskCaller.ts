const SECRET = '*******';

/**
 * Nobody reads a number of the pool, a landline no more than a mobile one: two digits at each end are left, or only the
 * last where there are few.
 */
export function maskCaller(number: string | null | undefined) {
  const written = number ?? '';
  const shown = written.length > 4 ? 2 : 0;
  return written && written.slice(0, shown) + SECRET + written.slice(shown ? -2 : -1);
}
