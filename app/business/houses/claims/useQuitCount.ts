import { useContext } from 'react';

import { get } from '../../../core/http/request';
import { checkPermission } from '../../../core/session/permissions';
import { ThemeContext } from '../../../core/theme/ThemeContext';

/** Counts anew how many houses to let wait because their brokers have left. The house menus show it. */
export function useQuitCount() {
  const theme = useContext(ThemeContext);

  async function count() {
    if (!('updateBadges' in theme) || !(await checkPermission('KIV_ROOM_QUIT_SELECT'))) return;
    const { recordCount } = await get('/security/room/room/pageQuitRoom', {
      pageSize: 1,
      roomKivSortEnum: 'DEFAULT_SORT',
      operation: true,
      imgSize: '210x160',
      quit: true,
    });
    theme.updateBadges({ RentResignationGardenTabs: recordCount });
  }
  // Without an answer the menus keep the last count.
  return () => count().catch(() => {});
}
