import { listChanged, recordChanged } from '../business/recordChanged';
import { openAppeal, openComplaint, openCustomer } from '../business/targets/openTargets';
import { readDetails } from '../business/targets/readDetails';
import { emit } from '../core/events';
import { isRecordInFront } from '../core/navigation/frontScreen';
import { navigate, type RouteName } from '../core/navigation/navigation';

type Details = Record<string, string | undefined>;

/** If the tab is already open, the events switch it between chats and notifications, and load its rows again. */
export const openMessages = (type: 'MESSAGE' | 'IM') => {
  navigate('Message', { type });
  emit('NotificationMessage', type);
  emit('refreshMsgMenu');
};

/**
 * If the record is already on screen, it only reloads. A second copy would be in the way when the broker goes
 * back.
 */
function show(screen: RouteName, id: string, refresh: () => void, open: (id: string) => void) {
  if (isRecordInFront(screen, id)) refresh();
  else open(id);
}

const pages: Record<string, (details: Details) => void> = {
  ORDER_HOME() {
    emit('refreshHome');
    navigate('Home');
    emit('homeScrollToStart');
    listChanged.customer(true);
  },
  ORDER_LIST() {
    listChanged.customer(true);
    navigate('TabHome', { screen: 'CustomerList' });
  },
  pending_LIST() {
    emit('MessageRefresh', { currentPage: 1, pageSize: 20 });
    openMessages('MESSAGE');
  },
  ORDER_DETAIL({ orderId }) {
    // It may be about one of his viewings or reports.
    if (orderId) show('CustomerDetails', orderId, recordChanged.viewing, () => openCustomer({ orderId }));
  },
};

/** Opens what a tapped notification is about, or the list of notifications if its details can't be read. */
export function openNotification(payload?: Record<string, unknown>) {
  const details = readDetails(payload?.relateInfoDetail);
  if (!details) return openMessages('MESSAGE');

  const { pageType, msg, houseId, imgOssUrl, complaintId, appealId } = details;
  if (pageType) return pages[pageType]?.(details);
  if (msg || houseId || imgOssUrl) return openMessages('IM');
  if (complaintId)
    return show('ComplainDetail', complaintId, () => emit('complainDetailRefresh'), openComplaint);
  if (appealId) show('ApplicationDetail', appealId, () => emit('complaintAppealRefresh'), openAppeal);
}
