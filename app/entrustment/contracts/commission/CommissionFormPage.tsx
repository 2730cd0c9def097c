/*
 * Shows the form of a sales contract and saves it, as a new one or as a change. `useRecordForm`
 * keeps the fields, and `useSave` checks and sends them, using the same rows that are drawn. If
 * the broker goes on typing while a new contract is being stored, `made` receives the stored one
 * and the page turns into a form for changes, so that the next save doesn't create a second
 * contract.
 */
import { useRoute } from '@react-navigation/native';
import { Fragment, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { recordChanged } from '../../../business/recordChanged';
import { APIS } from '../../../core/http/apis';
import { needed } from '../../../core/http/failures';
import { get, post } from '../../../core/http/request';
import { push } from '../../../core/navigation/navigation';
import { colors, space, text as sizes } from '../../../core/theme/theme';
import { contractDay } from '../../../core/time/dates';
import { useNow } from '../../../core/time/useNow';
import { globalToast } from '../../../core/toast';
import { sendBuryingPointAndSave } from '../../../core/usage';
import type { SaleCommitteeRecord } from '../../../domain/contracts/saleContracts';
import { ThemedButton } from '../../../widgets/buttons/ThemedButton';
import { FormRows } from '../../../widgets/forms/FormRows';
import { FormPage } from '../../../widgets/forms/page/FormPage';
import { FormSection } from '../../../widgets/forms/page/FormSection';
import { useSave } from '../../../widgets/forms/saving/useSave';
import { useRecordForm } from '../../../widgets/forms/useRecordForm';
import type { ContractHouse } from '../contractHouse';
import { isSamePicture } from '../isSamePicture';
import { withTerm } from '../term';
import {
  changedCommission,
  type CommissionFields,
  isSameContract,
  loadCommittee,
  newCommission,
  sentCommission,
  storedCommission,
} from './commissionFields';
import { commissionChecks, commissionSections } from './commissionSections';

/**
 * Finds a contract by its house, for when the page has no id of it yet. The answer may be empty,
 * which each caller handles in its own way.
 */
const loadOfHouse = ({ roomId }: ContractHouse, signal: AbortSignal) =>
  get(APIS.getSaleCommitteeDetailByRoomId, { id: roomId }, signal);

type Props = {
  house: ContractHouse;
  /** `null` for a new contract. */
  committee: SaleCommitteeRecord | null;
};

export function CommissionFormPage({ house, committee: opened }: Props) {
  // Handed to the form for revocations, which closes this page by it.
  const { key } = useRoute();
  /** The new contract, if the broker has changed the form after it was stored. */
  const [made, setMade] = useState<SaleCommitteeRecord>();
  // Decides from here on between new and changed: the endpoint, the tracked action, and whether 撤销
  // is offered. `opened` alone would still say "new" after the first save.
  const committee = made ?? opened;
  const track = (result: '取消' | '成功' | '失败') =>
    sendBuryingPointAndSave('房源', '普通房源委卖', committee ? '修改委卖' : '上传委卖', {
      房源ID: house.roomId,
      房源编号: house.roomNo,
      操作结果: result,
    });
  // The record's name and its start come from `opened`, not from `committee`, so they stay the
  // same when `made` is set in the middle of editing. Loading follows `committee`, as a new
  // contract has nothing to load.
  const contract = useRecordForm<CommissionFields>({
    // A house may get another contract once this one has ended.
    record: opened ? `${opened.committeeId}` : `new ${house.roomId}`,
    start: () => (opened ? storedCommission(opened) : newCommission(house)),
    load: committee ? async (signal) => storedCommission(await loadCommittee(committee, signal)) : undefined,
    lists: { propertyData: isSamePicture, qrCodeData: isSamePicture },
    together: [['entrustStartime', 'entrustEndtime']],
    onLeave(_, isSwiped) {
      if (!isSwiped) track('取消');
    },
  });

  const { form, stored, change } = contract;

  // Days are texts such as "2030-01-01", which sort by time, so `<` can compare them below.
  const today = contractDay(useNow())!;
  // A stored contract may have ended. A newly chosen one can't end before today.
  const endsOf = (day: string) =>
    day && day !== stored.entrustStartime ? { minDate: today, outsideText: '结束时间不能早于今天' } : {};
  // Checked again on saving, because the form may have been open overnight.
  const endFault = (_: unknown, { entrustStartime, entrustEndtime }: CommissionFields) => {
    // With an empty or unchanged start, `minDate` is '' and no text is less than that, so an old
    // contract passes with its old end. With a new start and today being "2026-02-01", an end of
    // "2026-01-31" is refused, and so is a missing one, which counts as ''.
    const { minDate = '', outsideText } = endsOf(entrustStartime ?? '');
    return (entrustEndtime ?? '') < minDate ? outsideText : undefined;
  };
  // Rows report here instead of to `change`, so that `withTerm` can complete the part first. What
  // it has to say about that is shown as a toast.
  function take(part: Partial<CommissionFields>) {
    const { part: complete, text } = withTerm(form, part, endsOf);
    if (text) globalToast.show(text);
    change(complete);
  }

  const sections = commissionSections(endsOf);
  const { submit, ...page } = useSave(contract, {
    checks: [...commissionChecks, ['entrustEndtime', endFault]],
    rows: sections.flatMap(({ rows }) => rows),
    async send(complete, { stored: before, signal }) {
      const sending = committee
        ? post(APIS.editSaleCommittee, changedCommission(complete, before), signal)
        : post(APIS.saveSaleCommittee, sentCommission(complete), signal);
      // Throws the error again after tracking it. Otherwise `send` would go on to return true, and
      // a refused contract would count as saved.
      await sending.catch((error) => {
        track('失败');
        throw error;
      });
      return true;
    },
    // Tells whether the new contract is already stored, by comparing its facts with the one the
    // house has now. The answer is true or undefined, never false. A change isn't looked up at
    // all.
    async findSaved(sent, signal) {
      const found = committee ? undefined : await loadOfHouse(house, signal);
      return (!!found && isSameContract(storedCommission(found), sent)) || undefined;
    },
    // `send` returns no id, so the contract is fetched by its house. The returned fields carry the
    // `committeeId` and the ids of the files, which `changedCommission` needs for the next save.
    // Without `setMade` that save would go to the endpoint for new contracts.
    async thenChanges(_, signal) {
      const stored = needed(await loadOfHouse(house, signal));
      setMade(stored);
      return storedCommission(stored);
    },
    about: () => house.roomNo,
    doneText: '保存成功，请耐心等待审核结果!',
    tellOthers: () => recordChanged.house('SALE', house.actualUseEnum),
    onDone: () => track('成功'),
    closes: true,
  });

  // Why the office has turned the contract down. A section is marked if one of its own `reasons`
  // is among these; a new contract has none.
  const wrong = committee?.reasonTypeEnumList ?? [];
  return (
    <FormPage
      title="委卖信息"
      {...page}
      buttons={[{ text: '保存', onPress: submit }]}
      right={
        committee && (
          <ThemedButton type="text" onPress={() => push('RovekForm', { roomKivDetail: house, key })}>
            撤销
          </ThemedButton>
        )
      }
    >
      {sections.map(({ lead, title, note, isRequired, rows, reasons = [] }) => (
        <Fragment key={title}>
          {!!lead && <Text style={styles.lead}>{lead}</Text>}
          <FormSection title={title} note={note} isRequired={isRequired}>
            <FormRows rows={rows} form={form} onChange={take} />
            {reasons.some((reason) => wrong.includes(reason)) && (
              <Text style={styles.mark}>( 此处审核不通过，请修改 )</Text>
            )}
          </FormSection>
        </Fragment>
      ))}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  lead: { paddingTop: space.small, paddingHorizontal: 12, fontSize: 13, color: colors.muted },
  mark: { paddingBottom: space.medium, fontSize: sizes.small, color: colors.danger },
});
