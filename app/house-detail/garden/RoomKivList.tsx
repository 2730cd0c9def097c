/*
 * Shows the rooms of one group in tabs, by size for a garden and by kind for a business centre.
 * The screen loads the counts for the tab labels, while each tab has its own paged list with its
 * own filter. Changes to houses or follow-ups reload the lists, and a list is also renewed when
 * its tab is left.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useFollowChanges } from '../../business/houses/follow-ups/followSource';
import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { isBusinessCentre, type RoomGroup } from '../../domain/houses/buildings/gardenRecords';
import { useRecord } from '../../widgets/details/useRecord';
import { PagedList } from '../../widgets/lists/PagedList';
import { usePages } from '../../widgets/lists/usePages';
import { Page } from '../../widgets/page/Page';
import { PagedTabs } from '../../widgets/page/tabs/PagedTabs';
import { ScrollTabBar } from '../../widgets/page/tabs/ScrollTabBar';
import { GroupRoomRow } from './GroupRoomRow';
import { bandQuery, centreTabs, countsByBand, gardenTabs, labelOf } from './roomTabs';

/** The rooms of a garden by size, or those of a business centre by kind. */
export function RoomKivList({ route: { params: group } }: ScreenProps<'RoomKivList'>) {
  const isCentre = isBusinessCentre(group);
  const tabs = isCentre ? centreTabs : gardenTabs;
  const [index, setIndex] = useState(0);

  // Both hooks run on each render, as React requires, and the one that doesn't apply gets false in
  // place of its parameters.
  const bands = useRecord(APIS.queryRoomKivCountForCoveredArea, !isCentre && bandQuery(group));
  const kinds = useRecord(
    APIS.getRoomKivCountForStationByBusinessCenterId,
    isCentre && { businessCenterId: group.businessCenterId },
  );
  // The centre's answer is used as it is, since its fields match the names the tabs count by. The
  // garden's parts must first be turned into such an object. Without a record the labels show no
  // numbers.
  const counts = isCentre ? kinds.record : bands.record && countsByBand(bands.record);

  function turnTo(next: number) {
    setIndex(next);
    // Only a failed request is repeated, so turning tabs doesn't load good counts again.
    const asked = isCentre ? kinds : bands;
    if (asked.failure) asked.retry();
  }

  // The pages are named without counts, so their names stay the same when the numbers arrive. Only
  // the labels in the bar change.
  return (
    <Page title="房源列表">
      <PagedTabs
        tabs={tabs.map(({ name }) => name)}
        index={index}
        onIndexChange={turnTo}
        tabBar={(bar) => <ScrollTabBar {...bar} tabs={tabs.map((tab) => labelOf(tab, counts))} />}
      >
        {tabs.map(({ name, filter }, place) => (
          <RoomKivTabList key={name} group={group} filter={filter} isChosen={place === index} />
        ))}
      </PagedTabs>
    </Page>
  );
}

type ListProps = { group: RoomGroup; filter: (typeof gardenTabs)[number]['filter']; isChosen: boolean };

function RoomKivTabList({ group, filter, isChosen }: ListProps) {
  const { gardenId, businessCenterId, roomRentTypeEnum } = group;
  const rooms = usePages({
    path: APIS.pageRoomListForGroup,
    fields: { gardenId, businessCenterId, roomRentTypeEnum, ...filter, pageSize: 20, imgSize: '210x160' },
    emptyStatus: 'no-data-found',
  });
  useAppEvent('refreshHouseList', rooms.reload);
  useFollowChanges(rooms.reload);

  // Leaving a tab makes its list load again when the broker returns.
  const wasChosen = useRef(isChosen);
  // Gives the effect the latest refresh without making it a dependency, so the effect runs for a
  // change of isChosen and not for a new function.
  const renew = useEffectEvent(rooms.refresh);
  useEffect(() => {
    // Going from tab 0 to tab 3, tab 0 has true in the ref and false in isChosen, so it renews.
    // Tab 3 has the reverse and does nothing. The ref must be updated last, or the earlier value
    // would be lost.
    if (wasChosen.current && !isChosen) renew();
    wasChosen.current = isChosen;
  }, [isChosen]);

  return (
    <PagedList
      query={rooms}
      rowKey="roomId"
      countText={null}
      separator
      renderRow={(room) => <GroupRoomRow room={room} isCentre={isBusinessCentre(group)} />}
    />
  );
}
