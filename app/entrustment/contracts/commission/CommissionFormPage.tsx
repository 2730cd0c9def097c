import { useRoute } from '@react-navigation/native';
import { Fragment, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { leases } from '../../../business/houses/leases';
import { emit } from '../../../core/events';
import { APIS } from '../../../core/http/apis';
import { post } from '../../../core/http/request';
import { push } from '../../../core/navigation/navigation';
import { colors, space, text as sizes } from '../../../core/theme/theme';
import { formatDate } from '../../../core/time/dates';
import { useToday } from '../../../core/time/useNow';
import { globalToast } from '../../../core/toast';
import { sendBuryingPointAndSave } from '../../../core/usage';
import type { SaleCommitteeRecord } from '../../../domain/contracts/saleContracts';
import { ThemedButton } from '../../../widgets/buttons/ThemedButton';
import { useKeptForm } from '../../../widgets/forms/drafts/useKeptForm';
import { FormRows } from '../../../widgets/forms/FormRows';
import { FormPage } from '../../../widgets/forms/page/FormPage';
import { FormSection } from '../../../widgets/forms/page/FormSection';
import { useSubmit } from '../../../widgets/forms/useSubmit';
import type { ContractHouse } from '../contractHouse';
import { pictureEntries } from '../pictureEntries';
import { withTerm } from '../term';
import {
  changedCommission,
  type CommissionFields,
  loadCommittee,
  newCommission,
  sentCommission,
  storedCommission,
} from './commissionFields';
import { commissionChecks, commissionSections } from './commissionSections';

type Props = {
  house: ContractHouse;
  /** `null` for a new contract. */
  committee: SaleCommitteeRecord | null;
};

export function CommissionFormPage({ house, committee }: Props) {
  const { key } = useRoute();
  const [start] = useState(() => (committee ? storedCommission(committee) : newCommission(house)));
  const record = (result: '取消' | '成功' | '失败') =>
    void sendBuryingPointAndSave('房源', '普通房源委卖', committee ? '修改委卖' : '上传委卖', {
      房源ID: house.roomId,
      房源编号: house.roomNo,
      操作结果: result,
    });
  const { form, change, renew, stored } = useKeptForm(start, {
    lists: { propertyData: pictureEntries, qrCodeData: pictureEntries },
    onLeave(_, isSwiped) {
      if (!isSwiped) record('取消');
    },
  });

  const today = useToday();
  // A stored contract may have ended. A newly chosen one can't end before today.
  const endsOf = (day: string) =>
    day && day !== start.entrustStartime
      ? { minDate: formatDate(today, 'yyyy-MM-dd'), outsideText: '结束时间不能小于当前时间' }
      : {};
  // Checked again on saving, because the form may have been open overnight.
  const endFault = ({ entrustStartime, entrustEndtime }: CommissionFields) => {
    const { minDate = '', outsideText } = endsOf(entrustStartime ?? '');
    return (entrustEndtime ?? '') < minDate ? outsideText : undefined;
  };
  function take(part: Partial<CommissionFields>) {
    const { part: complete, text } = withTerm(form, part, endsOf);
    if (text) globalToast.show(text);
    change(complete);
  }

  const { submit, ...busy } = useSubmit({
    form,
    checks: [...commissionChecks, endFault],
    renew: committee && (async (_, signal) => renew(storedCommission(await loadCommittee(house, signal)))),
    async send(complete, signal) {
      const sending = committee
        ? post(APIS.editSaleCommittee, changedCommission(complete, stored()), signal)
        : post(APIS.saveSaleCommittee, sentCommission(complete), signal);
      await sending.catch((error) => {
        record('失败');
        throw error;
      });
    },
    doneText: '保存成功，请耐心等待审核结果!',
    tellOthers: () => emit(leases.SALE.changed, house.actualUseEnum),
    onDone: () => record('成功'),
    closes: true,
  });

  const wrong = committee?.reasonTypeEnumList ?? [];
  return (
    <FormPage
      title="委卖信息"
      {...busy}
      buttons={[{ text: '保存', onPress: submit }]}
      right={
        committee && (
          <ThemedButton type="text" onPress={() => push('RovekForm', { roomKivDetail: house, key })}>
            撤销
          </ThemedButton>
        )
      }
    >
      {commissionSections(endsOf).map(({ lead, title, note, isRequired, rows, reasons = [] }) => (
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
