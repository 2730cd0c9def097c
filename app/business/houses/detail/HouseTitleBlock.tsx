import { StyleSheet, Text, View } from 'react-native';

import { frontName, isRecordInFront } from '../../../core/navigation/frontScreen';
import { goBack, push } from '../../../core/navigation/navigation';
import { usePerson } from '../../../core/session/person';
import { colors, space } from '../../../core/theme/theme';
import { joined } from '../../../core/tool/texts';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { HouseTagChips } from '../rows/HouseTagChips';
import { Figure } from './Figure';
import { figuresOf, titleOf, titleTags } from './titleFacts';

type Props = {
  house: RoomRecord;
  /** The number of notes about the house. */
  noteCount?: number;
};

/** The tags, the name and three figures, below the pictures of a house. */
export function HouseTitleBlock({ house, noteCount }: Props) {
  const { data: person = {} } = usePerson();
  return (
    <View style={styles.block}>
      <View style={styles.line}>
        <HouseTagChips isLarge tags={titleTags(house, person, noteCount)} style={styles.tags} />
        <Text style={styles.place}>{joined([house.regionName, house.businessAreaName], '-')}</Text>
      </View>
      <Text role="heading" style={styles.title}>
        {titleOf(house)}
        <TwinLink {...house} />
      </Text>
      <View style={styles.line}>
        {figuresOf(house).map((figure) => (
          <Figure key={figure.caption} {...figure} />
        ))}
      </View>
    </View>
  );
}

/** A link from the listing to let to the one for sale of the same house, and back. */
function TwinLink({ roomIdAndNoModel: twin, leaseTypeEnum }: RoomRecord) {
  if (!twin) return null;
  const { roomId } = twin;
  const [own, other, label] =
    leaseTypeEnum === 'RENT'
      ? (['HouseDetails', 'SellHouseDetails', ' 同时在售> '] as const)
      : (['SellHouseDetails', 'HouseDetails', ' 同时在租> '] as const);
  const open = () => {
    // He may go to and fro, and then leaves both by one more step. A note that shows this house stays open.
    if (frontName() === own && isRecordInFront(other, roomId, 1)) goBack();
    else push(other, { roomId, pageType: 'myHouse' });
  };
  return (
    <Text role="link" style={styles.link} onPress={open}>
      {label}
    </Text>
  );
}

const styles = StyleSheet.create({
  block: { gap: space.small, paddingTop: 18, paddingBottom: 18, paddingHorizontal: space.medium },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  tags: { flexWrap: 'wrap', flexShrink: 1 },
  place: { maxWidth: '100%', marginLeft: 'auto', fontSize: 12, lineHeight: 16, color: colors.faint },
  title: { fontSize: 20, lineHeight: 28, fontWeight: '600', color: colors.text },
  link: { fontSize: 12, fontWeight: 'normal', color: colors.accent },
});
