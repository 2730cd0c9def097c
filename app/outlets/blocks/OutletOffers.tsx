/*
 * Shows the shared facilities and the services of an outlet as a grid of icons under two tabs. The
 * tabs are rebuilt from the outlet on each render, and the state holds just the id of the chosen
 * one. The tab on display is derived from both, so it stays valid when the lists change.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import type { IconName } from '../../core/theme/iconGlyphs';
import { columnWidth } from '../../core/theme/columnWidth';
import { colors, space, text } from '../../core/theme/theme';
import type { OutletFacts } from '../../domain/houses/outlets/outlets';
import { ChoiceTabs } from '../../widgets/page/tabs/ChoiceTabs';

type Props = {
  outlet: OutletFacts;
  /**
   * Sets the width of each offer through `columnWidth`. The grid wraps, so further offers continue
   * on the next row.
   */
  columns: number;
  /** Keeps an empty tab and says what is missing. Otherwise the tab is left out. */
  tellsNone?: boolean;
};

export function OutletOffers({ outlet, columns, tellsNone }: Props) {
  // A missing list counts as empty. Empty tabs survive the filter only with `tellsNone`, which is
  // when their `none` text can appear.
  const tabs = [
    { id: 'facilities', name: '共享设施', offers: outlet.sharedFacilityList ?? [], none: '暂无共享设施' },
    { id: 'services', name: '提供服务', offers: outlet.provideServicesList ?? [], none: '暂无服务' },
  ].filter(({ offers }) => tellsNone || offers.length);
  const [tab, setTab] = useState('facilities');
  // The chosen tab may have been filtered out. With no facilities but three services, the initial
  // `facilities` finds nothing and the services tab is shown instead.
  const shown = tabs.find(({ id }) => id === tab) ?? tabs[0];
  // Reached when both lists are empty and `tellsNone` is off, so the block takes no space.
  if (!shown) return null;
  // The id of an offer serves as its key and also as the name of its icon, so ids must be unique
  // within a tab and match the icon font.
  return (
    <View style={styles.offers}>
      <ChoiceTabs tabs={tabs} chosen={shown.id} onChoose={({ id }) => setTab(id)} look={look} />
      <View style={styles.grid}>
        {shown.offers.map(({ id, name }) => (
          <View key={id} style={[styles.offer, { width: columnWidth(columns) }]}>
            <IconFont name={id as IconName} size={24} color={colors.text} />
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
          </View>
        ))}
      </View>
      {!shown.offers.length && <Text style={styles.none}>{shown.none}</Text>}
    </View>
  );
}

const look = { tab: { width: 80 } };

const styles = StyleSheet.create({
  offers: { gap: space.medium, paddingTop: space.medium, paddingHorizontal: space.medium },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space.medium },
  offer: { alignItems: 'center', gap: space.tiny },
  name: { fontSize: 11, color: colors.text },
  none: { textAlign: 'center', fontSize: text.normal, color: colors.faint },
});
