import { useState } from 'react';

const trimmed = (typed: string) => typed.trim();

/**
 * Connects a text box to a field that is stored without blanks around it. In the
 * box the broker can still type them.
 */
export function useTypedText(
  kept: string | number | null | undefined,
  keep: (text: string) => void,
  now: () => { row: { clean?: (typed: string) => string } },
) {
  const text = String(kept ?? '');
  const [typed, setTyped] = useState(text);
  return {
    value: typed.trim() === text ? typed : text,
    onChangeText(next: string) {
      setTyped(next);
      keep((now().row.clean ?? trimmed)(next));
    },
  };
}
