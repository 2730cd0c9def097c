/*
 * Draws the line with the city, the search box and the scanner. The home page uses it twice, on
 * the banner picture and in the white bar that appears after scrolling, and `isOnPicture` switches
 * the colours between them. The city comes from a loaded list, while search and scanner work
 * without it.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { homeCityIn } from '../../business/homeCity';
import { openScanCode } from '../../business/openScanCode';
import { APIS } from '../../core/http/apis';
import { push } from '../../core/navigation/navigation';
import { IconFont } from '../../core/theme/IconFont';
import { colors, text } from '../../core/theme/theme';
import { listOf } from '../../core/tool/arrays';
import { houseTypeTabs, searchKinds } from '../../domain/houses/houseTypeTabs';
import { useRecord } from '../../widgets/details/useRecord';
import { HeaderSearchBox } from '../../widgets/search/HeaderSearchBox';

/**
 * Opens the general search page with the choices of the house search: its tabs and kinds, and
 * buildings for rent to begin with.
 */
const search = () =>
  push('SearchPage', {
    tabs: houseTypeTabs,
    selectData: searchKinds,
    leaseTypeEnum: 'RENT',
    actualUseEnum: 'BUILDING',
    pageType: 'house',
    from: '首页',
  });

/** City, search and scanner. Light on the picture of the page, dark on the white header that replaces it. */
export function HomeHeader({ isOnPicture = false }: { isOnPicture?: boolean }) {
  const { record: cities } = useRecord(APIS.queryCitiesForCityCompany, {});
  // Undefined while the cities are loading, after a failure or if none fits. The city is then left
  // out and the search box, which has `flex: 1`, takes its room.
  const city = homeCityIn(listOf(cities))?.name;
  // For the city and the scanner. The search icon stays faint, because the box gets a light ground
  // of its own on the picture.
  const color = isOnPicture ? colors.surface : colors.text;

  return (
    <View style={styles.header}>
      {!!city && (
        <View style={styles.city}>
          <IconFont name="didian" size={14} color={color} />
          <Text style={[styles.cityName, { color }]}>{city}</Text>
        </View>
      )}
      <HeaderSearchBox
        accessibilityLabel="搜索房源"
        icon={<IconFont name="sousuo" size={13} color={colors.faint} />}
        text="输入大厦名、房源编码或拓房人"
        onPress={search}
        style={[styles.search, isOnPicture && styles.light]}
      />
      <Pressable role="button" accessibilityLabel="扫一扫" hitSlop={10} onPress={openScanCode}>
        <IconFont name="quanping" size={20} color={color} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  city: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  cityName: { fontSize: text.normal },
  search: { flex: 1 },
  light: { backgroundColor: colors.surface },
});
