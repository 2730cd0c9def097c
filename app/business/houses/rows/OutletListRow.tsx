/*
 * Turns one outlet record into a `HouseRow` with a picture, a name, the seats to let, the place
 * and a price range per seat. A tap pushes `OutletsDetails` with the whole record and the outlet's
 * city code, so that screen starts from the same data as the row.
 */
import { StyleSheet } from 'react-native';

import { push } from '../../../core/navigation/navigation';
import { IconFont } from '../../../core/theme/IconFont';
import { colors } from '../../../core/theme/theme';
import { rangeText } from '../../../core/tool/numbers';
import { joined } from '../../../core/tool/texts';
import type { OutletListRecord } from '../../../domain/houses/outlets/outlets';
import { HouseRow, PriceLine } from './HouseRow';
import { HouseThumbnail } from './HouseThumbnail';

/** An outlet of shared offices. A tap opens it. */
export function OutletListRow({ item }: { item: OutletListRecord }) {
  const { imgUrl, name, minUnitPrice, maxUnitPrice, rentAmount, cityCode } = item;
  const place = joined([item.regionName, item.businessAreaName], '-');
  // `Number(rentAmount) || '---'` gives dashes for a missing count, for text that isn't a number
  // and also for 0. If `place` is empty, the `&&` drops the map icon too.
  return (
    <HouseRow
      thumbnail={<HouseThumbnail uri={imgUrl} />}
      title={name}
      titleLines={2}
      lines={[
        `在租工位: ${Number(rentAmount) || '---'}`,
        place && (
          <>
            <IconFont name="ditu1" size={11} color={colors.secondary} style={styles.map} /> {place}
          </>
        ),
      ]}
      price={<PriceLine amount={rangeText(minUnitPrice, maxUnitPrice) || '--'} unit="元/工位/月" />}
      onPress={() =>
        push('OutletsDetails', { detailsItem: item, city: { code: cityCode }, roomType: 'BUSINESS' })
      }
    />
  );
}

// A higher icon would push the lines apart.
const styles = StyleSheet.create({ map: { lineHeight: 11 } });
