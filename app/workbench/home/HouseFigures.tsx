import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { colors, text } from '../../core/theme/theme';
import { useRecord } from '../../widgets/details/useRecord';
import { useOnReturn } from '../../widgets/page/front/useOnReturn';

/** A failure must not look as if there were no houses. */
const shown = (count: number | undefined) => count ?? '--';

/** How many houses are for rent and for sale, and how many are new since yesterday. */
export function HouseFigures() {
  const { record, isLoading, status, retry, refresh } = useRecord(APIS.getRoomStatisticsForTop, {});
  useOnReturn(retry);
  useAppEvent('refreshHouseList', refresh);

  // After a failure the dashes stay, instead of vanishing at each new try.
  const [hasFailed, setHasFailed] = useState(false);
  if (status && !hasFailed) setHasFailed(true);

  // Keeps its height while loading, so that nothing below it moves.
  return (
    <View style={[styles.figures, isLoading && !hasFailed && styles.coming]}>
      <Text style={styles.line}>
        <Text style={styles.number}>{shown(record?.roomCount)}</Text>
        {' 在租  /  '}
        <Text style={styles.number}>{shown(record?.saleRoomCount)}</Text>
        {' 在售'}
      </Text>
      <Text
        style={styles.today}
      >{`24小时新上租${shown(record?.addForToday)}套，售${shown(record?.addSaleForToday)}套`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  figures: { gap: 4 },
  coming: { opacity: 0 },
  line: { fontSize: text.normal, lineHeight: 40, color: colors.surface },
  number: { fontSize: 32, fontWeight: 'bold' },
  today: { fontSize: text.small, color: 'rgba(255, 255, 255, 0.85)' },
});
