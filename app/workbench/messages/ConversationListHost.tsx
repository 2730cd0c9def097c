import { useNavigation } from '@react-navigation/native';
import { Activity, useEffect, useRef } from 'react';
import type { View } from 'react-native';

import { useAppEvent } from '../../core/events';
import { nativeBridge } from '../../core/native/nativeBridge';
import { isIOS } from '../../core/native/platform';
import { ConversationListView } from '../../core/native/views/ConversationListView';
import { viewTagOf } from '../../core/native/views/nativeView';
import { push } from '../../core/navigation/navigation';
import { loadPerson } from '../../core/session/person';
import { useIsFront } from '../../widgets/page/front/useIsFront';

/** The list of chats, which the phone draws itself. */
export function ConversationListHost({ isShown }: { isShown: boolean }) {
  const navigation = useNavigation();
  const list = useRef<React.ComponentRef<typeof View>>(null);

  const isFront = useIsFront();
  useEffect(() => {
    // The phone expects this spelling.
    if (isFront) nativeBridge.refreshIMListData({ type: 'ConverataionList' });
  }, [isFront]);

  useAppEvent('displayChat', (display) =>
    nativeBridge.changeIMDisplayType({
      type: display === 'chat' ? '0' : '1',
      // An iPhone has only one such list.
      ...(!isIOS && { viewTag: viewTagOf(list.current) }),
    }),
  );
  useAppEvent('TapImDetailPage', async (item) => {
    const { id: imAgentId } = await loadPerson();
    // By the second half of a double tap the first has opened the chat.
    if (navigation.isFocused()) push('MobileChatIos', { detail: { ...item, imAgentId } });
  });

  return (
    <Activity mode={isShown ? 'visible' : 'hidden'}>
      <ConversationListView ref={list} />
    </Activity>
  );
}
