/*
 * Shows the first notes on a house as cards, with a link to the full list and a button to write
 * one. Two queries feed it: the first page of notes fills the section, and the broker's own note
 * decides about the button.
 */
import { useHasOwnNote } from '../../../business/notes/useHasOwnNote';
import { push } from '../../../core/navigation/navigation';
import { useRights } from '../../../core/session/permissions';
import { isSome } from '../../../core/tool/numbers';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { DetailSection } from '../../../widgets/details/DetailSection';
import { NoteCardPager } from './NoteCardPager';
import { useFirstNotes } from './useFirstNotes';

export function HouseNoteSection({ house }: { house: RoomRecord }) {
  const notes = useFirstNotes(house);
  const hasOwn = useHasOwnNote(house);
  const { holds } = useRights();
  // Undefined until the notes have arrived, which keeps the link away. The count comes from the
  // record and not from the cards: with 12 notes the link says 12 though at most five are loaded.
  const count = notes.record?.recordCount;
  const openAll = () => push('NoteList', { roomKivDetail: house });

  return (
    <DetailSection
      tab="笔记"
      title="看房笔记"
      more={isSome(count) ? { text: `查看${count}条全部笔记`, press: openAll } : undefined}
      query={notes}
      empty="暂无任何笔记"
      add={
        holds('ROOM_NOTE_SAVE') &&
        hasOwn.record === false && {
          text: '+添加笔记',
          // Offered only on a definite false. While it is still unknown whether the broker has a
          // note, record isn't false and the button stays hidden.
          press: () => push('NoteForm', { roomKivDetail: house, pageType: 'ADD' }),
        }
      }
    >
      {({ items }) => <NoteCardPager notes={items} house={house} openAll={openAll} />}
    </DetailSection>
  );
}
