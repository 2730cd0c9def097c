import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppEvent } from '../../core/events';
import { nativeBridge } from '../../core/native/nativeBridge';
import { isIOS, isWeb } from '../../core/native/platform';
import { ConversationListView } from '../../core/native/views/ConversationListView';
import { viewTagOf } from '../../core/native/views/nativeView';
import { useIsFront } from '../../widgets/page/front/useIsFront';

/** The list of chats, which the phone draws itself. */
export function ConversationListHost({ isShown }: { isShown: boolean }) {
  const list = useRef<React.ComponentRef<typeof View>>(null);

  const isFront = useIsFront();
  // The phone expects this spelling.
  const refresh = () => nativeBridge.refreshIMListData({ type: 'ConverataionList' });
  useEffect(() => {
    if (isFront) refresh();
  }, [isFront]);
  // A broker who has just signed in may be here before the phone knows his chats.
  useAppEvent('phoneSignedIn', refresh);

  useAppEvent('displayChat', (display) =>
    nativeBridge.changeIMDisplayType({
      type: display === 'chat' ? '0' : '1',
      // An iPhone has only one such list.
      ...(!isIOS && { viewTag: viewTagOf(list.current) }),
    }),
  );

  return (
    <View collapsable={false} aria-hidden={!isShown} style={[styles.list, !isShown && styles.hidden]}>
      <ConversationListView ref={list} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: StyleSheet.absoluteFill,
  // An iPhone would take the list away if it weren't displayed, and make a new one, which has forgotten the blacklist.
  hidden: isWeb ? { display: 'none' } : { opacity: 0, pointerEvents: 'none' },
});
