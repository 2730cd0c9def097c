import { StyleSheet, View } from 'react-native';

import { DateView } from '../../core/native/views/DateView';
import { BottomSheet } from '../../widgets/dialogs/BottomSheet';
import type { DateRange } from './periods';

type Props = { visible: boolean; selectDate: DateRange; onClose: () => void };

/** The calendar of iPhones, which is a view and not a window. It sends its answer as "didPickDate". */
export const QuantifyDateModal = ({ visible, selectDate, onClose }: Props) => (
  <BottomSheet visible={visible} onClose={onClose}>
    <View style={styles.calendar}>
      <DateView selectDate={selectDate} />
    </View>
  </BottomSheet>
);

const styles = StyleSheet.create({ calendar: { height: 418 } });
