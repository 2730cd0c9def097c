/*
 * Puts two paged lists of offered houses side by side, one still to be claimed and one claimed by
 * the current person. The chosen tab and position live here: the position is set by the filter in
 * the tab bar and read back as request fields of the first list. Both lists ask the same path and
 * differ in their fields and their row, and both reload on the same event.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { EntrustRoomRow } from '../../business/houses/claims/EntrustRoomRow';
import { emit, useAppEvent } from '../../core/events';
import { usePerson } from '../../core/session/person';
import type { PutRoomRecord } from '../../domain/houses/olderLists';
import type { Sent } from '../../domain/replies/replies';
import { useCoveredHeight } from '../../widgets/filters/bar/useCoveredHeight';
import { ANYWHERE } from '../../widgets/filters/places/PositionPanel';
import { PagedList } from '../../widgets/lists/PagedList';
import { usePages } from '../../widgets/lists/usePages';
import { Page } from '../../widgets/page/Page';
import { PagedTabs } from '../../widgets/page/tabs/PagedTabs';
import { HouseMenu } from '../HouseMenu';
import { PutRoomClaimRow } from './PutRoomClaimRow';
import { PutRoomTabBar } from './PutRoomTabBar';

/** Houses that owners have offered for brokers to claim, and those that this broker has claimed. */
export function RentDropGardenTabs() {
  // Undefined until the person is known. The second list is left out until then, because its
  // request needs the person's id.
  const { data: person } = usePerson();
  const [index, setIndex] = useState(0);
  const [position, setPosition] = useState(ANYWHERE);
  // The measured height of the area below the title goes to the tab bar for its dropdown.
  const { height, onLayout } = useCoveredHeight();

  // Without children the region is undefined, and so are both names in the query.
  const [region] = position.children ?? [];
  // Takes the first child with a value that is not empty, so an entry without a value does not
  // narrow the list to a business area.
  const area = region?.children?.find(({ value }) => value);

  // Announces closeTab with each change of tab, before the index moves.
  function goTo(next: number) {
    emit('closeTab');
    setIndex(next);
  }

  return (
    <Page title="投放房源" right={<HouseMenu leaseType="RENT" />}>
      <View style={{ flex: 1 }} onLayout={onLayout}>
        <PagedTabs
          tabs={['待认领', '已认领']}
          index={index}
          onIndexChange={goTo}
          tabBar={(bar) => (
            <PutRoomTabBar {...bar} height={height} position={position} onPosition={setPosition} />
          )}
        >
          <PutRoomList
            query={{
              pageSize: 20,
              operation: 1,
              typeIndex: '区域',
              geographyName: region?.label,
              businessAreaName: area?.label,
            }}
            renderRow={(room) => <PutRoomClaimRow item={room} />}
          />
          {person && (
            <PutRoomList
              query={{ operation: 2, claimantId: person.id }}
              renderRow={(room) => <EntrustRoomRow item={room} />}
            />
          )}
        </PagedTabs>
      </View>
    </Page>
  );
}

type ListProps = {
  /**
   * Tied to the path, so the fields are checked against what that request accepts.
   */
  query: Sent<'/security/room/room/pagePutRoom'>;
  renderRow: (room: PutRoomRecord) => React.ReactNode;
};

function PutRoomList({ query, renderRow }: ListProps) {
  const rooms = usePages({ path: '/security/room/room/pagePutRoom', fields: query });
  // Each list that is mounted listens for itself, so one refreshHouseList reloads both once the
  // second is shown.
  useAppEvent('refreshHouseList', rooms.reload);
  return <PagedList query={rooms} rowKey="id" separator renderRow={renderRow} />;
}
