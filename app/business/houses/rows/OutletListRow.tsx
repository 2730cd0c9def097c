import { push } from '../../../core/navigation/navigation';
import { rangeText } from '../../../core/tool/numbers';
import { joined } from '../../../core/tool/texts';
import type { OutletListRecord } from '../../../domain/houses/outlets/outlets';
import { HouseRow, PriceLine } from './HouseRow';
import { HouseThumbnail } from './HouseThumbnail';

/** A place with shared offices in a list. A tap opens it. */
export function OutletListRow({ item }: { item: OutletListRecord }) {
  const { imgUrl, name, minUnitPrice, maxUnitPrice, rentAmount, cityCode } = item;
  return (
    <HouseRow
      thumbnail={<HouseThumbnail uri={imgUrl} />}
      title={name}
      titleLines={2}
      lines={[`在租工位: ${rentAmount || '---'}`, joined([item.regionName, item.businessAreaName], '-')]}
      price={<PriceLine amount={rangeText(minUnitPrice, maxUnitPrice) || '--'} unit="元/工位/月" />}
      onPress={() =>
        push('OutletsDetails', { detailsItem: item, city: { code: cityCode }, roomType: 'BUSINESS' })
      }
    />
  );
}
