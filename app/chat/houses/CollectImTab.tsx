/*
 * Lets the broker tick favourites under one tab per kind of house and send them into the chat. The
 * tab decides the lease type given to `useChatBasket`, which holds the ticked houses and sends
 * them. Rows pass their ticks to that basket, the bar below shows its count, and `KindTabs` gets
 * `drop` to empty it. This matters because one request loads the cards of all picks with a single
 * lease type.
 */
import { useState } from 'react';

import { CollectList } from '../../business/houses/favourites/CollectList';
import { FlyToCartAnimation } from '../../business/houses/picks/basket/FlyToCartAnimation';
import { KindTabs } from '../../business/houses/picks/KindTabs';
import { pickTick } from '../../business/houses/picks/pickTick';
import { HouseListRow } from '../../business/houses/rows/HouseListRow';
import { ShareRoomListRow } from '../../business/houses/rows/ShareRoomListRow';
import { isSome } from '../../core/tool/numbers';
import { type ListedHouse, listedId } from '../../domain/houses/houseRecords';
import { isClosed } from '../../domain/houses/roomStates';
import { Page } from '../../widgets/page/Page';
import { chatKinds } from './kinds';
import { RoomSendBar } from './RoomSendBar';
import { ScrollingTabBar } from './ScrollingTabBar';
import { useChatBasket } from './useChatBasket';

/** Favourites stay in the list after they were let or sold. */
const isGone = (row: ListedHouse) => (row.shareRoomId != null ? !isSome(row.productAmount) : isClosed(row));

/** Sends some of the broker's favourites into the chat below. */
export function CollectImTab() {
  // An index into `chatKinds`, so the tabs must be drawn in the order of that list.
  const [tab, setTab] = useState(0);
  const { leaseTypeEnum } = chatKinds[tab].kind;
  // Infinity sets no upper limit on the number of picks.
  const { cart, send, chosen, toggle, drop } = useChatBasket('发送我的收藏', leaseTypeEnum, Infinity);
  // A favourite may be let or sold by now, so `pickTick` is told this besides what is chosen.
  const tickOf = (row: ListedHouse) =>
    pickTick(row, listedId(row), { chosen, onToggle: toggle }, isGone(row));

  // The animation follows the page as a sibling, so that it is drawn above it.
  return (
    <>
      <Page title="我的收藏" footer={<RoomSendBar label="发送" count={chosen.length} onOk={send} />}>
        <KindTabs
          tabs={chatKinds.map(({ label }) => label)}
          tab={tab}
          onTab={setTab}
          hasPicks={!!chosen.length}
          dropForOthers={drop}
          tabBar={(bar) => <ScrollingTabBar {...bar} />}
        >
          {chatKinds.map(({ label, kind }) => (
            <CollectList
              key={label}
              {...kind}
              renderRow={(row) =>
                row.shareRoomId != null ? (
                  <ShareRoomListRow item={row} tick={tickOf(row)} />
                ) : (
                  <HouseListRow {...kind} item={row} tick={tickOf(row)} />
                )
              }
            />
          ))}
        </KindTabs>
      </Page>
      <FlyToCartAnimation ref={cart} />
    </>
  );
}
