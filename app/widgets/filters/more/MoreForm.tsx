/*
 * Draws the sections of a form from its table and turns presses and typed ranges into changes of
 * one flat record of values. The parent owns that record: each change goes up through `onChange`
 * as a function of the old values, and the new ones come back as `value`. Follow-up questions are
 * worked out anew from the values at each drawing. The heights of the sections are also calculated
 * here, before any layout, so that `gapIn` can choose the gap between them.
 */
import { type ReactNode, useDeferredValue } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, space } from '../../../core/theme/theme';
import {
  type DateRangeSection,
  type FilterChoice,
  type FilterForm,
  flatChoices,
  type RangeSection,
} from '../../../domain/filters/FilterForm';
import { ChoiceButtons, heightOfButtons } from '../choices/ChoiceButtons';
import { DateRangeInput } from '../ranges/DateRangeInput';
import { HenText } from '../ranges/HenText';
import { RANGE_HEIGHT, RangeInput } from '../ranges/RangeInput';
import { BELOW_TITLE, gapIn, TITLE } from './formGap';
import type { RequestData } from './requestEnumData';
import {
  type FilterValues,
  heldBy,
  isChosen,
  type OptionSection,
  pressChoice,
  rangeOf,
  withFollowUps,
} from './sectionRules';

/**
 * Called with a function that changes the latest values, as `setState` takes it,
 * and with the choice that was pressed.
 */
type Change = (change: (old: FilterValues) => FilterValues, pressed?: FilterChoice) => void;

type Props = {
  form: FilterForm;
  value: FilterValues;
  onChange: Change;
  /** From `useRequestData`. A section is hidden until its choices are there. */
  requestData: RequestData;
  /**
   * Without this function no choice is disabled.
   */
  isDisabled?: (section: OptionSection, choice: FilterChoice) => boolean;
  /** The height of the window in which it scrolls. */
  room?: number;
};

/** The "更多" filters of a list, drawn from their table. */
export function MoreForm({ form, value, onChange, requestData, isDisabled, room = Infinity }: Props) {
  // First draws only the sections that can be seen; the others follow right after.
  const ready = useDeferredValue(Infinity, IN_SIGHT);
  // Until `room` is known it is Infinity. Then every section fits, and `gapIn` returns the usual
  // gap.
  return (
    <View style={[styles.form, { gap: gapIn(heightsOf(form, requestData), room) }]}>
      {withFollowUps(form, value)
        .slice(0, ready)
        .map((section) => {
          if (section.type === 'range' || section.type === 'daterange') {
            const [low, high] = rangeOf(section, value);
            // Titles serve as keys, so they must differ within a form. A follow-up that is put in
            // between then leaves the sections below it mounted, with their state.
            return <Range key={section.title} section={section} low={low} high={high} onChange={onChange} />;
          }
          const choices = choicesOf(section, requestData);
          // `heightsOf` leaves out the same sections. If the two differed, the gap would be
          // calculated for a form that isn't on the screen.
          if (!choices.length) return null;
          return (
            <Options
              key={section.title}
              section={section}
              choices={choices}
              held={heldBy(section, value)}
              onChange={onChange}
              isDisabled={isDisabled}
            />
          );
        })}
    </View>
  );
}

/**
 * Counts sections, follow-ups included. The deferred value Infinity then lets `slice` pass all of
 * them.
 */
const IN_SIGHT = 5;

/** Without the sections that follow from a choice: a press must not move the others. */
const heightsOf = (form: FilterForm, requestData: RequestData) =>
  form.flatMap((section) => {
    if (section.type === 'range' || section.type === 'daterange') return [RANGE_HEIGHT];
    // Nine choices at four per row take three rows, so 3 × 38 − 10 = 104 points. This holds as
    // long as no long label makes a button wider and pushes another into a further row.
    const { length } = choicesOf(section, requestData);
    return length ? [heightOfButtons(length, perRowOf(section))] : [];
  });

/**
 * Used for the drawing as well as for the heights, which must agree on it.
 */
const perRowOf = ({ type }: OptionSection) => (type === 'selectRole' ? 3 : 4);

/**
 * While a request is running or after it has failed there is no entry for the field, and the
 * section counts as empty.
 */
const choicesOf = (section: OptionSection, requestData: RequestData) =>
  section.type === 'request' ? (requestData[section.fields] ?? []) : flatChoices(section.dataSource);

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

type OptionsProps = Pick<Props, 'onChange' | 'isDisabled'> & {
  section: OptionSection;
  choices: readonly FilterChoice[];
  /**
   * For a section of flags this is a text such as "hasVideo,havingKey", otherwise the raw value of
   * its field, an array if several can be chosen.
   */
  held: unknown;
};

/**
 * Passes the pressed choice along with the change, so that the parent can apply rules between
 * sections. `Range` passes none, so typing doesn't set off such rules.
 */
function Options({ section, choices, held, onChange, isDisabled }: OptionsProps) {
  return (
    <Section title={section.title}>
      <ChoiceButtons
        perRow={perRowOf(section)}
        options={choices}
        isChosen={(choice) => isChosen(section, choice, held)}
        isDisabled={(choice) => !!isDisabled?.(section, choice)}
        onPress={(choice) => onChange((old) => pressChoice(section, choice, old), choice)}
      />
    </Section>
  );
}

type RangeProps = { section: RangeSection | DateRangeSection; low?: string; high?: string; onChange: Change };

function Range({ section, low, high, onChange }: RangeProps) {
  const [lowField, highField] = section.fields;
  // Writes both ends in one change and keeps all other fields. The order of `section.fields`
  // decides which is the lower end.
  const set = ([start, end]: [string?, string?]) =>
    onChange((old) => ({ ...old, [lowField]: start, [highField]: end }));

  return (
    <Section title={section.title}>
      {section.type === 'daterange' ? (
        <DateRangeInput {...section} value={[low, high]} onChange={set} />
      ) : (
        <RangeInput
          {...section}
          value={[low, high]}
          onChange={set}
          renderBefore={() => section.renderBefore !== undefined && <HenText>{section.renderBefore}</HenText>}
        />
      )}
    </Section>
  );
}

/**
 * `gapIn` calculates with the same padding, title height and room below the title. A number
 * changed only here would shift the place where the window cuts the form.
 */
const styles = StyleSheet.create({
  form: { padding: space.medium },
  section: { gap: BELOW_TITLE },
  title: { fontSize: 16, lineHeight: TITLE, color: colors.text },
});
