import type { ScreenProps } from '../core/navigation/ScreenProps';
import { Page } from '../widgets/page/Page';
import { HeaderSearchBox } from '../widgets/search/HeaderSearchBox';
import { FilteredHouses } from './lists/FilteredHouses';

/** The results of `HouseSearch`. A tap on the box goes back to the search. */
export function GardenResult({ route, navigation }: ScreenProps<'GardenResult'>) {
  const { pageKey, pick } = route.params;
  return (
    <Page box={<HeaderSearchBox isAnswer text={pick.queryComplete} onPress={navigation.goBack} />}>
      <FilteredHouses isBrief lease="RENT" pageType={pick.pageType} use={pageKey} found={pick} />
    </Page>
  );
}
