import { useQuery } from '@tanstack/react-query';

import { emit } from '../../core/events';
import { Explained } from '../../core/http/failures';
import { get, post } from '../../core/http/request';
import { orLater } from '../../core/http/thenTell';
import { navigate } from '../../core/navigation/navigation';
import { useRights } from '../../core/session/permissions';
import { confirm } from '../../widgets/dialogs/confirm';
import { useKeptForm } from '../../widgets/forms/drafts/useKeptForm';
import { FormRows } from '../../widgets/forms/FormRows';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { FormSection } from '../../widgets/forms/page/FormSection';
import { useSubmit } from '../../widgets/forms/useSubmit';
import type { CustomerForm } from './customerForm';
import { merging, recordOf } from './kept';
import { loadCustomer } from './loadCustomer';
import type { CustomerFormParams } from './params';
import { infoRows } from './rows/infoRows';
import { intentionRows, remarkRows } from './rows/intentionRows';
import { customerChecks } from './saving/checks';
import { withKept } from './saving/emptiedPhones';
import { enteredPrice } from './saving/prices';
import { bodyOf, pathOf } from './saving/request';
import { finishLate, tellCustomerLists, tellSaved } from './saving/tellSaved';
import { useKnownNumber } from './saving/useKnownNumber';
import { useCustomerUsage } from './useCustomerUsage';

const allRows = [...infoRows, ...intentionRows, ...remarkRows];

type Props = {
  title: string;
  params: CustomerFormParams;
  start: CustomerForm;
};

/** `isAllocated`: the server is to choose the broker of the new customer. */
type Complete = CustomerForm & { isAllocated: boolean };
type Saved = { orderId: string; body: object; isAllocated: boolean };

export function CustomerFields({ title, params, start }: Props) {
  const usage = useCustomerUsage(params);
  const { form, change, renew } = useKeptForm(start, {
    ...merging,
    record: recordOf(params),
    onLeave() {
      usage.left();
      if (params.type === 'plan') params.onCallBack?.();
      emit('closeTransfer');
    },
  });

  const mayUse = useKnownNumber(form.callerNumber, () => change({ callerNumber: '' }));
  const isOpenNumber = !form.locked.includes('callerNumber');
  const mayAllocate = useAllocation(form);

  const { submit, ...busy } = useSubmit<Complete, Saved>({
    form: { ...form, orderPriceEnum: enteredPrice(form), isAllocated: false },
    checks: customerChecks,
    rows: allRows,
    async ask(complete, whileBusy) {
      if (isOpenNumber && !(await mayUse(complete.callerNumber, whileBusy))) return;
      const phones = await withKept(complete.phones);
      if (phones) return void change({ phones });
      if (!mayAllocate) return complete;
      const content = '订单保存之后，分配方式是否按自动分配？';
      const answers = { okText: '是,自动分配', cancelText: '否,保存订单', mustChoose: true };
      return { ...complete, isAllocated: await confirm({ content, ...answers }) };
    },
    renew: start.order
      ? async (complete, signal) => {
          const newest = renew(await loadCustomer(params, signal));
          return { ...complete, ...newest, orderPriceEnum: enteredPrice(newest) };
        }
      : undefined,
    async send({ isAllocated, ...complete }, signal) {
      const body = bodyOf(complete, params);
      try {
        const saving = post(pathOf(complete, isAllocated), body, signal);
        const orderId = await orLater(saving, signal, (id) => id && finishLate(params, isAllocated));
        if (!orderId) throw new Explained('保存失败');
        return { orderId, body, isAllocated };
      } catch (error) {
        usage.failed(error);
        throw error;
      }
    },
    doneText: start.order ? '修改成功' : '添加成功',
    tellOthers: () => tellCustomerLists(params),
    onDone(saved) {
      usage.done();
      tellSaved(params, saved);
      // After the form has closed.
      if (saved.isAllocated) requestAnimationFrame(() => navigate('CustomerList'));
    },
    closes: true,
  });

  const rowsOf = (rows: typeof infoRows) => (
    <FormRows
      rows={rows}
      form={form}
      onChange={change}
      onLeave={(field) => {
        if (field === 'callerNumber' && isOpenNumber) void mayUse(form.callerNumber);
      }}
    />
  );
  return (
    <FormPage title={title} {...busy} buttons={[{ text: '保存', onPress: submit }]}>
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
  const mayShareOut = !isOwn && mayChangeType && isHeld;
  const { data: isOn } = useQuery({
    queryKey: ['automatic allocation'],
    queryFn: ({ signal }) => get('/security/order/order/automaticSwitchIsOpen', {}, signal),
    enabled: mayShareOut,
  });
  return mayShareOut && !!isOn && businessSegmentsEnum === 'LEASE';
}
