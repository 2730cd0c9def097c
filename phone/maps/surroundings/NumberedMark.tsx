/*
 * Draws one place as a small numbered badge, which MapMark puts at its position and makes
 * pressable. When the place is chosen, its name replaces the number and the colours are swapped.
 */
import { StyleSheet, Text } from 'react-native';

import { colors, text } from '../../../app/core/theme/theme';
import { MapMark } from '../canvas/MapMark';
import type { Nearby } from './useSurroundings';

type Props = { place: Nearby; number: number; isChosen: boolean; onPress: () => void };

/** Carries the number that the place has in the list. */
export const NumberedMark = ({ place, number, isChosen, onPress }: Props) => (
  <MapMark at={place} label={place.name} onPress={onPress}>
    <Text style={[styles.mark, isChosen && styles.chosen]}>{isChosen ? place.name : number}</Text>
  </MapMark>
);

/**
 * A line of 21 plus two borders of 1.5 makes 24, the same as the least width, so a single digit
 * sits in a circle. A name stretches it into a pill.
 */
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
