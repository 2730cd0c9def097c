/*
 * Lists houses page by page and lets the user pick some for a viewing. A search sets the query
 * fields, which usePages gets together with the segment; RoomPicks shows the result and keeps the
 * picks, reading the rows through the functions passed to it.
 */
import { useState } from 'react';

import { BandLookRoomSearchForm } from '../../business/houses/picks/found/BandLookRoomSearchForm';
import { roomFacts } from '../../business/houses/picks/found/roomFacts';
import { roomSearches } from '../../business/houses/picks/found/wantedRoom';
import type { BandLookRoomRow } from '../../domain/viewings/viewings';
import { usePages } from '../../widgets/lists/usePages';
import { itemOfRoom } from './bookedItems';
import { type ListProps, RoomPicks } from './RoomPicks';

/**
 * Has to give the value that itemOfRoom stores as roomId, or picked rows wouldn't be recognised in
 * the list.
 */
const idOf = ({ roomId }: BandLookRoomRow) => roomId;

/** Houses to let or for sale. */
export function BandLookRoomList({ businessSegmentsEnum, ...props }: ListProps) {
  // Empty until the first search, so the list starts with the segment as its only filter.
  const [search, setSearch] = useState<ReturnType<typeof roomSearches.RENT.query>>({});
  const query = usePages({
    path: '/security/room/room/pageBandLookRoom',
    fields: { pageSize: 20, businessSegmentsEnum, ...search },
  });
  const isSale = businessSegmentsEnum === 'TRANSACTION';

  return (
    <RoomPicks
      {...props}
      type="RENT"
      query={query}
      form={<BandLookRoomSearchForm search={roomSearches.RENT} onSearch={setSearch} />}
      isOwn={({ websiteName }) => !websiteName}
      idOf={idOf}
      itemOf={itemOfRoom}
      factsOf={(row) => roomFacts(row, isSale)}
    />
  );
}
