/*
 * Lays the given notes out as pages of a horizontal pager and opens the full list when the broker
 * pulls past the end. The current page is remembered by the id of its note, and the index is
 * worked out anew on each render.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { NoteActions } from '../../../business/notes/NoteActions';
import { NoteCard } from '../../../business/notes/NoteCard';
import { scrollsByTouchWithin } from '../../../core/native/touch/scrollsByTouch';
import { space } from '../../../core/theme/theme';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import type { RoomNoteRecord } from '../../../domain/notes/roomNotes';
import { PullMorePager } from '../../../widgets/media/PullMorePager';

const GAP = 10;

type Props = { notes: readonly RoomNoteRecord[]; house: RoomRecord; openAll: () => void };

/** The first notes side by side. Pulling on after the last one opens all. */
export function NoteCardPager({ notes, house, openAll }: Props) {
  const { width } = useWindowDimensions();
  // Needs at least one note. If a new note comes in before the shown one, its index goes from 1 to
  // 2 and the pager follows. If the shown note is deleted, findIndex gives -1 and Math.max turns
  // that into the first page.
  const [shownId, setShownId] = useState(notes[0].roomNoteId);
  // Keeps the broker on his note while colleagues write and delete others.
  const index = Math.max(
    notes.findIndex(({ roomNoteId }) => roomNoteId === shownId),
    0,
  );
  return (
    <PullMorePager
      count={notes.length}
      index={index}
      onIndexChange={(next) => setShownId(notes[next].roomNoteId)}
      pageWidth={width - 2 * space.medium}
      initText="滑动查看更多"
      releaseText="释放查看更多"
      onRelease={openAll}
      style={styles.pager}
      draw={(page) => (
        // The sections of a card scroll by themselves.
        <View key={notes[page].roomNoteId} {...scrollsByTouchWithin} style={styles.page}>
          <NoteCard
            note={notes[page]}
            house={house}
            scrolls
            corner={<NoteActions note={notes[page]} house={house} from="房源详情" />}
          />
        </View>
      )}
    />
  );
}

/**
 * The pager has a fixed height, so long notes scroll inside their card. GAP is padding within the
 * page and therefore isn't part of the pageWidth sum.
 */
const styles = StyleSheet.create({
  pager: { height: 420, paddingLeft: space.medium },
  page: { flex: 1, paddingRight: GAP, paddingBottom: GAP },
});
