/*
 * Drives `useRecord` with a server whose requests stay open until a test answers or drops them, so
 * that answers can arrive late or in the wrong order. `request(n)` waits for a request, counted
 * from 1, while the list `asked` is indexed from 0. `openDetail` draws two dependent records in
 * one component; `openPage` draws separate trees over one query cache, as sections or screens.
 * Counting `asked` shows that no request was sent needlessly.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { answerByHand } from '../../testing/answerByHand';
import { FrontContext } from '../page/front/useIsFront';
import { useRecord } from './useRecord';

/** A record, and a second one whose request needs a field of the first. */
async function openDetail() {
  const office = answerByHand();
  // Without retries a dropped request fails at once, and cached records aren't collected when
  // nothing shows them.
  const client = new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: Infinity } } });
  let isFront = true;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>
      <FrontContext value={isFront}>{children}</FrontContext>
    </QueryClientProvider>
  );
  const { result, rerender } = await renderHook(
    ({ id }: { id: string }) => {
      const main = useRecord('/samples/building', { id });
      // While the first record is missing, the fields are undefined and the second request isn't
      // sent.
      return { main, side: useRecord('/samples/none', main.record && { name: main.record.name }) };
    },
    { wrapper, initialProps: { id: '1' } },
  );
  return {
    ...office,
    see: () => [result.current.main.record?.name, result.current.side.record?.[0]],
    main: () => result.current.main,
    show: (id: string, isInFront = true) => {
      // The wrapper reads this variable when it draws, so it has to be set before the rerender.
      isFront = isInFront;
      return rerender({ id });
    },
  };
}

it('shows the latest record only, and asks for the rest once it is there', async () => {
  const { request, show, see, asked } = await openDetail();
  const old = await request(1);
  await show('2');
  await (await request(2)).answer({ name: 'second' });
  // The id is part of the query key, so the late answer for '1' can't replace the record of '2'.
  await old.answer({ name: 'first' });
  const side = await request(3);
  expect(side.query).toEqual({ name: 'second' });
  expect(see()).toEqual(['second', undefined]);

  await side.answer(['note']);
  await waitFor(() => expect(see()).toEqual(['second', 'note']));
  expect(asked).toHaveLength(3);
});

it('loads everything again when pulled, and keeps what it has when that fails', async () => {
  const { request, main, see, asked } = await openDetail();
  await (await request(1)).answer({ name: 'one' });
  await (await request(2)).answer(['note']);

  await act(async () => main().pull());
  // Requests 3 and 4 reload the two records. `isLoading` stays false, since there is still a
  // record to show.
  await request(4);
  expect(main()).toMatchObject({ isPulled: true, isLoading: false });
  for (const { drop } of asked.slice(2)) await drop();
  await waitFor(() =>
    expect(main()).toMatchObject({ isPulled: false, status: '', failure: expect.any(Error) }),
  );
  expect(see()).toEqual(['one', 'note']);

  // In another position the broker may no longer see the record.
  await act(async () => main().pull());
  await request(6);
  // Index 4 is the fifth request, the first record's in this second pull. Unlike a dropped
  // request, this error takes the earlier record away.
  await asked[4].answer(null, 'E0007');
  await waitFor(() => expect(main()).toMatchObject({ record: undefined, status: 'no-permission' }));
});

it('refreshes only when its screen is in front', async () => {
  const { request, main, show, asked } = await openDetail();
  await (await request(1)).answer({ name: 'one' });
  await (await request(2)).answer([]);
  await show('1', false);
  await act(async () => main().refresh());
  await act(async () => main().refresh());
  // Both refreshes are postponed while the screen is behind, so there are still just the first two
  // requests.
  expect(asked).toHaveLength(2);

  await show('1', true);
  // Back in front, one request makes up for both refreshes.
  await (await request(3)).answer({ name: 'one', price: 9 });
  await waitFor(() => expect(main().record?.price).toBe(9));
  await act(async () => main().change({ price: 8 }));
  await waitFor(() => expect(main().record).toEqual({ name: 'one', price: 8 }));
  // `change` merges the price into the cached record. No request was running, so it doesn't load
  // again.
  expect(asked).toHaveLength(3);
});

it('keeps a changed field when an earlier request is answered late', async () => {
  const { request, main } = await openDetail();
  await (await request(1)).answer({ name: 'one', roomNumber: '**' });
  await (await request(2)).answer([]);
  await act(async () => main().retry());
  const early = await request(3);
  // This cancels request 3, which would bring '**' back, and sends request 4 in its place because
  // one was running.
  await act(async () => main().change({ roomNumber: '1203' } as object));
  await early.answer({ name: 'one', roomNumber: '**' });
  await waitFor(() => expect(main().record).toHaveProperty('roomNumber', '1203'));
  await (await request(4)).answer({ name: 'one', roomNumber: '1203', price: 9 });
  await waitFor(() => expect(main().record).toHaveProperty('price', 9));
});

