import { useEffect, useRef } from 'react';

import type { CustomerWithPlan } from '../../business/customers/loadCustomerAndPlan';
import { useHouseBasket } from '../../business/houses/picks/basket/useHouseBasket';
import { mayChangeKind } from '../../business/houses/picks/mayChangeKind';
import type { TouchPoint } from '../../business/houses/picks/pickTick';
import { useWork } from '../../core/useWork';
import type { RoomListRecord } from '../../domain/houses/houseRecords';
import { type PlanRoom, planRoomId } from '../../domain/viewings/viewingPlans';
import { shareWithSteps } from '../../widgets/forms/record/openForm';
import { useRecordForm } from '../../widgets/forms/useRecordForm';
import { asPlanned, isSameRoom, loadPlan, type PlanForm, planFormOf } from '../plans/planForm';
import type { RoomTab } from './roomTabs';

/** The plan, and the basket of its rooms. Both of its steps work on this form. */
export function usePlanRooms(order: CustomerWithPlan | null, tabs: readonly RoomTab[]) {
  const plan = useRecordForm<PlanForm>({
    record: order?.orderId ?? '',
    // The next plan may be for somebody who wants other houses.
    offer: order ? undefined : '上次有未保存的看房方案，是否继续？',
    start: () => planFormOf(order),
    load: (signal, stored, isRepeated) => loadPlan(stored, signal, isRepeated),
    isNew: !order,
    lists: { roomList: isSameRoom },
    editable: { roomList: ['reason', 'isOrder'] },
    together: [['businessLeaseTypeEnum', 'roomList']],
    // The tab fills it in. It comes back with the houses that he has chosen there.
    moment: ['businessLeaseTypeEnum'],
  });
  const { form, change, openedForm } = plan;
  useEffect(() => {
    // The list of rooms gives the form no name, as the pages of others do.
    openedForm.isCalled('看房方案');
    return shareWithSteps(openedForm);
  }, [openedForm]);
  const basket = useHouseBasket({
    rooms: form.roomList,
    onChange: (roomList) => change({ roomList }),
    idOf: planRoomId,
    countedAt: 120,
  });

  const stored = order?.plan?.roomList ?? [];
  /** Also those that he has just taken out: if that was a slip, they come back with the reasons that he has typed. */
  const known = useRef<readonly PlanRoom[]>(stored);
  const { roomList } = form;
  useEffect(() => {
    const out = known.current.filter((room) => !roomList.some((other) => isSameRoom(room, other)));
    known.current = [...roomList, ...out];
  }, [roomList]);
  /** For whenever he has agreed that what he has typed is lost. */
  const forgetReasons = () => void (known.current = stored);

  /** The customer buys instead of renting, say: none of the lists has rooms like those of his plan. */
  const isOutdated =
    !!tabs.length &&
    form.businessLeaseTypeEnum !== 'SHARE' &&
    !tabs.some(({ type }) => type === form.businessLeaseTypeEnum);
  /** The customer has marked these. They stay, whatever kind he wants now. */
  const marked = () => plan.latest().roomList.filter(({ isOrder }) => isOrder);
  const work = useWork();
  const beginAnew = (room: PlanRoom) =>
    work(async () => {
      if (form.roomList.length && !(await mayChangeKind())) return;
      forgetReasons();
      change({ businessLeaseTypeEnum: tabs[0].type, roomList: [...marked(), room] });
    });

  return {
    ...basket,
    plan,
    toggle(listed: RoomListRecord, touch: TouchPoint) {
      const room = asPlanned(listed, known.current);
      if (isOutdated && !basket.chosen.includes(planRoomId(room))) void beginAnew(room);
      else basket.toggle(room, touch);
    },
    drop() {
      basket.drop();
      forgetReasons();
    },
    dropForOthers() {
      change({ roomList: marked() });
      forgetReasons();
    },
  };
}
