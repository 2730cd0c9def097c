import { DeviceEventEmitter, NativeEventEmitter, NativeModules } from 'react-native';

import { emitNamed } from '../events';
import { textId } from '../tool/textId';

/** Those of the phone's own event source. */
const OWN = [
  'pushNotificationTaped',
  'goToRNPage',
  'didPickDate',
  'totalUnreadCountChanged',
  'mapMatchHouseParamsChanged',
];

/** Those that it raises as React Native does. */
const COMMON = [
  'totalUnreadCount',
  'openImPage',

  // Maps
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

/** What these bring goes back to the phone's own views, as it came. "goToRNPage" may bring any of them. */
const LENT = ['TapIMCLAddButton', 'TapImDetailPage', 'TapMapPage', 'TapClueDetailButton', 'goToRNPage'];

/** Puts what the phone reports on the app's event bus. */
export function hearPhone(name: string, payload?: unknown) {
  const isRead = payload && typeof payload === 'object' && !LENT.includes(name);
  emitNamed(name, isRead ? JSON.parse(JSON.stringify(payload), textId) : payload);
}

type Source = { addListener(name: string, hear: (payload?: unknown) => void): unknown };

export function forwardNativeEvents() {
  // On iPhones the module that raises them has to know that somebody listens.
  const module = [NativeModules.NativeAppEvent, NativeModules.NativeHelper].find((one) => one?.addListener);
  const own: Source = module ? new NativeEventEmitter(module) : DeviceEventEmitter;
  const hearAll = (source: Source, names: string[]) =>
    names.forEach((name) => source.addListener(name, (payload) => hearPhone(name, payload)));
  hearAll(own, OWN);
  hearAll(DeviceEventEmitter, COMMON);
}
