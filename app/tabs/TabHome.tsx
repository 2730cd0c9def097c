/*
 * Holds the five tabs of the app and draws their bar with TabBar. Home is imported directly, while
 * the other four come through dynamic imports, started by timers after the first render or when a
 * tab needs them. Each tab component is wrapped by withDoubleBackExit.
 */
import { type ComponentType, useEffect } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';

import { createTabs } from '../core/navigation/navigators/createTabs';
import { ScreenBoundary } from '../widgets/page/failures/ScreenBoundary';
import { lateScreen } from '../widgets/page/lateScreen';
import { Home } from '../workbench/home/Home';
import { TabBar } from './TabBar';
import { useHomeDuties } from './useHomeDuties';
import { withDoubleBackExit } from './withDoubleBackExit';

type Tabs = {
  Home: undefined;
  NewHouse: undefined;
  CustomerList: undefined;
  Message: undefined;
  Me: undefined;
};

const Tab = createTabs<Tabs>();

const HomeTab = withDoubleBackExit(Home);
/**
 * Wraps the tab inside the load, outside any render. A wrapper made during a render would be a new
 * component type each time, and React would remount the tab and lose its state.
 */
const later = (load: () => Promise<ComponentType>) =>
  lateScreen(() => load().then((tab) => withDoubleBackExit(tab)));
const NewHouse = later(() => import('../house-search/NewHouse').then((tab) => tab.NewHouse));
const Customers = later(() => import('../customers/CustomerTab').then((tab) => tab.CustomerTab));
const Message = later(() => import('../workbench/messages/Message').then((tab) => tab.Message));
const Me = later(() => import('../account/me/Me').then((tab) => tab.Me));

/** The first screen of a signed-in broker. */
export function TabHome() {
  useHomeDuties();

  // Loads the scripts of the other tabs one by one, so that they open at once and also without a network.
  useEffect(() => {
    // The loads start 1, 2, 3 and 4 seconds after mounting. A failure is swallowed, since nobody
    // has asked for the tab yet.
    const timers = [NewHouse, Customers, Message, Me].map(({ fetch }, place) =>
      setTimeout(() => void fetch().catch(() => {}), (place + 1) * 1000),
    );
    // Stops the loads that have not started; one under way runs on.
    return () => timers.forEach(clearTimeout);
  }, []);

  return (
    <Tab.Navigator
      initialRouteName="Home"
      backBehavior="none"
      tabBar={(props) => <TabBar {...props} />}
      screenLayout={({ children }) => (
        // Filters that he types into end above the keyboard.
        <KeyboardAvoidingView behavior="padding" style={styles.tab}>
          <ScreenBoundary>{children}</ScreenBoundary>
        </KeyboardAvoidingView>
      )}
      screenOptions={{ headerShown: false, lazy: true, animation: 'none' }}
    >
      <Tab.Screen name="Home" component={HomeTab} />
      <Tab.Screen name="NewHouse" component={NewHouse} />
      <Tab.Screen name="CustomerList" component={Customers} />
      <Tab.Screen name="Message" component={Message} />
      <Tab.Screen name="Me" component={Me} />
    </Tab.Navigator>
  );
}

const styles = StyleSheet.create({ tab: { flex: 1 } });
