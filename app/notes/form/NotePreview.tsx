import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { Page } from '../../widgets/page/Page';
import { NoteBody } from '../NoteBody';

/** A note as others are going to read it. */
export const NotePreview = ({ route: { params } }: ScreenProps<'NotePreview'>) => (
  <Page title="看房笔记预览">
    <NoteBody note={params.noteForm} house={params} />
  </Page>
);
