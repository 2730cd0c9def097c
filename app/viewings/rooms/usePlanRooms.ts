import { useRef, useState } from 'react';

import type { OrderWithPlan } from '../../business/customers/loadOrderAndPlan';
import type { FlyToCart } from '../../business/houses/picks/FlyToCartAnimation';
import type { TouchPoint } from '../../business/houses/picks/PickRoomList';
import { screen } from '../../core/native/metrics';
import { isIOS } from '../../core/native/playedPhone';
import { globalToast } from '../../core/toast';
import type { RoomListRecord } from '../../domain/houses/houseRecords';
import { type PlanRoom, planRoomId } from '../../domain/viewings/viewingPlans';
import { draftFor, toggleRoom } from '../plans/planDraft';

const MOST = 20;
/** Where the footer counts the rooms. */
const CART = { x: 120, y: screen.height - (isIOS ? 100 : 60) };

export type PlanRooms = ReturnType<typeof usePlanRooms>;

/** The rooms that the broker has picked, and all else that he has said of the plan so far. */
export function usePlanRooms(order: OrderWithPlan | null) {
  const [draft, setDraft] = useState(() => draftFor(order));
  const cart = useRef<FlyToCart>(null);
  const { roomList } = draft;
  const change = (rooms: PlanRoom[]) => setDraft({ ...draft, roomList: rooms, isChanged: true });

  return {
    draft,
    setDraft,
    /** The ids of the rooms. */
    chosen: roomList.map(planRoomId),
    /** Shows each pick on its way. */
    cart,
    toggle(room: RoomListRecord, touch: TouchPoint) {
      const picked = { ...room, isOrder: false, reason: null };
      const next = toggleRoom(roomList, picked, order?.plan?.roomList ?? []);
      if (next.length > roomList.length) {
        if (roomList.length >= MOST) return globalToast.show(`最多可选择${MOST}套房源`);
        cart.current?.run(touch, CART);
      }
      change(next);
    },
    drop: () => change([]),
    /** What the customer wants to see stays. */
    dropUnwanted: () => change(roomList.filter(({ isOrder }) => isOrder)),
  };
}
