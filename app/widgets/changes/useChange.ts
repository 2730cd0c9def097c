import { NavigationRouteContext } from '@react-navigation/native';
import { use, useState } from 'react';

import { takeTap } from '../../core/native/touch/doubleTaps';
import { confirm } from '../dialogs/confirm';
import { useLoadingOverlay } from '../dialogs/LoadingOverlay';
import { tellOtherSending, tellStillSending } from './lateNews';
import { type Change, findUnderWay, sendChange, type UnderWay } from './sendChange';

/**
 * For a button that changes something without a form. A `LoadingOverlay` with this text covers the screen: the broker can
 * stop waiting, and hears how it has ended all the same.
 */
export function useChange(text?: string) {
  const screen = use(NavigationRouteContext)?.key ?? '';
  const [cover, setCover] = useState<{ lift: () => void }>();
  useLoadingOverlay({ visible: !!cover, text, isSent: true, onCancel: () => cover?.lift() });

  /** Settles when the broker no longer waits. */
  async function change(wanted: Change) {
    const { record, act, question } = wanted;
    if (!takeTap()) return;
    if (!findUnderWay(record) && question && !(await confirm(question))) return;
    const known = findUnderWay(record);
    if (known && known.act !== act) return tellOtherSending();
    await waitFor(known ?? sendChange(wanted, screen));
  }

  const waitFor = (sent: UnderWay) =>
    new Promise<void>((goOn) => {
      const shown = {
        lift() {
          sent.isWaitedFor = false;
          tellStillSending();
          uncover();
        },
      };
      function uncover() {
        setCover((now) => (now === shown ? undefined : now));
        goOn();
      }
      Object.assign(sent, { screen, isWaitedFor: true });
      setCover(shown);
      void sent.over.finally(uncover);
    });

  return change;
}
