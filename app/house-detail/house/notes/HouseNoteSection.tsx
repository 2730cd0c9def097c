import { noteFields, ownNoteFields } from '../../../business/houses/detail/sectionQuestions';
import { APIS } from '../../../core/http/apis';
import { push } from '../../../core/navigation/navigation';
import { useRights } from '../../../core/session/permissions';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { DetailSection } from '../../../widgets/details/DetailSection';
import { useRecord } from '../../../widgets/details/useRecord';
import { NoteCardPager } from './NoteCardPager';

/** What brokers have seen of a house on the spot. */
export function HouseNoteSection({ house }: { house: RoomRecord }) {
  const notes = useRecord(APIS.pageNoteList, noteFields(house));
  const own = useRecord(APIS.checkHavingRoomNote, ownNoteFields(house));
  const { holds } = useRights();
  const count = notes.record?.recordCount;
  const openAll = () => push('NoteList', { roomKivDetail: house });

  return (
    <DetailSection
      tab="笔记"
      title="看房笔记"
      more={count ? { text: `查看${count}条全部笔记`, press: openAll } : undefined}
      query={notes}
      empty="暂无任何笔记"
      add={
        holds('ROOM_NOTE_SAVE') &&
        own.record === false && {
          text: '+添加笔记',
          press: () => push('NoteForm', { roomKivDetail: house, pageType: 'ADD' }),
        }
      }
    >
      {({ items }) => <NoteCardPager notes={items} house={house} openAll={openAll} />}
    </DetailSection>
  );
}
