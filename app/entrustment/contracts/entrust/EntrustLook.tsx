/*
 * Loads an entrustment, shows it with locked rows and sends one of two answers about it. Both
 * answers are savings of the same form: they share the rows, the closing text and the notice to
 * other screens, and differ in the value sent and in the question asked beforehand. Before an
 * answer is repeated after a lost reply, isAnswered looks up at the office whether it has already
 * arrived.
 */
import { leases } from '../../../business/houses/leases';
import { recordChanged } from '../../../business/recordChanged';
import { APIS } from '../../../core/http/apis';
import { get, post } from '../../../core/http/request';
import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import { confirm } from '../../../widgets/dialogs/confirm';
import type { FormRow } from '../../../widgets/forms/FormRow';
import { FormRows } from '../../../widgets/forms/FormRows';
import { FormPage } from '../../../widgets/forms/page/FormPage';
import { FormSection } from '../../../widgets/forms/page/FormSection';
import { LoadedForm } from '../../../widgets/forms/page/LoadedForm';
import { useSave } from '../../../widgets/forms/saving/useSave';
import { useRecordForm } from '../../../widgets/forms/useRecordForm';
import type { ContractHouse } from '../contractHouse';
import { type EntrustFields, loadEntrust } from './entrustFields';
import { entrustSections, locked, remarkRow } from './entrustRows';
import { pictures } from './pictureRows';
import { confirmedEntrust } from './sentEntrust';

const title = '委托信息';

/** Shows an entrustment that came from outside, and asks the broker whether it is valid. */
export function EntrustLook({ route: { params } }: ScreenProps<'EntrustLook'>) {
  const { roomKivDetail: house } = params;
  return (
    <LoadedForm title={title} load={(signal) => loadEntrust(house, signal)}>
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

/**
 * Shows three groups of pictures, unlike the function of the same name that the form page uses. An
 * entrustment may hold other kinds as well; confirmedEntrust sends those back too, although they
 * aren't seen here.
 */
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

function Review({ house, entrust }: { house: ContractHouse; entrust: EntrustFields }) {
  const entrustment = useRecordForm({
    record: house.roomId,
    start: entrust,
    load: (signal) => loadEntrust(house, signal),
  });
  // The sections are taken by position, so entrustSections must keep the order certificate, owner,
  // terms. The kind is added to the terms as a plain yes or no row.
  const [certificate, owner, terms] = entrustSections(true);
  const sections = [
    certificate,
    owner,
    { ...terms, rows: [...terms.rows, exclusiveRow] },
    { title: '照片', rows: pictureRows },
    { title: '备注信息', rows: [remarkRow] },
  ];

  const word = {
    rows: sections.flatMap(({ rows }) => rows),
    agrees: true,
    about: () => house.roomNo,
    doneText: '委托信息修改成功!',
    tellOthers: () => recordChanged.house('SALE', house.actualUseEnum),
    closes: true,
  };
  /** The office accepts one answer. */
  const isAnswered = async (answer: 'CONFIRM_EFFECTIVE' | 'CONFIRM_INVALID', signal: AbortSignal) => {
    // NON_CONFIRM means that no answer has been stored yet, so there is nothing to find and the
    // result is undefined.
    const { confirmEntrust } = await get(leases.SALE.record, { roomId: house.roomId }, signal);
    if (confirmEntrust === 'NON_CONFIRM') return undefined;
    // The record tells that an answer was given, but this code reads from the entrustment which
    // one it was: calling it invalid clears it. If it still exists, the answer was
    // CONFIRM_EFFECTIVE; if it is gone, CONFIRM_INVALID. When the stored answer is the other one,
    // the result is undefined, not a success.
    const isKept = !!(await get(APIS.getRoomEntrust, { id: house.roomNo }, signal));
    return isKept === (answer === 'CONFIRM_EFFECTIVE') || undefined;
  };
  // Fixes the answer first and returns the function that useSave calls with the fields and the
  // signal.
  const answerWith =
    (answer: 'CONFIRM_EFFECTIVE' | 'CONFIRM_INVALID') =>
    async (seen: EntrustFields, { signal }: { signal: AbortSignal }) => {
      await post(APIS.editRoomEntrust, confirmedEntrust(seen, answer), signal);
      return true;
    };
  const valid = useSave(entrustment, {
    ...word,
    by: '委托有效',
    send: answerWith('CONFIRM_EFFECTIVE'),
    findSaved: (_, signal) => isAnswered('CONFIRM_EFFECTIVE', signal),
  });
  const invalid = useSave(entrustment, {
    ...word,
    by: '无效',
    // Only this answer asks first, because it clears the entrustment. A refusal in the dialog
    // becomes undefined.
    ask: async () => (await confirm(question)) || undefined,
    send: answerWith('CONFIRM_INVALID'),
    findSaved: (_, signal) => isAnswered('CONFIRM_INVALID', signal),
  });
  // Two savings share one page, which shows the state of '无效' while that one is running and the
  // state of '委托有效' otherwise.
  const page = invalid.isBusy ? invalid : valid;

  // The rows are locked and FormRows gets no onChange, so the broker can't alter what he is
  // judging.
  return (
    <FormPage
      title={title}
      openedForm={page.openedForm}
      isBusy={page.isBusy}
      isSent={page.isSent}
      onCancel={page.onCancel}
      buttons={[
        { text: '无效', isRefusal: true, onPress: invalid.submit },
        { text: '委托有效', onPress: valid.submit },
      ]}
    >
      {sections.map(({ title: heading, rows }) => (
        <FormSection key={heading} title={heading}>
          <FormRows rows={locked(rows)} form={entrustment.form} />
        </FormSection>
      ))}
    </FormPage>
  );
}
