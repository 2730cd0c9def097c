/*
 * Shows a place on a map page with the buildings around it, and acts on the messages that the page
 * sends back. The buildings come from the route or, for a RENT entrance without a list, from a
 * request, during which a status view stands in for the map. A message goes through hear, which
 * either starts a search near a building or remembers and logs the kind of surroundings. The
 * remembered kind is shared by all maps and goes into the log when the broker asks for directions.
 */
import {
  searchNearby,
  trackLook,
  useNearbyBuildings,
} from '../../business/houses/surroundings/nearbyBuildings';
import { planRoute } from '../../business/maps/mapLauncher';
import { MapWebPage, readMapMessage } from '../../business/maps/MapWebPage';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { firstName } from '../../domain/houses/names';
import type { NearbyBuilding } from '../../domain/mapPlaces';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { Page } from '../../widgets/page/Page';
import { StatusView } from '../../widgets/page/status/StatusView';

// The kind of surroundings that was looked at last, for the usage points of all maps.
let lastTabText = '';

export function DavurMapDetails({ route }: ScreenProps<'DavurMapDetails'>) {
  const { detailsItem: place, mapType, tabText, entrance, selectedItem } = route.params;
  // A map that was opened without the key of a detail uses its own route key in its place.
  const { pageType, detailKey = route.key } = route.params;
  const { gardenName, gardenLatitude, gardenLongitude } = place;
  const name = firstName(gardenName);
  const isHouse = mapType === 'HOUSE';
  // The broker may open the map before the detail has loaded the buildings nearby.
  const hasToAsk = entrance === 'RENT' && !route.params.infoList;
  // The hook has to run on each render, so `false` tells it that there is no place to ask about.
  const nearby = useNearbyBuildings(hasToAsk && place);
  const infoList = route.params.infoList ?? nearby.buildings;

  function hear(text: string) {
    const said = readMapMessage(text);
    if (!said) return;
    // A building is handled first and ends the function, so a message that also has a tab text
    // doesn't change the remembered one.
    if (said.gardenId && said.leaseTypeEnum) {
      return searchNearby(said as NearbyBuilding, { pageType, key: detailKey });
    }
    if (!said.tabText) return;
    lastTabText = String(said.tabText);
    trackLook('QUERY_PERIPHERY_DETAIL', pageType, place, lastTabText);
  }

  function showTheWay() {
    // Not awaited: the click is logged without waiting for the route planner.
    void planRoute({ lon: gardenLongitude, lat: gardenLatitude, name });
    trackLook('CLICK_PERIPHERY_NAVIGATION', pageType, place, lastTabText);
  }

  return (
    <Page
      title={name}
      right={
        isHouse && (
          <ThemedButton type="text" onPress={showTheWay}>
            导航
          </ThemedButton>
        )
      }
    >
      {hasToAsk && !infoList ? (
        <StatusView loading={nearby.isLoading} status={nearby.status} onRetry={nearby.retry} />
      ) : (
        <MapWebPage
          page={isHouse ? 'davurMapDetail' : 'mapDavurNavagate'}
          message={{
            gardenInfo: { name: gardenName, latitude: gardenLatitude, longitude: gardenLongitude },
            infoList,
            tabText,
            entrance,
            selectedItem,
          }}
          onText={hear}
        />
      )}
    </Page>
  );
}
