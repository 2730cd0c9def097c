import { useState } from 'react';

import type { BandLookRoomRow } from '../../domain/viewings/viewings';
import { usePages } from '../../widgets/lists/usePages';
import { BandLookRoomSearchForm } from './BandLookRoomSearchForm';
import { itemOfRoom, roomFacts } from './roomFacts';
import { type ListProps, RoomPicks } from './RoomPicks';

const idOf = ({ roomId }: BandLookRoomRow) => roomId;

/** Houses to let, or for sale. */
export function BandLookRoomList({ businessSegmentsEnum, ...props }: ListProps) {
  const [search, setSearch] = useState<object>({});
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
      form={<BandLookRoomSearchForm type="RENT" onSearch={setSearch} />}
      isOwn={({ websiteName }) => !websiteName}
      idOf={idOf}
      itemOf={itemOfRoom}
      factsOf={(row) => roomFacts(row, isSale)}
    />
  );
}
