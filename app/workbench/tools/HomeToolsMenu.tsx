/*
 * Shows the home page's tools as a row of large buttons above a group of small ones, both fed with
 * the same red-point counts. The broker's rights decide which tools appear, and the counts are
 * asked for again on return to the screen or on an app event.
 */
import { StyleSheet, View } from 'react-native';

import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { useRights } from '../../core/session/permissions';
import { useRecord } from '../../widgets/details/useRecord';
import { useOnReturn } from '../../widgets/page/front/useOnReturn';
import { toolRows } from './entries';
import { SmallTools } from './SmallTools';
import { ToolButton } from './ToolButton';

export function HomeToolsMenu() {
  const rights = useRights();
  const { record: counts, retry, refresh } = useRecord(APIS.getHomeRedPoint, {});
  useOnReturn(retry);
  useAppEvent('refreshHomeRedPoint', refresh);

  // Computed even before the rights have loaded, because the invisible menu needs its buttons to
  // have a height.
  const { large, small } = toolRows(rights.holds('KIV_CUSTOMER_BAG_SELECT'));
  return (
    // The tools depend on the rights. Until those are loaded, the menu is invisible but keeps its height.
    <View style={[styles.menu, !rights.loaded && styles.coming]}>
      <View style={styles.large}>
        {large.map((tool) => (
          <ToolButton key={tool.key} tool={tool} counts={counts} isLarge />
        ))}
      </View>
      <SmallTools tools={small} counts={counts} />
    </View>
  );
}

const styles = StyleSheet.create({
  menu: { gap: 12 },
  coming: { opacity: 0 },
  large: { flexDirection: 'row', gap: 8, paddingHorizontal: 16 },
});
