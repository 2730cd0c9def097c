/*
 * Lays out the tab bar, date fields, grid and themed buttons on one scrolling page, with fixed
 * sample data. The chosen tab and both dates live in local state, and each control gets its value
 * and its setter from there, so a change redraws the page with the new choice. The buttons have no
 * press handler, and the search handler does nothing.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../../core/theme/theme';
import { ThemedButton } from '../buttons/ThemedButton';
import { DatePickerField } from './dates/DatePickerField';
import { Grid } from './Grid';
import { SearchTabBar } from './SearchTabBar';

const tabs = ['写字楼租', '写字楼售', '商铺租', '商铺售', '厂房租', '厂房售', '共享办公'];
/**
 * `as const` keeps the literal types, so each entry can serve as the button's `type` as well as
 * its key and caption.
 */
const kinds = ['default', 'primary', 'highlight', 'text', 'disabled', 'vacuity'] as const;

export function PageSamples() {
  const [tab, setTab] = useState(0);
  // Starts empty, so this field shows how it looks before a day is chosen.
  const [day, setDay] = useState('');
  // Has to be written in the `format` passed to the second field, `YYYY-MM-DD HH:mm`.
  const [time, setTime] = useState('2024-03-05 21:05');

  return (
    <ScrollView contentContainerStyle={styles.samples}>
      <SearchTabBar tabs={tabs} activeTab={tab} goToPage={setTab} onSearch={() => {}} />
      <View style={styles.dates}>
        <DatePickerField value={day} onChangeText={setDay} />
        <DatePickerField value={time} mode="datetime" format="YYYY-MM-DD HH:mm" onChangeText={setTime} />
      </View>
      <Grid>
        <Grid.Row separator center height={44}>
          <Grid.Col span={4}>
            <Text style={styles.label}>面积</Text>
          </Grid.Col>
          <Grid.Col span={8} end>
            <Text style={styles.label}>120㎡</Text>
          </Grid.Col>
        </Grid.Row>
      </Grid>
      <View style={styles.buttons}>
        {kinds.map((kind) => (
          <ThemedButton key={kind} type={kind} width="30%">
            {kind}
          </ThemedButton>
        ))}
        <ThemedButton type="highlight" width="47%" loading>
          提交
        </ThemedButton>
        <ThemedButton type="highlight" width="47%" disabled>
          提交
        </ThemedButton>
        <ThemedButton type="highlight" width="100%" radius>
          提交
        </ThemedButton>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  samples: { gap: space.medium },
  dates: { flexDirection: 'row', gap: space.large, paddingHorizontal: space.medium },
  label: { fontSize: text.normal, color: colors.text },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: space.medium, paddingHorizontal: space.medium },
});
