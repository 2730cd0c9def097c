/*
 * Lists the products of shared offices page by page and lets the user pick some for a viewing. Its
 * search feeds usePages, whose result RoomPicks shows and turns into picks. A booked item with a
 * websiteName belongs to this list, one without to the ordinary houses.
 */
import { useState } from 'react';

import { BandLookRoomSearchForm } from '../../business/houses/picks/found/BandLookRoomSearchForm';
import { roomSearches } from '../../business/houses/picks/found/wantedRoom';
import type { BandLookShareRoomRow } from '../../domain/viewings/viewings';
import { usePages } from '../../widgets/lists/usePages';
import { itemOfShareRoom } from './bookedItems';
import { type ListProps, RoomPicks } from './RoomPicks';
import { shareRoomFacts } from './shareRoomFacts';

/**
 * itemOfShareRoom stores this same id as roomId. The two must stay equal for picked rows to be
 * recognised.
 */
const idOf = ({ id }: BandLookShareRoomRow) => id;

/** Products of shared offices. */
export function BandLookShareRoomList(props: ListProps) {
  const [search, setSearch] = useState<ReturnType<typeof roomSearches.SHARE.query>>({});
  // The segment in the props isn't part of this query, unlike in the list of ordinary houses.
  const query = usePages({
    path: '/security/shareRoom/shareOffice/queryShareRoom',
    fields: { pageSize: 20, ...search },
  });

  return (
    <RoomPicks
      {...props}
      type="SHARE"
      query={query}
      form={<BandLookRoomSearchForm search={roomSearches.SHARE} onSearch={setSearch} />}
      isOwn={({ websiteName }) => !!websiteName}
      idOf={idOf}
      itemOf={itemOfShareRoom}
      factsOf={shareRoomFacts}
    />
  );
}
