/*
 * Chooses which lists of houses to offer for an order and returns the picked houses to the page
 * that opened it. A LEASE order gets two tabs, a TRANSACTION order a single list, and an order
 * that needs no houses an empty-state view. The lists get the same booked houses and the same
 * answer function, so confirming in either tab takes the same way back.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { Page } from '../../widgets/page/Page';
import { StatusView } from '../../widgets/page/status/StatusView';
import { PagedTabs } from '../../widgets/page/tabs/PagedTabs';
import { usePickerAnswer } from '../../widgets/pickers/usePickerAnswer';
import { areSameRooms, needsHouses } from '../booking/bookingForm';
import { BandLookRoomList } from './BandLookRoomList';
import { BandLookShareRoomList } from './BandLookShareRoomList';

/** Picks the houses of a viewing. Customers who want to rent can choose between houses and shared offices. */
export function HouseCheckboxTab({ route }: ScreenProps<'HouseCheckboxTab'>) {
  const { checkedList, orderDetail, event } = route.params;
  const [tab, setTab] = useState(0);
  // Tells the picker when an answer holds the same rooms as the booking already has, so that it
  // can be told from a new choice.
  const answer = usePickerAnswer(event, { isUnchanged: ({ items }) => areSameRooms(items, checkedList) });
  const { businessSegmentsEnum } = orderDetail;
  const list = { checkedList, businessSegmentsEnum, onConfirm: answer };

  // Without this the keyboard could stay open for a search field on the tab that is being left.
  function goTo(next: number) {
    Keyboard.dismiss();
    setTab(next);
  }

  return (
    <Page title="添加房源">
      {businessSegmentsEnum === 'LEASE' && (
        <PagedTabs tabs={['普通租赁', '共享办公']} index={tab} onIndexChange={goTo}>
          <BandLookRoomList {...list} />
          <BandLookShareRoomList {...list} />
        </PagedTabs>
      )}
      {businessSegmentsEnum === 'TRANSACTION' && <BandLookRoomList {...list} />}
      {!needsHouses(orderDetail) && <StatusView status="no-data-search" />}
    </Page>
  );
}
