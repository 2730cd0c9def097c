/*
 * A form that records one follow-up together with the customer's urgency and status. It starts
 * from the values in the route, so it can be drawn before anything is loaded, and `load` then
 * supplies the customer's current statuses. `useRecordForm` holds the values, `rows` describes the
 * fields, and `useSave` combines both with the checks and the request. The written text belongs to
 * the new follow-up and not to the customer, so loading must not replace it.
 */
import { loadCustomer } from '../../business/customers/loadCustomer';
import { recordChanged } from '../../business/recordChanged';
import { APIS } from '../../core/http/apis';
import { Explained } from '../../core/http/failures';
import { post } from '../../core/http/request';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { stripEmoji } from '../../core/tool/texts';
import { orderFollowStatuses, orderRequirementTypes } from '../../domain/customers/customers';
import { items } from '../../domain/enumItems';
import type { Check } from '../../widgets/forms/checks';
import { isMissing } from '../../widgets/forms/faults';
import type { FormRow } from '../../widgets/forms/FormRow';
import { FormRows } from '../../widgets/forms/FormRows';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { FormSection } from '../../widgets/forms/page/FormSection';
import { useSave } from '../../widgets/forms/saving/useSave';
import { useRecordForm } from '../../widgets/forms/useRecordForm';
import { StatusButtons } from './StatusButtons';

type Status = ScreenProps<'FollowInfo'>['route']['params'];
/**
 * What the form holds. `customerName` is left out, because it only serves to name the customer in
 * `about`.
 */
type FollowUp = Omit<Status, 'customerName'> & { appFollowInfo: string };

/**
 * Each entry names a field, a test that is true when something is wrong, and the message for it. A
 * test can also look at the other values, as the last one does.
 */
const checks: Check<FollowUp>[] = [
  ['orderFollowStatusEnum', isMissing, '请选择跟进状态'],
  ['orderRequirementTypeEnum', isMissing, '请确定客户需求'],
  // `OTHER` would need a text, and this screen has no box for it. Choosing a status removes it.
  [
    'orderFollowStatusEnum',
    (_, { orderPutOffReasonEnum }) => orderPutOffReasonEnum === 'OTHER',
    '请重新点选跟进状态',
  ],
];

/**
 * Picks the fields one by one, because it also gets a whole customer from `loadCustomer`, whose
 * other fields must stay out of the form.
 */
const startOf = ({
  orderId,
  orderRequirementTypeEnum,
  orderFollowStatusEnum,
  orderPutOffReasonEnum,
}: Status): FollowUp => ({
  orderId,
  orderRequirementTypeEnum,
  orderFollowStatusEnum,
  orderPutOffReasonEnum,
  appFollowInfo: '',
});

/** Records what happened with a customer, how urgent he is and how far the broker has got. */
export function FollowInfo({ route: { params } }: ScreenProps<'FollowInfo'>) {
  const followUp = useRecordForm({
    record: params.orderId,
    start: startOf(params),
    // `appFollowInfo` has to come after the spread: `startOf` sets it to an empty text, which
    // would otherwise replace what the form already holds.
    load: async (signal, { appFollowInfo }) => ({
      ...startOf(await loadCustomer({ orderId: params.orderId }, signal)),
      appFollowInfo,
    }),
    // Each follow-up is another one. Only the statuses are the customer's.
    isNew: true,
    // The page below may have been open for hours.
    isOld: true,
    together: [['orderFollowStatusEnum', 'orderPutOffReasonEnum']],
  });
  const { form, stored, change } = followUp;
  const rows: FormRow<FollowUp>[] = [
    {
      label: '客户需求',
      kind: 'radio',
      field: 'orderRequirementTypeEnum',
      options: items(orderRequirementTypes),
    },
    {
      label: '跟进信息',
      kind: 'longText',
      field: 'appFollowInfo',
      placeholder: '请输入跟进信息',
      maxLength: 300,
      clean: stripEmoji,
    },
    {
      label: '跟进状态',
      kind: 'custom',
      field: 'orderFollowStatusEnum',
      // A customer may have no status yet. That gives an empty text instead of a lookup with null.
      said: ({ orderFollowStatusEnum: status }) => (status ? orderFollowStatuses[status] : ''),
      isHigh: true,
      // `value` is the current choice, `start` the stored status. If `HAD_TAKE_SEE` is stored, the
      // broker can go back to it after trying another status, although its button would otherwise
      // only show a hint. `tools.change` takes the status and the reason for putting off in one
      // step.
      draw: ({ orderFollowStatusEnum }, tools) => (
        <StatusButtons
          value={orderFollowStatusEnum}
          start={stored.orderFollowStatusEnum}
          change={tools.change}
        />
      ),
    },
  ];
  const { submit, ...page } = useSave(followUp, {
    checks,
    rows,
    async send(written, { signal }) {
      // A falsy answer counts as a failure, even though the request itself went through. Without
      // the throw, `send` would end normally and the follow-up would pass for saved.
      if (!(await post(APIS.saveOrderFollowInfo, written, signal))) throw new Explained('保存失败');
    },
    about: () => params.customerName,
    doneText: '保存成功',
    tellOthers: recordChanged.customer,
    closes: true,
  });

  return (
    <FormPage title="跟进" {...page} buttons={[{ text: '保存', onPress: submit }]}>
      <FormSection>
        <FormRows rows={rows} form={form} onChange={change} />
      </FormSection>
    </FormPage>
  );
}
