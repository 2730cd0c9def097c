import { useContext } from 'react';

import { get } from '../../../core/http/request';
import { checkPermission } from '../../../core/session/permissions';
import { ThemeContext } from '../../../core/theme/ThemeContext';

/** Updates the number of houses whose brokers have left the company. The menus show it. */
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
    theme.updateBadges({ RentResignationGardenTabs: Number(recordCount) });
  }
  // If the request fails, the menus keep the old number.
  return () => count().catch(() => {});
}
