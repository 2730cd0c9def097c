/*
 * Draws a row for each room of a plan, with a button to remove it, its card and an input for the
 * reason. It keeps no texts itself: typing, focusing and removing are reported to the parent,
 * which passes new `rooms` and `wrong` back. The refs of the inputs are kept by position, so that
 * the return key can lead from one reason to the next.
 */
import { useDeferredValue, useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { PlanRoomCard } from '../../business/plans/PlanRoomCard';
import { IconFont } from '../../core/theme/IconFont';
import { NARROWNESS } from '../../core/theme/ScreenRatio';
import { colors, radius, space } from '../../core/theme/theme';
import { TextEntry, type TextEntryRef } from '../../core/typing/TextEntry';
import { type PlanRoom, planRoomId } from '../../domain/viewings/viewingPlans';
import { useFaultPlace } from '../../widgets/forms/rows/faultPlace';

type Props = {
  rooms: readonly PlanRoom[];
  /** Ids of the rooms whose reasons hold banned words. */
  wrong: readonly string[];
  /**
   * Called at each change of the text. The parent has to store the reason, because the input shows
   * `room.reason`.
   */
  onReason: (id: string, reason: string) => void;
  /**
   * Lets the parent take the red border off a room as soon as the broker goes back to its reason.
   */
  onFocus: (id: string) => void;
  onRemove: (room: PlanRoom) => void;
};

/** The rooms of a plan, each with the broker's reason for it. */
export function PlanReasonList({ rooms, wrong, onReason, onFocus, onRemove }: Props) {
  const inputs = useRef<(TextEntryRef | null)[]>([]);
  // Draws the rooms that fill the screen first, so that a long plan opens at once.
  const shown = useDeferredValue(rooms.length, 4);
  // Handed to the row of the first wrong room alone, so that the place of the fault in `roomList`
  // is that row and not the whole list.
  const place = useFaultPlace({ field: 'roomList' });
  // `shown` may lag behind the list. Right after a removal it can exceed the length, which `slice`
  // allows.
  return rooms.slice(0, shown).map((room, index) => {
    const id = planRoomId(room);
    // Compared with the whole list and not with `shown`. Of 6 rooms the first pass draws 4, and
    // the fourth must still offer "next" instead of "done".
    const isLast = index === rooms.length - 1;
    // The key is the room's id and not its index, so an input stays with its room when one above
    // it is removed.
    return (
      <View key={id} ref={id === wrong[0] ? place : undefined} style={styles.row}>
        <Pressable
          role="button"
          accessibilityLabel={`移除第${index + 1}套房源`}
          hitSlop={10}
          onPress={() => onRemove(room)}
          style={styles.remove}
        >
          <IconFont name="jianqu" size={18} color={colors.price} />
        </Pressable>
        <View style={styles.room}>
          <View style={styles.card}>
            <PlanRoomCard room={room} index={index} />
          </View>
          <View style={[styles.box, wrong.includes(id) && styles.wrong]}>
            <Text style={styles.label}>推荐理由：</Text>
            <TextEntry
              ref={(input) => {
                // This callback is a new function at each render, so React clears the slots and
                // fills them again. After a removal they therefore match the new positions. An
                // input that goes away leaves `null`, which is why the jump to the next one uses
                // `?.`.
                inputs.current[index] = input;
              }}
              accessibilityLabel={`第${index + 1}套房源的推荐理由`}
              value={room.reason ?? ''}
              onChangeText={(reason) => onReason(id, reason)}
              onFocus={() => onFocus(id)}
              onSubmitEditing={() => inputs.current[index + 1]?.focus()}
              submitBehavior={isLast ? 'blurAndSubmit' : 'submit'}
              returnKeyType={isLast ? 'done' : 'next'}
              placeholder="15个字以内，请简要概括推荐理由"
              placeholderTextColor={colors.faint}
              maxLength={15}
              style={styles.input}
            />
          </View>
        </View>
      </View>
    );
  });
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: space.tiny,
  },
  // Above the room, whose margin begins under the icon.
  remove: { zIndex: 1, paddingVertical: space.medium, paddingRight: space.tiny },
  room: { flex: 1, paddingBottom: 12 },
  // Lines the texts up with the edge of the form, and brings the picture near the button.
  card: { marginLeft: -space.small, marginRight: -space.medium },
  box: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: space.medium - space.small,
    paddingHorizontal: space.small,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radius.small,
  },
  wrong: { borderColor: '#FF0000' },
  label: { fontSize: 13 * NARROWNESS, color: colors.muted },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    fontSize: 13 * NARROWNESS,
    color: colors.text,
    outlineWidth: 0,
  },
});
