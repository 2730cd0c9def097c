import { NativeEventEmitter, NativeModules } from 'react-native';

import { emitNamed } from '../events';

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

/** Puts what a native module and its views report on the app's event bus. */
export function forwardNativeEvents() {
  const source = new NativeEventEmitter(NativeModules.NativeAppEvent);
  NAMES.forEach((name) => source.addListener(name, (payload) => emitNamed(name, payload)));
}
