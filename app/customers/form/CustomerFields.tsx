/*
 * Lets a broker fill in, check and store a customer. `useRecordForm` holds the form and its
 * unsaved input, and `useSave` takes it through the save: `ask` settles what the broker must
 * decide, `send` posts it, and `onDone` tells others. A customer who was stored while the broker
 * typed on stays open, now under his `orderId`. For a plan such a customer is kept in `corrected`
 * and reported only when the form is left.
 */
import { useQuery } from '@tanstack/react-query';

import { useRef, useState } from 'react';

import { emit } from '../../core/events';
import { Explained } from '../../core/http/failures';
import { get, post } from '../../core/http/request';
import { navigate } from '../../core/navigation/navigation';
import { useRights } from '../../core/session/permissions';
import { globalToast } from '../../core/toast';
import { confirm } from '../../widgets/dialogs/confirm';
import { FormRows } from '../../widgets/forms/FormRows';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { FormSection } from '../../widgets/forms/page/FormSection';
import { emptiedRows } from '../../widgets/forms/rows/emptiedRows';
import { useSave } from '../../widgets/forms/saving/useSave';
import { useRecordForm } from '../../widgets/forms/useRecordForm';
import type { CustomerForm } from './customerForm';
import { recordOf, shape } from './customerRecord';
import { loadKnownCustomer } from './loadCustomerForm';
import type { CustomerFormParams } from './params';
import { infoRows } from './rows/infoRows';
import { intentionRows, remarkRows } from './rows/intentionRows';
import { customerChecks } from './saving/checks';
import { withKept } from './saving/emptiedPhones';
import { findCustomer } from './saving/findCustomer';
import { explainFailure } from './saving/givenAway';
import { bodyOf, completed, pathOf } from './saving/request';
import { tellCustomerLists, tellSaved } from './saving/tellSaved';
import { useKnownNumber } from './saving/useKnownNumber';
import { useCustomerUsage } from './useCustomerUsage';

/**
 * In the order of the page. Saving and the message about emptied fields both go by these rows.
 */
const allRows = [...infoRows, ...intentionRows, ...remarkRows];

type Props = {
  title: string;
  params: CustomerFormParams;
  start: CustomerForm;
};

/** `isAllocated`: the server is to choose the broker of the new customer. */
type Asked = { isAllocated: boolean };
/**
 * `body` is what was sent, kept for those who are told of the saved customer.
 */
type Saved = Asked & { orderId: string; body: object };

