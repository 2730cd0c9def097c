import { useQuery } from '@tanstack/react-query';

import { leases } from '../../../business/houses/leases';
import { emit } from '../../../core/events';
import { APIS } from '../../../core/http/apis';
import { post } from '../../../core/http/request';
import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import type { RoomEntrustRecord } from '../../../domain/contracts/saleContracts';
import { confirm } from '../../../widgets/dialogs/confirm';
import type { FormRow } from '../../../widgets/forms/FormRow';
import { FormRows } from '../../../widgets/forms/FormRows';
import { FormPage } from '../../../widgets/forms/page/FormPage';
import { FormSection } from '../../../widgets/forms/page/FormSection';
import { LoadedForm } from '../../../widgets/forms/page/LoadedForm';
import { useSubmit } from '../../../widgets/forms/useSubmit';
import type { ContractHouse } from '../contractHouse';
import { type EntrustFields, loadRecord, storedEntrust } from './entrustFields';
import { entrustSections, locked, remarkRow } from './entrustRows';
import { pictures } from './pictureRows';
import { confirmedEntrust } from './sentEntrust';

const title = '委托信息';

/** Shows an entrustment that came from outside, and asks the broker whether it is valid. */
export function EntrustLook({ route: { key, params } }: ScreenProps<'EntrustLook'>) {
  const { roomKivDetail: house } = params;
  const record = useQuery({
    queryKey: ['entrustment', key],
    queryFn: ({ signal }) => loadRecord(house, signal),
  });
  return (
    <LoadedForm title={title} query={record}>
      {(entrust) => <Review house={house} entrust={entrust} />}
    </LoadedForm>
  );
}

const exclusiveRow: FormRow<EntrustFields> = {
  label: '独家委托',
  required: true,
  kind: 'radio',
  field: 'exclusiveEntrust',
  options: [
    { id: true, name: '是' },
    { id: false, name: '否' },
  ],
};

const pictureRows: FormRow<EntrustFields>[] = [
  { ...pictures('propertyData', '房产证照片'), note: '(最多10张)' },
  { ...pictures('evaluationData', '委托书照片'), note: '(最多10张)' },
  { ...pictures('cardIdData', '身份证照片'), note: '(最多10张)' },
];

const question = {
  title: '是否确定委托无效？',
  content: '确认无效将清空委托信息',
  okText: '确定',
  cancelText: '取消',
};

function Review({ house, entrust }: { house: ContractHouse; entrust: RoomEntrustRecord }) {
  const form = storedEntrust(entrust);
  const word = {
    form: entrust,
    renew: (_: RoomEntrustRecord, signal: AbortSignal) => loadRecord(house, signal),
    doneText: '委托信息修改成功!',
    tellOthers: () => emit(leases.SALE.changed, house.actualUseEnum),
    closes: true,
  };
  const valid = useSubmit({
    ...word,
    send: (record, signal) =>
      post(APIS.editRoomEntrust, confirmedEntrust(record, 'CONFIRM_EFFECTIVE'), signal),
  });
  const invalid = useSubmit({
    ...word,
    ask: async (record) => ((await confirm(question)) ? record : undefined),
    send: (record, signal) => post(APIS.editRoomEntrust, confirmedEntrust(record, 'CONFIRM_INVALID'), signal),
  });

  const { isBusy, onCancel } = invalid.isBusy ? invalid : valid;
  const [certificate, owner, terms] = entrustSections(true);
  const sections = [
    certificate,
    owner,
    { ...terms, rows: [...terms.rows, exclusiveRow] },
    { title: '照片', rows: pictureRows },
    { title: '备注信息', rows: [remarkRow] },
  ];
  return (
    <FormPage
      title={title}
      isBusy={isBusy}
      onCancel={onCancel}
      buttons={[
        { text: '无效', isRefusal: true, onPress: invalid.submit },
        { text: '委托有效', onPress: valid.submit },
      ]}
    >
      {sections.map(({ title: heading, rows }) => (
        <FormSection key={heading} title={heading}>
          <FormRows rows={locked(rows)} form={form} />
        </FormSection>
      ))}
    </FormPage>
  );
}
