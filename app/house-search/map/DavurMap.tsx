/*
 * Shows a house or building on the phone's own detail map and looks for nearby buildings when one
 * is tapped there. The button for navigation appears only for the map type HOUSE, and `takeTap`
 * has to agree before a press starts it.
 */
import { searchNearby } from '../../business/houses/surroundings/nearbyBuildings';
import { nativeBridge } from '../../core/native/nativeBridge';
import { takeTap } from '../../core/native/touch/doubleTaps';
import { MapDetailView } from '../../core/native/views/mapViews';
import { useTap } from '../../core/native/views/useTap';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { Page } from '../../widgets/page/Page';

export function DavurMap({ route }: ScreenProps<'DavurMap'>) {
  // Without a `detailKey` the screen's own route key takes its place, so the nearby search has a
  // key in both cases.
  const { roomKivDetail, mapType, pageType, detailKey = route.key } = route.params;
  useTap('TapMapPop', (building) => searchNearby(building, { pageType, key: detailKey }));
  return (
    <Page
      title="楼盘周边"
      right={
        mapType === 'HOUSE' && (
          <ThemedButton type="text" onPress={() => takeTap() && nativeBridge.startMapNavigation()}>
            导航
          </ThemedButton>
        )
      }
    >
      <MapDetailView houseDetailDic={roomKivDetail} />
    </Page>
  );
}
