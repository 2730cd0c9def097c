/*
 * Lists the rooms of a plan under a header and reports their ids in the new order after a drag.
 * `SortableList` handles dragging and presses, while `PlannedRoom` just draws a card and, if there
 * is one, the reason below it. Without `onSorted` each room is fixed, but a press still opens it.
 */
import type { ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { openPlanRoom, PlanRoomCard } from '../../business/plans/PlanRoomCard';
import { IconFont } from '../../core/theme/IconFont';
import { space } from '../../core/theme/theme';
import { type PlanRoom, planRoomId } from '../../domain/viewings/viewingPlans';
import { SortableList } from '../../widgets/lists/sorting/SortableList';

type Props = {
  roomList: readonly PlanRoom[];
  /** Without it the rooms stay as they are. */
  onSorted?: (ids: string[]) => void;
  header: ReactElement;
};

/** The rooms of a plan, to be sorted by dragging. Rooms that the customer has marked can't be moved. */
export const PlanSortableRoomList = ({ roomList, onSorted, header }: Props) => (
  <SortableList
    rows={roomList}
    rowKey={planRoomId}
    rowHeight={ROW}
    isFixed={({ isOrder }) => isOrder || !onSorted}
    onPress={openPlanRoom}
    onSorted={(ids) => onSorted?.(ids)}
    header={header}
    renderRow={(room, index) => <PlannedRoom room={room} index={index} />}
  />
);

/**
 * The card gets `null` for its press, because the list around it already opens the room.
 */
const PlannedRoom = ({ room, index }: { room: PlanRoom; index: number }) => (
  <View style={styles.room}>
    <PlanRoomCard room={room} index={index} onPress={null} />
    {!!room.reason && (
      <Text numberOfLines={1} style={styles.reason}>
        <IconFont name="dianzan" size={12} color={SAID} />
        <Text style={styles.bold}> 推荐理由 | </Text>
        {room.reason}
      </Text>
    )}
  </View>
);

/**
 * Height given to the list for each row, with or without a reason. The reason is therefore cut to
 * one line; a taller card or text needs a larger value here.
 */
const ROW = 138;
const SAID = '#51738B';

const styles = StyleSheet.create({
  room: { flex: 1, justifyContent: 'center' },
  reason: {
    marginHorizontal: space.medium,
    paddingHorizontal: space.small,
    fontSize: 13,
    lineHeight: 21,
    color: SAID,
    backgroundColor: '#EDF3FC',
  },
  bold: { fontWeight: 'bold' },
});
