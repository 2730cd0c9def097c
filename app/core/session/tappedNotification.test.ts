import type { PersonRecord } from '../../domain/persons/persons';
import { emit, listen } from '../events';
import { context } from './context';
import { loadPerson, savePerson } from './person';
import { openWaitingNotification, tapNotification } from './tappedNotification';

it('opens a notification once its broker has signed in, if he has to do so first', async () => {
  const opened = jest.fn();
  const stop = listen('OpenNotification', opened);
  const signIn = async () => {
    context.managerSid = 'session';
    await openWaitingNotification();
  };
  const signOut = () => {
    context.managerSid = '';
    emit('sessionEnded');
  };

  // The session was over before the tap, which the office says only now.
  await signIn();
  tapNotification({ id: 1 });
  signOut();
  await signIn();
  expect(opened.mock.calls).toEqual([[{ id: 1 }], [{ id: 1 }]]);

  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  signOut();
  await signIn();
  expect(opened).toHaveBeenCalledTimes(2);

  signOut();
  tapNotification({ id: 2 });
  expect(opened).toHaveBeenCalledTimes(2);
  // The phone didn't know yet whose it was.
  await savePerson({ id: '1001' } as PersonRecord);
  await signIn();
  expect(opened).toHaveBeenLastCalledWith({ id: 2 });

  // He taps it while he is signing in, so that no page is open yet that could show it.
  signOut();
  stop();
  context.managerSid = 'session';
  tapNotification({ id: 3 });
  listen('OpenNotification', opened);
  await signIn();
  expect(opened).toHaveBeenLastCalledWith({ id: 3 });

  signOut();
  tapNotification({ id: 4 });
  await loadPerson();
  await savePerson({ id: '1002' } as PersonRecord);
  await signIn();
  expect(opened).toHaveBeenLastCalledWith({ id: 3 });
});
