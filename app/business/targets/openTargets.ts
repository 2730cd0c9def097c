import { Explained } from '../../core/http/failures';
import { get } from '../../core/http/request';
import { push, type Routes } from '../../core/navigation/navigation';
import { loadCustomerAndPlan } from '../customers/loadCustomerAndPlan';
import { openPlanOfCustomer } from '../plans/openPlanOfCustomer';

type HouseTarget = { roomId: string; roomTentSaleType?: string };

/** With "myHouse" the detail also asks for what only the house's own broker can answer. */
export const openHouse = ({ roomId, roomTentSaleType }: HouseTarget, pageType?: 'myHouse') =>
  push(roomTentSaleType === 'SALE' ? 'SellHouseDetails' : 'HouseDetails', { roomId, pageType });

export const openCustomer = (customer: Routes['CustomerDetails']) => push('CustomerDetails', customer);
export const openComplaint = (id: string) => push('ComplainDetail', { id });
export const openAppeal = (appealId: string) => push('ApplicationDetail', { appealId });

// These have to look something up first. They return the function that opens the screen; see `useWork`.

export async function findHouse(house: HouseTarget, pageType?: 'myHouse') {
  const check = await get('/security/room/room/checkRoomAbandonByRoomId', { roomId: house.roomId });
  if (check?.abandonStatus !== 'ENABLED') throw new Explained('该房源已失效，无法查看');
  return () => openHouse(house, pageType);
}

export async function findPlan(orderId: string) {
  const order = await loadCustomerAndPlan(orderId);
  return () => openPlanOfCustomer(order);
}
