import type { EnumItem } from '../../domain/enumItems';
import { openDialog } from '../dialogs/windows/openDialog';
import { ChoiceSheet, type Question } from './ChoiceSheet';

/** Lets the broker choose one of a few options. Resolves with undefined if he closes the sheet without a choice. */
export const pickOption = (question: Question) =>
  openDialog<EnumItem | undefined>(
    (visible, close) => <ChoiceSheet {...question} visible={visible} onClose={close} />,
    // A broker who saves right after his choice saves the new one.
    { answersAtOnce: true },
  );
