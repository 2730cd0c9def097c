import { StyleSheet, Text } from 'react-native';

import { colors, space, text } from '../core/theme/theme';
import type { RoomRecord } from '../domain/houses/roomRecord';
import { FormSection } from '../widgets/forms/FormSection';
import { firstName } from '../widgets/pickers/searchTypes';

type Props = {
  house: Partial<RoomRecord>;
  /** Who has to do with it. */
  note: string;
};

const APART = '\u2003';

/** Which house a form is about. */
export function HouseSummary({ house, note }: Props) {
  const { roomRentTypeEnum, businessCenterName, gardenName, buildingName, floors, roomNumber } = house;
  const garden = firstName(gardenName);
  const isInCentre = roomRentTypeEnum === 'BUSINESS_AREA';
  const floorNames = floors?.map(({ name }) => name).join() || '--';
  return (
    <FormSection>
      <Text role="heading" style={styles.title}>
        {isInCentre ? `${businessCenterName ?? ''}(${garden})` : garden}
      </Text>
      <Text style={styles.line}>{[buildingName ?? '', floorNames, roomNumber ?? ''].join(APART)}</Text>
      <Text style={[styles.line, styles.last]}>{note}</Text>
    </FormSection>
  );
}

const styles = StyleSheet.create({
  title: { paddingTop: space.medium, fontSize: text.large, fontWeight: 'bold', color: colors.text },
  line: { paddingTop: space.small, fontSize: text.normal, color: colors.muted },
  last: { paddingBottom: space.medium },
});
