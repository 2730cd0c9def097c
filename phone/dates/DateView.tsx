import { raise } from '../events';
import type { PresetRange } from './dateRange';
import { DateRangePicker } from './DateRangePicker';

type Props = { selectDate: PresetRange };

/** The picker as a native view, as iPhone screens use it. The answer comes with the event "didPickDate". */
export const DateView = ({ selectDate }: Props) => (
  <DateRangePicker
    preset={selectDate}
    onPick={(range) => raise('didPickDate', range)}
    onClose={() => raise('didPickDate', { close: '1' })}
  />
);
