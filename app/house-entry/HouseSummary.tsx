import { StyleSheet, Text } from 'react-native';

import { colors, space, text } from '../core/theme/theme';
import { floorNames, houseName } from '../domain/houses/names';
import type { RoomRecord } from '../domain/houses/roomRecord';
import { FormSection } from '../widgets/forms/FormSection';

type Props = {
  house: Partial<RoomRecord>;
  /** Who has to do with it. */
  note: string;
};

const APART = '\u2003';

/** Which house a form is about. */
export function HouseSummary({ house, note }: Props) {
  const { buildingName, floors, roomNumber } = house;
  return (
    <FormSection>
      <Text role="heading" style={styles.title}>
        {houseName(house)}
      </Text>
      <Text style={styles.line}>
        {[buildingName ?? '', floorNames(floors) || '--', roomNumber ?? ''].join(APART)}
      </Text>
      <Text style={[styles.line, styles.last]}>{note}</Text>
    </FormSection>
  );
}

const styles = StyleSheet.create({
  title: { paddingTop: space.medium, fontSize: text.large, fontWeight: 'bold', color: colors.text },
  line: { paddingTop: space.small, fontSize: text.normal, color: colors.muted },
  last: { paddingBottom: space.medium },
});
