import { StyleSheet } from 'react-native';

import { screen } from '../../core/native/metrics';
import { DateView } from '../../core/native/views/DateView';
import { BottomSheet } from '../../widgets/dialogs/BottomSheet';
import type { DateRange } from './periods';

type Props = { visible: boolean; selectDate: DateRange; onClose: () => void };

/** The calendar of iPhones, which is a view and not a window. It sends its answer as "didPickDate". */
export const QuantifyDateModal = ({ visible, selectDate, onClose }: Props) => (
  <BottomSheet visible={visible} onClose={onClose} style={styles.sheet}>
    <DateView selectDate={selectDate} />
  </BottomSheet>
);

const styles = StyleSheet.create({ sheet: { height: 418 + screen.statusButtonHeight } });
