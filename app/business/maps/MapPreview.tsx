import { Pressable, StyleSheet, View } from 'react-native';

import type { PlaceToShow } from '../../domain/mapPlaces';
import { MapWebPage, readMapMessage } from './MapWebPage';

type Props = {
  place: PlaceToShow;
  /** A house, or a product of a shared office. */
  entrance: 'RENT' | 'SHARE';
  /** Buildings nearby. */
  infoList: readonly object[];
  /** The kind of surroundings that is shown first. */
  tabText: string;
  /** Called when the broker chooses another kind. `said` is the page's own text. */
  onTab: (tabText: string, said: string) => void;
  /** Called when the broker opens the whole map, with the building that he has tapped, if any. */
  onOpen: (building?: object) => void;
};

/** A map of the surroundings, on a detail. A tap above its tabs opens the whole map. */
export function MapPreview({ place, entrance, infoList, tabText, onTab, onOpen }: Props) {
  function hear(text: string) {
    const said = readMapMessage(text);
    if (said?.tabText) onTab(String(said.tabText), text);
    else if (said) onOpen(said);
  }
  return (
    <View style={styles.map}>
      <MapWebPage
        page="davurMap"
        message={{
          gardenInfo: {
            name: place.gardenName ?? '',
            latitude: place.gardenLatitude || '0',
            longitude: place.gardenLongitude || '0',
          },
          entrance,
          infoList,
          tabText,
        }}
        onText={hear}
      >
        {/* Covers the map, so that a finger on it scrolls the detail. */}
        <Pressable
          role="button"
          accessibilityLabel="查看周边地图"
          onPress={() => onOpen()}
          style={styles.cover}
        />
      </MapWebPage>
    </View>
  );
}

export const PREVIEW_HEIGHT = 300;

const styles = StyleSheet.create({
  map: { height: PREVIEW_HEIGHT },
  cover: { position: 'absolute', top: 0, left: 0, right: 0, height: 250 },
});
