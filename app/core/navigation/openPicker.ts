import { emitNamed, listenNamed } from '../events';
import { takeTap } from '../native/touch/doubleTaps';
import { whenClosed } from './frontScreen';
import { push, type RouteName, type Routes } from './navigation';

/** Among a route's parameters, this marks the screen as a picker that answers with an `Answer`. */
export type Asked<Answer> = { event: AnswerEvent<Answer> };

/** The name of the event that brings the answer. Each opening has its own, so only the one who asked hears it. */
export type AnswerEvent<Answer> = string & { readonly answer?: Answer };

export type PickerName = {
  [Name in RouteName]: Routes[Name] extends Asked<unknown> ? Name : never;
}[RouteName];
type PickerParams<Name extends PickerName> = Omit<NonNullable<Routes[Name]>, 'event'>;
type PickerAnswer<Name extends PickerName> = Routes[Name] extends Asked<infer Answer> ? Answer : never;

let opened = 0;

/**
 * Opens a picker and hands its answer to this caller only, even when the same picker
 * is open twice. If the broker leaves it without choosing, `onAnswer` isn't called.
 */
export function openPicker<Name extends PickerName>(
  name: Name,
  params: PickerParams<Name>,
  onAnswer: (answer: PickerAnswer<Name>) => void,
) {
  if (!takeTap()) return;
  const event = `answer ${++opened}`;
  const stopHearing = listenNamed<PickerAnswer<Name>>(event, (answer) => {
    stop();
    onAnswer(answer);
  });
  const stop = () => {
    stopHearing();
    stopWatching();
  };
  // Some pickers close first and answer right after.
  const stopWatching = whenClosed('event', event, () => setTimeout(stop, 1000));
  push<RouteName>(name, { ...params, event } as never);
}

/** Called by the picker, with the `event` from its parameters. */
export const answerPicker = <Answer>(event: AnswerEvent<Answer>, answer: NoInfer<Answer>) =>
  emitNamed(event, answer);
