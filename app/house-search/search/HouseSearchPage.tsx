/*
 * Shows the houses that match a finished search, under a line with its keyword. The search comes
 * from the route and stays fixed, while the narrowing is state of this page. `searchFields` joins
 * the two for the list, so a new narrowing reaches the list with the next render. Tapping the
 * keyword goes back, and tapping the part beside it opens the page that edits the narrowing.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { closeRoute } from '../../core/navigation/navigation';
import { openPicker } from '../../core/navigation/openPicker';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { IconFont } from '../../core/theme/IconFont';
import { colors, radius, space, text } from '../../core/theme/theme';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { Page } from '../../widgets/page/Page';
import { HouseList } from '../lists/HouseList';
import { openHouseTab } from '../lists/tabs/openHouseTab';
import { type Narrowing, narrowingLabel, searchFields } from './narrowing';

/** The results of a search. Those for a building can be limited to towers, floors and a room. */
export function HouseSearchPage({ route, navigation }: ScreenProps<'HouseSearchPage'>) {
  const { pageType, params: search, title, clearCloses } = route.params;
  const { leaseTypeEnum, actualUseEnum, searchEnum } = search;
  // Starts empty whenever the page is opened and lives only as long as it does.
  const [narrowing, setNarrowing] = useState<Narrowing>({});
  // An empty label means that nothing is narrowed. The line then shows a hint in a fainter colour.
  const label = narrowingLabel(narrowing);

  const clear = () => (clearCloses ? closeRoute(route.key, clearCloses) : openHouseTab(pageType, search));
  // The picker starts from the present narrowing, and its answer replaces the whole of it. That
  // works because it answers with all fields, including those that weren't touched. An answer with
  // only the changes would lose the others.
  const narrow = () => openPicker('BuildingSearchPage', { params: search, narrowing }, setNarrowing);

  // Only a search by GARDEN_NAME can be narrowed, and not for SHARE. Elsewhere the narrowing stays
  // empty, as nothing else on the page sets it. The quick filters and the one for the status
  // belong to the page type "house" alone.
  return (
    <Page
      title={title}
      right={
        <ThemedButton type="text" onPress={clear}>
          清空
        </ThemedButton>
      }
    >
      <View style={styles.line}>
        <Pressable
          role="button"
          accessibilityLabel={`修改搜索：${search.keyword}`}
          style={styles.keyword}
          onPress={navigation.goBack}
        >
          <IconFont name="chaxun" size={14} color={colors.faint} />
          <Text numberOfLines={1} style={styles.text}>
            {search.keyword}
          </Text>
        </Pressable>
        {searchEnum === 'GARDEN_NAME' && leaseTypeEnum !== 'SHARE' && (
          <Pressable role="button" style={styles.narrowing} onPress={narrow}>
            <View style={styles.divider} />
            <Text numberOfLines={1} style={[styles.text, !label && styles.placeholder]}>
              {label || '搜索楼栋，楼层或房号'}
            </Text>
          </Pressable>
        )}
      </View>
      <HouseList
        pageType={pageType}
        leaseTypeEnum={leaseTypeEnum}
        actualUseEnum={actualUseEnum}
        quick={pageType === 'house'}
        houseStatusFilter={pageType === 'house'}
        defaultHouseStatus={search.defaultHouseStatus}
        searchParams={searchFields(search, narrowing)}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  line: {
    height: 30,
    flexDirection: 'row',
    marginVertical: 10,
    marginHorizontal: space.medium,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.faint,
    borderRadius: radius.small,
  },
  keyword: {
    flex: 2,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.tiny,
    paddingHorizontal: space.small,
  },
  narrowing: {
    flex: 3,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingRight: space.small,
  },
  divider: { width: StyleSheet.hairlineWidth, height: 14, backgroundColor: colors.faint },
  text: { flexShrink: 1, fontSize: text.normal, color: colors.text },
  placeholder: { color: colors.faint },
});
