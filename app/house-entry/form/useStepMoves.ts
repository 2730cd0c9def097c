import { useState } from 'react';

import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { globalToast } from '../../core/toast';
import { endTyping } from '../../core/typing/endTyping';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import type { Fault } from '../../widgets/forms/checks';
import type { RowsCase } from '../steps/RowsCase';
import { faultIn, type stepsOf } from '../steps/steps';

type Options = {
  steps: ReturnType<typeof stepsOf>;
  step: number;
  setStep: (step: number) => void;
  latest: () => HouseForm;
  wait: RowsCase['wait'];
  submit: () => unknown;
};

/**
 * Goes to the next step only if the present one has no fault. Another step takes the boxes of this one away, and so he
 * leaves them first.
 */
export function useStepMoves({ steps, step, setStep, latest, wait, submit }: Options) {
  const [fault, setFault] = useState<Fault>();

  function passes(checked: number) {
    const found = faultIn(steps, checked, latest());
    setFault(found);
    if (found) globalToast.show(found.text);
    return !found;
  }

  /** Rental companies must be chosen from their own list, so a typed company name is checked against it. */
  function checkCompany(goOn: () => void) {
    const { roomPropertyRightTypeEnum, companyName } = latest();
    if (step || roomPropertyRightTypeEnum !== 'COMPANY' || !companyName) return goOn();
    void wait(
      () => get(APIS.queryRentalCompanyForRoomKiv, { keyword: companyName }),
      (companies) => {
        const isTaken = companies?.some(({ rentalCompanyName }) => rentalCompanyName === companyName);
        if (isTaken) globalToast.show('填写的公司名称为包租公司，请重新填写');
        else goOn();
      },
    );
  }

  return {
    fault,
    async back() {
      if (!(await endTyping())) setStep(step - 1);
    },
    async next() {
      if ((await endTyping()) || !passes(step)) return;
      checkCompany(() => setStep(step + 1));
    },
    /** Checks all steps again, because the form may have changed since they were passed. */
    submitAll() {
      const faulty = steps.findIndex((_, index) => faultIn(steps, index, latest()));
      if (faulty < 0) return submit();
      passes(faulty);
      setStep(faulty);
    },
    /** The button in the header of an edit, which skips the steps of price and contacts. */
    async submitEarly() {
      if ((await endTyping()) || (step === 0 && !passes(0))) return;
      checkCompany(() => (passes(1) ? void submit() : setStep(1)));
    },
  };
}
