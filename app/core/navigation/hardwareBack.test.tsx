import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { BackHandler, DeviceEventEmitter, Text } from 'react-native';

import { useHardwareBack } from './hardwareBack';
import { navigationRef, push } from './navigation';
import { stackRouter } from './stackRouter';

const Stack = createNativeStackNavigator();
const asked: string[] = [];

function Listener({ name, wants = false }: { name: string; wants?: boolean }) {
  // Returning true ends the search, while false passes the press to the handler registered before.
  useHardwareBack(() => {
    asked.push(name);
    return wants;
  });
  return null;
}

/**
 * The first entry is the screen that the stack starts with.
 */
const screens = {
  PrivacyAuthorization: () => <Text>隐私</Text>,
  Login: () => <Text>登录</Text>,
  Setting: () => (
    <>
      <Listener name="screen" />
      <Text>设置</Text>
    </>
  ),
  FeedbackForm: () => (
    <>
      <Listener name="form" />
      <Listener name="sheet" wants />
      <Text>反馈</Text>
    </>
  ),
};

const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));
const open = (name: 'Login' | 'Setting' | 'FeedbackForm') => act(() => push(name));

beforeEach(async () => {
  asked.length = 0;
  jest.spyOn(BackHandler, 'exitApp').mockImplementation(() => {});
  await render(
    <NavigationContainer ref={navigationRef as never}>
      <Stack.Navigator UNSTABLE_router={stackRouter as never}>
        {Object.entries(screens).map(([name, component]) => (
          <Stack.Screen key={name} name={name} component={component} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

it('asks the last listener first and goes back when nobody wants the press', async () => {
  await open('Setting');
  await open('FeedbackForm');
  await pressBack();
  // `sheet` registered after `form` and takes the press, so `form` is never asked.
  expect(asked).toEqual(['sheet']);
  expect(screen.getByText('反馈')).toBeOnTheScreen();

  // Closing the form unmounts its two listeners, which leaves only `screen`.
  await act(() => navigationRef.goBack());
  asked.length = 0;
  await pressBack();
  expect(asked).toEqual(['screen']);
  expect(screen.getByText('隐私')).toBeOnTheScreen();
  expect(BackHandler.exitApp).not.toHaveBeenCalled();
});

// The first screen lies below Login, yet the press must not uncover it.
it('leaves the app from a screen without a way back, whatever lies below it', async () => {
  await open('Login');
  await pressBack();
  expect(screen.getByText('登录')).toBeOnTheScreen();
  expect(BackHandler.exitApp).toHaveBeenCalledTimes(1);
});
