import { StyleSheet, Text, View } from 'react-native';

import { emit } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { post } from '../../core/http/request';
import { thenTell } from '../../core/http/thenTell';
import { push } from '../../core/navigation/navigation';
import { useRights } from '../../core/session/permissions';
import { IconFont } from '../../core/theme/IconFont';
import { colors, space, text } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import { sendBuryingPointAndSave } from '../../core/usage';
import { type Here, useWork } from '../../core/useWork';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import type { RoomNoteRecord } from '../../domain/notes/roomNotes';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { leases } from '../houses/leases';
import { complaintObjection } from './complaintObjection';
import { PraiseCount } from './PraiseCount';

type Props = {
  note: RoomNoteRecord;
  house: RoomRecord;
  /** Where the broker reads it. */
  from: '房源详情' | '笔记列表';
};

/** What every broker may do with a note: praise it, or complain about it if it isn't his own. */
export function NoteActions(props: Props) {
  const { holds } = useRights();
  const work = useWork();
  return (
    <View style={styles.actions}>
      {!props.note.itself && holds('KIV_COMPLAINT_ADD') && (
        <ThemedButton
          type="view"
          style={styles.complaint}
          onPress={() => work((here) => complain(props, here))}
        >
          <IconFont name="yiwen" size={16} color={colors.faint} />
          <Text style={styles.text}>投诉</Text>
        </ThemedButton>
      )}
      <ThemedButton type="view" accessibilityLabel="点赞" onPress={() => work(() => praise(props))}>
        <PraiseCount note={props.note} />
      </ThemedButton>
    </View>
  );
}

/** Praising a note again takes the praise back. */
async function praise({ note: { roomNoteId }, house }: Props) {
  await thenTell(post(APIS.saveRoomNoteComment, { roomNoteId, roomNoteCommentTypeEnum: 'PRAISE' }), () => {
    emit(leases[house.leaseTypeEnum].changed);
    emit('thumbsNoteListUpdate');
  });
  void sendBuryingPointAndSave('ROOM', 'ROOM_NOTE', 'FABULOUS_ROOM_NOTE', { 笔记id: roomNoteId });
}

async function complain({ note, house, from }: Props, here: Here) {
  const objection = await here(complaintObjection(note, house));
  if (objection) return globalToast.show(objection);
  push('ComplainForm', {
    roomKivDetail: house,
    noteItem: note,
    entrance: 'NOTE',
    from,
    eventName: leases[house.leaseTypeEnum].changed,
    createOperatorId: note.createOperatorId,
  });
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', alignItems: 'center', gap: space.medium },
  complaint: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  text: { fontSize: text.normal, color: colors.faint },
});
