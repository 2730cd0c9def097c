import { raise } from '../events';
import { DateRangePicker } from './DateRangePicker';

type Props = { selectDate: { beginDate?: number | string; endDate?: number | string } };

/** The range picker as a view of its own, as iPhone screens place it. It answers with the event "didPickDate". */
export const DateView = ({ selectDate }: Props) => (
  <DateRangePicker
    preset={selectDate}
    onPick={(range) => raise('didPickDate', range)}
    onClose={() => raise('didPickDate', { close: '1' })}
  />
);
