/*
 * Lets the broker choose further houses that one proof shall cover. `Rooms` queries the houses for
 * the present one and its lease type, and `EvidencePicker` keeps the ticks until they are
 * confirmed. The present house may appear in the list, where it is marked and can't be toggled.
 * What is confirmed here is still put to the server by `RelatedRooms`.
 */
import { Pressable, StyleSheet, Text } from 'react-native';

import { APIS } from '../../../core/http/apis';
import { colors, space } from '../../../core/theme/theme';
import { joined } from '../../../core/tool/texts';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import type { RelatedRoomItem } from '../../../domain/houses/verification';
import { usePages } from '../../../widgets/lists/usePages';
import { ChoiceTick } from './ChoiceTick';
import { EvidencePicker, EvidenceSheet } from './EvidencePicker';

type Props = {
  visible: boolean;
  house: RoomRecord;
  /**
   * The linked houses without the present one, which the form sends separately.
   */
  rooms: readonly RelatedRoomItem[];
  onCancel: () => void;
  comfirm: (rooms: readonly RelatedRoomItem[]) => void;
};

/** Offers other houses of the same contact that aren't proved real yet. */
export const RelatedRoomPicker = ({ visible, ...props }: Props) => (
  <EvidenceSheet visible={visible} onCancel={props.onCancel}>
    <Rooms {...props} />
  </EvidenceSheet>
);

/**
 * Passes no `mayAdd`, so the number of houses has no limit here. Rows are matched by `roomId`,
 * which also recognises houses that were stored with an earlier proof.
 */
function Rooms({ house: { roomId, leaseTypeEnum }, rooms, onCancel, comfirm }: Omit<Props, 'visible'>) {
  const query = usePages({ path: APIS.pageVerifyRoomByContact, fields: { roomId, type: leaseTypeEnum } });
  return (
    <EvidencePicker
      title="关联更多房源"
      description="在相同房源类型下，可选择该主要联系人的其他待验真房源，批量发起证据举证验真。"
      query={query}
      keyOf={(room) => room.roomId}
      chosen={rooms}
      draw={(room, isChosen, toggle) => (
        <RelatedRoomRow room={room} isCurrent={room.roomId === roomId} isChosen={isChosen} onPress={toggle} />
      )}
      onCancel={onCancel}
      comfirm={comfirm}
    />
  );
}

/**
 * Writes the place from the largest part to the smallest, such as garden / building / floor /
 * room. `RelatedRooms` uses it too, so a house reads the same in the picker and in the form.
 */
export const placeOf = ({ gardenName, buildingName, floorNames, roomNumber }: RelatedRoomItem) =>
  joined([gardenName, buildingName, floorNames, roomNumber], ' / ');

type RowProps = { room: RelatedRoomItem; isCurrent: boolean; isChosen: boolean; onPress: () => void };

/**
 * The present house looks ticked though it isn't among the chosen rows, since the proof covers it
 * anyway. Disabling the whole row keeps it from being added to them and so from being sent twice.
 * The other rows can be tapped anywhere, not just on the tick.
 */
const RelatedRoomRow = ({ room, isCurrent, isChosen, onPress }: RowProps) => (
  <Pressable
    role="checkbox"
    aria-checked={isChosen || isCurrent}
    aria-disabled={isCurrent}
    disabled={isCurrent}
    onPress={onPress}
    style={styles.row}
  >
    <Text style={styles.place}>{placeOf(room)}</Text>
    {isCurrent && <Text style={styles.current}>当前</Text>}
    <ChoiceTick isChosen={isChosen} isFixed={isCurrent} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    padding: space.medium,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#EAEAEA',
  },
  place: { flex: 1, fontSize: 15, color: '#050505' },
  current: {
    width: 33,
    overflow: 'hidden',
    borderRadius: 2,
    textAlign: 'center',
    fontSize: 13,
    lineHeight: 20,
    color: colors.surface,
    backgroundColor: '#4DAA63',
  },
});
