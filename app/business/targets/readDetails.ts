/** What a push or a notification is about: a record in JSON. Answers nothing if that can't be read. */
export function readDetails(text: unknown): Record<string, string | undefined> | undefined {
  try {
    const read: unknown = JSON.parse(text as string);
    return read && typeof read === 'object' && !Array.isArray(read) ? { ...read } : undefined;
  } catch {
    return undefined;
  }
}
