/*
 * Edits a filter made of the status and the levels of a building, whose sections come from
 * `useBuildingLevels` and depend on what is chosen so far. The choices stay in the panel until OK
 * or reset reports them to the owner. Each change first passes through `withoutInside`, so that no
 * value outlives the level around it.
 */
import { StyleSheet, View } from 'react-native';

import { screen } from '../../core/native/metrics';
import { isEmpty } from '../../core/tool/emptiness';
import type { AppointListQuery } from '../../domain/surveys/appointments';
import { useFilterBar, usePanelChoice } from '../../widgets/filters/bar/filterBarContext';
import { FilterPanelFooter } from '../../widgets/filters/bar/FilterPanelFooter';
import { ScrolledForm } from '../../widgets/filters/more/ScrolledForm';
import type { FilterValues } from '../../widgets/filters/more/sectionRules';
import { statusSection } from './surveySearch';
import { levels, useBuildingLevels } from './useBuildingLevels';

type Props = {
  where: Pick<AppointListQuery, 'cityId' | 'gardenNameKeyword' | 'gardenId'>;
  value: FilterValues;
  onChange: (value: FilterValues, label: string) => void;
};

/** Chooses a building, then a tower and so on down to a room. */
export function BuildingPanel({ where, value, onChange }: Props) {
  const { close } = useFilterBar();
  const [chosen, setChosen] = usePanelChoice(value);
  const form = [statusSection, ...useBuildingLevels(where, chosen)];

  async function report(values: FilterValues) {
    // The owner hears of the new values after the bar has closed. If all values are empty, as
    // after a reset, the label is empty too.
    await close();
    onChange(values, Object.values(values).every(isEmpty) ? '' : '筛选');
  }

  return (
    <View style={styles.panel}>
      <ScrolledForm
        form={form}
        value={chosen}
        requestData={{}}
        onChange={(change) => setChosen((old) => withoutInside(old, change(old)))}
      />
      <FilterPanelFooter onReset={() => report({})} onOk={() => report(chosen)} />
    </View>
  );
}

/** Drops the floors and rooms of another building. */
function withoutInside(old: FilterValues, next: FilterValues): FilterValues {
  // Relies on `levels` running from the outermost to the innermost. If the second of four levels
  // changes, `changed` is 1, the values of the third and fourth are dropped and the first two
  // stay.
  const changed = levels.findIndex(({ field }) => old[field] !== next[field]);
  // A change outside the levels, such as another status, keeps the chosen building.
  if (changed < 0) return next;
  const inside = levels.slice(changed + 1).map(({ field }): string => field);
  return Object.fromEntries(Object.entries(next).filter(([field]) => !inside.includes(field)));
}

const styles = StyleSheet.create({ panel: { height: screen.height * 0.6, flexShrink: 1 } });
