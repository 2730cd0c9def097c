/*
 * Loads the stored note for an edit, or starts without one for an addition, and hands the result
 * to the section form.
 */
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { LoadedForm } from '../../widgets/forms/page/LoadedForm';
import { loadNote } from './noteOpening';
import { NoteSections } from './NoteSections';

/** Writes the broker's note about a house, or changes it. */
export function NoteForm({ route: { params } }: ScreenProps<'NoteForm'>) {
  const { roomKivDetail: house, pageType } = params;
  // Used while loading and by the form itself, so the header stays the same between them.
  const title = pageType === 'EDIT' ? '编辑看房笔记' : '添加看房笔记';
  return (
    <LoadedForm title={title} load={() => loadNote(house, pageType)}>
      {(loaded) => <NoteSections title={title} house={house} opening={loaded} />}
    </LoadedForm>
  );
}
