import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';

import { queryClient } from '../../../core/queryClient';
import { savePerson } from '../../../core/session/person';
import type { PersonRecord } from '../../../domain/persons/persons';
import { useSearchHistory, withNewest } from './useSearchHistory';

const old = Array.from({ length: 8 }, (_, index) => ({ id: index }));

it('keeps the eight newest searches', () =>
  expect(withNewest(old, { id: 8 })).toEqual([{ id: 8 }, ...old.slice(0, 7)]));

it('brings a repeated search to the front', () =>
  expect(withNewest(old, { id: 5 }).map(({ id }) => id)).toEqual([5, 0, 1, 2, 3, 4, 6, 7]));

it('shows nobody what another broker has searched for', async () => {
  const enter = (id: string) => act(() => savePerson({ id } as PersonRecord));
  const wrapper = ({ children }: PropsWithChildren) =>
    createElement(QueryClientProvider, { client: queryClient }, children);
  await enter('1');
  const { result } = await renderHook(() => useSearchHistory<string>('historyData'), { wrapper });
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  await act(async () => result.current.add('启明大厦'));
  await waitFor(() => expect(result.current.entries).toEqual(['启明大厦']));

  await enter('2');
  await waitFor(() => expect(result.current.entries).toEqual([]));
  await enter('1');
  await waitFor(() => expect(result.current.entries).toEqual(['启明大厦']));
});
