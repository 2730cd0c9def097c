import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useAppEvent } from '../../../core/events';
import { isIOS } from '../../../core/native/playedPhone';
import { IosMapView } from '../../../core/native/views/mapViews';
import { push } from '../../../core/navigation/navigation';
import { context } from '../../../core/session/context';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { DetailSection } from '../../../widgets/details/DetailSection';
import { NextFrame } from '../../../widgets/details/NextFrame';
import { StatusView } from '../../../widgets/page/status/StatusView';
import { useIsFrontScreen } from '../../../widgets/page/useIsFront';
import { MapWebPage, readMapMessage } from '../../maps/MapWebPage';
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

  function hear(text: string) {
    const said = readMapMessage(text);
    if (!said) return;
    if (!said.tabText) return openDavurMap(said);
    setTabText(String(said.tabText));
    recordLook('QUERY_PERIPHERY_DETAIL', pageType, house, text);
  }

  return (
    <DetailSection title="周边配套" more={{ text: '查看更多', press: () => openDavurMap() }}>
      <View style={styles.map}>
        {/* The page is told once what lies around, so it waits for that. */}
        {!buildings && <StatusView small loading={isLoading} status={status} onRetry={retry} />}
        {buildings && (
          <NextFrame>
            <MapWebPage
              page="davurMap"
              message={{
                gardenInfo: {
                  name: house.gardenName ?? '',
                  latitude: house.gardenLatitude || '0',
                  longitude: house.gardenLongitude || '0',
                },
                entrance: 'RENT',
                infoList: buildings,
                tabText,
              }}
              onText={hear}
            />
          </NextFrame>
        )}
        {/* Keeps the finger that scrolls the page off the map. Below it the page shows its tabs. */}
        {buildings && (
          <Pressable
            role="button"
            accessibilityLabel="查看周边地图"
            onPress={() => openDavurMap()}
            style={styles.cover}
          />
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
  map: { height: 300 },
  cover: { position: 'absolute', top: 0, left: 0, right: 0, height: 250 },
  nativeMap: { height: 420 },
});
