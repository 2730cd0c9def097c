/*
 * Shows the shared house tabs with the full set of search kinds, choosing the tabs by the user's
 * rights. Both lists of tabs are built outside the component, so they stay the same arrays from
 * one render to the next.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useRights } from '../core/session/permissions';
import { colors } from '../core/theme/theme';
import { houseTypeTabs, searchKinds } from '../domain/houses/houseTypeTabs';
import { HouseTabs } from './lists/tabs/HouseTabs';

// Photographers take no pictures of shared offices.
const photographerTabs = houseTypeTabs.filter(({ leaseTypeEnum }) => leaseTypeEnum !== 'SHARE');

/** The tab "房源". */
export function NewHouse() {
  const isPhotographer = useRights().holds('KIV_PHOTOGRAPHER_APPOINT');
  // There is no Page around these tabs, so the view itself has to keep clear of the status bar.
  return (
    <View style={[styles.page, { paddingTop: useSafeAreaInsets().top }]}>
      <HouseTabs
        pageType="house"
        tabs={isPhotographer ? photographerTabs : houseTypeTabs}
        selectData={searchKinds}
        from="房源列表"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
});
