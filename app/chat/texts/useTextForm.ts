import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { useKept } from '../../widgets/forms/drafts/useKept';
import { allowLeaving } from '../../widgets/forms/leaving/leaving';
import { useLeaveQuestion } from '../../widgets/forms/leaving/useLeaveQuestion';

type Options = {
  /** The text before the change. Empty for a new one. */
  given: string;
  maxLength: number;
  onSave: (text: string) => void;
  /** Runs when the broker saves an empty text. */
  onEmpty?: () => void;
  /** Identifies the text among others that are written on the same screen. */
  record: string;
};

/** A form with a single text. If the broker leaves without saving, he is asked whether to save. */
export function useTextForm({ given, maxLength, onSave, onEmpty, record }: Options) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const [text, setText] = useState(given.slice(0, maxLength));
  const [isTouched, setIsTouched] = useState(false);
  const words = text.trim();
  const canSave = isTouched && !!words && words !== given;

  function write(next: string) {
    setText(next);
    setIsTouched(true);
  }
  useKept(canSave ? { text } : undefined, (kept) => write(kept.text), record);
  useLeaveQuestion(canSave, { onSave: () => onSave(words) });

  function save() {
    if (!words) return onEmpty?.();
    if (words === given) return;
    onSave(words);
    allowLeaving(key);
    navigation.goBack();
  }
  return { text, write, canSave, save };
}
