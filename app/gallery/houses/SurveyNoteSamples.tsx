import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { NoteStatusBadge } from '../../business/notes/NoteStatusBadge';
import { push } from '../../core/navigation/navigation';
import { openPicker } from '../../core/navigation/openPicker';
import { colors, text } from '../../core/theme/theme';
import { Openers, Sample, Samples, type SamplesProps } from '../Samples';

/** An office for rent about which many have written. */
const house = { roomNo: 'ZB100003', actualUseEnum: 'BUILDING', leaseTypeEnum: 'RENT' } as const;

/** One with pictures from a time before the brokers of today. */
const photographed = { ...house, roomId: '100013', roomNo: 'ZB100013' };

/** What belongs to notes and surveys and has no place in another screen yet. */
export function SurveyNoteSamples({ title }: SamplesProps) {
  const [answer, setAnswer] = useState<unknown>();
  return (
    <Samples title={title}>
      <Sample name="没有其他入口的页面">
        <Openers
          of={{
            NoteCheckBoxList: () =>
              openPicker('NoteCheckBoxList', { roomKivDetail: house, ...house }, setAnswer),
            // About a shop for sale, which waits for its audit
            NoteExamine: () => push('NoteExamine', { roomId: '101226', roomNoteId: '1012261011' }),
            ReserveLook: () =>
              push('ReserveLook', { roomKivDetail: photographed, eventName: 'roomKivDetailRefresh' }),
            ReserveList: () => push('ReserveList'),
            我的实勘: () => push('ReserveList', { type: 'my' }),
          }}
        />
      </Sample>
      <Sample name="笔记的审核状态">
        {(['TO_AUDIT', 'PASS', 'REJECT'] as const).map((status) => (
          <NoteStatusBadge key={status} roomNoteStatusEnum={status} />
        ))}
      </Sample>
      <Sample name="上次的回答">
        <Text style={styles.answer}>{JSON.stringify(answer, null, 1) ?? '—'}</Text>
      </Sample>
    </Samples>
  );
}

const styles = StyleSheet.create({ answer: { fontSize: text.small, color: colors.muted } });
