import type { NavigationHelpers, ParamListBase } from '@react-navigation/native';

import { emit } from '../core/events';
import { guard } from '../core/session/permissions';
import { sendBuryingPointAndSave } from '../core/usage';

type Navigation = Pick<NavigationHelpers<ParamListBase>, 'navigate'>;

/**
 * What a tap on each tab refreshes, tracks and opens. Lists keep their place; a second tap on the same tab
 * scrolls to the top. Customers are marked as outdated once the tab has changed: the list that he leaves would load at
 * once, and nobody would see it.
 */
export const tabPresses: Record<string, (navigation: Navigation, isFront: boolean) => void> = {
  Home({ navigate }, isFront) {
    emit('refreshHome');
    emit('dropDevice');
    navigate('Home');
    emit('customerListRefresh');
    if (isFront) emit('homeScrollToStart');
  },

  NewHouse({ navigate }, isFront) {
    void guard('KIV_ROOM_SELECT', () => {
      navigate('NewHouse');
      sendBuryingPointAndSave('ROOM', 'ROOM_QUERY', 'ENTER_ROOM_LIST', { 入口: '房源导航' });
      if (isFront) emit('houseScrollToStart');
    });
  },

  CustomerList({ navigate }, isFront) {
    navigate('CustomerList');
    sendBuryingPointAndSave('CUSTOMER_MANAGEMENT', 'VIEW_CUSTOMER', 'ENTER_CUSTOMER_LIST', {
      入口: '客户导航',
    });
    if (isFront) emit('customerScrollToStart');
  },

  Message({ navigate }) {
    emit('refreshMsgMenu');
    navigate('Message', { type: 'IM' });
    emit('customerListRefresh');
    sendBuryingPointAndSave('消息', 'IM微聊', '进入聊天模块');
  },

  Me({ navigate }) {
    sendBuryingPointAndSave('MY', 'MY_ROOM', '进入我的模块');
    emit('OrderTake');
    emit('listUpData');
    navigate('Me');
    emit('customerListRefresh');
  },
};
