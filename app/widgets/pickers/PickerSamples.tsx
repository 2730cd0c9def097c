/*
 * Opens each picker from a button with fixed sample values, and prints what comes back. All
 * buttons share one state, so a new answer replaces the one of the picker before.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { APIS } from '../../core/http/apis';
import { openPicker } from '../../core/navigation/openPicker';
import { colors, space, text } from '../../core/theme/theme';
import { ThemedButton } from '../buttons/ThemedButton';

/**
 * One entry with a description, one without and one disabled, to show each look of a row.
 */
const decorations = [
  { id: 'NORMAL', name: '普通装修', desc: '可直接入驻' },
  { id: 'LUXURY', name: '豪华装修' },
  { id: 'WORKBLANK', name: '毛坯', disabled: true },
];
const regions = { url: APIS.getRegions, params: { ids: ['1'] } };
const gardens = { url: APIS.queryGardensForLocalPerfect, params: { cityCode: 'SHENZHEN' } };

/**
 * `as const` keeps every picker name as a literal type, which `openPicker` needs to accept it.
 * Without it the names would widen to plain strings.
 */
const samples = [
  ['单选', 'SelectPicker', { title: '选择装修', data: decorations, selected: 'NORMAL', hasRemark: true }],
  ['多选', 'CheckboxPicker', { title: '选择区域', ...regions, selected: ['不限'] }],
  ['搜索单选', 'RadioSearchGarden', { title: '选择楼盘', ...gardens, type: 'garden' }],
  ['搜索多选', 'CheckBoxSearchGarden', { ...gardens, type: 'intentionGarden' }],
] as const;

/** Each picker, and what it answered last. */
export function PickerSamples() {
  // Undefined until the first answer. `JSON.stringify` returns undefined for it, so the text stays
  // empty.
  const [answer, setAnswer] = useState<unknown>();
  return (
    <ScrollView contentContainerStyle={styles.column}>
      {samples.map(([label, name, params]) => (
        <ThemedButton key={name} type="primary" onPress={() => openPicker(name, params, setAnswer)}>
          {label}
        </ThemedButton>
      ))}
      <Text style={styles.answer}>{JSON.stringify(answer, null, 1)}</Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: { gap: space.medium, padding: space.medium },
  answer: { fontSize: text.small, color: colors.muted },
});
