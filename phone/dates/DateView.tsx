import { raise } from '../events';
import { DateRangePicker } from './DateRangePicker';

type Props = { selectDate: { beginDate?: number | string; endDate?: number | string } };

/** The picker as a native view, as iPhone screens use it. The answer comes with the event "didPickDate". */
export const DateView = ({ selectDate }: Props) => (
  <DateRangePicker
    preset={selectDate}
    onPick={(range) => raise('didPickDate', range)}
    onClose={() => raise('didPickDate', { close: '1' })}
  />
);
