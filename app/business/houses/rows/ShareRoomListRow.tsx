/*
 * Shows a shared-office product as a list row, with its texts taken from `shareRoomFacts`. A tap
 * runs `open`, which calls `incident` and then pushes the detail; a caller's own `onPress` takes
 * the place of both steps. The price has its own component, because its layout depends on whether
 * the platform sets the price and on how long the ranges are.
 */
import { StyleSheet, Text, View } from 'react-native';

import { push } from '../../../core/navigation/navigation';
import { colors, space } from '../../../core/theme/theme';
import { joined } from '../../../core/tool/texts';
import type { ShareRoomListRecord } from '../../../domain/houses/houseRecords';
import { HouseRow, PriceLine, type RowUse } from './HouseRow';
import { HouseTagChips } from './HouseTagChips';
import { HouseThumbnail, Veil } from './HouseThumbnail';
import { isLet, remainsLine, shareRoomPrice, updateLine } from './shareRoomFacts';

type Props = RowUse & {
  item: ShareRoomListRecord;
  /** Passed on to the detail. */
  pageType?: string;
  /** Called on a tap, before the detail opens. */
  incident?: () => void;
};

/** A product of a shared office. A tap opens its detail, unless there is an `onPress`. */
export function ShareRoomListRow({ item, pageType, incident, ...use }: Props) {
  // Without a picture marked "Y" the thumbnail gets no address, even if the list holds other
  // pictures.
  const cover = item.imgUrlList?.find((picture) => picture.cover === 'Y');

  function open() {
    incident?.();
    push('ShareRoomDetail', { shareRoomId: item.shareRoomId, pageType });
  }

  return (
    <HouseRow
      thumbnail={<HouseThumbnail uri={cover?.imgUrl} tag={isLet(item) && <Veil light>已租</Veil>} />}
      title={joined([item.brandName, item.gardenName, item.name], ' ')}
      titleLines={2}
      lines={[remainsLine(item), updateLine(item)]}
      price={<SharePrice item={item} />}
      {...use}
      onPress={use.onPress === undefined ? open : use.onPress}
    />
  );
}

function SharePrice({ item }: { item: ShareRoomListRecord }) {
  const { amount, unit, perUnit, isLong, isPlatformPrice } = shareRoomPrice(item);
  // A platform price comes without `perUnit` and `isLong`, so it is handled first and has a chip
  // beside it instead of a unit price.
  if (isPlatformPrice) {
    return (
      <View style={styles.platform}>
        <PriceLine amount={amount} unit={unit} />
        <HouseTagChips tags={['Velmora价']} />
      </View>
    );
  }
  // With 5000~10000 in total and 500~600 per seat, `isLong` is true: the note stays empty and the
  // unit price moves to a line of its own. With 5000 and 500 both fit on one line, as amount and
  // note.
  return (
    <>
      <PriceLine amount={amount} unit={unit} note={isLong ? '' : perUnit} />
      {isLong && <Text style={styles.perUnit}>{perUnit}</Text>}
    </>
  );
}

const styles = StyleSheet.create({
  platform: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  perUnit: { fontSize: 10, lineHeight: 14, color: colors.secondary },
});
