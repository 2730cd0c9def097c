/*
 * Shows the broker's phrases in a native view and keeps none of them in React. The page reaches
 * that view by its tag: it asks for a refresh on coming to the front, and passes on phrases that
 * arrive as app events. Adding and editing happen on EditLanguageViewIos, which gets the tapped
 * item, or null for a new phrase.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

import { useAppEvent } from '../core/events';
import { nativeBridge } from '../core/native/nativeBridge';
import { FrequentMessagesView } from '../core/native/views/chatViews';
import { viewTagOf } from '../core/native/views/nativeView';
import { useTap } from '../core/native/views/useTap';
import { isUppermost } from '../core/navigation/frontScreen';
import { push } from '../core/navigation/navigation';
import type { WrittenPhrase } from '../domain/chats/chats';
import { ThemedButton } from '../widgets/buttons/ThemedButton';
import { useIsFrontScreen } from '../widgets/page/front/useIsFront';
import { Page } from '../widgets/page/Page';

/** The phrases that the broker keeps for his chats. A tap opens one for editing. */
export function CommonLanguageIos() {
  const route = useRoute();
  // Needed for the view's tag. Effects run after mounting, so the ref is set by the time of the
  // first refresh.
  const phrases = useRef<React.ComponentRef<typeof View>>(null);
  const isFront = useIsFrontScreen();
  useEffect(() => {
    // The effect runs again whenever the page comes back to the front, not just when it is
    // mounted.
    if (!isFront) return;
    nativeBridge.refreshIMListData({ type: 'FrequentMessages', viewTag: viewTagOf(phrases.current) });
  }, [isFront]);

  useTap('TapIMCLAddButton', (item) => push('EditLanguageViewIos', { item }));
  function keep(phrase: WrittenPhrase) {
    // Without this check, a page lower in the stack would pass on the same phrase as well.
    if (!isUppermost(route)) return;
    nativeBridge.updateFrequentMessage({ viewTag: viewTagOf(phrases.current), ...phrase });
  }
  // Both events are handled alike, with the phrase's own fields spread into the call.
  useAppEvent('addCommonLanguage', keep);
  useAppEvent('editCommonLanguage', keep);

  return (
    <Page
      title="常用语"
      right={
        <ThemedButton type="text" onPress={() => push('EditLanguageViewIos', { item: null })}>
          添加
        </ThemedButton>
      }
    >
      <FrequentMessagesView ref={phrases} />
    </Page>
  );
}
