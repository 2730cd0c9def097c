/*
 * Previews the surroundings of a product's building on a map and opens the full map from there.
 * The building comes from its own query, so the section stays away until that record has arrived
 * with both coordinates.
 */
import { useState } from 'react';

import { trackLook } from '../../business/houses/surroundings/nearbyBuildings';
import { MapPreview } from '../../business/maps/MapPreview';
import { push } from '../../core/navigation/navigation';
import type { ShareRoomRecord } from '../../domain/houses/outlets/shareRoomRecord';
import { DetailSection } from '../../widgets/details/DetailSection';
import { useBuilding } from '../blocks/useBuilding';

type Props = { product: ShareRoomRecord; pageType?: string };

/** A map of the building and its surroundings. */
export function ProductMap({ product, pageType }: Props) {
  const { record: building } = useBuilding(product);
  // Remembers the tab last reported by the preview, so that openMap can pass it on to the full
  // map.
  const [tabText, setTabText] = useState('');
  // Stands below the hooks, which have to run even while nothing is drawn.
  if (!building?.gardenLatitude || !building.gardenLongitude) return null;

  const openMap = () =>
    push('DavurMapDetails', {
      detailsItem: building,
      tabText,
      mapType: 'HOUSE',
      entrance: 'SHARE',
      pageType,
    });

  return (
    <DetailSection title="周边配套" more={{ text: '查看更多', press: openMap }}>
      <MapPreview
        place={building}
        entrance="SHARE"
        infoList={[]}
        tabText="交通"
        onTab={(tab, said) => {
          setTabText(tab);
          const { shareRoomId: roomId, productNo } = product;
          trackLook('QUERY_PERIPHERY_DETAIL', pageType, { roomId, productNo }, said);
        }}
        onOpen={openMap}
      />
    </DetailSection>
  );
}
