/*
 * Lists what one search finds and lets the user narrow it down. The chosen filter is merged with
 * the search into a single query, so a new choice asks for a new list. The panel depends on
 * `mode`: the levels of a building at 0, and a form with the status and the day sections at 1.
 */
import { StyleSheet, View } from 'react-native';

import { isEmpty } from '../../core/tool/emptiness';
import { DropdownFilterBar, TabPane } from '../../widgets/filters/bar/DropdownFilterBar';
import { useCoveredHeight } from '../../widgets/filters/bar/useCoveredHeight';
import { useFilters } from '../../widgets/filters/bar/useFilters';
import { MorePanel } from '../../widgets/filters/more/MorePanel';
import type { FilterValues } from '../../widgets/filters/more/sectionRules';
import { SurveyList, useSurveys } from '../list/SurveyList';
import { BuildingPanel } from './BuildingPanel';
import { foundQuery, type searchesFor, surveyorForm } from './surveySearch';

/**
 * `search` has to be the entry of `searchesFor` at the index `mode`, because the type of the query
 * and the panel are both picked by that number.
 */
type Props = { mode: number; cityId: string; search: ReturnType<typeof searchesFor>[number] };

/** The results of one of the two searches, with a filter. */
export function FoundSurveys({ mode, cityId, search }: Props) {
  const filters = useFilters<{ filter: FilterValues }>({ filter: {} });
  const surveys = useSurveys(foundQuery(mode, cityId, search, filters.values.filter));
  const { height, onLayout } = useCoveredHeight();
  // The filter is hidden if the search has found nothing, but stays if only the filter has emptied the list.
  const canFilter = !surveys.status || !Object.values(filters.values.filter).every(isEmpty);
  // The layout is measured on the view around both the bar and the list, and the bar gets that
  // height.
  return (
    <View style={styles.list} onLayout={onLayout}>
      {canFilter && (
        <DropdownFilterBar height={height} navActionText={filters.labels}>
          <TabPane index="filter" tab="筛选">
            {mode ? (
              <MorePanel title="筛选" form={surveyorForm} {...filters.panel('filter')} />
            ) : (
              <BuildingPanel where={{ cityId, ...search }} {...filters.panel('filter')} />
            )}
          </TabPane>
        </DropdownFilterBar>
      )}
      <SurveyList surveys={surveys} />
    </View>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
