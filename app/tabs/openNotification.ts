import { openAppeal, openComplaint, openCustomer } from '../business/targets/openTargets';
import { readDetails } from '../business/targets/readDetails';
import { emit, listen } from '../core/events';
import { isRecordInFront } from '../core/navigation/frontScreen';
import { navigate, type RouteName } from '../core/navigation/navigation';
import { context } from '../core/session/context';
import { loadPerson } from '../core/session/person';

type Details = Record<string, string | undefined>;

const FIRST_PAGE = { currentPage: 1, pageSize: 15 };

/** If the tab is already open, the event switches it between chats and notifications. */
export const openMessages = (type: 'MESSAGE' | 'IM') => {
  navigate('Message', { type });
  emit('NotificationMessage', type);
};

type Refresh = 'customerDetailsRefresh' | 'complainDetailRefresh' | 'complaintAppealRefresh';

/**
 * If the record is already on screen, it only reloads. A second copy would be in the way when the broker goes
 * back.
 */
function show(screen: RouteName, id: string, refresh: Refresh, open: (id: string) => void) {
  if (isRecordInFront(screen, id)) emit(refresh);
  else open(id);
}

const pages: Record<string, (details: Details) => void> = {
  ORDER_HOME() {
    emit('refreshHome');
    navigate('Home');
    emit('customerListRefresh', FIRST_PAGE);
  },
  ORDER_LIST() {
    emit('customerListRefresh', FIRST_PAGE);
    navigate('TabHome', { screen: 'CustomerList' });
  },
  pending_LIST() {
    emit('MessageRefresh', { currentPage: 1, pageSize: 20 });
    openMessages('MESSAGE');
  },
  ORDER_DETAIL({ orderId }) {
    if (orderId) show('CustomerDetails', orderId, 'customerDetailsRefresh', () => openCustomer({ orderId }));
  },
};

/** In ms. If the session ends this soon after a tap on a notification, it was over before, as in the morning. */
const AT_ONCE = 30_000;

type Payload = Record<string, unknown> | undefined;
const tapped = (payload: Payload) => ({ payload, by: loadPerson(), at: Date.now() });
type Tapped = ReturnType<typeof tapped>;
let last: Tapped | undefined;
/** He had to sign in again before he could read it. */
let cutOff: Tapped | undefined;

listen('sessionEnded', () => {
  cutOff = last && Date.now() - last.at < AT_ONCE ? last : undefined;
  last = undefined;
});

// On the sign-in screen nothing else hears it.
listen('OpenNotification', (payload) => {
  if (!context.managerSid) cutOff = tapped(payload);
});

/** For a broker who has signed in: opens the notification that he had tapped before. */
export async function openCutOffNotification() {
  const missed = cutOff;
  cutOff = undefined;
  if (missed && (await missed.by).id === (await loadPerson()).id) openNotification(missed.payload);
}

/** Opens what a tapped notification is about, or the list of notifications if its details can't be read. */
export function openNotification(payload?: Payload) {
  last = tapped(payload);
  const details = readDetails(payload?.relateInfoDetail);
  if (!details) return openMessages('MESSAGE');

  const { pageType, msg, houseId, imgOssUrl, complaintId, appealId } = details;
  if (pageType) return pages[pageType]?.(details);
  if (msg || houseId || imgOssUrl) return openMessages('IM');
  if (complaintId) return show('ComplainDetail', complaintId, 'complainDetailRefresh', openComplaint);
  if (appealId) show('ApplicationDetail', appealId, 'complaintAppealRefresh', openAppeal);
}
