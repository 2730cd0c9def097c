/*
 * Shows a filter bar with five panels above a printout of the values they produce. `useFilters` is
 * the shared state: each panel is connected through `panel` with its own key, the bar shows
 * `labels`, and `clear` sits in the page header. The keys of `clean`, the `index` of each tab and
 * the argument of `panel` have to agree, or a tab would work on another filter. The printout makes
 * the effect of each tap visible at once.
 */
import { Text } from 'react-native';

import { screen } from '../../core/native/metrics';
import { ScrollView } from '../../core/theme/ScrollView';
import { RentAreaInterval, RentUnitPriceInterval } from '../../domain/filters/intervals';
import { pickFilterForm } from '../../domain/filters/pickFilterForm';
import { SortInterval } from '../../domain/filters/sorts';
import { DropdownFilterBar, TabPane } from '../../widgets/filters/bar/DropdownFilterBar';
import { type Preset, useFilters } from '../../widgets/filters/bar/useFilters';
import { SortPanel } from '../../widgets/filters/choices/SortPanel';
import { MorePanel } from '../../widgets/filters/more/MorePanel';
import type { FilterValues } from '../../widgets/filters/more/sectionRules';
import { placeOptions } from '../../widgets/filters/places/AreaRequests';
import { ANYWHERE, PositionPanel } from '../../widgets/filters/places/PositionPanel';
import { RangePanel } from '../../widgets/filters/ranges/RangePanel';
import type { RangeChoice } from '../../widgets/filters/ranges/rangeRules';
import { Page } from '../../widgets/page/Page';
import type { SamplesProps } from '../Samples';

/**
 * `as const` keeps `kind` as the literal 'area' instead of a plain string, which lets it match the
 * type argument of `RangeChoice` below.
 */
const AREA = [{ kind: 'area', title: '面积', unit: '㎡', word: '㎡', chips: RentAreaInterval }] as const;
const PRICE = [{ kind: 'unit', title: '单价', unit: '元/㎡·月', chips: RentUnitPriceInterval }] as const;

/**
 * One entry for each tab. The casts give the empty objects their full type, since `{}` alone would
 * tell the compiler nothing about the fields a panel may fill in later.
 */
const clean = {
  location: ANYWHERE,
  area: {} as RangeChoice<'area'>,
  price: {} as RangeChoice<'unit'>,
  more: {} as FilterValues,
  sort: 'DEFAULT_SORT',
};
/**
 * Values and labels are given separately, so they must be kept in step by hand: 100 to 200 in
 * `values` goes with 100-200㎡ in `labels`. Filters that aren't named here have no preset.
 */
const preset: Preset<typeof clean> = {
  values: { area: { kind: 'area', min: 100, max: 200 } },
  labels: { area: '100-200㎡' },
};

/**
 * Builds the request for one region. It stands outside the component, so the panel gets the same
 * function on each render. The amounts per area and the total come from two different addresses.
 */
const countedAreas = (regionId: string) =>
  placeOptions(
    '/security/room/room/selectRegionRoomAmountByRegionId',
    { regionId, roomKivPageTypeEnum: 'ROOM_TYPE', operation: true },
    { count: 'more', unlimited: true, total: '/security/room/room/getRegionRoomTotalAmount' },
  );

/** A bar with preset filters, panels that apply a tap at once, and short labels. */
export function BriefFilterSamples({ title }: SamplesProps) {
  // `clean` describes the state without filters, while `preset` is what the bar opens with, so the
  // two differ in the area.
  const { labels, panel, values, clear } = useFilters(clean, { preset });
  return (
    <Page title={title} right={<Text onPress={clear}>清空</Text>}>
      <DropdownFilterBar brief height={screen.height - 90} navActionText={labels}>
        <TabPane index="location" tab="区域">
          <PositionPanel atOnce areas={countedAreas} {...panel('location')} />
        </TabPane>
        <TabPane index="area" tab="面积">
          <RangePanel atOnce kinds={AREA} {...panel('area')} />
        </TabPane>
        <TabPane index="price" tab="价格">
          <RangePanel atOnce kinds={PRICE} {...panel('price')} />
        </TabPane>
        <TabPane index="more" tab="更多">
          <MorePanel form={pickFilterForm('RENT', 'SHOP')} {...panel('more')} />
        </TabPane>
        <TabPane index="sort" tab="排序" iconName="paixu">
          <SortPanel dataSource={SortInterval} {...panel('sort')} />
        </TabPane>
      </DropdownFilterBar>
      <ScrollView>
        <Text>{JSON.stringify(values, null, 1)}</Text>
      </ScrollView>
    </Page>
  );
}
