/*
 * Lets the broker find houses by list or by keyword and send the picked ones into the chat. The
 * lists, the search header and the suggestions share one `search`, while the lists and the send
 * bar share the basket. The open tab gives the basket its lease type, which `send` uses for all
 * picks in it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FlyToCartAnimation } from '../../business/houses/picks/basket/FlyToCartAnimation';
import { RoomLists } from '../../business/houses/picks/RoomLists';
import { RoomSearchHeader } from '../../business/houses/picks/search/RoomSearchHeader';
import { RoomSuggestList } from '../../business/houses/picks/search/RoomSuggestList';
import { useRoomSearch } from '../../business/houses/picks/search/useRoomSearch';
import { colors } from '../../core/theme/theme';
import { PageContainer } from '../../widgets/page/PageContainer';
import { WithoutKeyboard } from '../../widgets/page/WithoutKeyboard';
import { chatKinds } from './kinds';
import { RoomSendBar } from './RoomSendBar';
import { ScrollingTabBar } from './ScrollingTabBar';
import { useChatBasket } from './useChatBasket';

/** Sends some houses into the chat below. */
export function RoomListToImTab() {
  const [tab, setTab] = useState(0);
  // `cart` goes to the animation and `send` to the bar. The rest is what the lists need to show
  // and change the picks.
  const { cart, send, ...basket } = useChatBasket('发送更多房源', chatKinds[tab].kind.leaseTypeEnum);
  const search = useRoomSearch({ path: '/security/lookRoomPlan/lookRoomPlan/selectByGardenKeyword' });

  // The suggestions come last in the content, so they lie over the lists and the send bar but
  // leave the header free.
  return (
    <PageContainer style={styles.page}>
      <RoomSearchHeader title="选择房源" placeholder="请输入楼盘的关键词" search={search} />
      <View style={styles.content}>
        <RoomLists
          tabs={chatKinds}
          tab={tab}
          onTab={setTab}
          basket={basket}
          search={search}
          tabBar={(bar) => <ScrollingTabBar {...bar} />}
        />
        <WithoutKeyboard>
          <RoomSendBar label="发 送" count={basket.chosen.length} onOk={send} />
        </WithoutKeyboard>
        <RoomSuggestList search={search} />
      </View>
      <FlyToCartAnimation ref={cart} />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.surface },
  content: { flex: 1, overflow: 'hidden' },
});
