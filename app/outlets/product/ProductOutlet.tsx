/*
 * Shows the outlet behind a product in a section that starts folded. One flag governs both the
 * extra rows of the table and the offers below it, so they appear and vanish together. The way to
 * the outlet's own page exists only if the product names an outlet.
 */
import { useState } from 'react';

import { push } from '../../core/navigation/navigation';
import { floorNames } from '../../domain/houses/names';
import type { ShareRoomRecord } from '../../domain/houses/outlets/shareRoomRecord';
import { FoldToggle } from '../../widgets/buttons/FoldToggle';
import { DetailSection } from '../../widgets/details/DetailSection';
import { FactTable } from '../../widgets/details/FactTable';
import { OutletOffers } from '../blocks/OutletOffers';
import { tenancyFacts } from '../blocks/tenancyFacts';

/** The outlet that lets a product, with a button that opens it. */
export function ProductOutlet({ product }: { product: ShareRoomRecord }) {
  const [isOpen, setIsOpen] = useState(false);
  // The wide spaces stretch the shorter labels to four characters: three characters with two
  // half-width spaces, or two characters with two full ones.
  return (
    <DetailSection
      tab="网点"
      title="网点信息"
      more={product.websiteId ? { text: '查看更多', press: () => openOutlet(product) } : undefined}
    >
      <FactTable
        facts={[
          { label: '网\u2002点\u2002名', text: product.websiteName },
          [
            { label: '楼\u2003\u2003栋', text: product.buildingName },
            { label: '楼层位置', text: floorNames(product.floors) },
          ],
          ...(isOpen ? tenancyFacts(product) : []),
        ]}
      />
      {isOpen && <OutletOffers outlet={product} columns={5} />}
      <FoldToggle visible={isOpen} onChangeAllow={setIsOpen} />
    </DetailSection>
  );
}

/**
 * Needs a websiteId, which the type leaves optional. The button that calls this is there only if
 * the id is.
 */
function openOutlet({ websiteId, gardenId, buildingName, cityId, cityCode }: ShareRoomRecord) {
  push('OutletsDetails', {
    detailsItem: { id: websiteId!, gardenId, buildingName },
    city: { value: cityId, label: cityId, code: cityCode },
    roomType: 'BUSINESS',
  });
}
