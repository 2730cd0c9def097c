/*
 * Renders the app's screens for a test, starting at the one named, on top of a practice office
 * that answers the requests. Before the first render it clears what an earlier test left in the
 * query cache, sets up the HTTP client and signs the broker in, so that the screen's first
 * requests already carry his session. The `screens` table is filled in a `beforeAll`, so call this
 * from within a test.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { cleanup, render } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { httpSetup } from '../core/http/client';
import { navigationRef, type RouteName } from '../core/navigation/navigation';
import { stackRouter } from '../core/navigation/stackRouter';
import { queryClient } from '../core/queryClient';
import { swipeListeners } from '../core/navigation/swipedBack';
import { refreshPerson } from '../core/session/session';
import { ThemeProvider } from '../core/theme/ThemeContext';
import { setConfigParams } from '../start-up/environment';
import { ScreenLayout } from '../start-up/ScreenLayout';
import { DialogHost } from '../widgets/dialogs/DialogHost';
import { practiceOffice } from './practiceOffice';
import { screens } from './screens';

const Stack = createNativeStackNavigator();

type Options = {
  params?: object;
  /** The phone number of the signed-in broker, or `null` for nobody. */
  as?: string | null;
  /**
   * Pass one whose answers were prepared beforehand. Otherwise a new one is made, and returned for
   * the test to use.
   */
  office?: ReturnType<typeof practiceOffice>;
};

/** Opens a screen as a signed-in broker. All other screens can be opened from there. */
export async function showScreen(
  name: RouteName,
  { params, as = '13800000001', office = practiceOffice() }: Options = {},
) {
  // The app is there only once.
  await cleanup();
  queryClient.clear();
  // With an infinite `gcTime` the cache sets no timers for unused queries, which could outlast the
  // test. The other query defaults are spread in because this call replaces the options.
  queryClient.setDefaultOptions({
    queries: { ...queryClient.getDefaultOptions().queries, gcTime: Infinity },
  });
  setConfigParams();
  httpSetup.initInterceptors();
  // Leaving out `as` signs in the default broker; only `null` or an empty string skips this.
  if (as) await signInAs(as, office);

  // Only the first screen gets `params`; the others take theirs from whoever navigates to them.
  await render(
    <QueryClientProvider client={queryClient}>
      <ThemeProvider>
        <GestureHandlerRootView>
          <NavigationContainer ref={navigationRef}>
            <Stack.Navigator
              initialRouteName={name}
              screenOptions={{ headerShown: false }}
              screenLayout={(layout) => <ScreenLayout {...layout} needs={screens[layout.route.name].needs} />}
              screenListeners={swipeListeners}
              UNSTABLE_router={stackRouter as never}
            >
              {Object.entries(screens).map(([route, { screen }]) => (
                <Stack.Screen
                  key={route}
                  name={route}
                  component={screen}
                  initialParams={route === name ? params : undefined}
                />
              ))}
            </Stack.Navigator>
          </NavigationContainer>
        </GestureHandlerRootView>
        <DialogHost />
      </ThemeProvider>
    </QueryClientProvider>,
  );
  return office;
}

async function signInAs(phone: string, office: ReturnType<typeof practiceOffice>) {
  // The session id comes straight from the office, not through the app's client. It must be set
  // before `refreshPerson`, whose request needs it.
  httpSetup.setup({ managerSid: await office.sessionOf(phone), imeiCode: 'TEST' });
  await refreshPerson();
}
