import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type ComponentType, useEffect } from 'react';

import { ScreenBoundary } from '../widgets/page/failures/ScreenBoundary';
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

const Tab = createBottomTabNavigator<Tabs>();

const HomeTab = withDoubleBackExit(Home);
// Each of the other tabs is loaded on its first visit at the latest.
const later = (load: () => ComponentType) => {
  let Loaded: ComponentType | undefined;
  return () => (Loaded ??= withDoubleBackExit(load()));
};
const loadNewHouse = later(() => require('../house-search/NewHouse').NewHouse);
const loadCustomers = later(() => require('../customers/CustomerTab').CustomerTab);
const loadMessage = later(() => require('../workbench/messages/Message').Message);
const loadMe = later(() => require('../account/me/Me').Me);

/** Where a signed-in broker lands. */
export function TabHome() {
  useHomeDuties();

  // The tabs that are opened most are read in while the broker looks at the first one.
  useEffect(() => {
    const timers = [loadNewHouse, loadCustomers, loadMessage].map((load, place) =>
      setTimeout(load, (place + 1) * 1000),
    );
    return () => timers.forEach(clearTimeout);
  }, []);

  return (
    <Tab.Navigator
      initialRouteName="Home"
      backBehavior="none"
      tabBar={(props) => <TabBar {...props} />}
      screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}
      screenOptions={{ headerShown: false, lazy: true, animation: 'none' }}
    >
      <Tab.Screen name="Home" component={HomeTab} />
      <Tab.Screen name="NewHouse" getComponent={loadNewHouse} />
      <Tab.Screen name="CustomerList" getComponent={loadCustomers} />
      <Tab.Screen name="Message" getComponent={loadMessage} />
      <Tab.Screen name="Me" getComponent={loadMe} />
    </Tab.Navigator>
  );
}
