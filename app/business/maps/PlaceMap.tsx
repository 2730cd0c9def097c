import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { push } from '../../core/navigation/navigation';
import { colors } from '../../core/theme/theme';
import type { PlaceToShow } from '../../domain/mapPlaces';
import { MapWebPage } from './MapWebPage';

type Props = {
  place: PlaceToShow;
  /** The kind of surroundings that the whole map shows first. */
  tabText?: string;
};

/** A map of a building or outlet. A tap below its tabs opens the whole map. */
export function PlaceMap({ place, ...start }: Props) {
  const [tabText, setTabText] = useState(start.tabText ?? '');
  const { gardenName, gardenLatitude, gardenLongitude } = place;
  return (
    <View style={styles.box}>
      <MapWebPage
        page="mapDavur"
        message={{ gardenName, gardenLatitude, gardenLongitude }}
        onText={setTabText}
      >
        <Pressable
          role="button"
          accessibilityLabel="查看周边地图"
          onPress={() => push('DavurMapDetails', { detailsItem: place, tabText, mapType: 'HOUSE' })}
          style={styles.cover}
        />
      </MapWebPage>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: 310, borderTopWidth: 10, borderTopColor: colors.page },
  cover: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 252 },
});
