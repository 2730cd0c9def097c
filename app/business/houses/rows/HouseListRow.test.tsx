/*
 * Checks when a row requests the detail of its house ahead of a tap. One row is rendered and
 * touched three times: a press that is taken away, a finger that moves before the press arrives,
 * and a finger that rests. `asked` collects requests over the whole test, so the resting touch has
 * to come last.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { RoomListRecord } from '../../../domain/houses/houseRecords';
import { answerByHand } from '../../../testing/answerByHand';
import { HouseListRow } from './HouseListRow';

/**
 * The least that a press handler needs of an event: a position, `persist` and a target that can be
 * measured.
 */
const touch = {
  persist: () => {},
  nativeEvent: { pageX: 100, pageY: 100 },
  currentTarget: { measure: () => {} },
};
/**
 * Waits in real time, inside `act` so that React applies the updates that fall into it.
 */
const wait = (time: number) => act(() => new Promise((due) => setTimeout(due, time)));

/** Forgets nothing by a timer, which would outlive the test. */
const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });

it('asks for its house under a resting finger, not under one that scrolls', async () => {
  const { asked } = answerByHand();
  await render(
    <QueryClientProvider client={client}>
      <HouseListRow item={{ roomId: '7', gardenName: '一号大厦' } as RoomListRecord} leaseTypeEnum="RENT" />
    </QueryClientProvider>,
  );
  const houses = () => asked.filter(({ path }) => path.endsWith('getRoomKivDetail'));

  await fireEvent(screen.getByRole('button'), 'responderGrant', touch);
  await fireEvent(screen.getByRole('button'), 'responderTerminate', touch);
  await wait(80);
  expect(houses()).toEqual([]);

  // A browser tells of the press only after the finger has gone on.
  const fingerAt = (pageY: number) => ({ nativeEvent: { touches: [{ pageX: 100, pageY }] } });
  // The finger moves 40 up before the press is granted, so this counts as scrolling.
  await fireEvent(screen.getByRole('button'), 'touchStart', fingerAt(100));
  await fireEvent(screen.getByRole('button'), 'touchMove', fingerAt(60));
  await fireEvent(screen.getByRole('button'), 'responderGrant', touch);
  await wait(80);
  expect(houses()).toEqual([]);
  await fireEvent(screen.getByRole('button'), 'responderTerminate', touch);

  // The same 80 ms now bring exactly one request, which shows that the waits above were long
  // enough to catch one.
  await fireEvent(screen.getByRole('button'), 'touchStart', fingerAt(100));
  await fireEvent(screen.getByRole('button'), 'responderGrant', touch);
  await wait(80);
  expect(houses().map(({ query }) => query)).toEqual([expect.objectContaining({ roomId: '7' })]);

  // Answers what is still open, so that no request is left pending at the end.
  for (const { answer } of asked) await answer(null);
});
