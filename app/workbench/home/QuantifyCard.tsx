/*
 * Shows the broker's figures from the first of the month until today, with a link to the full
 * list. The right, the person and the day together decide the request, so a change of day asks for
 * a new period. Without the right or without a record there is no card at all, not even a frame. A
 * failed load is tried again when he returns to the page.
 */
import { StyleSheet, Text, View } from 'react-native';

import { APIS } from '../../core/http/apis';
import { push } from '../../core/navigation/navigation';
import { useRights } from '../../core/session/permissions';
import { usePerson } from '../../core/session/person';
import { colors, space, text } from '../../core/theme/theme';
import { formatDate } from '../../core/time/dates';
import { useToday } from '../../core/time/useNow';
import { monthFigures } from '../../domain/workbench/quantify';
import { useRecord } from '../../widgets/details/useRecord';
import { useOnReturn } from '../../widgets/page/front/useOnReturn';
import { HomeCard } from './HomeCard';

/** The number of digits that fit at full size. Browsers don't shrink longer ones by themselves. */
const ROOM = 8;

/** The broker's figures of this month, if he may see them. */
export function QuantifyCard() {
  const rights = useRights();
  const personId = usePerson().data?.id;
  const today = useToday();
  const isAllowed = rights.holds('KIV_QUERY_QUANTITATIVE');
  // `null` in place of parameters as long as he lacks the right or his id isn't known yet.
  const { record, retry } = useRecord(
    APIS.queryHomeQuantification,
    isAllowed && personId ? { personId, ...monthUntil(today) } : null,
  );
  useOnReturn(retry);
  // Stands after the hooks, because React needs them to run in the same order at each drawing.
  if (!isAllowed || !record) return null;

  // A figure of 8 characters keeps the size 22, one of 9 gets 16. Points and signs count too,
  // since the length is that of the text.
  return (
    <HomeCard title="本月量化" more={{ text: '查看更多', press: () => push('QuantifyList') }}>
      <View style={styles.figures}>
        {monthFigures.map(({ field, label }) => (
          <View key={field} style={styles.figure}>
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              style={[styles.number, String(record[field]).length > ROOM && styles.long]}
            >
              {record[field]}
            </Text>
            <Text style={styles.label}>{label}</Text>
          </View>
        ))}
      </View>
    </HomeCard>
  );
}

/**
 * On 31 December 2026 this gives 2026-12-01 to 2026-12-31, and a day later 2027-01-01 for both.
 */
const monthUntil = (today: number) => ({
  startTime: formatDate(today, 'yyyy-MM') + '-01',
  endTime: formatDate(today, 'yyyy-MM-dd'),
});

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10, marginTop: space.medium },
  figure: { width: '33.33%', alignItems: 'center', gap: 4 },
  number: { height: 28, fontSize: 22, lineHeight: 28, fontWeight: 'bold', color: colors.text },
  long: { fontSize: 16 },
  label: { fontSize: text.small, color: colors.faint },
});
