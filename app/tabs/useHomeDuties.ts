import { useEffect } from 'react';
import { AppState } from 'react-native';

import { updateViewingLimits } from '../business/viewings/viewingLimits';
import { emit, useAppEvent } from '../core/events';
import { Refused } from '../core/http/failures';
import { get, post } from '../core/http/request';
import { appCache } from '../core/native/appCache';
import { nativeBridge } from '../core/native/nativeBridge';
import { hearPhone } from '../core/native/nativeEvents';
import { isIOS } from '../core/native/platform';
import { whenReady } from '../core/navigation/navigation';
import { refreshBusinessCard } from '../core/session/businessCard';
import { context } from '../core/session/context';
import { deviceFacts } from '../core/session/device';
import { introduceAgain, refreshPerson } from '../core/session/session';
import { openWaitingNotification, tapNotification } from '../core/session/tappedNotification';
import { storage } from '../core/storage/storage';
import { toastFailure } from '../core/toast';
import { sendBuryingPointAndSave } from '../core/usage';
import { tidyCopies } from '../widgets/uploads/picking/copies';
import { openChat } from './openChat';
import { openMessages, openNotification } from './openNotification';

/** Time (in ms) in which the phone's chat signs in. */
const CHAT_SIGN_IN = 500;

/** Work for the whole app that is done while a broker is signed in. */
export function useHomeDuties() {
  useAppEvent('OpenNotification', openNotification);
  useAppEvent('dropDevice', () => void checkDevice());
  useAppEvent('refreshHome', () => {
    updatePerson();
    emit('infomationRefresh');
  });
  useAppEvent('TapImDetailPage', (chat) => void openChat(chat));
  useAppEvent('goToRNPage', (page) => {
    if (page?.target) hearPhone(page.target, page.params);
  });
  useAppEvent('openImPage', () => {
    void introduceAgain().catch(() => {});
    setTimeout(() => openMessages('IM'), CHAT_SIGN_IN);
  });

  useAppEvent('phoneSignedIn', () => {
    if (!isIOS) setTimeout(openNotificationThatStartedTheApp, CHAT_SIGN_IN);
  });

  useEffect(() => {
    if (!isIOS) {
      // Newer Androids show notifications only after the broker has allowed them.
      void nativeBridge.checkNotificationEnabled().catch(() => {});
      void openNotificationThatStartedTheApp();
      // The phone may have been signed in just before.
      setTimeout(openNotificationThatStartedTheApp, CHAT_SIGN_IN);
    }
    void openWaitingNotification();
    void storage.tidy();
    tidyCopies();
    appCache.tidy();
    void reportVersion();
    void updateViewingLimits();
    const coming = AppState.addEventListener('change', (state) => state === 'active' && comeBack());
    return () => {
      coming.remove();
      // An Android has closed the window. What starts it again is new, also if it says the same.
      if (context.managerSid) opened = '';
    };
  }, []);
}

/** If this fails, the stored person stays. */
const updatePerson = () => void refreshPerson().catch(() => {});

/** The broker has returned to the app. */
function comeBack() {
  // Customers see the card, which others may have changed meanwhile.
  void refreshPerson()
    .then(refreshBusinessCard)
    .catch(() => {});
  void post('/security/notify/notify/saveNotifyOpenTime').catch(() => {});
  sendBuryingPointAndSave('BASIC_MODULE', 'BASIC_MODULE', 'APP_AROUSAL');
}

/** The broker may have signed in on another phone, which ends this session. */
async function checkDevice() {
  try {
    const { deviceCode } = await deviceFacts();
    await get('/login/checkDeviceStatus', { id: deviceCode });
  } catch (error) {
    if (!(error instanceof Refused)) return;
    toastFailure(error);
    emit('Logout');
  }
}

/** The server sends only notifications that this version can read. */
async function reportVersion() {
  const { appVersion, systemName } = await deviceFacts();
  const deviceType = isIOS ? systemName.toUpperCase() : 'Android';
  const version = { appVersion, deviceType, receivePlatForm: 'KIV_APP' };
  await post('/security/push/appVersionUpdate', version).catch(() => {});
}

/** What has started the app last. An Android may close its window and start it again without loading it anew. */
let opened = '';

/** The phone may know it only once it is signed in, and may tell it again to the next broker. */
async function openNotificationThatStartedTheApp() {
  if (!context.managerSid) return;
  const notification = await nativeBridge.readOfflineNotification().catch(() => undefined);
  const found = JSON.stringify(notification?.extras ?? '');
  if (!notification?.extras || !context.managerSid || found === opened) return;
  opened = found;
  // The window may have closed meanwhile.
  whenReady(() => tapNotification(notification.extras));
}
