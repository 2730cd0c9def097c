/*
 * Checks how a screen, a section and a list row recover after a record has made them throw while
 * drawing. The first two press the reload button and wait for a second answer; the row recovers
 * through new data alone.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider, useQuery } from '@tanstack/react-query';
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';

import { queryClient } from '../../../core/queryClient';
import { answerByHand } from '../../../testing/answerByHand';
import { useRecord } from '../../details/useRecord';
import { ListView } from '../../lists/ListView';
import { ScreenBoundary } from './ScreenBoundary';

const Stack = createNativeStackNavigator();
/**
 * Taken in order: the first breaks `House`, since `data?.` guards only against missing data and
 * not against a null `house`.
 */
const answers = [{ house: null }, { house: { name: '宝月大厦' } }];

function House() {
  const { data } = useQuery({
    queryKey: ['house'],
    queryFn: async () => answers.shift() as { house: { name: string } },
    gcTime: Infinity,
  });
  return <Text>{data?.house.name}</Text>;
}

it('loads the record again that broke a screen', async () => {
  // React reports caught render errors through `console.error`; this keeps them out of the test's
  // output.
  jest.spyOn(console, 'error').mockImplementation();
  await render(
    <QueryClientProvider client={queryClient}>
      <NavigationContainer>
        <Stack.Navigator screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}>
          <Stack.Screen name="House" component={House} />
        </Stack.Navigator>
      </NavigationContainer>
    </QueryClientProvider>,
  );
  // The failure page has replaced `House`, so its query is inactive and gets removed; mounting
  // again then fetches the second answer.
  await userEvent.press(await screen.findByText('重新加载'));
  expect(await screen.findByText('宝月大厦')).toBeOnTheScreen();
});

/**
 * Throws when `name` is null, as in the first answer below.
 */
const Name = ({ of }: { of: { name: string } }) => <Text>{of.name.trim()}</Text>;

function Building() {
  // Read outside the boundary, so `Building` stays mounted and goes on using the record while its
  // section is broken. Removing inactive queries alone wouldn't load it again.
  const { record } = useRecord('/samples/building', { id: '1' });
  return <ScreenBoundary part="section">{record && <Name of={record} />}</ScreenBoundary>;
}

it('loads the record again that broke a section, even if its screen still uses it', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const { request } = answerByHand();
  await render(
    <QueryClientProvider client={queryClient}>
      <Building />
    </QueryClientProvider>,
  );
  await (await request(1)).answer({ id: '1', name: null });
  await userEvent.press(await screen.findByText('重新加载'));
  // Waits for a second request, which proves that the press really asked again.
  await (await request(2)).answer({ id: '1', name: '宝月大厦' });
  expect(await screen.findByText('宝月大厦')).toBeOnTheScreen();
});

it('leaves out a broken row, and draws it again with new data', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  // The `!` only quiets the type checker: a null house still throws here.
  const rows = (houses: ({ name: string } | null)[]) => (
    <ListView rows={houses} renderRow={(house) => <Text>{house!.name}</Text>} />
  );
  const { rerender } = await render(rows([{ name: '宝月大厦' }, null]));
  expect(screen.getByText('宝月大厦')).toBeOnTheScreen();
  await rerender(rows([{ name: '宝月大厦' }, { name: '国贸中心' }]));
  expect(screen.getByText('国贸中心')).toBeOnTheScreen();
});
