/*
 * Edits and sends the evidence that a house is real. The verification status steers it: in audit
 * the form is locked, with LACK_OF_EVIDENCE it adds to the existing record, and otherwise it sends
 * a whole proof. `useRecordForm` holds the values, `evidenceRows` turns them into rows, and
 * `useSave` checks and sends them. Edits from those rows and from `RelatedRooms` meet in the same
 * form through `change`.
 */
import { StyleSheet, Text, View } from 'react-native';

import { APIS } from '../../../core/http/apis';
import { Explained, Refused } from '../../../core/http/failures';
import { post } from '../../../core/http/request';
import { IconFont } from '../../../core/theme/IconFont';
import { space } from '../../../core/theme/theme';
import { sendBuryingPointAndSave } from '../../../core/usage';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import type { RoomVerifyRecord } from '../../../domain/houses/verification';
import { FormRows } from '../../../widgets/forms/FormRows';
import { differences } from '../../../widgets/forms/record/edits';
import type { FooterButton } from '../../../widgets/forms/page/FooterButtons';
import { FormPage } from '../../../widgets/forms/page/FormPage';
import { FormSection } from '../../../widgets/forms/page/FormSection';
import { useSave } from '../../../widgets/forms/saving/useSave';
import { useRecordForm } from '../../../widgets/forms/useRecordForm';
import { TimeLeft } from '../TimeLeft';
import { tellVerified, useTellOnLeave } from '../verifiedHouse';
import { evidenceRows } from './evidenceRows';
import { loadProof } from './loadProof';
import {
  hasEvidence,
  type HouseProof,
  isInAudit,
  proofShape,
  sentProof,
  sentSupplement,
  storedProof,
} from './proof';
import { RelatedRooms } from './RelatedRooms';

type Props = {
  house: RoomRecord;
  /** `null` before the first proof. */
  record: RoomVerifyRecord | null;
};

export function EvidenceForm({ house, record }: Props) {
  // The status of the record wins over that of the house; an empty one falls through to the house
  // as well.
  const status = record?.verifyStatusEnum || house.verifyStatusEnum;
  const isLocked = isInAudit(status);
  const isLacking = status === 'LACK_OF_EVIDENCE';
  const evidence = useRecordForm<HouseProof>({
    ...proofShape,
    record: house.roomId,
    isClosed: isLocked,
    // The record handed in fills the form until `load` brings the present proof.
    start: () => storedProof(record),
    // Refuses a form that was opened for editing if the fetched proof is in audit by then, for
    // example because another broker has just sent one. A form that was already locked may still
    // load, as it merely shows what was sent.
    async load(_signal, _stored, isRepeated) {
      const proof = await loadProof(house);
      if (!isLocked && !isRepeated && isInAudit(proof?.verifyStatusEnum))
        throw new Refused('', '证据已提交，正在审核中');
      return storedProof(proof);
    },
  });
  const { form, stored, isInDoubt, change } = evidence;
  useTellOnLeave(house);

  const rows = evidenceRows(house, isLocked, form);
  // Linked houses alone aren't enough: without a picture, video or recording the check stops the
  // submission with its message.
  const { submit, ...page } = useSave(evidence, {
    rows,
    checks: [[null, (_, proof) => !hasEvidence(proof), '至少上传一种证据（图片/视频/音频）']],
    // A supplement needs the id of the record, so without a record a whole proof goes out even for
    // LACK_OF_EVIDENCE. The supplement still carries the linked houses, though their section is
    // hidden then. A falsy answer becomes an error, so that it doesn't pass for success.
    async send(proof, { signal }) {
      const isTaken =
        record && isLacking
          ? await post(APIS.complaintRoomProof, sentSupplement(house, record, status, proof), signal)
          : await post(APIS.verifyRoomProof, sentProof(house, proof), signal);
      if (!isTaken) throw new Explained('提交失败，请稍后再试');
    },
    about: () => house.roomNo,
    doneText: '提交成功，请耐心等待审核结果',
    tellOthers: () => tellVerified(house),
    // Counts whole proofs in the usage statistics, not supplements.
    onDone() {
      const attributes = { 房源ID: house.roomId, 房源编号: house.roomNo };
      if (!isLacking) sendBuryingPointAndSave('房源管理', '房源验真', '提交审核', attributes);
    },
    closes: true,
  });

  // While a save is in doubt the form doesn't count as unchanged, so a supplement can be sent
  // again without a new edit.
  const isSame = !isInDoubt && !differences(stored, form).length;
  // A supplement can't be sent until something differs from the stored proof. The first proof has
  // no such bar: its button is faint while there are neither files nor houses, but a press still
  // runs the check and shows what is needed.
  const button: FooterButton = isLocked
    ? { text: '证据审核中', disabled: true, onPress: submit }
    : isLacking
      ? { text: '补充证据', disabled: isSame, onPress: submit }
      : { text: '提 交', isFaint: !hasEvidence(form) && !form.rooms.length, onPress: submit };

  return (
    <FormPage title="证据举证验真" {...page} buttons={[button]}>
      <TimeLeft house={house} />
      {!!record?.verifyRemark && (
        <FormSection title="审核结果">
          <View style={styles.result}>
            <IconFont name="weigui" size={12} color={RED} />
            <Text
              style={styles.remark}
            >{`证据不足，[${record.verifyRemark}]，请24H内补充否则验真不通过`}</Text>
          </View>
        </FormSection>
      )}
      <FormSection title="上传证据">
        <FormRows rows={rows} form={form} onChange={change} />
      </FormSection>
      {!isLacking && (
        <FormSection>
          <RelatedRooms
            house={house}
            rooms={form.rooms}
            isLocked={isLocked}
            onChange={(rooms) => change({ rooms })}
          />
        </FormSection>
      )}
    </FormPage>
  );
}

const RED = '#FA3326';

const styles = StyleSheet.create({
  result: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: space.medium },
  remark: { flex: 1, fontSize: 13, lineHeight: 20, color: RED },
});
