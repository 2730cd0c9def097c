import { StyleSheet, View } from 'react-native';

import { push } from '../../core/navigation/navigation';
import { useRights } from '../../core/session/permissions';
import { space } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import { useWork } from '../../core/useWork';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import type { RoomNoteRecord } from '../../domain/notes/roomNotes';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { useOpening } from '../../widgets/dialogs/useOpening';
import { complaintObjection } from './complaintObjection';
import { NoteAct } from './NoteAct';
import { PraiseCount } from './PraiseCount';
import { usePraise } from './usePraise';

type Props = {
  note: RoomNoteRecord;
  house: RoomRecord;
  /** Where the note is shown, for the statistics. */
  from: '房源详情' | '笔记列表';
};

/** Buttons to praise a note, or to complain about it if it isn't the broker's own. */
export function NoteActions(props: Props) {
  const { holds } = useRights();
  const work = useWork();
  const open = useOpening();
  const { note, praise } = usePraise(props);
  return (
    <View style={styles.actions}>
      {!note.itself && holds('KIV_COMPLAINT_ADD') && (
        <NoteAct label="投诉" icon="yiwen" onPress={() => open(() => findComplaint(props))} />
      )}
      <ThemedButton type="view" accessibilityLabel="点赞" onPress={() => work(praise)}>
        <PraiseCount note={note} />
      </ThemedButton>
    </View>
  );
}

/** Returns a function that opens the form, or says why nobody can complain now. */
async function findComplaint({ note, house, from }: Props) {
  const objection = await complaintObjection(note, house);
  if (objection) return () => globalToast.show(objection);
  return () =>
    push('ComplainForm', {
      roomKivDetail: house,
      noteItem: note,
      entrance: 'NOTE',
      from,
      createOperatorId: note.createOperatorId,
    });
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', alignItems: 'center', gap: space.medium },
});
