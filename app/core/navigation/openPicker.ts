import { emitNamed, listenNamed } from '../events';
import { navigationRef, push, type RouteName, type Routes } from './navigation';

let opened = 0;

/**
 * Opens a screen that answers, and hands its answer to this caller only, even when the same screen is
 * open twice. A screen that is left without an answer calls nothing.
 */
export function openPicker<Answer>(
  name: RouteName,
  params: Record<string, unknown>,
  onAnswer: (answer: Answer) => void,
) {
  const event = `answer ${++opened}`;
  const stopHearing = listenNamed<Answer>(event, (answer) => {
    stop();
    onAnswer(answer);
  });
  const isOpen = () =>
    navigationRef
      .getRootState()
      ?.routes.some((route) => (route.params as { event?: string })?.event === event);
  const stopWatching = navigationRef.addListener('state', () => {
    // Some screens close first and answer right after.
    if (!isOpen()) setTimeout(stop, 1000);
  });
  const stop = () => {
    stopHearing();
    stopWatching();
  };
  push(name, { ...params, event } as Routes[typeof name] as never);
}

/** What a picker screen calls with the `event` of its parameters. */
export const answerPicker = (event: string, answer: unknown) => emitNamed(event, answer);
