/*
 * Frames the chat that the phone draws with a title, a way back and a button for its settings.
 * Taps in the native view go through `useChatTaps`, and changes made on other screens come back as
 * app events, which are handed to the view by its tag. Several chats can be open one above another
 * and hear the same event, so each handler first checks whether it is meant: by position for
 * phrases and titles, by contact for a new customer.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { useUnreadChats } from '../business/useUnreadChats';
import { useAppEvent } from '../core/events';
import { nativeBridge } from '../core/native/nativeBridge';
import { ChatView, isChatLifted } from '../core/native/views/chatViews';
import { viewTagOf } from '../core/native/views/nativeView';
import { isUppermost } from '../core/navigation/frontScreen';
import { push } from '../core/navigation/navigation';
import type { ScreenProps } from '../core/navigation/ScreenProps';
import { IconFont } from '../core/theme/IconFont';
import { colors } from '../core/theme/theme';
import { upTo99 } from '../core/tool/numbers';
import { BackButton } from '../widgets/page/BackButton';
import { useIsFrontScreen } from '../widgets/page/front/useIsFront';
import { Page } from '../widgets/page/Page';
import { useChatTaps } from './useChatTaps';

/** One chat. The phone draws it, and taps in it open screens of the app. */
export function MobileChatIos({ route }: ScreenProps<'MobileChatIos'>) {
  const { detail } = route.params;
  // Kept as state because a new remark replaces the title while the route keeps the old one.
  const [title, setTitle] = useState(detail.title);
  // Null until the view is mounted, so `viewTag` reads it when an event arrives and not while
  // rendering.
  const chat = useRef<React.ComponentRef<typeof View>>(null);
  const openSettings = () => push('UserProfileViewIos', { detail });
  const isWith = useChatTaps(detail, openSettings);

  const isFront = useIsFrontScreen();
  // Runs again whenever the screen comes back to the front, not just when it opens.
  useEffect(() => {
    // The phone expects this spelling.
    if (isFront) nativeBridge.refreshIMListData({ type: 'ConverataionList' });
  }, [isFront]);

  // Passes on to the phone's view what was changed on the screens above.
  const viewTag = () => viewTagOf(chat.current);
  useAppEvent('commonLanguage', (phrase) => {
    if (isUppermost(route)) nativeBridge.updateFrequentMessage({ viewTag: viewTag(), ...phrase });
  });
  useAppEvent('privateSuccess', (customer) => {
    // Another chat may have been opened before he was saved.
    if (isWith(customer.imUserId)) nativeBridge.convertedToPrivate({ viewTag: viewTag(), ...customer });
  });
  useAppEvent('TitleChange', (remark) => {
    if (isUppermost(route)) setTitle(remark);
  });

  return (
    <Page
      title={title}
      isLifted={isChatLifted}
      left={<WayBack />}
      right={
        <Pressable role="button" accessibilityLabel="聊天设置" hitSlop={12} onPress={openSettings}>
          <IconFont name="gengduo1" size={20} color={colors.text} />
        </Pressable>
      }
    >
      <ChatView ref={chat} conversationItem={detail} />
    </Page>
  );
}

/** Shows the number of unread messages in other chats. */
function WayBack() {
  const count = useUnreadChats();
  return (
    <View style={styles.back}>
      <BackButton />
      {count > 0 && <Text style={styles.count}>{upTo99(count)}</Text>}
    </View>
  );
}

/**
 * A single digit gives a circle, as the least width of 20 is twice the radius. Longer counts widen
 * it.
 */
const styles = StyleSheet.create({
  back: { flexDirection: 'row', alignItems: 'center' },
  count: {
    minWidth: 20,
    paddingHorizontal: 6,
    overflow: 'hidden',
    borderRadius: 10,
    textAlign: 'center',
    fontSize: 12,
    lineHeight: 20,
    color: colors.text,
    backgroundColor: colors.line,
  },
});
