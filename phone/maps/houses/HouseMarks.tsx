/*
 * Turns marks into shapes on the map. `arrange` first settles the order and how much text each
 * mark has room for, then each mark becomes a `MapMark` with a disc or a bubble inside. Sizes come
 * from `boxOf`, which `arrange` also uses to find overlaps, so a size changed only here would make
 * marks cover each other.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colors, text } from '../../../app/core/theme/theme';
import type { HouseMark } from '../../../app/domain/mapPlaces';
import { Bubble } from '../canvas/Bubble';
import { MapMark } from '../canvas/MapMark';
import { arrange, boxOf, type Form, isBuilding } from './arrange';

type Props = {
  marks: HouseMark[];
  /**
   * Points of the screen for one unit of the map's plane.
   */
  scale: number;
  /** Id of the building whose houses are listed. */
  chosen?: string;
  onPress: (mark: HouseMark) => void;
};

/** Districts are discs with a number of houses, buildings are bubbles with a price. */
export const HouseMarks = ({ marks, scale, chosen, onPress }: Props) =>
  arrange(marks, scale).map(({ mark, form }) => {
    // The chosen mark shows its full text even where `arrange` found no room for it.
    const isChosen = mark.id === chosen;
    const Shape = isBuilding(mark) ? Building : Disc;
    return (
      <MapMark
        key={mark.mapRoomLevelEnum + mark.id}
        at={mark}
        label={`${mark.name}，${mark.roomCount}套`}
        isPin={boxOf(mark, form).isPin}
        onPress={() => onPress(mark)}
      >
        <Shape mark={mark} form={isChosen ? 'full' : form} isChosen={isChosen} />
      </MapMark>
    );
  });

type ShapeProps = { mark: HouseMark; form: Form; isChosen?: boolean };

/**
 * The full form has name and number, the short one only the number, and a dot has no text.
 */
const Disc = ({ mark, form }: ShapeProps) => (
  <View style={[styles.disc, boxOf(mark, form)]}>
    {form === 'full' && (
      <Text numberOfLines={1} style={styles.name}>
        {mark.name}
      </Text>
    )}
    {form !== 'dot' && (
      <Text style={styles.count}>
        {mark.roomCount}
        {form === 'full' && '套'}
      </Text>
    )}
  </View>
);

function Building({ mark, form, isChosen }: ShapeProps) {
  const price = priceOf(mark);
  // A dot is too small for a price, so a building without room looks the same as a district's dot.
  if (form === 'dot') return <Disc mark={mark} form={form} />;
  return (
    <Bubble {...boxOf(mark, form)} name={form === 'full' ? mark.name : undefined} isChosen={isChosen}>
      {form === 'full' ? `${price} · ${mark.roomCount}套` : price}
    </Bubble>
  );
}

/** Prices for sale are often above 10,000元, which would be too long for a mark. */
const priceOf = ({ minUnitPrice }: HouseMark) => {
  const price = minUnitPrice ?? 0;
  // 9800 gives 9800元起, and 52,340 gives 5.2万起.
  return price < 10_000 ? `${price}元起` : `${(price / 10_000).toFixed(1)}万起`;
};

/**
 * The radius is half of the largest disc, so the smaller forms are round too.
 */
const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    borderWidth: 1.5,
    borderColor: colors.surface,
    backgroundColor: colors.active,
    boxShadow: '0 1px 4px rgba(30, 60, 130, 0.35)',
  },
  name: { fontSize: 11, lineHeight: 15, color: colors.surface },
  count: { fontSize: text.small, lineHeight: 16, fontWeight: '600', color: colors.surface },
});
