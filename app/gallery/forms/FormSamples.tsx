/*
 * Takes one form through two steps, first with open rows and then with the same rows locked. Both
 * steps read the same form, so what was typed is still there after going back. Saving runs through
 * useSave, which is given the checks and the send function.
 */
import { useState } from 'react';

import { Refused } from '../../core/http/failures';
import { pause } from '../../core/time/timers';
import { FormRows } from '../../widgets/forms/FormRows';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { FormSection } from '../../widgets/forms/page/FormSection';
import { useSave } from '../../widgets/forms/saving/useSave';
import { useRecordForm } from '../../widgets/forms/useRecordForm';
import type { SamplesProps } from '../Samples';
import { checks, empty, type House, rows } from './sampleHouse';

/**
 * Answers after half a second. Returning means the house was accepted; an empty remark is refused
 * by throwing.
 */
async function send({ remark }: House) {
  await pause(500);
  if (!remark) throw new Refused('E0001', '服务器没有接受：备注是空的');
}

const steps = ['可以填写', '不能更改'];

/** Every kind of row, first open and then locked. */
export function FormSamples({ title }: SamplesProps) {
  const [step, setStep] = useState(0);
  const house = useRecordForm({ record: title, start: empty });
  const { form, change } = house;
  // submit goes to the last button, and everything else is spread on FormPage.
  const { submit, ...page } = useSave(house, { checks, send, doneText: '保存成功', closes: true });

  const next = { text: '下一步', onPress: () => setStep(1) };
  const last = [
    { text: '上一步', isMinor: true, onPress: () => setStep(0) },
    { text: '提交', onPress: submit },
  ];
  // Step 0 counts as false and gives the open rows with 下一步; step 1 gives locked copies, which
  // leave the shared rows unchanged.
  return (
    <FormPage {...page} title={title} steps={steps} step={step} buttons={step ? last : [next]}>
      <FormSection title={steps[step]}>
        <FormRows
          rows={step ? rows.map((row) => ({ ...row, locked: () => true })) : rows}
          form={form}
          onChange={change}
        />
      </FormSection>
    </FormPage>
  );
}
