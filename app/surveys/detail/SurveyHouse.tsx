/*
 * Draws the head of the appointment page: status, name and area, place, and three figures in a
 * row. It loads nothing and keeps no state; everything comes from the appointment passed in.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colors, radius, space, text } from '../../core/theme/theme';
import { joined } from '../../core/tool/texts';
import { firstName } from '../../domain/houses/names';
import type { AppointRecord } from '../../domain/surveys/appointments';
import { patternOf } from './surveyFacts';

/**
 * An area of 80 is written as "80平米", while a missing area or 0 hands `false` to `joined` rather
 * than a bare unit. Several floors are first joined by commas into one part, so building A, floors
 * 3 and 4 and room 301 read "A-3,4-301".
 */
export function SurveyHouse({ appointment }: { appointment: AppointRecord }) {
  const { appointStatusEnumDesc, gardenName, coveredArea, buildingName, floors, roomNumber } = appointment;
  // Pairs of caption and figure. The captions double as React keys and must stay unique. A missing
  // or empty figure is shown as "--", the same text that `patternOf` gives when it can't tell the
  // pattern.
  const figures = [
    ['房源编码', appointment.roomNo],
    ['格局', patternOf(appointment)],
    ['装修', appointment.roomDecorationEnumDesc],
  ];
  return (
    <View style={styles.house}>
      <View style={styles.head}>
        {!!appointStatusEnumDesc && <Text style={styles.status}>{appointStatusEnumDesc}</Text>}
        <Text role="heading" style={styles.title}>
          {joined([firstName(gardenName ?? ''), !!coveredArea && `${coveredArea}平米`], '\u00a0\u00a0')}
        </Text>
      </View>
      <Text style={styles.place}>
        {joined([buildingName, floors?.map(({ name }) => name).join(), roomNumber], '-')}
      </Text>
      <View style={styles.figures}>
        {figures.map(([caption, figure]) => (
          <View key={caption} style={styles.figure}>
            <Text numberOfLines={1} style={styles.value}>
              {figure || '--'}
            </Text>
            <Text style={styles.caption}>{caption}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The title takes the width that the status leaves, and the figures share their row equally,
 * whatever the length of their text.
 */
const styles = StyleSheet.create({
  house: { gap: space.small, padding: space.medium },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: space.small },
  status: {
    // Aligned with the first line of a long name.
    marginTop: 2,
    paddingHorizontal: 6,
    borderRadius: radius.small,
    fontSize: text.small,
    lineHeight: 20,
    color: colors.surface,
    backgroundColor: colors.active,
  },
  title: { flex: 1, fontSize: 18, lineHeight: 24, fontWeight: 'bold', color: colors.text },
  place: { fontSize: text.normal, color: colors.muted },
  figures: { flexDirection: 'row', marginTop: space.small },
  figure: { flex: 1, alignItems: 'center', gap: 4 },
  value: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: colors.text },
  caption: { fontSize: text.small, color: colors.faint },
});
