import { BackHandler, type NativeEventSubscription } from 'react-native';

import { answerBackKey } from './hardwareBackHandlers';
import { navigationRef } from './navigation';

export { useHardwareBack, useLeavingBack } from './hardwareBackHandlers';

export const leaveApp = () => BackHandler.exitApp();

export const pressBackKey = () => answerBackKey(leaveApp);

let subscription: NativeEventSubscription | undefined;

// The navigator listens, too, and swallows the press on screens without a way back.
// The last to listen is asked first, so this listens anew after each navigation.
function comeFirst() {
  subscription?.remove();
  subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    pressBackKey();
    return true;
  });
}

comeFirst();
navigationRef.addListener('state', comeFirst);
