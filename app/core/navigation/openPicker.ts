import { emitNamed, listenNamed } from '../events';
import { navigationRef, push, type RouteName, type Routes } from './navigation';

/** Among a route's parameters it says that the screen is a picker, and what it answers. */
export type Asked<Answer> = { event: AnswerEvent<Answer> };

/** The event by which the screen that asked hears its own answer. */
export type AnswerEvent<Answer> = string & { readonly answer?: Answer };

export type PickerName = {
  [Name in RouteName]: Routes[Name] extends Asked<unknown> ? Name : never;
}[RouteName];
type PickerParams<Name extends PickerName> = Omit<NonNullable<Routes[Name]>, 'event'>;
type PickerAnswer<Name extends PickerName> = Routes[Name] extends Asked<infer Answer> ? Answer : never;

let opened = 0;

/**
 * Opens a screen that answers, and hands its answer to this caller only, even when the same screen is
 * open twice. A screen that is left without an answer calls nothing.
 */
export function openPicker<Name extends PickerName>(
  name: Name,
  params: PickerParams<Name>,
  onAnswer: (answer: PickerAnswer<Name>) => void,
) {
  const event = `answer ${++opened}`;
  const stopHearing = listenNamed<PickerAnswer<Name>>(event, (answer) => {
    stop();
    onAnswer(answer);
  });
  const isOpen = () =>
    navigationRef
      .getRootState()
      ?.routes.some((route) => (route.params as { event?: string })?.event === event);
  let wasOpen = false;
  const stopWatching = navigationRef.addListener('state', () => {
    // Some screens close first and answer right after. At the app's start a screen may open late.
    if (isOpen()) wasOpen = true;
    else if (wasOpen) setTimeout(stop, 1000);
  });
  const stop = () => {
    stopHearing();
    stopWatching();
  };
  push<RouteName>(name, { ...params, event } as never);
}

/** What a picker screen calls with the `event` of its parameters. */
export const answerPicker = <Answer>(event: AnswerEvent<Answer>, answer: NoInfer<Answer>) =>
  emitNamed(event, answer);
