import { push } from '../../../core/navigation/navigation';
import { joined } from '../../../core/tool/texts';
import type { OutletListRecord } from '../../../domain/houses/outlets';
import { HouseRow, PriceLine } from './HouseRow';
import { HouseThumbnail } from './HouseThumbnail';

/** A place with shared offices in a list. A tap opens it. */
export function OutletListRow({ item }: { item: OutletListRecord }) {
  const { imgUrl, name, minUnitPrice, maxUnitPrice, rentAmount, cityCode } = item;
  const prices = [...new Set([minUnitPrice, maxUnitPrice])].filter(Boolean);
  return (
    <HouseRow
      thumbnail={<HouseThumbnail uri={imgUrl} />}
      title={name}
      titleLines={2}
      lines={[`在租工位: ${rentAmount || '---'}`, joined([item.regionName, item.businessAreaName], '-')]}
      price={<PriceLine amount={prices.join('-') || '--'} unit="元/工位/月" />}
      onPress={() =>
        push('OutletsDetails', { detailsItem: item, city: { code: cityCode }, roomType: 'BUSINESS' })
      }
    />
  );
}
