/** Scheme, host and port of an address; empty if it isn't valid. */
export function originOf(address: string) {
  try {
    return new URL(address).origin;
  } catch {
    return '';
  }
}