it('loads a record after a save by no request from before it', async () => {
  const { request, main, asked } = await openDetail();
  await (await request(1)).answer({ name: 'one', rooms: 'ab' });
  await (await request(2)).answer([]);
  await act(async () => main().retry());
  const early = await request(3);
  // Request 3 is cancelled here too, but `reloads: false` sends no other, so the count stays at 3.
  await act(async () => main().change({ rooms: 'ba' } as object, { reloads: false }));
  await early.answer({ name: 'one', rooms: 'ab' });
  await waitFor(() => expect(main().record).toHaveProperty('rooms', 'ba'));
  expect(asked).toHaveLength(3);

  await act(async () => main().retry());
  const beforeTheNext = await request(4);
  // A retry with a record in the cache cancels the running request. Request 4 no longer counts,
  // and only the answer to request 5 is kept.
  await act(async () => main().retry());
  const late = await request(5);
  await beforeTheNext.answer({ name: 'one', rooms: 'ba' });
  await late.answer({ name: 'one', rooms: 'b' });
  await waitFor(() => expect(main().record).toHaveProperty('rooms', 'b'));
});

/** Draws sections of one page, one at a time. */
function openPage() {
  const client = new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: Infinity } } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  // All trees share the client above, and thus the cache. `screen` becomes the route key that
  // `useRecord` compares to tell sections of one screen from another screen. The comma after
  // `Result` keeps TSX from reading it as a tag.
  return <Result,>(useSection: () => Result, isFront = true, screen = 'first') =>
    renderHook(useSection, {
      wrapper: ({ children }) => (
        <NavigationRouteContext value={{ key: screen, name: screen }}>
          <FrontContext value={isFront}>{wrapper({ children })}</FrontContext>
        </NavigationRouteContext>
      ),
    });
}

it('loads a record once for two sections, even if the second is drawn later', async () => {
  // With the clock standing still, the record has an age of 0 when the second section is drawn,
  // within the 5000 ms for reuse.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now());
  const { request, asked } = answerByHand();
  const draw = openPage();
  const useBuilding = () => useRecord('/samples/building', { id: '1' });
  const first = await draw(useBuilding);
  await (await request(1)).answer({ name: 'one' });
  const second = await draw(useBuilding);
  await waitFor(() => expect(second.result.current.record?.name).toBe('one'));
  expect(asked).toHaveLength(1);

  await act(async () => first.result.current.pull());
  await (await request(2)).answer({ name: 'two' });
  await waitFor(() => expect(second.result.current.record?.name).toBe('two'));

  await first.unmount();
  await second.unmount();
  // The new section is the only one on its screen, so nothing counts as fresh: a record 1000 ms
  // old is loaded again, though 1000 is below 5000.
  clock.mockReturnValue(Date.now() + 1000);
  await draw(useBuilding);
  await request(3);
  // Gives the later tests the real clock back.
  jest.restoreAllMocks();
});

it('loads a record again for another screen, since it may have changed', async () => {
  const { request } = answerByHand();
  const draw = openPage();
  const useBuilding = () => useRecord('/samples/building', { id: '1' });
  await draw(useBuilding, false);
  await (await request(1)).answer({ name: 'old' });

  // The first screen is still drawn, but its route key differs, so its record isn't reused however
  // recent it is.
  const opened = await draw(useBuilding, true, 'second');
  await (await request(2)).answer({ name: 'new' });
  await waitFor(() => expect(opened.result.current.record?.name).toBe('new'));
});

it('never shows an outdated record on a new screen while the one behind waits to reload it', async () => {
  const { request, asked } = answerByHand();
  const draw = openPage();
  const useBuilding = () => useRecord('/samples/building', { id: '1' });
  const behind = await draw(useBuilding, false);
  await (await request(1)).answer({ name: 'old' });
  await act(async () => behind.result.current.refresh());
  // The refresh sends nothing yet, but already marks the cached record as outdated.
  expect(asked).toHaveLength(1);

  const opened = await draw(useBuilding);
  // 'old' is still in the cache; the mark keeps it from being shown until a new answer comes.
  expect(opened.result.current).toMatchObject({ record: undefined, isLoading: true });
  // The record changes once more while it is being loaded.
  const early = await request(2);
  // Since request 2 is running, this refresh isn't postponed, even behind: it cancels that request
  // and sends request 3 at once.
  await act(async () => behind.result.current.refresh());
  const late = await request(3);
  await early.answer({ name: 'older' });
  await late.answer({ name: 'new' });
  await waitFor(() => expect(opened.result.current.record?.name).toBe('new'));
  expect(behind.result.current.record?.name).toBe('new');
});

it('never shows an outdated record again, even if its screen was closed before the new one came', async () => {
  const { request } = answerByHand();
  const draw = openPage();
  const useBuilding = () => useRecord('/samples/building', { id: '1' });
  const left = await draw(useBuilding);
  await (await request(1)).answer({ name: 'old' });
  await act(async () => left.result.current.retry());
  await request(2);
  await act(async () => left.result.current.refresh());
  await request(3);
  // Request 3 is left unanswered, so the cache still holds 'old', marked as outdated.
  await left.unmount();

  const opened = await draw(useBuilding, true, 'second');
  expect(opened.result.current).toMatchObject({ record: undefined, isLoading: true });
  await (await request(4)).answer({ name: 'new' });
  await waitFor(() => expect(opened.result.current.record?.name).toBe('new'));
});

it('loads a record anew that changes during its first load', async () => {
  const { request } = answerByHand();
  const draw = openPage();
  const opened = await draw(() => useRecord('/samples/building', { id: '1' }));
  const early = await request(1);
  // Unlike `retry`, which lets a first load go on, `refresh` cancels it: request 1 may have read
  // the record before the change.
  await act(async () => opened.result.current.refresh());
  const late = await request(2);
  await early.answer({ name: 'old' });
  await late.answer({ name: 'new' });
  await waitFor(() => expect(opened.result.current.record?.name).toBe('new'));
});
