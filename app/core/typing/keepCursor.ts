import { isWeb } from '../native/platform';

/** Puts another text than the typed one into a box. Phones leave the cursor where he types, browsers put it to the end. */
export function keepCursor(box: unknown, text: string) {
  if (!isWeb) return;
  const input = box as HTMLInputElement;
  const behind = input.value.length - (input.selectionEnd ?? 0);
  input.value = text;
  const place = Math.max(0, text.length - behind);
  input.setSelectionRange(place, place);
}

/** Puts the cursor behind the text of a box of several lines that opens with the focus. Browsers put it before that. */
export function beginAtEnd(box: unknown) {
  if (!isWeb) return;
  const input = box as HTMLTextAreaElement;
  input.setSelectionRange(input.value.length, input.value.length);
}
