/*
 * Completes a claim as soon as the screen is mounted, showing nothing but a loading state. The
 * screen then closes, and after a success the stored house is opened if its id is known.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { leases } from '../../business/houses/leases';
import { closeRoute, push } from '../../core/navigation/navigation';
import { globalToast } from '../../core/toast';
import { Page } from '../../widgets/page/Page';
import { StatusView } from '../../widgets/page/status/StatusView';
import type { HouseEntryParams } from '../params';
import { completeClaim } from './completeClaim';

type Props = { params: HouseEntryParams; claim: string; house: string };

/** Shown when a claim is opened whose house is already saved. Only the claim is left to complete. */
export function SavedClaim({ params, claim, house }: Props) {
  const { key } = useRoute();
  // An effect event reads the current params and key, so the effect below can do without
  // dependencies and starts once per mount.
  const complete = useEffectEvent(async (isHere: () => boolean) => {
    const isCompleted = await completeClaim(claim, house, { screen: key });
    // If he has left meanwhile, nothing may be closed or opened over where he is now.
    if (!isHere()) return;
    closeRoute(key);
    if (!isCompleted) return;
    globalToast.show('房源此前已保存，认领已完成');
    // `house` is empty if the server sent no id for it.
    if (house) push(leases[params.leaseType].detail, { roomId: house, pageType: 'house' });
  });
  useEffect(() => {
    let isHere = true;
    void complete(() => isHere);
    return () => {
      isHere = false;
    };
  }, []);

  return (
    <Page title={params.title}>
      <StatusView loading />
    </Page>
  );
}
