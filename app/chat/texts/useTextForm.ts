import { useRoute } from '@react-navigation/native';

import { closeRoute } from '../../core/navigation/navigation';
import { endTyping } from '../../core/typing/endTyping';
import { useForm } from '../../widgets/forms/useForm';
import { useKeptInput } from '../../widgets/forms/useKeptInput';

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
  const { key, name } = useRoute();
  const state = useForm({ text: given.slice(0, maxLength) }, { name: `${name} ${record}` });
  const { form, stored, latest, change, openedForm } = state;
  const words = form.text.trim();
  /** Also what the keyboard has corrected since the tap. */
  const wordsNow = () => latest().text.trim();
  // A text that was too long is cut, and can be saved like that. But he has to touch it first.
  const canSave = form !== stored && !!words && words !== given;
  useKeptInput(state, { losesNothing: !canSave, onSave: () => onSave(wordsNow()) });

  async function save() {
    if (openedForm.saving.isOver || (await endTyping())) return;
    const text = wordsNow();
    if (!text) return onEmpty?.();
    // The keyboard's own button may have saved it meanwhile.
    if (text === given || openedForm.saving.isOver) return;
    onSave(text);
    openedForm.end();
    closeRoute(key);
  }

  return { text: form.text, write: (text: string) => change({ text }), canSave, save };
}
