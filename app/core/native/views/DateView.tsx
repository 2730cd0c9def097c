import type { ComponentProps } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';

import * as dates from '../../../../phone/dates/DateView';
import { nativeView } from './nativeView';

type Props = ComponentProps<typeof dates.DateView>;

const Calendar = nativeView<Props & ViewProps>('DateView', dates.DateView);

/** Lets the broker choose a first and a last day. Fills its box and answers with the event "didPickDate". */
export const DateView = (props: Props) => <Calendar {...props} style={styles.filling} />;

const styles = StyleSheet.create({ filling: { flex: 1 } });
