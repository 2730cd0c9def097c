/*
 * Holds the houses picked on a screen, loads their cards and hands these to the phone for the
 * chat. Houses that come back without a card stay picked, and the screen closes once none is left.
 * Each card sent is reported as a success, and leaving without having sent any as a cancellation.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useHouseBasket } from '../../business/houses/picks/basket/useHouseBasket';
import { screen } from '../../core/native/metrics';
import { nativeBridge } from '../../core/native/nativeBridge';
import { globalToast } from '../../core/toast';
import { sendBuryingPointAndSave } from '../../core/usage';
import { useWork } from '../../core/useWork';
import { type ListedHouse, listedId } from '../../domain/houses/houseRecords';
import type { LeaseType } from '../../domain/houses/houses';
import { useBusy } from '../../widgets/dialogs/useBusy';
import { loadCards } from './loadCards';

/** The houses of one kind that the broker picks and then sends into the chat below. */
export function useChatBasket(event: '发送我的收藏' | '发送更多房源', lease: LeaseType, most?: number) {
  const navigation = useNavigation();
  const [rooms, setRooms] = useState<readonly ListedHouse[]>([]);
  const { cart, ...basket } = useHouseBasket({
    rooms,
    onChange: setRooms,
    idOf: listedId,
    countedAt: screen.width / 2,
    most,
  });
  const { whileBusy } = useBusy();
  const work = useWork();

  const [hasSent, setHasSent] = useState(false);
  const track = (result: object) =>
    sendBuryingPointAndSave('消息', 'IM微聊', event, result as Record<string, unknown>);
  // An effect event sees the latest `hasSent`. A plain closure in the cleanup below would keep the
  // false of the first render and report a cancellation even after sending.
  const trackEnd = useEffectEvent(() => {
    if (!hasSent) track({ 操作结果: '取消' });
  });
  useEffect(() => () => trackEnd(), []);

  const send = () =>
    work(async (here) => {
      if (!rooms.length) return;
      // A notification may open another chat meanwhile, which must not get the houses.
      const cards = await here(whileBusy((signal) => loadCards(rooms, lease, signal)));
      // On a card this may still be a number.
      const sent = cards.map(({ extranetId }) => String(extranetId));
      // Of A and B, with a card for A alone, B is left. The ids are compared as strings, since 12
      // would not match '12'.
      const left = rooms.filter(({ extranetId }) => !sent.includes(extranetId));
      if (cards.length) {
        nativeBridge.sendIMHouseMessage({ roomList: cards });
        cards.forEach(({ extranetId }) => track({ 房源ID: extranetId, 操作结果: '成功' }));
        setHasSent(true);
      }
      setRooms(left);
      // Going back is returned to `work` rather than done here. With houses left the screen stays
      // open for another try.
      if (!left.length) return () => navigation.goBack();
      globalToast.show(`有${left.length}套房源未能发送，已为您保留选择`);
    });

  return { ...basket, dropForOthers: basket.drop, cart, send };
}
