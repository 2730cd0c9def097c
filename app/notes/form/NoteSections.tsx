/*
 * Shows the texts of a note as grouped rows, keeps them in a form with a draft and saves them in
 * one request. The house determines the rows and checks. Whether there is an id decides between
 * creating and updating, and with it the reload, the usage event, the search after a lost answer
 * and the closing message. Finding a new note already stored sets the id, and from then on the
 * form behaves as an edit.
 */
import { useState } from 'react';

import { recordChanged } from '../../business/recordChanged';
import { APIS } from '../../core/http/apis';
import { failureText } from '../../core/http/failures';
import { post } from '../../core/http/request';
import { push } from '../../core/navigation/navigation';
import { usePerson } from '../../core/session/person';
import { sendBuryingAllDetailPoint } from '../../core/usage';
import { usePageUsage } from '../../core/usePageUsage';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { noteGroups } from '../../domain/notes/noteSections';
import type { NoteTexts } from '../../domain/notes/roomNotes';
import { FooterItem } from '../../widgets/details/FooterItem';
import { FormRows } from '../../widgets/forms/FormRows';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { FormSection } from '../../widgets/forms/page/FormSection';
import { useSave } from '../../widgets/forms/saving/useSave';
import { useRecordForm } from '../../widgets/forms/useRecordForm';
import { NoteRoomBar } from '../room/NoteRoomBar';
import { findOwn, loadTexts, type NoteOpening } from './noteOpening';
import { noteChecks, noteRows } from './noteRows';

type Props = { title: string; house: RoomRecord; opening: NoteOpening };

/**
 * The sections of a note. The texts are kept as a draft until they are saved, so leaving needs no question.
 */
export function NoteSections({ title, house, opening }: Props) {
  const { texts } = opening;
  // A new note has its id once it turns out to be stored, though the answer was lost.
  const [roomNoteId, setRoomNoteId] = useState(opening.roomNoteId);
  // Worked out again on each render, so after the id is set the next save updates the stored note
  // and doesn't create a second one.
  const isNew = !roomNoteId;
  const { data: person } = usePerson();

  const { roomId, roomNo, leaseTypeEnum, actualUseEnum } = house;
  const endUsage = usePageUsage('ROOM', 'ROOM_NOTE', isNew ? 'SAVE_ROOM_NOTE' : undefined);
  // Closes the usage record with its result. Leaving reports a cancel and a finished save reports
  // success.
  const track = (result: '成功' | '取消') => endUsage({ 房源ID: roomId, 房源编号: roomNo, 操作结果: result });
  const note = useRecordForm<NoteTexts>({
    record: roomId,
    start: texts,
    load: isNew ? undefined : (signal) => loadTexts(house, signal),
    draft: 'noteForm',
    offer: '上次有未保存的笔记，是否加载笔记内容？',
    // A swipe back reports nothing here, unlike the other ways of leaving.
    onLeave: (_, isSwiped) => !isSwiped && track('取消'),
  });

  const { form, change } = note;
  const groups = Object.values(noteGroups(house));
  const { submit, ...page } = useSave(note, {
    checks: noteChecks(house),
    rows: groups.flatMap(({ sections }) => noteRows(house, sections)),
    async send(complete, { signal }) {
      // The house's keys come after the texts, so they win if a name occurs in both.
      const written = { ...complete, roomId, roomNo, leaseTypeEnum };
      const sent: Promise<unknown> = isNew
        ? post(APIS.saveRoomNote, { ...written, createOperatorPositionId: person?.positionId }, signal)
        : post(APIS.updateRoomNote, { ...written, roomNoteId }, signal);
      // A failed create is counted and then thrown on. Swallowing the error here would make the
      // save look successful and close the page.
      await sent.catch((error) => {
        if (isNew)
          sendBuryingAllDetailPoint('ROOM', 'ROOM_NOTE', 'SAVE_ROOM_NOTE_FAILED', failureText(error));
        throw error;
      });
      // The server's answer isn't read, so this is undefined after a create. The id of a new note
      // comes from findSaved, which returns one only if the stored texts mean the same as those
      // sent.
      return roomNoteId;
    },
    about: () => roomNo,
    findSaved: isNew ? (sent, signal) => findOwn(house, sent, signal) : undefined,
    thenChanges: setRoomNoteId,
    doneText: isNew ? '笔记提交成功!' : '笔记修改成功!',
    tellOthers: () => recordChanged.note(leaseTypeEnum),
    onDone: () => track('成功'),
    closes: true,
  });

  return (
    <FormPage
      title={title}
      head={<NoteRoomBar house={house} />}
      {...page}
      aside={
        <FooterItem
          label="预览"
          icon="zhengyan"
          onPress={() => push('NotePreview', { noteForm: form, actualUseEnum, leaseTypeEnum })}
        />
      }
      buttons={[{ text: '保存', onPress: submit }]}
    >
      {groups.map((group) => (
        <FormSection key={group.title} title={group.title} remark={group.remark}>
          <FormRows rows={noteRows(house, group.sections)} form={form} onChange={change} />
        </FormSection>
      ))}
    </FormPage>
  );
}
