import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { Page } from '../../widgets/page/Page';
import { NoteBody } from '../NoteBody';

/** Shows a note as other brokers will see it. */
export const NotePreview = ({ route: { params } }: ScreenProps<'NotePreview'>) => (
  <Page title="看房笔记预览">
    <NoteBody note={params.noteForm} house={params} />
  </Page>
);
