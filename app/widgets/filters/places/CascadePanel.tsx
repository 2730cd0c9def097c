import { useQueryClient } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';

import { screen } from '../../../core/native/metrics';
import { colors } from '../../../core/theme/theme';
import { useAwaited } from '../../../core/useAwaited';
import type { FilterOption } from '../../../domain/filters/FilterOption';
import { heightOfRows } from '../../lists/heightOfRows';
import { usePanelChoice, useFilterBar } from '../bar/filterBarContext';
import { FilterPanelFooter, FOOTER_HEIGHT } from '../bar/FilterPanelFooter';
import { OPTION_HEIGHT } from '../choices/OptionRow';
import { CascadeColumn, type PlaceQuery } from './CascadeColumn';
import {
  chosenOf,
  findInside,
  innermostLabel,
  isSame,
  severalLabel,
  startFrom,
  tapPlace,
} from './placeChoice';

export type CascadeLevel = {
  /** The query for the options of this column. `parents` are the current places in the columns before. */
  options: (parents: readonly FilterOption[]) => PlaceQuery;
  /** Several options can be chosen together. */
  several?: boolean;
  /** A tap already filters the list, and the panel stays open. */
  atOnce?: boolean;
  /** For the first column: a second tap on the chosen option does nothing. By default it clears the choice. */
  staysChosen?: boolean;
  /** Hides a column that has only one option. */
  isHidden?: boolean;
};

export type PlacePanelProps = { value: FilterOption; onChange: (value: FilterOption, label: string) => void };

type Props = PlacePanelProps & {
  /** One for each column. They depend on what is chosen in the first one, a region or a metro line, say. */
  levels: (first: FilterOption) => CascadeLevel[];
  /** The value that filters nothing. */
  clean: FilterOption;
};

/**
 * Columns of places, each with what lies inside the current place of the column
 * before. If only one place can be chosen, a tap in the last column confirms it.
 */
export function CascadePanel({ levels: levelsOf, value, clean, onChange }: Props) {
  const client = useQueryClient();
  const { close, room } = useFilterBar();
  const [draft, setDraft] = usePanelChoice(startFrom(value));
  const { chosen, current } = draft;
  const levels = levelsOf(chosen);
  const several = levels.map((level) => !!level.several);
  const hasFooter = several.includes(true);
  const footer = hasFooter ? FOOTER_HEIGHT : 0;
  // Long columns end with half a row.
  const columns = heightOfRows(Infinity, OPTION_HEIGHT, Math.min(HIGHEST, room) - footer);

  async function report(choice: FilterOption, label: string) {
    await close();
    onChange(choice, label);
  }
  const reset = () => report(clean, '');

  const { wait, isWaiting } = useAwaited(draft);
  const confirm = (choice: FilterOption) =>
    void wait(
      () => withInside(choice),
      (whole) => report(whole, hasFooter ? severalLabel(whole) : innermostLabel(whole)),
    );

  /**
   * Adds what lies inside of places that were chosen as a whole: the server wants
   * every business area or station.
   */
  async function withInside(
    place: FilterOption,
    parents: readonly FilterOption[] = [],
  ): Promise<FilterOption> {
    const path = [...parents, place];
    if (path.length === levels.length || (!place.all && !place.children?.length)) return place;
    const options = await client.ensureQueryData(levels[path.length].options(path));
    const chosen = chosenOf(place, options).map((inner) => ({ ...inner, ...options.find(isSame(inner)) }));
    return { ...place, children: await Promise.all(chosen.map((inner) => withInside(inner, path))) };
  }

  function press(depth: number, option: FilterOption, options: readonly FilterOption[]) {
    const isLast = depth === levels.length - 1;
    const { atOnce, staysChosen } = levels[depth];
    const isAgain = depth === 0 && option.value === chosen.value;
    if (isAgain && staysChosen) return;
    // "不限" instead of a region clears the choice, as does a second tap on the chosen
    // option of the first column.
    if (!isLast && (!option.value || (isAgain && !atOnce))) return reset();

    const next = tapPlace(draft, depth, option, options, several);
    if (isLast && !hasFooter) return confirm(next.chosen);
    setDraft(next);
    if (atOnce) onChange(next.chosen, severalLabel(next.chosen));
  }

  return (
    <View style={{ height: columns + footer }}>
      <View style={styles.columns}>
        {levels.map(({ options, isHidden }, depth) => {
          if (isHidden) return null;
          const parents = [chosen, ...current].slice(0, depth);
          const place = findInside(chosen, parents.slice(1));
          return (
            <View key={depth} style={[styles.column, depth === 0 && styles.first]}>
              {parents.length === depth && (
                <CascadeColumn
                  key={parents.at(-1)?.value}
                  query={options(parents)}
                  multiple={several[depth]}
                  current={current[depth - 1]?.value}
                  chosen={(all) => (depth ? chosenOf(place, all, several[depth]) : [chosen])}
                  onPress={(option, all) => press(depth, option, all)}
                />
              )}
            </View>
          );
        })}
      </View>
      {hasFooter && <FilterPanelFooter onReset={reset} busy={isWaiting} onOk={() => confirm(chosen)} />}
    </View>
  );
}

const HIGHEST = screen.height * 0.65;

const styles = StyleSheet.create({
  columns: {
    flex: 1,
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  column: { flex: 2, borderLeftWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  first: { flex: 1, borderLeftWidth: 0 },
});
