/*
 * Joins the chats and the notifications in one page and holds the state that both need: the pane,
 * the filter and the blacklist choice. Header presses come to `press`, and choices in the filter
 * to `show`, which passes them on to the native list as an event. The query for the category rows
 * lives here rather than in `CategoryList`, so it outlasts a switch of panes, and other pages can
 * reload it with 'refreshMsgMenu'.
 */
import { useRoute } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useUnreadChats } from '../../business/useUnreadChats';
import { emit, useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { queryClient } from '../../core/queryClient';
import { colors } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import { sendBuryingPointAndSave } from '../../core/usage';
import { useWork } from '../../core/useWork';
import { useRecord } from '../../widgets/details/useRecord';
import { useUntilLeft } from '../../widgets/page/front/useUntilLeft';
import { Soon } from '../../widgets/page/tabs/Soon';
import { ChatFilter } from './ChatFilter';
import { ConversationListHost } from './ConversationListHost';
import { MessageHeader, type Pane } from './MessageHeader';
import { CategoryList } from './notifications/CategoryList';
import { unreadNotifications } from './notifications/unreadNotifications';

/** The broker's chats and his notifications. */
export function Message() {
  // The route sets just the first pane. Later changes come from presses or from the
  // 'NotificationMessage' event.
  const params = useRoute().params as { type?: Pane } | undefined;
  const [pane, setPane] = useState<Pane>(params?.type === 'MESSAGE' ? 'MESSAGE' : 'IM');
  const [isFilterOpen, setIsFilterOpen] = useUntilLeft(false);
  const [isBlacklist, setIsBlacklist] = useState(false);
  const unreadChats = useUnreadChats();
  // With `enabled: false` this reads the cached count without fetching it, and it is 0 until
  // something fills the cache.
  const { data: unread = 0 } = useQuery({ ...unreadNotifications, enabled: false });
  // The summaries go by their place in the list, so the empty ones stay.
  const menu = useRecord(APIS.pageMenuNotify, {}, 'getUnchanged');

  // The tabs show marks for unread messages, so they reload together with the rows.
  useEffect(() => emit('infomationRefresh'), [menu.record]);
  useAppEvent('NotificationMessage', setPane);
  useAppEvent('refreshMsgMenu', () => {
    emit('infomationRefresh');
    menu.retry();
  });

  function press(pressed: Pane) {
    // `pane` is still the one from before the press. From MESSAGE, a press on IM only switches;
    // with IM already in front, the first press opens the filter and the next one closes it.
    setIsFilterOpen(pane === 'IM' && pressed === 'IM' && !isFilterOpen);
    setPane(pressed);
    if (pressed === 'MESSAGE') menu.retry();
    else sendBuryingPointAndSave('消息', 'IM微聊', '进入聊天模块');
  }

  function show(display: 'chat' | 'blacklist') {
    if (display === 'blacklist') sendBuryingPointAndSave('消息', 'IM微聊', '进入黑名单');
    // `ConversationListHost` hears this and tells the phone, while `isBlacklist` changes the title
    // and the marked row.
    emit('displayChat', display);
    setIsBlacklist(display === 'blacklist');
    setIsFilterOpen(false);
  }

  const work = useWork();
  const readAll = () =>
    work(async () => {
      // Without a category this covers all notifications. After a falsy answer the count and the
      // rows stay as they are.
      if (!(await get('/security/notify/notify/cancelNotify'))) return;
      globalToast.show('操作成功');
      // Takes the dot and the button out of the header at once, without waiting for a reload.
      queryClient.setQueryData(unreadNotifications.queryKey, 0);
      emit('refreshMsgMenu');
      sendBuryingPointAndSave('消息', '消息', '点击全部已读');
    });

  // The chat list stays mounted and is merely hidden, while the categories are mounted for their
  // pane. The blacklist title wins over the count: 3 unread chats give "聊天(3)", and 0 gives plain
  // "聊天".
  return (
    <View style={[styles.page, { paddingTop: useSafeAreaInsets().top }]}>
      <MessageHeader
        pane={pane}
        onPress={press}
        chatTitle={isBlacklist ? '黑名单' : unreadChats ? `聊天(${unreadChats})` : '聊天'}
        isFilterOpen={isFilterOpen}
        hasUnread={unread > 0}
        onReadAll={readAll}
      />
      <View style={styles.panes}>
        <Soon>
          <ConversationListHost isShown={pane === 'IM'} />
          {pane === 'MESSAGE' && <CategoryList menu={menu} />}
        </Soon>
        {pane === 'IM' && isFilterOpen && (
          <ChatFilter isBlacklist={isBlacklist} onChoose={show} onClose={() => setIsFilterOpen(false)} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  panes: { flex: 1 },
});
