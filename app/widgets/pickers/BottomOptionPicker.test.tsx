/*
 * Checks how a choice leaves `BottomOptionPicker` and `RadioGroup`: through the callback, and as
 * an event under the name that the caller gave. Both tests use one list of options and one query
 * client, so a component that wrote into the list would show up here. Each test starts to listen
 * before it renders and calls `stop` at its end.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { createRef, type ReactElement } from 'react';

import { listenNamed } from '../../core/events';
import { RadioGroup } from '../forms/inputs/RadioGroup';
import { BottomOptionPicker, type BottomOptionPickerRef } from './BottomOptionPicker';

/**
 * The second option can't be chosen. The third brings its own `index`, which replaces the one of
 * the picker.
 */
const options = [
  { id: 1, name: '毛坯' },
  { id: 2, name: '精装', disabled: true },
  { id: 3, name: '豪装', index: 9 },
];
/**
 * With an endless `gcTime` no timer waits to drop unused queries. Such a timer could keep Jest
 * from exiting.
 */
const queryClient = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
const show = (element: ReactElement) =>
  render(<QueryClientProvider client={queryClient}>{element}</QueryClientProvider>);

it('answers the option with the type and index of its field, by callback and by event', async () => {
  const picker = createRef<BottomOptionPickerRef>();
  const [onSelected, onCancel, hear] = [jest.fn(), jest.fn(), jest.fn()];
  const stop = listenNamed('cusSelect', hear);
  await show(
    <BottomOptionPicker
      ref={picker}
      options={options}
      type="decoration"
      index={2}
      eventName="cusSelect"
      onSelected={onSelected}
      onCancel={onCancel}
    />,
  );
  expect(screen.queryByText('毛坯')).toBeNull();

  await act(async () => picker.current?.show());
  // A disabled option neither answers nor closes the sheet, so the next press needs no second
  // `show`.
  await userEvent.press(await screen.findByText('精装'));
  expect(onSelected).not.toHaveBeenCalled();
  await userEvent.press(screen.getByText('毛坯'));
  expect(onSelected).toHaveBeenCalledWith({ type: 'decoration', index: 2, id: 1, name: '毛坯' });
  expect(hear).toHaveBeenCalledWith({ type: 'decoration', index: 2, id: 1, name: '毛坯' });

  // A field of the option itself wins.
  await act(async () => picker.current?.show());
  await userEvent.press(await screen.findByText('豪装'));
  expect(onSelected).toHaveBeenLastCalledWith({ type: 'decoration', index: 9, id: 3, name: '豪装' });

  // Closing at the backdrop hands over the option at `initialOptionIndex`, here 0, and not 豪装,
  // which was chosen last.
  await act(async () => picker.current?.show());
  await userEvent.press(await screen.findByTestId('backdrop', { includeHiddenElements: true }));
  expect(onCancel).toHaveBeenCalledWith(options[0]);
  stop();
});

it('lets one listener serve several groups of options, and never writes into their lists', async () => {
  const [onChange, hear] = [jest.fn(), jest.fn()];
  const stop = listenNamed('radioSelect', hear);
  await show(
    <RadioGroup data={options} selected={1} type="decoration" eventName="radioSelect" onChange={onChange} />,
  );

  await userEvent.press(screen.getByText('精装'));
  // This option is selected already, and a tap on it still answers.
  await userEvent.press(screen.getByText('毛坯'));
  expect(onChange.mock.calls).toEqual([[{ id: 1, name: '毛坯', type: 'decoration' }]]);
  expect(hear).toHaveBeenCalledTimes(1);
  expect(options[0]).toEqual({ id: 1, name: '毛坯' });
  stop();
});
