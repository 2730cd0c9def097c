/*
 * Draws one room of a group as a row that opens the room's details when pressed. The texts come
 * from roomFacts, which words them differently for a business centre, and the current time is
 * passed in for the line about the last update.
 */
import { StyleSheet, Text } from 'react-native';

import { HouseRow, PriceLine } from '../../business/houses/rows/HouseRow';
import { HouseThumbnail } from '../../business/houses/rows/HouseThumbnail';
import { push } from '../../core/navigation/navigation';
import { colors } from '../../core/theme/theme';
import { useNow } from '../../core/time/useNow';
import type { GroupRoomRecord } from '../../domain/houses/buildings/gardenRecords';
import { roomKind, roomTitle, unitPriceNote, updateLine } from './roomFacts';

type Props = { room: GroupRoomRecord; isCentre: boolean };

export function GroupRoomRow({ room, isCentre }: Props) {
  const { roomId, imgUrl, price } = room;
  const now = useNow();
  // A missing price shows as "--", but a price of 0 shows as "0", because ?? replaces only null
  // and undefined.
  return (
    <HouseRow
      thumbnail={<HouseThumbnail uri={imgUrl} />}
      title={roomTitle(room, isCentre)}
      lines={[roomKind(room)]}
      price={<PriceLine amount={String(price ?? '--')} unit="元/月" note={unitPriceNote(room, isCentre)} />}
      onPress={() => push('HouseDetails', { roomId })}
    >
      <Text style={styles.update}>{updateLine(room, now)}</Text>
    </HouseRow>
  );
}

const styles = StyleSheet.create({ update: { fontSize: 10, lineHeight: 15, color: colors.faint } });
