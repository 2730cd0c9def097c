const KEY = 'deviceId';
let made: string | undefined;

/** Each browser counts as a phone of its own. */
export async function getUniqueId() {
  const id = localStorage.getItem(KEY) ?? (made ??= newId());
  try {
    localStorage.setItem(KEY, id);
  } catch {
    // The storage is full: the id lasts until the page is closed.
  }
  return id;
}

// `randomUUID` exists only on pages that come over HTTPS or from this machine.
const newId = () =>
  [...crypto.getRandomValues(new Uint8Array(16))].map((byte) => byte.toString(16).padStart(2, '0')).join('');
