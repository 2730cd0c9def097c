/*
 * Tests the hook inside a real stack navigator, with `Picker` opened above `Form`. The promise of
 * each check is settled by hand, so a test decides exactly what happens while the question is
 * still open. Answers and toasts land in the same array, which therefore also shows their order.
 */
import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';

import { listen, listenNamed } from '../../core/events';
import { Refused } from '../../core/http/failures';
import { navigationRef } from '../../core/navigation/navigation';
import { usePickerAnswer } from './usePickerAnswer';

const Stack = createNativeStackNavigator();
/**
 * The listeners below are registered once for all tests and keep hold of this array, so it is
 * emptied between tests, never replaced.
 */
const heard: unknown[] = [];
listenNamed('chosen', (answer) => heard.push(answer));
listen('globalToastShow', ({ text }) => heard.push(text));

/**
 * Gets one entry for each call of `check`, so its length tells how many taps got through.
 */
let checks: PromiseWithResolvers<string | void>[];

const Form = () => null;

function Picker() {
  const answer = usePickerAnswer<string>('chosen', {
    check() {
      checks.push(Promise.withResolvers());
      return checks.at(-1)!.promise;
    },
  });
  return <Text onPress={() => void answer('笔记')}>选择</Text>;
}

beforeEach(async () => {
  heard.length = 0;
  checks = [];
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Form" component={Form} />
        <Stack.Screen name="Picker" component={Picker} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Opened by navigation, so that `Form` lies beneath and closing the picker has somewhere to
  // lead.
  await act(async () => navigationRef.dispatch(CommonActions.navigate('Picker')));
});

const choose = () => userEvent.press(screen.getByText('选择'));

it('answers only what the server allows, and only once', async () => {
  await choose();
  // A text is an objection: it is toasted and the picker is open again, so the next tap asks anew.
  // The rejection below ends the same way.
  await act(async () => checks[0].resolve('该笔记已被投诉，正在处理中'));
  await choose();
  await act(async () => checks[1].reject(new Refused('E0001', '系统繁忙')));
  // `splice(0)` also empties the array, so the later expectation sees only what follows.
  expect(heard.splice(0)).toEqual(['该笔记已被投诉，正在处理中', '系统繁忙']);

  await choose();
  // This tap falls while the third check is pending and is dropped: three checks, not four.
  await choose();
  expect(checks).toHaveLength(3);
  await act(async () => checks[2].resolve());
  expect(heard).toEqual(['笔记']);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Form');
});

it('answers nothing to a broker who has left meanwhile', async () => {
  await choose();
  // Going back unmounts the picker, which marks it closed. The approval that arrives afterwards
  // must neither answer nor close another screen.
  await act(async () => navigationRef.goBack());
  await act(async () => checks[0].resolve());
  expect(heard).toEqual([]);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Form');
});
