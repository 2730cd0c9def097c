import { NativeEventEmitter, NativeModules } from 'react-native';

import { emitNamed } from '../events';
import { textId } from '../tool/textId';

const NAMES = [
  'pushNotificationTaped',
  'goToRNPage',
  'didPickDate',
  'totalUnreadCountChanged',
  'totalUnreadCount',

  // Maps
  'mapMatchHouseParamsChanged',
  'hideFilter',
  'TapFindMapRoom',
  'TapFindMapGarden',
  'TapMapPage',
  'TapMapPop',

  // Chats and leads
  'TapImRoomButton',
  'TapImCLButton',
  'TapIMCLAddButton',
  'TapImUserSetting',
  'TapIMRoomCard',
  'TapIMRemark',
  'TapImDetailPage',
  'TapCluePrivateButton',
  'TapClueComplain',
  'TapClueDetailButton',
  'TapClueOrderDetailButton',
];

/** Puts what the phone reports on the app's event bus. */
export function hearPhone(name: string, payload?: unknown) {
  // A phrase goes back to the phone as it came.
  const isRead = payload && typeof payload === 'object' && name !== 'TapIMCLAddButton';
  emitNamed(name, isRead ? JSON.parse(JSON.stringify(payload), textId) : payload);
}

export function forwardNativeEvents() {
  const source = new NativeEventEmitter(NativeModules.NativeAppEvent);
  NAMES.forEach((name) => source.addListener(name, (payload) => hearPhone(name, payload)));
}
