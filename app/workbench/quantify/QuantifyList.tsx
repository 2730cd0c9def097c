/*
 * Holds the chosen period and connects the bar that changes it with the table that shows its
 * figures. A choice becomes a start and an end day, and the report is loaded for those.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';

import { goBack } from '../../core/navigation/navigation';
import { colors } from '../../core/theme/theme';
import { useToday } from '../../core/time/useNow';
import { LoadingOverlay } from '../../widgets/dialogs/LoadingOverlay';
import { Page } from '../../widgets/page/Page';
import { PeriodBar } from './PeriodBar';
import { type PeriodChoice, periodOf } from './periods';
import { QuantifyTable } from './QuantifyTable';
import { useQuantifyReport } from './useQuantifyReport';

/** The figures of the broker's work in a period. */
export function QuantifyList() {
  const [choice, setChoice] = useState<PeriodChoice>('昨日');
  const today = useToday();
  const period = periodOf(choice, today);
  const report = useQuantifyReport(period);
  const table = useRef<React.ComponentRef<typeof ScrollView>>(null);

  // Starts the table from the top again. A choice with the same days leaves the request as it was,
  // so it is reloaded explicitly: on 2 March 2026 both 昨日 and 本月 mean 1 March alone. The days are
  // compared one by one, because periodOf is called anew and its results needn't be the same
  // object.
  function choose(next: PeriodChoice) {
    setChoice(next);
    table.current?.scrollTo({ y: 0 });
    const { startTime, endTime } = periodOf(next, today);
    if (startTime === period.startTime && endTime === period.endTime) report.reload();
  }

  return (
    <Page title="量化指标" background={colors.page}>
      <LinearGradient colors={['#CFDFFD', colors.page]} style={styles.sky} />
      <PeriodBar choice={choice} onChoose={choose} />
      <QuantifyTable ref={table} {...report} />
      <LoadingOverlay visible={report.isLoading} onCancel={goBack} />
    </Page>
  );
}

const styles = StyleSheet.create({
  sky: { position: 'absolute', top: 0, left: 0, right: 0, height: 180 },
});
