import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { emit } from '../../core/events';
import { useLeavingBack } from '../../core/navigation/hardwareBack';
import { isInFront } from '../../core/navigation/frontScreen';
import { closeRoute } from '../../core/navigation/navigation';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { BaseInfo } from '../../core/session/context';
import { loadPerson } from '../../core/session/person';
import { continueSession } from '../../core/session/session';
import type { IdCard } from '../../domain/replies/brokers/account';
import { FaceResult, isFinal, type ResultStatus } from './FaceResult';
import { IdentityForm } from './IdentityForm';
import { verifyFace } from './verifyFace';

type Status = ResultStatus | 'pendingDataCompletion';

/** The first status for each answer of the server that demands a face check. */
const firstStatuses: Record<string, Status> = {
  E0080: 'pendingVerify',
  E0081: 'limitAmountReached',
  E0082: 'pendingDataCompletion',
};
const MOST_FAILURES = 3;

/** The broker proves who he is, and then goes on where he was. */
export function FaceVerification({ route }: ScreenProps<'FaceVerification'>) {
  const [status, setStatus] = useState(firstStatuses[route.params.status] ?? (route.params.status as Status));
  // In a ref, so that the identity and the number of failures are gone when the screen closes.
  const person = useRef<IdCard>({ name: '', num: '' });
  const failures = useRef(0);

  async function verify() {
    if (failures.current >= MOST_FAILURES) return setStatus('limitAmountReached');
    setStatus('pendingVerify');
    const outcome = await verifyFace(person.current);
    failures.current = outcome.count ?? failures.current;
    setStatus(outcome.status);
  }

  function tryAgain() {
    // A phone on which he has just signed in doesn't know the number of his identity card, so that each check fails.
    const needsCard = status === 'failure' && !person.current.num && failures.current < MOST_FAILURES;
    if (needsCard) setStatus('pendingDataCompletion');
    else void verify();
  }

  const begin = useEffectEvent(async () => {
    if (status !== 'pendingVerify') return;
    const { name = '', cardId = '' } = await loadPerson();
    person.current = { name, num: cardId };
    await verify();
  });
  useEffect(() => {
    BaseInfo.isFaceVerifing = true;
    void begin();
    return () => {
      BaseInfo.isFaceVerifing = false;
    };
  }, []);

  function leave() {
    if (status !== 'success') return emit('Logout');
    closeRoute(route.key);
    void continueSession();
  }
  useLeavingBack(() => {
    if (isFinal(status)) leave();
    return isFinal(status);
  });

  if (status !== 'pendingDataCompletion') {
    return <FaceResult status={status} onRetry={tryAgain} onLeave={leave} />;
  }
  return (
    <IdentityForm
      onSubmitted={({ name, num }) => {
        person.current = { name, num };
        // He may have left meanwhile. The next request asks him again.
        if (isInFront(route.key)) void verify();
      }}
    />
  );
}
