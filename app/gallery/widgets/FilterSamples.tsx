/*
 * Puts a dropdown bar with six filter panels and a MoreFilters form on one page, and prints their
 * values beneath. useFilters holds the state of the bar: it starts from `clean`, supplies the
 * labels, and gives each panel its props by key. The form has separate state, which is joined to
 * the rest only for printing.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { screen } from '../../core/native/metrics';
import { ScrollView } from '../../core/theme/ScrollView';
import { colors, space } from '../../core/theme/theme';
import type { FilterOption } from '../../domain/filters/FilterOption';
import { pickFilterForm } from '../../domain/filters/pickFilterForm';
import { SortInterval } from '../../domain/filters/sorts';
import { DropdownFilterBar, TabPane } from '../../widgets/filters/bar/DropdownFilterBar';
import { useFilters } from '../../widgets/filters/bar/useFilters';
import { SortPanel } from '../../widgets/filters/choices/SortPanel';
import { MoreFilters } from '../../widgets/filters/more/MoreFilters';
import type { FilterValues } from '../../widgets/filters/more/sectionRules';
import { PositionPanel } from '../../widgets/filters/places/PositionPanel';
import { RegionPanel } from '../../widgets/filters/places/RegionPanel';
import { AreaRangePanel } from '../../widgets/filters/ranges/AreaRangePanel';
import { type PriceChoice, PriceRangePanel } from '../../widgets/filters/ranges/PriceRangePanel';
import { Page } from '../../widgets/page/Page';
import type { SamplesProps } from '../Samples';

/**
 * The keys must match those given to filters.panel and to TabPane as index, so a further filter
 * needs an entry here as well as a pane. The casts widen the literals: without them an empty price
 * would be typed as {} and could not be read as a PriceChoice.
 */
const clean = {
  position: { value: 'quyu', label: '' } as FilterOption,
  city: { value: 'SHENZHEN', label: '' } as FilterOption,
  price: {} as PriceChoice,
  budget: {} as PriceChoice,
  area: {},
  sort: 'DEFAULT_SORT',
};

export function FilterSamples({ title }: SamplesProps) {
  // price and budget use the same panel component but different keys, so a choice in one leaves
  // the other alone.
  const filters = useFilters(clean);
  // The arguments are fixed, so the form does not follow what is chosen in the bar.
  const form = pickFilterForm('SALE', 'BUILDING');
  // Changes when the form is confirmed, and the confirmed values replace the earlier ones as a
  // whole.
  const [more, setMore] = useState<FilterValues>({});

  // The bar gets the screen height less 90, so a screen of 800 gives 710. In the printed object
  // `more` comes after the spread and would hide a filter of that name.
  return (
    <Page title={title}>
      <DropdownFilterBar height={screen.height - 90} navActionText={filters.labels}>
        <TabPane index="position" tab="位置">
          <PositionPanel several {...filters.panel('position')} />
        </TabPane>
        <TabPane index="city" tab="城市">
          <RegionPanel multiple={false} {...filters.panel('city')} />
        </TabPane>
        <TabPane index="price" tab="价格">
          <PriceRangePanel leaseTypeEnum="SALE" {...filters.panel('price')} />
        </TabPane>
        <TabPane index="budget" tab="预算">
          <PriceRangePanel single {...filters.panel('budget')} />
        </TabPane>
        <TabPane index="area" tab="面积">
          <AreaRangePanel {...filters.panel('area')} />
        </TabPane>
        <TabPane index="sort" tab="排序" iconName="paixu">
          <SortPanel dataSource={SortInterval} {...filters.panel('sort')} />
        </TabPane>
      </DropdownFilterBar>
      <MoreFilters form={form} value={more} onConfirm={setMore} />
      <ScrollView style={styles.state}>
        <Text>{JSON.stringify({ ...filters.values, more }, null, 1)}</Text>
      </ScrollView>
    </Page>
  );
}

/**
 * The height limit makes long JSON scroll inside its own box instead of taking over the page.
 */
const styles = StyleSheet.create({
  state: { maxHeight: 160, padding: space.medium, backgroundColor: colors.page },
});
