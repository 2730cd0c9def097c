/*
 * Turns the sections of a note into form rows and into checks for missing texts. One section
 * definition sets the row's label and required mark as well as the limits of the page that the row
 * opens, so row and page agree.
 */
import { openPicker } from '../../core/navigation/openPicker';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { neededSections, type NoteSection } from '../../domain/notes/noteSections';
import type { NoteTexts } from '../../domain/notes/roomNotes';
import type { Check } from '../../widgets/forms/checks';
import { isMissing } from '../../widgets/forms/faults';
import type { FormRow } from '../../widgets/forms/FormRow';

export const noteRows = ({ roomId }: RoomRecord, sections: readonly NoteSection[]): FormRow<NoteTexts>[] =>
  sections.map(({ field, label, title, placeholder, maxLength, minLength, missing }) => ({
    label,
    kind: 'pick',
    field,
    nameField: field,
    placeholder,
    required: !!missing,
    lines: field === 'noteTitle' ? 2 : 1,
    // The answer names its own field, so `{ type: 'noteTitle', name: 'Bright' }` becomes the
    // change `{ noteTitle: 'Bright' }` and leaves the other texts alone.
    open: (note, change) =>
      openPicker(
        'NoteFormItem',
        {
          roomId,
          title,
          type: field,
          size: maxLength,
          minSize: minLength,
          inputed: note[field] || undefined,
          placeholderText: placeholder,
        },
        ({ type, name }) => change({ [type]: name }),
      ),
  }));

export const noteChecks = (house: RoomRecord) =>
  neededSections(house).map(({ field, missing }): Check<NoteTexts> => [field, isMissing, missing!]);
