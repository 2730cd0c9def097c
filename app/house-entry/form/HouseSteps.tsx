/*
 * Takes a broker through four steps of entering or editing a house, up to the submit. The form
 * lives in useHouseForm, and edits from the rows and the contacts reach it through `change`, which
 * first asks if a new lease type would clear the entries. The rows of the steps are built anew
 * from the form on each render: the page draws those of the current step, while the submit gets
 * them as one list. The hooks feed each other, so their order counts: usage before the form, the
 * form before the address check, the submit before the moves.
 */
import { useState } from 'react';

import { replaceRoute } from '../../core/navigation/navigation';
import { toastFailure } from '../../core/toast';
import { useAwaited } from '../../core/useAwaited';
import { isWhole } from '../../domain/house-entry/changes';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import { propertyTypeList } from '../../domain/houses/houseFormLists';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { confirm } from '../../widgets/dialogs/confirm';
import { useBusy } from '../../widgets/dialogs/useBusy';
import { FormRows } from '../../widgets/forms/FormRows';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { FormSection } from '../../widgets/forms/page/FormSection';
import { HouseContacts } from '../contacts/HouseContacts';
import { claimIn, type HouseEntryParams } from '../params';
import { stepsOf } from '../steps/steps';
import { type Begun, begunIn } from './begunHouse';
import { type Opening, loadFound } from './opening';
import { useAddressCheck } from './useAddressCheck';
import { useHouseForm } from './useHouseForm';
import { useHouseSubmit } from './useHouseSubmit';
import { useHouseUsage } from './useHouseUsage';
import { useOffers } from './useOffers';
import { useStepMoves } from './useStepMoves';

type Props = {
  opening: Opening;
  params: HouseEntryParams;
  /** The house that the broker had begun before he went on with the stored one at the same address. */
  begun?: Begun;
  onExisting: (opening: Opening, begun: Begun) => void;
};

const PRICE = '价格信息';
const RENT = '租金信息';

/** The four steps: how the house is offered, its facts, its price and its contacts. */
export function HouseSteps({ opening: first, params, begun, onExisting }: Props) {
  // Once a new house is stored, further changes go to that one.
  const [made, setMade] = useState<Opening>();
  // `entry`, `start` and `isNew` are read from this one, so they switch together as soon as
  // useHouseSubmit reports a stored house through onMade.
  const opening = made ?? first;
  const { entry, start } = opening;
  const isNew = entry.pageType === 'add';
  const [step, setStep] = useState(0);
  // The third step of a new house is called "price" until the broker chooses between rent and sale.
  const [priceTitle, setPriceTitle] = useState(isNew || start.leaseTypeEnum === 'SALE' ? PRICE : RENT);

  const usage = useHouseUsage(params);
  const house = useHouseForm({ opening, params, begun, onLeave: (left) => usage.left(left, isNew) });
  const { form } = house;
  async function change(part: Partial<HouseForm>) {
    const { leaseTypeEnum, roomPropertyRightTypeEnum } = part;
    // He is asked only if the type really differs and a garden is already chosen. With RENT in the
    // form, SALE brings the question and RENT doesn't. It comes before house.change, so after a
    // "no" both the form and the step title are as before.
    const beginsAnew = leaseTypeEnum && leaseTypeEnum !== form.leaseTypeEnum && !!form.gardenId;
    if (beginsAnew && !(await confirm({ title: '切换租售类型将清空已填写的内容，是否继续？' }))) return;
    house.change(part);
    // This doesn't wait for a different type: tapping the one that the form already has also
    // replaces the neutral title of a new house.
    if (leaseTypeEnum) setPriceTitle(leaseTypeEnum === 'SALE' ? PRICE : RENT);
    if (roomPropertyRightTypeEnum)
      usage.chose(propertyTypeList.find(({ id }) => id === roomPropertyRightTypeEnum)?.name ?? '');
  }

  const { whileBusy } = useBusy();
  const checkAddress = useAddressCheck({
    latest: house.latest,
    start,
    sent: house.openedForm.saving.asSent,
    onRefused: usage.checked,
    claim: claimIn(params),
    // Ends this record first, then opens the screen afresh with the same params. AddHouse then
    // looks for a remembered claim before it loads an opening.
    onListed() {
      house.openedForm.end();
      replaceRoute(house.openedForm.screen, 'AddHouse', params);
    },
    onExisting(roomId) {
      // Taken before the request, since both the loading and begunIn need the form as he left it.
      // If the loading fails, he gets a toast and this record hasn't been ended, so he can go on
      // here.
      const left = house.openedForm.record.now();
      void whileBusy(() => loadFound(roomId, left.form)).then((found) => {
        // The next new house is another one.
        house.openedForm.end();
        // AddHouse keys this component by the room id, so another id mounts it anew, at the first
        // step and without `made`.
        onExisting(found, begunIn(left, begun));
      }, toastFailure);
    },
  });
  // `step` is still the one in which he pressed the button, even if `next` has moved on meanwhile.
  // So 1 means the second step, and the address check runs without holding him up.
  async function goOn() {
    await next();
    // The number may come from a draft, so that he hasn't been in its box.
    if (step === 1) void checkAddress();
  }
  const leaveField = (field: string) => {
    if (field === 'roomNumber' || (field === 'coveredArea' && isWhole(form))) void checkAddress();
  };

  const { wait, isWaiting } = useAwaited(`${step} ${form.companyName ?? ''}`);
  const steps = stepsOf({ ...entry, ...useOffers(), params, wait }, form.actualUseEnum === 'SHOP');
  // Takes the rows out of their steps and sections, because a submit concerns the whole house and
  // not just the visible step.
  const rows = steps.flat(2);
  const { submit, ...saving } = useHouseSubmit({
    house,
    rows,
    opening,
    params,
    usage,
    onMade: setMade,
  });
  const { fault, back, next, submitAll, submitEarly } = useStepMoves({
    steps,
    step,
    setStep,
    latest: house.latest,
    wait,
    submit,
  });

  const forward =
    step === 3 ? { text: '提交', onPress: submitAll } : { text: '下一步', loading: isWaiting, onPress: goOn };
  // The early submit goes by the params, not by `entry`. A stored house that he reached from a new
  // entry keeps the page type "add" there, so it has no such button. `fault` stands after
  // `saving`, so the one from the step moves wins.
  return (
    <FormPage
      title={params.title}
      steps={['基础信息', '房源信息', priceTitle, '联系人']}
      step={step}
      buttons={step ? [{ text: '上一步', isMinor: true, onPress: back }, forward] : [forward]}
      right={
        params.pageType === 'edit' &&
        step < 2 && (
          <ThemedButton type="text" onPress={submitEarly}>
            提交
          </ThemedButton>
        )
      }
      {...saving}
      fault={fault}
    >
      {steps[step]?.map((rows, index) => (
        <FormSection key={index}>
          <FormRows rows={rows} form={form} onChange={change} onLeave={leaveField} />
        </FormSection>
      ))}
      {step === 3 && (
        <HouseContacts
          record={house.openedForm.name}
          entry={entry}
          form={form}
          stored={house.stored}
          change={change}
        />
      )}
    </FormPage>
  );
}
