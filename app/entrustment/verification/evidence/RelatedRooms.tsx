/*
 * Shows the houses linked to a proof and lets the broker add or remove them. The list itself
 * belongs to the caller: each change goes out through `onChange` and returns as `rooms`, while
 * this component keeps just whether the picker is open. A confirmed choice passes through
 * `allowed` first, and the houses that the server returns replace the earlier list.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { APIS } from '../../../core/http/apis';
import { get } from '../../../core/http/request';
import { IconFont } from '../../../core/theme/IconFont';
import { colors, space } from '../../../core/theme/theme';
import { sendBuryingPointAndSave } from '../../../core/usage';
import { useWork } from '../../../core/useWork';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import type { RelatedRoomItem } from '../../../domain/houses/verification';
import { placeOf, RelatedRoomPicker } from './RelatedRoomPicker';

type Props = {
  house: RoomRecord;
  rooms: readonly RelatedRoomItem[];
  /**
   * Hides the icons for adding and removing and disables the head, so the picker can't be opened.
   * The linked houses stay readable.
   */
  isLocked: boolean;
  onChange: (rooms: readonly RelatedRoomItem[]) => void;
};

/** Other houses that the same proof is for. */
export function RelatedRooms({ house, rooms, isLocked, onChange }: Props) {
  const [isChoosing, setIsChoosing] = useState(false);
  const work = useWork();

  // Closes the picker last: if the request fails, neither `onChange` nor the closing runs, and the
  // broker still has the choice on screen. An empty choice unlinks all houses without a request,
  // which would otherwise ask for a page of size 0.
  const choose = (chosen: readonly RelatedRoomItem[]) =>
    work(async () => {
      sendBuryingPointAndSave('房源管理', '房源验真', '关联更多房源');
      onChange(chosen.length ? await allowed(house, chosen) : []);
      setIsChoosing(false);
    });

  // Removing a single house skips the server, as the rest has been accepted already. It compares
  // objects rather than ids, which works because `room` comes from the very list that is filtered.
  return (
    <View>
      <Pressable
        role="button"
        aria-disabled={isLocked}
        disabled={isLocked}
        onPress={() => setIsChoosing(true)}
        style={styles.head}
      >
        <Text style={styles.text}>{rooms.length ? `已关联${rooms.length}套房源` : '关联更多房源'}</Text>
        {!isLocked && <IconFont name="tianjia1" size={18} color={colors.prompt} />}
      </Pressable>
      {rooms.map((room) => (
        <View key={room.roomId} style={styles.room}>
          <Text style={styles.text}>{placeOf(room)}</Text>
          {!isLocked && (
            <Pressable
              role="button"
              accessibilityLabel={`移除${placeOf(room)}`}
              hitSlop={12}
              onPress={() => onChange(rooms.filter((other) => other !== room))}
            >
              <IconFont name="guanbi" size={14} color={colors.faint} />
            </Pressable>
          )}
        </View>
      ))}
      <RelatedRoomPicker
        visible={isChoosing}
        house={house}
        rooms={rooms}
        onCancel={() => setIsChoosing(false)}
        comfirm={(chosen) => void choose(chosen)}
      />
    </View>
  );
}

/** Asks the office which of the houses may be proved together. */
async function allowed({ roomId, leaseTypeEnum }: RoomRecord, chosen: readonly RelatedRoomItem[]) {
  // The page is as large as the choice, so one request covers it: for four chosen houses it asks
  // for page 1 with four items.
  const { items } = await get(APIS.checkVerifyRoomByContact, {
    roomIds: chosen.map((room) => room.roomId),
    toVerify: true,
    pageSize: chosen.length,
    currentPage: 1,
    roomId,
    type: leaseTypeEnum,
  });
  // Houses that the server leaves out are dropped from the choice: four chosen and three returned
  // link three. An answer without items links none.
  return items ?? [];
}

const styles = StyleSheet.create({
  head: { minHeight: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  room: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingVertical: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  text: { flex: 1, fontSize: 15, color: colors.text },
});
