/*
 * Draws the marks for a building and its surroundings, all placed by MapMark. The caller holds the
 * choice and passes it in as an id; a press only reports the place back.
 */
import { StyleSheet, Text } from 'react-native';

import { colors, text } from '../../../app/core/theme/theme';
import { Bubble } from '../canvas/Bubble';
import { MapMark } from '../canvas/MapMark';
import type { NamedSpot } from './placeOnMap';
import type { Nearby } from './useSurroundings';

type Props = {
  spot: NamedSpot;
  places: Nearby[];
  /**
   * Without an id, or with one that isn't in the list, every mark shows its number.
   */
  chosen?: string;
  onPress?: (place: Nearby) => void;
};

/** The building itself, and the places around it with their numbers in the list. */
export const SurroundingMarks = ({ spot, places, chosen, onPress }: Props) => (
  <>
    {places.map((place, index) => {
      const isChosen = place.id === chosen;
      // The number is the position in the array, so the list beside the map must get the same
      // array in the same order. Without a handler, MapMark gets undefined instead of a function
      // that would fail when pressed.
      return (
        <MapMark key={place.id} at={place} label={place.name} onPress={onPress && (() => onPress(place))}>
          <Text style={[styles.mark, isChosen && styles.chosen]}>{isChosen ? place.name : index + 1}</Text>
        </MapMark>
      );
    })}
    <MapMark at={spot} label={spot.name} isPin>
      <Bubble name={spot.name} isChosen />
    </MapMark>
  </>
);

const styles = StyleSheet.create({
  mark: {
    minWidth: 24,
    paddingHorizontal: 6,
    borderRadius: 12,
    borderWidth: 1.5,
    borderColor: colors.active,
    fontSize: text.small,
    lineHeight: 21,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.active,
    backgroundColor: colors.surface,
  },
  chosen: { color: colors.surface, backgroundColor: colors.active },
});
