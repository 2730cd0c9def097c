/*
 * Shows the surroundings of a house on its detail and leads on to larger maps. iOS gets a native
 * view that reports taps by events; other platforms load the nearby buildings first and hand them
 * to a web map. The two are separate components because they use different hooks. Both pass on the
 * key of the current route, by which later screens can refer to this detail.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isIOS } from '../../../core/native/platform';
import { IosMapView } from '../../../core/native/views/mapViews';
import { useTap } from '../../../core/native/views/useTap';
import { push } from '../../../core/navigation/navigation';
import { context } from '../../../core/session/context';
import { colors } from '../../../core/theme/theme';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { DetailSection } from '../../../widgets/details/DetailSection';
import { NextFrame } from '../../../widgets/details/NextFrame';
import { StatusView } from '../../../widgets/page/status/StatusView';
import { MapPreview, PREVIEW_HEIGHT } from '../../maps/MapPreview';
import { searchNearby, trackLook, useNearbyBuildings } from './nearbyBuildings';

type Props = {
  roomKivDetail: RoomRecord;
  /** The list from which the broker has opened the house. */
  pageType?: string;
};

/** A map of the surroundings, with ways to the whole map and to houses nearby. */
export const SurroundingsMapSection = (props: Props) =>
  isIOS ? <NativeMap {...props} /> : <WebMap {...props} />;

function WebMap({ roomKivDetail: house, pageType }: Props) {
  const { key } = useRoute();
  // Kept here and not just in the web page, so that the whole map opens on the tab that was chosen
  // last in the preview.
  const [tabText, setTabText] = useState('周边楼盘');
  // `buildings` is undefined until there is an answer, and the status view takes the place of the
  // map until then. An empty list counts as an answer and does show the map.
  const { buildings, isLoading, status, retry } = useNearbyBuildings(house);

  // `selectedItem` is null unless a building was tapped in the preview. The link 查看更多 wraps this
  // call in a function without arguments, so that nothing its press handler receives can end up as
  // the selected building.
  const openDavurMap = (selectedItem: object | null = null) =>
    push('DavurMapDetails', {
      detailsItem: house,
      infoList: buildings,
      tabText,
      mapType: 'HOUSE',
      entrance: 'RENT',
      pageType,
      detailKey: key,
      selectedItem,
    });

  return (
    <DetailSection title="周边配套" more={{ text: '查看更多', press: () => openDavurMap() }}>
      <View style={styles.map}>
        {/* The map page takes the buildings only once, so it opens after they are loaded. */}
        {!buildings && <StatusView small loading={isLoading} status={status} onRetry={retry} />}
        {buildings && (
          <NextFrame>
            <MapPreview
              place={house}
              entrance="RENT"
              infoList={buildings}
              tabText={tabText}
              onTab={(tab, said) => {
                setTabText(tab);
                // `said` is the raw text of the page's message, not the name of the tab.
                // `trackLook` sends nothing unless `pageType` is "house" or "invalidHouse".
                trackLook('QUERY_PERIPHERY_DETAIL', pageType, house, said);
              }}
              onOpen={openDavurMap}
            />
          </NextFrame>
        )}
      </View>
    </DetailSection>
  );
}

/** iPhones have a native view for this map. It reports taps by events. */
function NativeMap({ roomKivDetail: house, pageType }: Props) {
  const { key } = useRoute();
  // `place` comes with the event, not from the props, and the first tab is fixed, since this
  // component keeps no state about tabs.
  useTap('TapMapPage', (place) =>
    push('DavurMap', {
      roomKivDetail: place,
      tabText: '周边楼盘',
      mapType: 'HOUSE',
      pageType,
      detailKey: key,
    }),
  );
  // `searchNearby` reads the use and the lease type from the building itself, so the event has to
  // carry them along with its id and name.
  useTap('TapMapPop', (building) => searchNearby(building, { pageType, key }));

  // The native view gets these values inside `houseDic`, beside the fields of the house. They are
  // spread last, so they win over fields of the same name, and `baseURL` goes by the name
  // `baseUrl` there.
  const { managerSid, imeiCode, baseURL } = context;
  return (
    <DetailSection>
      <View style={styles.nativeMap}>
        <IosMapView houseDic={{ ...house, managerSid, imeiCode, baseUrl: baseURL }} />
      </View>
    </DetailSection>
  );
}

/**
 * `MapPreview` has the same height, so the section doesn't jump when the map replaces the status
 * view.
 */
const styles = StyleSheet.create({
  map: { height: PREVIEW_HEIGHT },
  nativeMap: { height: 500, borderTopWidth: 10, borderTopColor: colors.page },
});
