/*
 * Draws one row of a survey list, with a coloured status badge on the picture. The texts come from
 * the helpers in surveyRows; the row arranges them and picks the colour of the badge. A tap opens
 * the detail page by `appointId`, so all rows of an appointment with several floors lead to the
 * same page.
 */
import { StyleSheet, Text } from 'react-native';

import { HouseRow } from '../../business/houses/rows/HouseRow';
import { HouseThumbnail } from '../../business/houses/rows/HouseThumbnail';
import { push } from '../../core/navigation/navigation';
import { colors, radius, text } from '../../core/theme/theme';
import { firstName } from '../../domain/houses/names';
import { appointStatuses } from '../../domain/surveys/appointments';
import type { AppointStatus } from '../../domain/surveys/surveyRecords';
import { areaOf, layoutOf, linesOf, type SurveyRowRecord } from './surveyRows';

const OPEN = '#EC7133';

/** Appointments that wait for a photographer have no badge. */
const badges: Partial<Record<AppointStatus, string>> = {
  TO_APPOINTMENT: OPEN,
  TO_UPLOAD: OPEN,
  TO_AUDIT: OPEN,
  COMPLETE: '#4DAA63',
  AUDIT_REJECT: '#5080EF',
  CANCEL_APPOINTMENT: '#ACB1BC',
};

export function SurveyRow({ item }: { item: SurveyRowRecord }) {
  const { appointId, appointStatusEnum: status, imgURL, floor } = item;
  // Undefined for a missing status and for one that `badges` leaves out, such as TO_SHOOT; the
  // thumbnail then gets no tag.
  const color = status && badges[status];
  return (
    <HouseRow
      thumbnail={
        <HouseThumbnail
          uri={imgURL}
          tag={
            color && <Text style={[styles.badge, { backgroundColor: color }]}>{appointStatuses[status]}</Text>
          }
        />
      }
      title={firstName(item.gardenName ?? '')}
      titleLines={2}
      area={areaOf(item)}
      lines={[
        <Text key="floor">
          <Text style={styles.floor}>{floor}</Text>
          {` ${layoutOf(item)}`}
        </Text>,
        ...linesOf(item),
      ]}
      onPress={() => push('ReserveDetail', { appointId })}
    />
  );
}

/**
 * The badge has no background here, because its colour depends on the status and is added in the
 * row.
 */
const styles = StyleSheet.create({
  floor: { color: '#5080EF' },
  badge: {
    paddingHorizontal: 5,
    borderBottomRightRadius: radius.small,
    fontSize: text.small,
    lineHeight: 18,
    color: colors.surface,
  },
});
