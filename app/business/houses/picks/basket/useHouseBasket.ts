import { useRef } from 'react';

import { screen } from '../../../../core/native/metrics';
import { isIOS } from '../../../../core/native/platform';
import { globalToast } from '../../../../core/toast';
import type { TouchPoint } from '../pickTick';
import type { FlyToCart } from './FlyToCartAnimation';

type Options<Room> = {
  rooms: readonly Room[];
  onChange: (rooms: Room[]) => void;
  idOf: (room: Room) => string;
  /** Where the footer shows the number of rooms, in points from the left edge. */
  countedAt: number;
  most?: number;
};

/** The chosen rooms, in the order in which they were chosen. `cart` is the ref for a `FlyToCartAnimation`. */
export function useHouseBasket<Room>({ rooms, onChange, idOf, countedAt, most = 20 }: Options<Room>) {
  const cart = useRef<FlyToCart>(null);
  const chosen = rooms.map(idOf);

  function toggle(room: Room, touch: TouchPoint) {
    if (chosen.includes(idOf(room))) return onChange(rooms.filter((other) => idOf(other) !== idOf(room)));
    if (rooms.length >= most) return globalToast.show(`最多可选择${most}套房源`);
    cart.current?.run(touch, { x: countedAt, y: screen.height - (isIOS ? 100 : 60) });
    onChange([...rooms, room]);
  }

  return { chosen, cart, toggle, drop: () => onChange([]) };
}
