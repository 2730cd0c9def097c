import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppEvent } from '../../../core/events';
import { isIOS } from '../../../core/native/platform';
import { IosMapView } from '../../../core/native/views/mapViews';
import { push } from '../../../core/navigation/navigation';
import { context } from '../../../core/session/context';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { DetailSection } from '../../../widgets/details/DetailSection';
import { NextFrame } from '../../../widgets/details/NextFrame';
import { useIsFrontScreen } from '../../../widgets/page/front/useIsFront';
import { StatusView } from '../../../widgets/page/status/StatusView';
import { MapPreview, PREVIEW_HEIGHT } from '../../maps/MapPreview';
import { recordLook, searchNearby, useNearbyBuildings } from './nearbyBuildings';

type Props = {
  roomKivDetail: RoomRecord;
  /** Where the broker has opened the house from. */
  pageType?: string;
};

/** What lies around a house: a map here, and the ways to the whole map and to the houses nearby. */
export const SurroundingsMapSection = (props: Props) =>
  isIOS ? <NativeMap {...props} /> : <WebMap {...props} />;

function WebMap({ roomKivDetail: house, pageType }: Props) {
  const { key } = useRoute();
  const [tabText, setTabText] = useState('周边楼盘');
  const { buildings, isLoading, status, retry } = useNearbyBuildings(house);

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
        {/* The map page is told only once what lies around, so it opens when that is known. */}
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
                recordLook('QUERY_PERIPHERY_DETAIL', pageType, house, said);
              }}
              onOpen={openDavurMap}
            />
          </NextFrame>
        )}
      </View>
    </DetailSection>
  );
}

/** An iPhone's own view draws it and says what was tapped. */
function NativeMap({ roomKivDetail: house, pageType }: Props) {
  const { key } = useRoute();
  const isFront = useIsFrontScreen();
  // Every open detail hears it. Only the one in front was tapped.
  useAppEvent('TapMapPage', (place) => {
    if (isFront) push('DavurMap', { roomKivDetail: place, tabText: '周边楼盘', mapType: 'HOUSE', pageType });
  });
  useAppEvent('TapMapPop', (building) => {
    if (isFront) searchNearby(building, { pageType, key });
  });

  const { managerSid, imeiCode, baseURL } = context;
  return (
    <DetailSection title="周边配套">
      <View style={styles.nativeMap}>
        <IosMapView houseDic={{ ...house, managerSid, imeiCode, baseUrl: baseURL }} />
      </View>
    </DetailSection>
  );
}

const styles = StyleSheet.create({
  map: { height: PREVIEW_HEIGHT },
  nativeMap: { height: 420 },
});
