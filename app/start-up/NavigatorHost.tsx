import { NavigationContainer } from '@react-navigation/native';
import { useState } from 'react';
import { LogBox } from 'react-native';

import { useAppEvent } from '../core/events';
import { isIOS } from '../core/native/platform';
import { navigate, navigationRef, resetTo, type RouteName, type Routes } from '../core/navigation/navigation';
import { createStack } from '../core/navigation/navigators/createStack';
import { stackRouter } from '../core/navigation/stackRouter';
import { swipeListeners } from '../core/navigation/swipedBack';
import { connectTesterControls } from '../core/navigation/testerControls';
import { BaseInfo, context } from '../core/session/context';
import { logOut } from '../core/session/session';
import { hearTappedNotifications } from '../core/session/tappedNotification';
import { LoadingOverlay } from '../widgets/dialogs/LoadingOverlay';
import { useStatusBarStyle } from '../widgets/page/front/LightStatusBar';
import { ScreenLayout } from './ScreenLayout';
import { ScriptUpdate } from './ScriptUpdate';
import { StartPicture } from './StartPicture';
import { startServices } from './startServices';
import { useScreens } from './useScreens';

const Stack = createStack<Routes>();

connectTesterControls();
hearTappedNotifications();
// Searches are opened with functions, and nobody stores which screens are open.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

/**
 * Opens the first screen as soon as the app may open, and holds all others. Also ends the session when
 * another part of the app asks for it.
 */
export function NavigatorHost({ isOpen }: { isOpen: boolean }) {
  const { first, screens, onUnhandledAction, isWaiting, stopWaiting } = useScreens();
  const statusBarStyle = useStatusBarStyle();

  useAppEvent('Logout', () => void logOut());
  const [hasJustAgreed, setHasJustAgreed] = useState(false);
  useAppEvent('PrivacyAgreed', () => {
    startServices();
    setHasJustAgreed(true);
  });
  useAppEvent('FaceVerification', (demand) => {
    // Nothing can open before the first screen. The next request will be refused with the same demand.
    if (BaseInfo.isFaceVerifing || !navigationRef.isReady()) return;
    navigate('FaceVerification', demand);
  });

  // The session may have ended before the first screen was ready.
  const checkSession = () => {
    if (first === 'TabHome' && !context.managerSid) resetTo('Login');
  };

  if (!isOpen || !first) return <StartPicture />;
  return (
    <NavigationContainer
      ref={navigationRef}
      onReady={checkSession}
      onUnhandledAction={onUnhandledAction}
      documentTitle={{ enabled: false }}
    >
      {(hasJustAgreed || first !== 'PrivacyAuthorization') && <ScriptUpdate />}
      <LoadingOverlay visible={isWaiting} onCancel={stopWaiting} />
      <Stack.Navigator
        initialRouteName={first}
        screenOptions={{
          headerShown: false,
          ...(isIOS && { statusBarStyle, keyboardHandlingEnabled: true }),
        }}
        screenLayout={(layout) => <ScreenLayout {...layout} needs={screens[layout.route.name]?.needs} />}
        screenListeners={isIOS ? swipeListeners : undefined}
        UNSTABLE_router={stackRouter as never}
      >
        {Object.entries(screens).map(([name, screen]) => (
          <Stack.Screen
            key={name}
            name={name as RouteName}
            getComponent={() => screen.screen}
            // On new iPhones a swipe anywhere would close the page, also one that moves a picture or a map.
            options={{ gestureEnabled: screen.hasSwipeBack, fullScreenGestureEnabled: false }}
          />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
