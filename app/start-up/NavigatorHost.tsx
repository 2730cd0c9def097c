import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';

import { emit, useAppEvent } from '../core/events';
import { nativeBridge } from '../core/native/nativeBridge';
import { isIOS } from '../core/native/playedPhone';
import { navigate, navigationRef, resetTo, type RouteName, type Routes } from '../core/navigation/navigation';
import { stackRouter } from '../core/navigation/stackRouter';
import { connectTesterControls } from '../core/navigation/testerControls';
import { BaseInfo, context } from '../core/session/context';
import { logOut } from '../core/session/session';
import { routeTable } from '../routes';
import { LoadingOverlay } from '../widgets/dialogs/LoadingOverlay';
import { getPrivacyRemind } from './firstScreen';
import { screenLayout } from './screenLayout';
import { StartPicture } from './StartPicture';
import { useScriptUpdate } from './useScriptUpdate';

const Stack = createNativeStackNavigator<Routes>();
const routeNames = Object.keys(routeTable) as RouteName[];

connectTesterControls();

/** Chooses the first screen and holds all others; ends the session whoever asks for it. */
export function NavigatorHost() {
  const [first, setFirst] = useState<RouteName>();
  const update = useScriptUpdate();
  useEffect(() => {
    void getPrivacyRemind().then(setFirst);
  }, []);

  useAppEvent('Logout', () => void logOut());
  useAppEvent('PrivacyAgreed', () => {
    if (!isIOS) nativeBridge.initThirdPartySDK();
  });
  useAppEvent('FaceVerification', (demand) => {
    // Before there is a screen nothing can open; the next request is refused as well.
    if (BaseInfo.isFaceVerifing || !navigationRef.isReady()) return;
    BaseInfo.isFaceVerifing = true;
    navigate('FaceVerification', demand);
  });
  useAppEvent('pushNotificationTaped', (notice) => {
    const payload = isIOS ? notice : (notice?.extras as Record<string, unknown>);
    // Leaves the screens that are just opening the time to listen.
    setTimeout(() => emit('OpenNotification', payload), 20);
  });

  // The session may have ended before there was a screen to leave.
  const checkSession = () => {
    if (first === 'TabHome' && !context.managerSid) resetTo('Login');
  };

  if (!first) return <StartPicture />;
  return (
    <NavigationContainer ref={navigationRef} onReady={checkSession} documentTitle={{ enabled: false }}>
      <LoadingOverlay visible={update.isBusy} text="正在更新" onCancel={update.onCancel} />
      <Stack.Navigator
        initialRouteName={first}
        screenOptions={{ headerShown: false }}
        screenLayout={screenLayout}
        UNSTABLE_router={stackRouter as never}
      >
        {routeNames.map((name) => (
          <Stack.Screen
            key={name}
            name={name}
            getComponent={() => routeTable[name].screen}
            options={{ gestureEnabled: routeTable[name].hasSwipeBack }}
          />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