export function CustomerFields({ title, params, start }: Props) {
  const usage = useCustomerUsage(params);
  const isKnown = !!start.order;
  /** Also that of a new customer, if the broker has changed the form after he was stored. */
  const [orderId, setOrderId] = useState(start.order?.orderId);
  /** The customer of a plan, stored while the broker was correcting him. The plan waits for the correction. */
  const corrected = useRef<Saved>(undefined);
  const record = recordOf(params);
  const customer = useRecordForm({
    ...shape,
    moment: isKnown ? [] : ['callTime'],
    record,
    // He would type the next customer's name over the last one's, and leave him his wishes.
    offer: record ? undefined : '上次有未保存的内容，是否继续填写？',
    start,
    load: orderId ? (signal, before) => loadKnownCustomer(params, orderId, signal, before) : undefined,
    // A customer still waiting in `corrected` is reported now, since no further save will do it.
    // Otherwise a plan gets its `onCallBack`, so that it learns that the form was closed.
    onLeave() {
      usage.left();
      if (corrected.current) tellSaved(params, corrected.current);
      else if (params.type === 'plan') params.onCallBack?.();
      emit('closeTransfer');
    },
  });
  const { form, change, latest } = customer;

  /** Another channel or business takes wishes away that stand further down. */
  function enter(part: Partial<CustomerForm>) {
    // Read before `change` and once more after it, because `form` stays that of the last render.
    // The difference shows which rows were emptied by the change.
    const before = latest();
    change(part);
    const emptied = emptiedRows(allRows, part, { before, now: latest() });
    if (emptied.length) globalToast.show(`${emptied.join('、')}已清空`);
  }

  const mayUse = useKnownNumber(form.callerNumber, () => change({ callerNumber: '' }));
  // A locked number can be masked, such as `13*******78`. It can't be looked up, so neither
  // leaving the field nor saving checks it.
  const isOpenNumber = !form.locked.includes('callerNumber');
  const mayAllocate = useAllocation(form);

  const { submit, ...page } = useSave<CustomerForm, Saved, Asked>(customer, {
    complete: completed,
    checks: customerChecks,
    rows: allRows,
    // Returning nothing ends the attempt without an answer for `send`. The number comes first,
    // then the phones, and the question about allocation last, so it isn't put to a broker whose
    // form can't be sent yet.
    async ask(complete, whileBusy) {
      if (isOpenNumber && !(await mayUse(complete.callerNumber, whileBusy))) return;
      const phones = await withKept(complete.phones);
      // The phones are put back into the form instead of being sent, so the broker sees them
      // before he saves again.
      if (phones) return void change({ phones });
      if (!mayAllocate) return { isAllocated: false };
      const content = '订单保存之后，分配方式是否按自动分配？';
      const answers = { okText: '是,自动分配', cancelText: '否,保存订单', mustChoose: true };
      // `mustChoose` matters because both answers save: one picks automatic allocation, the other
      // keeps the customer with the broker.
      return { isAllocated: await confirm({ content, ...answers }) };
    },
    async send(complete, { asked: { isAllocated }, signal }) {
      const body = bodyOf(complete, params);
      try {
        const orderId = await post(pathOf(complete, isAllocated), body, signal);
        // An answer without an id is treated as a failure, since everything after the save needs
        // the id. Thrown inside the `try`, it is also counted by `usage.failed`.
        if (!orderId) throw new Explained('保存失败');
        return { orderId, body, isAllocated };
      } catch (error) {
        usage.failed(error);
        throw error;
      }
    },
    // Finds out whether a new customer was stored after all when the answer to `send` is in doubt.
    // A known customer gives undefined, as his being there says nothing about the change. One who
    // is found counts as not allocated, so `closes` doesn't lead to the list.
    async findSaved(sent, signal) {
      const orderId = isKnown ? undefined : await findCustomer(sent, signal);
      return orderId ? { orderId, body: bodyOf(sent, params), isAllocated: false } : undefined;
    },
    // The id is set only after loading has worked. From then on `load` fetches this customer.
    async thenChanges(saved, signal) {
      const stored = await loadKnownCustomer(params, saved.orderId, signal);
      setOrderId(saved.orderId);
      return stored;
    },
    about: ({ customerName }) => customerName,
    doneText: isKnown ? '修改成功' : '添加成功',
    tellOthers: () => tellCustomerLists(params),
    // `holdsMore` is true if the broker typed on during the save. A plan then has to wait for the
    // correction; a later save without more input clears `corrected` and tells it directly.
    onDone(saved) {
      usage.done();
      corrected.current = params.type === 'plan' && customer.holdsMore() ? saved : undefined;
      if (saved && !corrected.current) tellSaved(params, saved);
    },
    // Only an allocated customer leads to the customer list.
    closes: (saved) => saved?.isAllocated && navigate('CustomerList'),
    explain: (error) => explainFailure(error, customer.openedForm),
  });

  const rowsOf = (rows: typeof infoRows) => (
    <FormRows
      rows={rows}
      form={form}
      onChange={enter}
      onLeave={(field) => {
        // Checks the number as soon as the field is left, so a broker learns of a problem before
        // he fills in the rest. `ask` repeats the check before saving.
        if (field === 'callerNumber' && isOpenNumber) void mayUse(form.callerNumber);
      }}
    />
  );
  return (
    <FormPage title={title} {...page} buttons={[{ text: '保存', onPress: submit }]}>
      <FormSection title="客户信息">{rowsOf(infoRows)}</FormSection>
      <FormSection title="客户意向">{rowsOf(intentionRows)}</FormSection>
      <FormSection title="客户备注">{rowsOf(remarkRows)}</FormSection>
    </FormPage>
  );
}

/** Whether the broker may leave it to the server who gets the new customer. */
function useAllocation({ variant, mayChangeType, businessSegmentsEnum }: CustomerForm) {
  const isHeld = useRights().holds('KIV_ORDER_AUTOMATIC_ALLOCATE');
  // A known customer has a broker already, and a plan needs one of the broker's own customers.
  const isOwn = variant === 'edit' || variant === 'plan';
  // Also decides whether the switch is asked for at all: an edit, a plan or a broker without the
  // right causes no request.
  const mayShareOut = !isOwn && mayChangeType && isHeld;
  const { data: isOn } = useQuery({
    queryKey: ['automatic allocation'],
    queryFn: ({ signal }) => get('/security/order/order/automaticSwitchIsOpen', {}, signal),
    enabled: mayShareOut,
  });
  // The segment is left out of `enabled`, so the switch is usually known before the broker picks
  // `LEASE`. Until it is known this is false, and saving asks no question.
  return mayShareOut && !!isOn && businessSegmentsEnum === 'LEASE';
}
