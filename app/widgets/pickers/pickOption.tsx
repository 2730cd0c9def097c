import type { EnumItem } from '../../domain/enumItems';
import { openDialog } from '../dialogs/windows/openDialog';
import { OptionsSheet, type Question } from './OptionsSheet';

/** Lets the broker choose one of a few options. Answers nothing when he closes the sheet without a choice. */
export const pickOption = (question: Question) =>
  openDialog<EnumItem | undefined>((visible, close) => (
    <OptionsSheet {...question} visible={visible} onClose={close} />
  ));
