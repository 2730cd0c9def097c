/*
 * Connects one outlet search to the search bar and the overlay, so that both work on the same
 * text. The city from the route limits the search and is passed on to the details of the chosen
 * outlet.
 */
import { cityOr } from '../../business/listedCity';
import { push } from '../../core/navigation/navigation';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { colors } from '../../core/theme/theme';
import { PageContainer } from '../../widgets/page/PageContainer';
import { SearchBar } from '../../widgets/search/SearchBar';
import { OutletSearchOverlay } from './OutletSearchOverlay';
import { useOutletSearch } from './useOutletSearch';

/** Searches for an outlet by the name of its building, and opens it. */
export function OutletsSeaList({ route }: ScreenProps<'OutletsSeaList'>) {
  const city = cityOr(route.params?.city);
  // `onlyOutlets` also filters the history. It ensures that each `value` is the id of an outlet,
  // as `OutletsDetails` expects, and not that of a building or brand.
  const search = useOutletSearch({ cityId: city.value, onlyOutlets: true });
  return (
    <PageContainer style={{ backgroundColor: colors.surface }}>
      <SearchBar {...search.box} />
      <OutletSearchOverlay
        search={search}
        onChoose={({ value }) =>
          push('OutletsDetails', { detailsItem: { id: value }, city, roomType: 'BUSINESS' })
        }
      />
    </PageContainer>
  );
}
