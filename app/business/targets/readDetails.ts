import { textId } from '../../core/tool/textId';

/** Reads the JSON record of a push or notification. Returns `undefined` if it isn't one. */
export function readDetails(text: unknown): Record<string, string | undefined> | undefined {
  try {
    const read: unknown = JSON.parse(text as string, textId);
    return read && typeof read === 'object' && !Array.isArray(read) ? { ...read } : undefined;
  } catch {
    return undefined;
  }
}
