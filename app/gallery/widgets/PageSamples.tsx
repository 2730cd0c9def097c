/*
 * Shows tab bars, date fields, a grid of facts and a watermark, working on fixed data without
 * requests from this component. The tabs and the editable date fields are controlled, with a state
 * for each, so using one sample does not move another.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, text } from '../../core/theme/theme';
import { DatePickerField } from '../../widgets/dates/DatePickerField';
import { Grid } from '../../widgets/details/Grid';
import { ChoiceTabs } from '../../widgets/page/tabs/ChoiceTabs';
import { PagedTabs } from '../../widgets/page/tabs/PagedTabs';
import { SearchTabBar } from '../../widgets/page/tabs/SearchTabBar';
import { Watermark } from '../../widgets/page/Watermark';
import { Sample, Samples, type SamplesProps } from '../Samples';

/**
 * SearchTabBar shows all seven, PagedTabs the first three. There the titles and the children are
 * sliced separately, and both slices must stay equal or a title would lose its page.
 */
const tabs = ['写字楼租', '写字楼售', '商铺租', '商铺售', '厂房租', '厂房售', '共享办公'];
/**
 * Id and name are the same text, so the starting value 本周 is a valid id and marks the second tab.
 */
const periods = ['昨日', '本周', '本月'].map((name) => ({ id: name, name }));
/**
 * Object.entries keeps the order in which these keys are written, so it is also the order of the
 * rows.
 */
const facts = { 面积: '120㎡', 朝向: '东南', 楼层: '12/30' };

export function PageSamples({ title }: SamplesProps) {
  // An index into the seven tabs, from 0 to 6.
  const [tab, setTab] = useState(0);
  // Holds an id, not a position, unlike the other two tab states.
  const [period, setPeriod] = useState('本周');
  // An index into the first three tabs. It is kept apart from `tab`, which can go up to 6, where
  // PagedTabs has no page.
  const [page, setPage] = useState(0);
  // Starts empty to show the field before a day has been picked.
  const [day, setDay] = useState('');
  // Written in the format given to its field, YYYY-MM-DD HH:mm; changing one calls for changing
  // the other.
  const [time, setTime] = useState('2024-03-05 21:05');

  // In the grid, spans of 4 and 8 add up to 12, so the value gets twice the width of its name.
  return (
    <Samples title={title}>
      <Sample name="SearchTabBar">
        <SearchTabBar tabs={tabs} activeTab={tab} goToPage={setTab} onSearch={() => {}} />
      </Sample>
      <Sample name="ChoiceTabs">
        <ChoiceTabs tabs={periods} chosen={period} onChoose={({ id }) => setPeriod(id)} />
      </Sample>
      <Sample name="PagedTabs" margin={-20}>
        <View style={styles.pages}>
          <PagedTabs tabs={tabs.slice(0, 3)} index={page} onIndexChange={setPage}>
            {tabs.slice(0, 3).map((name) => (
              <Text key={name} style={styles.page}>
                {name}
              </Text>
            ))}
          </PagedTabs>
        </View>
      </Sample>
      <Sample name="DatePickerField">
        <DatePickerField value={day} onChangeText={setDay} />
        <DatePickerField value={time} mode="datetime" format="YYYY-MM-DD HH:mm" onChangeText={setTime} />
        <DatePickerField value="2024-03-05" disabled />
      </Sample>
      <Sample name="Grid">
        <Grid>
          {Object.entries(facts).map(([name, value]) => (
            <Grid.Row key={name} separator center height={44}>
              <Grid.Col span={4}>
                <Text style={styles.text}>{name}</Text>
              </Grid.Col>
              <Grid.Col span={8} end>
                <Text style={styles.text}>{value}</Text>
              </Grid.Col>
            </Grid.Row>
          ))}
        </Grid>
      </Sample>
      <Sample name="Watermark">
        <View style={styles.watermark}>
          <Watermark watermark="林知行0001" watermarkTextStyle={{ fontSize: 15, opacity: 0.2 }} />
        </View>
      </Sample>
    </Samples>
  );
}

/**
 * The View around Watermark has no other content to give it a height, so one is set here; the box
 * around PagedTabs is fixed likewise.
 */
const styles = StyleSheet.create({
  pages: { height: 120 },
  page: { padding: 30, textAlign: 'center', fontSize: text.normal, color: colors.muted },
  text: { fontSize: text.normal, color: colors.text },
  watermark: { height: 160 },
});
