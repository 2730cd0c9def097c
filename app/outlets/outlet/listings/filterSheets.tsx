/*
 * Three sheets for the listing filter: a wheel for one choice, a price range and a form with
 * further conditions. Each keeps a draft of its own that starts from the given value, and hands it
 * over through onClose only on confirmation. Leaving by the left button calls onClose without a
 * value, which tells the caller to keep its filter.
 */
import { useState } from 'react';

import { globalToast } from '../../../core/toast';
import { isEmpty } from '../../../core/tool/emptiness';
import { EnterContext } from '../../../core/typing/EnterContext';
import { MoreForm } from '../../../widgets/filters/more/MoreForm';
import type { FilterValues } from '../../../widgets/filters/more/sectionRules';
import { RangeFields, typedRange } from '../../../widgets/filters/ranges/RangeFields';
import { listingForm } from '../../filters/moreForms';
import { orderFault, type PriceChoice, prices, typedNumber } from '../../filters/ranges';
import { ChoiceWheel } from './ChoiceWheel';
import { FilterSheet } from './FilterSheet';

type Props<Value> = {
  visible: boolean;
  value: Value;
  /** Called without a value if the broker changes nothing. */
  onClose: (value?: Value) => void;
};

type WheelProps<Value> = Props<Value> & {
  title: string;
  choices: readonly Readonly<{ value: Value; label: string }>[];
};

export function WheelSheet<Value extends string>({ title, choices, onClose, ...props }: WheelProps<Value>) {
  // The given value is read on mounting only. A later change of props.value doesn't reach the
  // draft while the sheet stays mounted; the same holds for the other two sheets.
  const [value, setValue] = useState(props.value);
  return (
    <FilterSheet
      {...props}
      title={title}
      left="取消"
      onLeft={() => onClose()}
      onOk={() => onClose(value)}
      onClose={onClose}
    >
      <ChoiceWheel choices={choices} value={value} onChange={setValue} />
    </FilterSheet>
  );
}

/** "重置" empties the sheet, or closes it if it is already empty. */
export function PriceSheet({ onClose, ...props }: Props<PriceChoice>) {
  const [price, setPrice] = useState(props.value);

  // Shared by the OK button and, through EnterContext, the fields inside, so both ways pass the
  // same check.
  function confirm() {
    // A range in the wrong order keeps the sheet open with its draft, and only a message appears.
    const fault = orderFault(typedRange(price));
    if (fault) globalToast.show(fault);
    else onClose(price);
  }

  return (
    <FilterSheet
      {...props}
      title="价格选择"
      left="重置"
      onLeft={() => (typedRange(price).every(isEmpty) ? onClose() : setPrice({}))}
      onOk={confirm}
      onClose={onClose}
    >
      <EnterContext value={confirm}>
        <RangeFields kinds={prices} read={typedNumber} value={price} onChange={setPrice} />
      </EnterContext>
    </FilterSheet>
  );
}

export function MoreSheet({ onClose, ...props }: Props<FilterValues>) {
  const [values, setValues] = useState(props.value);
  // There is no check here, unlike the prices. An emptied form is handed over as {}, which differs
  // from closing without a value.
  const confirm = () => onClose(values);
  return (
    <FilterSheet
      {...props}
      title="更多"
      left="重置"
      onLeft={() => (Object.values(values).every(isEmpty) ? onClose() : setValues({}))}
      onOk={confirm}
      onClose={onClose}
    >
      <EnterContext value={confirm}>
        <MoreForm form={listingForm} value={values} onChange={setValues} requestData={{}} />
      </EnterContext>
    </FilterSheet>
  );
}
