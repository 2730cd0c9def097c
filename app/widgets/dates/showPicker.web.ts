import type { MouseEvent } from 'react';

/** Opens the choice from anywhere in an input, not only from the browser's small icon. */
export function showPicker({ currentTarget }: MouseEvent<HTMLInputElement>) {
  try {
    currentTarget.showPicker();
  } catch {
    // Browsers open it only for a real click.
  }
}
