import type { EnumItem } from '../../domain/enumItems';
import { openDialog } from '../dialogs/windows/openDialog';
import { ChoiceSheet, type Question } from './ChoiceSheet';

/** Lets the broker choose one of a few options. Answers nothing when he closes the sheet without a choice. */
export const pickOption = (question: Question) =>
  openDialog<EnumItem | undefined>(
    (visible, close) => <ChoiceSheet {...question} visible={visible} onClose={close} />,
    // Whoever saves right after his choice saves it, too.
    { answersAtOnce: true },
  );
