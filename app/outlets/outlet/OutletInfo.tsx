/*
 * Shows the name and key facts of an outlet in a section that can be unfolded. Place, price and
 * seat numbers are there from the start; tenancy facts, the commission plan and the offers join
 * them when the fold is open. Both parts hang on the same isOpen value, so they appear and vanish
 * together.
 */
import { StyleSheet, Text } from 'react-native';

import { colors, space, text } from '../../core/theme/theme';
import { isSome } from '../../core/tool/numbers';
import { floorNames } from '../../domain/houses/names';
import type { OutletRecord } from '../../domain/houses/outlets/outlets';
import { FoldToggle } from '../../widgets/buttons/FoldToggle';
import { DetailSection } from '../../widgets/details/DetailSection';
import { type Fact, FactTable } from '../../widgets/details/FactTable';
import { useReturningFold } from '../../widgets/details/page/useReturningFold';
import { OutletOffers } from '../blocks/OutletOffers';
import { tenancyFacts } from '../blocks/tenancyFacts';

export function OutletInfo({ outlet }: { outlet: OutletRecord }) {
  const { isOpen, fold } = useReturningFold();
  return (
    <DetailSection>
      <Text role="heading" style={styles.name}>
        {outlet.name || '---'}
      </Text>
      <FactTable
        empty="---"
        facts={[
          ...placeFacts(outlet),
          ...(isOpen ? [...tenancyFacts(outlet), { label: '佣金方案', text: outlet.commissionPlan }] : []),
        ]}
      />
      {isOpen && <OutletOffers outlet={outlet} columns={4} tellsNone />}
      <FoldToggle visible={isOpen} onChangeAllow={fold} />
    </DetailSection>
  );
}

/**
 * The nested array keeps the two seat counts together as a group. The em spaces stretch a label of
 * two characters to the width of four, in line with the labels below it.
 */
function placeFacts(outlet: OutletRecord): (Fact | Fact[])[] {
  const { buildingName, minUnitPrice, maxUnitPrice } = outlet;
  // Building and floors share one text, which stays empty only if both are missing. The price
  // needs a maximum: 600 and 900 give "600 - 900元/工位/月", and without a minimum the text starts at
  // the dash.
  const floors = floorNames(outlet.floors);
  return [
    { label: '楼\u2003\u2003盘', text: outlet.gardenName },
    { label: '楼栋楼层', text: (buildingName || floors) && `${buildingName ?? ''}\u2002${floors ?? ''}` },
    {
      label: '价格区间',
      text: isSome(maxUnitPrice) ? `${minUnitPrice ?? ''} - ${maxUnitPrice}元/工位/月` : '',
    },
    [
      { label: '在租工位', text: outlet.rentAmount },
      { label: '总工位数', text: outlet.stations },
    ],
  ];
}

const styles = StyleSheet.create({
  name: { padding: space.medium, fontSize: text.title, fontWeight: '600', color: colors.text },
});
