import { StyleSheet, View } from 'react-native';

import { screen } from '../core/native/metrics';
import { useRights } from '../core/session/permissions';
import { colors } from '../core/theme/theme';
import { houseTypeTabs, searchKinds } from '../domain/houseTypeTabs';
import { HouseButtons } from './lists/tabs/HouseButtons';
import { HouseTabs } from './lists/tabs/HouseTabs';
import { useSlideAway } from './lists/tabs/useSlideAway';

// Photographers take no pictures of shared offices.
const photographerTabs = houseTypeTabs.filter(({ leaseTypeEnum }) => leaseTypeEnum !== 'SHARE');

/** The tab "房源": all houses, and the ways to the map and to a new house. */
export function NewHouse() {
  const rights = useRights();
  const { slide, slideAway } = useSlideAway();

  return (
    <View style={styles.page}>
      <HouseTabs
        pageType="house"
        tabs={rights.holds('KIV_PHOTOGRAPHER_APPOINT') ? photographerTabs : houseTypeTabs}
        selectData={searchKinds}
        from="房源列表"
        hasQuickFilters
        onScroll={slideAway}
        buttons={(kind) =>
          kind.leaseTypeEnum !== 'SHARE' &&
          rights.holds('KIV_SALE_ROOM_ADD') && <HouseButtons kind={kind} slide={slide} />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: screen.statusBarHeight, backgroundColor: colors.surface },
});
