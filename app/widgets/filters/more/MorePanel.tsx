import { StyleSheet, View } from 'react-native';

import { screen } from '../../../core/native/metrics';
import { isEmpty } from '../../../core/tool/emptiness';
import { useFilterBar } from '../bar/filterBarContext';
import { MoreFilters, type MoreFiltersProps } from './MoreFilters';
import type { FilterValues } from './sectionRules';

/** The text of the tab, which stays the same, in colour, while something is chosen. */
export const moreLabel = (values: FilterValues, title = '更多') =>
  Object.values(values).every(isEmpty) ? '' : title;

type Props = Pick<MoreFiltersProps, 'form' | 'value' | 'exclusions'> & {
  /** The title of its tab. */
  title?: string;
  onChange: (value: FilterValues, label: string) => void;
};

/** The panel of the tab "更多", for lists without a page for it. "重置" is applied at once. */
export function MorePanel({ title, onChange, ...props }: Props) {
  const { close } = useFilterBar();

  async function report(values: FilterValues) {
    await close();
    onChange(values, moreLabel(values, title));
  }

  return (
    <View style={styles.panel}>
      <MoreFilters {...props} onConfirm={report} onReset={() => report({})} />
    </View>
  );
}

const styles = StyleSheet.create({ panel: { height: screen.height * 0.65, flexShrink: 1 } });
