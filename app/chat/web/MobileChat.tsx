/*
 * Shows a chat's web page and carries data both ways between it and the app. Messages of the page
 * are parsed and handed to the request handler, while events of the app go back to it together
 * with the user's data. Going back walks through the page's own history first and leaves the
 * screen after that. Addresses that the page wants to open either load here or are passed on to
 * the phone.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { useAppEvent } from '../../core/events';
import { dial } from '../../core/native/other-apps/dial';
import { openApp } from '../../core/native/other-apps/openApp';
import { useLeavingBack } from '../../core/navigation/hardwareBack';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { context } from '../../core/session/context';
import { usePerson } from '../../core/session/person';
import { originOf } from '../../widgets/web/originOf';
import type { PageFrameHandle } from '../../widgets/web/PageFrame';
import { WebPage } from '../../widgets/web/WebPage';
import { readMessage, usePageMessages } from './usePageMessages';

/** A chat as a web page of the platform, which can open screens of the app. */
export function MobileChat({ route: { params = {} } }: ScreenProps<'MobileChat'>) {
  const navigation = useNavigation();
  const page = useRef<PageFrameHandle>(null);
  const [canGoBack, setCanGoBack] = useState(false);
  const { data: person = {} } = usePerson();
  const answer = usePageMessages(params);

  // Each message repeats who the user is. `more` is spread last, so its fields win over those of
  // the same name.
  function sendParams(more: object) {
    const { id: userId, phone, name, photoUrl, shortId } = person;
    const { imeiCode, managerSid } = context;
    page.current?.tell({ imeiCode, managerSid, userId, phone, name, photoUrl, shortId, ...more });
  }
  useAppEvent('selectHouse', (houseList) => sendParams({ houseList }));
  useAppEvent('transferSuccess', () => sendParams({ transferSuccess: true }));
  useAppEvent('closeTransfer', () => sendParams({ closeTransfer: true }));

  useLeavingBack(() => {
    if (canGoBack) page.current?.goBack();
    else navigation.goBack();
    return true;
  });

  return (
    <WebPage
      ref={page}
      host={context.webViewBaseURL}
      path={`/index.html#/pages/chat/main?fromUserData=${encodeURIComponent(JSON.stringify(params))}`}
      mayOpen={staysHere}
      onHistory={setCanGoBack}
      onMessage={({ data }) => answer(readMessage(data))}
    />
  );
}

/** Phone numbers open the dialler, and other sites open outside the app. */
function staysHere(address: string) {
  // The slice drops the four characters of `tel:`, so 'tel:138%2000' is dialled as '138 00'.
  if (address.startsWith('tel:')) void dial(decodeURIComponent(address.slice(4)));
  else if (originOf(address) === originOf(context.webViewBaseURL) || address === 'about:blank') return true;
  else if (/^https?:/.test(address)) void openApp(address);
  // Also the end for schemes that no branch above knows: they are dropped.
  return false;
}
