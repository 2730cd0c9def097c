import { StyleSheet, Text, View } from 'react-native';

import { colors, text } from '../../../app/core/theme/theme';
import { MapMark } from '../canvas/MapMark';
import { arrange, boxOf, type Form, isBuilding } from './arrange';
import type { HouseMark } from './useHousesOnMap';

type Props = {
  marks: HouseMark[];
  scale: number;
  /** The building whose houses are listed. */
  chosen?: string;
  onPress: (mark: HouseMark) => void;
};

/** Districts as discs with a count, buildings as bubbles with a price. */
export const HouseMarks = ({ marks, scale, chosen, onPress }: Props) =>
  arrange(marks, scale).map(({ mark, form }) => {
    const isChosen = mark.id === chosen;
    const Shape = isBuilding(mark) ? Bubble : Disc;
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

function Bubble({ mark, form, isChosen }: ShapeProps) {
  const { width, height } = boxOf(mark, form);
  const price = priceOf(mark);
  if (form === 'dot') return <View style={[styles.disc, { width, height }]} />;
  return (
    <View style={styles.pin}>
      <View style={[styles.bubble, { width, height }, isChosen && styles.chosen]}>
        {form === 'full' && (
          <Text numberOfLines={1} style={styles.name}>
            {mark.name}
          </Text>
        )}
        <Text numberOfLines={1} style={styles.price}>
          {form === 'full' ? `${price} · ${mark.roomCount}套` : price}
        </Text>
      </View>
      <View style={[styles.tail, isChosen && styles.chosenTail]} />
    </View>
  );
}

/** Sale prices run into tens of thousands. */
const priceOf = ({ minUnitPrice = 0 }: HouseMark) =>
  minUnitPrice < 10_000 ? `${minUnitPrice}元起` : `${(minUnitPrice / 10_000).toFixed(1)}万起`;

const shade = '0 1px 4px rgba(30, 60, 130, 0.35)';

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    borderWidth: 1.5,
    borderColor: colors.surface,
    backgroundColor: colors.active,
    boxShadow: shade,
  },
  name: { fontSize: 11, lineHeight: 15, color: colors.surface },
  count: { fontSize: text.small, lineHeight: 16, fontWeight: '600', color: colors.surface },
  pin: { alignItems: 'center' },
  bubble: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: colors.active,
    boxShadow: shade,
  },
  price: { fontSize: 11, lineHeight: 15, fontWeight: '600', color: colors.surface },
  tail: {
    width: 0,
    height: 0,
    borderLeftWidth: 5,
    borderRightWidth: 5,
    borderTopWidth: 5,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: colors.active,
  },
  chosen: { backgroundColor: colors.price },
  chosenTail: { borderTopColor: colors.price },
});
