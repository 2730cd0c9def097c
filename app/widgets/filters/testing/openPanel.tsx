/*
 * Renders one panel as the only tab of a filter bar, within the navigation and query providers,
 * and opens it for a test. The panel's reports go to the `onChange` mock and into the host's
 * state, so a panel opened again starts from what was last reported. The caller gets that mock,
 * the simulated user and a `tap` that finds its target by text.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { render, screen, userEvent } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';

import { DropdownFilterBar, TabPane } from '../bar/DropdownFilterBar';

const Stack = createNativeStackNavigator();

/** Opens a panel in a filter bar. Its `value` follows what it reports. */
export async function openPanel<Value>(
  clean: Value,
  panel: (props: { value: Value; onChange: (value: Value, label: string) => void }) => ReactNode,
) {
  const onChange = jest.fn<void, [Value, string]>();

  function Host() {
    const [value, setValue] = useState(clean);
    const report = (next: Value, label: string) => {
      setValue(next);
      onChange(next, label);
    };
    return (
      <DropdownFilterBar height={600}>
        <TabPane index="0" tab="筛选">
          {panel({ value, onChange: report })}
        </TabPane>
      </DropdownFilterBar>
    );
  }

  // A failed query isn't retried, so its error shows at once, and an infinite `gcTime` sets no
  // clean-up timer that could outlast the test.
  const client = new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: Infinity } } });
  await render(
    <QueryClientProvider client={client}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Host" component={Host} />
        </Stack.Navigator>
      </NavigationContainer>
    </QueryClientProvider>,
  );

  const user = userEvent.setup();
  // `findByText` waits for the text to appear, so a tap may directly follow one that opens or
  // closes the panel. It rejects if several elements match.
  const tap = async (text: string | RegExp) => user.press(await screen.findByText(text));
  await tap('筛选');
  return { user, tap, onChange };
}
