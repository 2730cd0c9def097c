/*
 * Shows the notifications of one category in pages, narrowed by the chosen types. The choice goes
 * into the query's fields, and a separate query tells whether anything is unread. A tap first
 * marks the notification as read on the server and then opens its target. Changes are announced by
 * events, so that the category rows and the marks on the tabs follow.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { emit, emitNamed, useAppEvent } from '../../../core/events';
import { APIS } from '../../../core/http/apis';
import { get } from '../../../core/http/request';
import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import { colors } from '../../../core/theme/theme';
import { listOf } from '../../../core/tool/arrays';
import { sendBuryingPointAndSave } from '../../../core/usage';
import { useWork } from '../../../core/useWork';
import type { NotifyRecord } from '../../../domain/workbench/notifications';
import { useOpening } from '../../../widgets/dialogs/useOpening';
import { useRecord } from '../../../widgets/details/useRecord';
import { PagedList } from '../../../widgets/lists/PagedList';
import type { PagedListHandle } from '../../../widgets/lists/QueryList';
import { reloadInPlace, usePages } from '../../../widgets/lists/usePages';
import { useUntilLeft } from '../../../widgets/page/front/useUntilLeft';
import { PageContainer } from '../../../widgets/page/PageContainer';
import { MessageListHeader } from './MessageListHeader';
import { ALL, canChooseSeveral, titleFor, typeFields } from './notifyFilter';
import { NotifyFilterPanel } from './NotifyFilterPanel';
import { NotifyRow } from './NotifyRow';
import { findTarget } from './notifyTargets';

/**
 * Shared by the paged query and `reloadInPlace`, which finds the loaded pages by it. The two must
 * stay the same.
 */
const PATH = '/security/notify/notify/pageNotify';

/** The notifications of a category. A tap opens what one is about. */
export function MessageList({ route }: ScreenProps<'MessageList'>) {
  // `eventName` is the event that the opening page wants to hear. `CategoryList` passes
  // 'refreshMsgMenu'.
  const { msgItem: category, eventName } = route.params;
  const notifyPageTypeEnum = category.type;
  const [chosen, setChosen] = useState<string[]>([ALL]);
  const [isFilterOpen, setIsFilterOpen] = useUntilLeft(false);

  // The types travel under different names: for ROOM, the keys a and b become `roomTypeEnums:
  // ['a', 'b']`, while for CLUE, a becomes `roomTypeEnum: 'a'`.
  const fields = { pageSize: 10, notifyPageTypeEnum, ...typeFields(notifyPageTypeEnum, chosen) };
  const notifications = usePages({ path: PATH, fields, emptyStatus: 'no-data-message' });
  const types = listOf(useRecord(APIS.pageNotifyRoomTypeEnum, { notifyPageTypeEnum }).record);
  const unread = useRecord('/security/notify/notify/isAllNotifyReadStatus', { notifyPageTypeEnum });
  const list = useRef<PagedListHandle>(null);

  const { loadedAt } = notifications;
  // `loadedAt` is falsy before the first load, so nothing is announced until there are rows. Each
  // later load with a new time announces itself again.
  useEffect(() => {
    if (loadedAt) emit('infomationRefresh');
  }, [loadedAt]);

  // For changes that may touch the whole list: it renews the rows and the unread state, tells the
  // opening page and goes back to the top. The list may not be mounted yet, hence the `?.`.
  function reload() {
    notifications.refresh();
    unread.retry();
    emitNamed(eventName);
    list.current?.scrollToStart(false);
  }
  useAppEvent('MessageRefresh', reload);

  // Setting the keys changes `fields` and with them the query, so no refresh is called here.
  function narrow(keys: string[]) {
    setChosen(keys);
    setIsFilterOpen(false);
    emitNamed(eventName);
  }

  const open = useOpening();
  const openTarget = (notification: NotifyRecord) =>
    open(async (signal) => {
      const { notifyId, title, notifyReadStatusEnum } = notification;
      sendBuryingPointAndSave('NEWS', 'NEWS', '点击消息', { 消息id: notifyId, 消息标题: title });
      // After a falsy answer nothing is announced and no target is opened. The signal lets the
      // opening be cancelled during the request.
      if (!(await get('/security/notify/notify/updateReadStatusByIds', { ids: notifyId }, signal))) return;
      emit('refreshMsgMenu');
      // A notification that was read before changes nothing in this list, so its rows needn't load
      // again.
      if (notifyReadStatusEnum === 'NONE') {
        unread.retry();
        // Not awaited, so the target doesn't wait for the rows. Unlike `reload`, this doesn't
        // scroll to the top, and the broker finds his place when he comes back.
        void reloadInPlace(PATH, { notifyPageTypeEnum });
      }
      return findTarget(notification, notifyPageTypeEnum);
    });

  const work = useWork();
  const readAll = () =>
    work(async () => {
      sendBuryingPointAndSave('NEWS', 'NEWS', '点击全部标已读');
      // The category limits this to its own notifications, whereas the same request in `Message`
      // goes without one.
      if (await get('/security/notify/notify/cancelNotify', { notifyPageTypeEnum })) reload();
    });

  return (
    <PageContainer paddingBottom={0} style={styles.page}>
      <MessageListHeader
        title={titleFor(category.name, chosen, types)}
        isFilterOpen={isFilterOpen}
        onTitlePress={() => setIsFilterOpen(!isFilterOpen)}
        onReadAll={unread.record ? readAll : undefined}
      />
      <View style={[styles.body, { paddingBottom: useSafeAreaInsets().bottom }]}>
        <PagedList
          ref={list}
          query={notifications}
          rowKey="notifyId"
          renderRow={(notification) => (
            <NotifyRow notification={notification} onPress={() => openTarget(notification)} />
          )}
          countText={(count) => `共${count}条消息`}
          endText=""
        />
        {isFilterOpen && (
          <NotifyFilterPanel
            types={types}
            chosen={chosen}
            hasSeveral={canChooseSeveral(notifyPageTypeEnum)}
            onChoose={narrow}
            onClose={() => setIsFilterOpen(false)}
          />
        )}
      </View>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.surface },
  body: { flex: 1, backgroundColor: colors.page },
});
