/*
 * Renders a whole form against a faked server and checks which choices appear, what a failed load
 * does and which values come out. `Page` plays the parent: it holds the values, loads the server's
 * choices and prints the state as JSON, from which the test reads it at the end.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { listen } from '../../../core/events';
import { APIS } from '../../../core/http/apis';
import { http } from '../../../core/http/client';
import { BUILDING_RENT } from '../../../domain/filters/forms';
import { MoreForm } from './MoreForm';
import { useRequestData } from './requestEnumData';
import type { FilterValues } from './sectionRules';

/**
 * The state setter fits `onChange` directly, since the form passes a function of the old values.
 */
function Page() {
  const [value, setValue] = useState<FilterValues>({});
  return (
    <>
      <MoreForm
        form={BUILDING_RENT}
        value={value}
        onChange={setValue}
        requestData={useRequestData(BUILDING_RENT)}
        isDisabled={(_, choice) => choice.value === 'primaryAgent'}
      />
      <Text testID="values">{JSON.stringify(value)}</Text>
    </>
  );
}

it('draws a form with choices from the server, and shows a toast when some fail to load', async () => {
  // Only the decoration request gets an entry. The others succeed with an empty list, which
  // `requestEnumData` turns into a failure.
  http.defaults.adapter = async (config) => {
    const result = config.url === APIS.queryRoomDecorationEnum ? [{ id: 'HARDCOVER', name: '精装修' }] : [];
    return { data: { status: 'C0000', result }, status: 200, statusText: '', headers: {}, config };
  };
  const told = jest.fn();
  const stop = listen('globalToastShow', ({ text }) => told(text));
  // Without retries a failed query reports its error at once, so the toast comes within the
  // waiting time.
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  await render(
    <QueryClientProvider client={client}>
      <Page />
    </QueryClientProvider>,
  );

  const user = userEvent.setup();
  await user.press(await screen.findByText('精装修'));
  await waitFor(() => expect(told).toHaveBeenCalledWith('请求出错'));
  // A section whose choices never came isn't drawn, not even its title.
  expect(screen.queryByText('出租方式')).toBeNull();

  await user.type(screen.getByPlaceholderText('最高'), '12');
  await user.press(screen.getByText('有图片'));
  await user.press(screen.getByText('一手代理'));
  // The press on the disabled "一手代理" leaves no trace, and the lower end that nobody typed in is
  // stored as ''.
  expect(JSON.parse(screen.getByTestId('values').props.children)).toEqual({
    roomDecorationEnums: ['HARDCOVER'],
    minFloor: '',
    maxFloor: '12',
    havingImg: true,
  });
  stop();
});
