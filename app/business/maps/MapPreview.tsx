import { Pressable, StyleSheet, View } from 'react-native';

import type { PlaceToShow } from '../../domain/mapPlaces';
import { MapWebPage, readMapMessage } from './MapWebPage';

type Props = {
  place: PlaceToShow;
  /** Whether a house is looked at, or what a shared office lets. */
  entrance: 'RENT' | 'SHARE';
  /** Buildings nearby. */
  infoList: readonly object[];
  /** The kind of surroundings that the page begins with. */
  tabText: string;
  /** Hears which kind the broker turns to, and what exactly the page said. */
  onTab: (tabText: string, said: string) => void;
  /** The broker wants the whole map, maybe for a building that he has tapped. */
  onOpen: (building?: object) => void;
};

/** What lies around a place, on its detail. The page has its tabs at the foot; a tap above them opens the whole map. */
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
      />
      {/* Keeps the finger that scrolls the page off the map. */}
      <Pressable
        role="button"
        accessibilityLabel="查看周边地图"
        onPress={() => onOpen()}
        style={styles.cover}
      />
    </View>
  );
}

export const PREVIEW_HEIGHT = 300;

const styles = StyleSheet.create({
  map: { height: PREVIEW_HEIGHT },
  cover: { position: 'absolute', top: 0, left: 0, right: 0, height: 250 },
});
