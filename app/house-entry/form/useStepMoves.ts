import { useState } from 'react';

import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { globalToast } from '../../core/toast';
import { cutTooLong } from '../../core/typing/tooLong';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import type { Fault } from '../../widgets/forms/checks';
import type { RowsCase } from '../steps/RowsCase';
import { faultIn, type stepsOf } from '../steps/steps';

type Options = {
  steps: ReturnType<typeof stepsOf>;
  step: number;
  setStep: (step: number) => void;
  form: HouseForm;
  wait: RowsCase['wait'];
  submit: () => unknown;
};

/** Goes to the next step only if the present one has no fault. */
export function useStepMoves({ steps, step, setStep, form, wait, submit }: Options) {
  const { roomPropertyRightTypeEnum, companyName } = form;
  const [fault, setFault] = useState<Fault>();

  function passes(checked: number) {
    const found = faultIn(steps, checked, form);
    setFault(found);
    if (found) globalToast.show(found.text);
    return !found;
  }

  /** Rental companies must be chosen from their own list, so a typed company name is checked against it. */
  const hasCompany = roomPropertyRightTypeEnum === 'COMPANY' && !!companyName;
  const checkCompany = (goOn: () => void) =>
    void wait(
      () => get(APIS.queryRentalCompanyForRoomKiv, { keyword: companyName }),
      (companies) => {
        const isTaken = companies?.some(({ rentalCompanyName }) => rentalCompanyName === companyName);
        if (isTaken) globalToast.show('填写的公司名称为包租公司，请重新填写');
        else goOn();
      },
    );

  return {
    fault,
    next() {
      if (cutTooLong() || !passes(step)) return;
      if (step === 0 && hasCompany) checkCompany(() => setStep(1));
      else setStep(step + 1);
    },
    /** Checks all steps again, because the form may have changed since they were passed. */
    submitAll() {
      const faulty = steps.findIndex((_, index) => faultIn(steps, index, form));
      if (faulty < 0) return submit();
      passes(faulty);
      setStep(faulty);
    },
    /** The button in the header of an edit, which skips the steps of price and contacts. */
    submitEarly() {
      if (step === 0 && !passes(0)) return;
      const send = () => (passes(1) ? void submit() : setStep(1));
      if (step === 0 && hasCompany) checkCompany(send);
      else send();
    },
  };
}
