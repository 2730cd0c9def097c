import { useState } from 'react';

import type { OrderWithPlan } from '../../business/customers/loadOrderAndPlan';
import { useRoomBasket } from '../../business/houses/picks/basket/useRoomBasket';
import type { TouchPoint } from '../../business/houses/picks/pickTick';
import type { RoomListRecord } from '../../domain/houses/houseRecords';
import { type PlanRoom, planRoomId } from '../../domain/viewings/viewingPlans';
import { sameContent } from '../../widgets/forms/rows/sameContent';
import { asPlanned, draftFor } from '../plans/planDraft';

/** The rooms that the broker has picked, within the plan as he has left it. */
export function usePlanRooms(order: OrderWithPlan | null) {
  const [draft, setDraft] = useState(() => draftFor(order));
  const [saved, setSaved] = useState(draft);
  if (!draft.isChanged && draft !== saved) setSaved(draft);
  const { roomList } = draft;
  // Ticking a room and taking it back leaves nothing to save.
  const change = (rooms: readonly PlanRoom[]) =>
    setDraft(
      sameContent({ ...draft, roomList: rooms, isChanged: false }, saved)
        ? saved
        : { ...draft, roomList: rooms, isChanged: true },
    );
  const basket = useRoomBasket({ rooms: roomList, onChange: change, idOf: planRoomId, countedAt: 120 });

  return {
    ...basket,
    draft,
    setDraft,
    toggle: (room: RoomListRecord, touch: TouchPoint) =>
      basket.toggle(asPlanned(room, order?.plan?.roomList ?? []), touch),
    /** Keeps the rooms that the customer has marked. */
    dropForOthers: () => change(roomList.filter(({ isOrder }) => isOrder)),
  };
}
