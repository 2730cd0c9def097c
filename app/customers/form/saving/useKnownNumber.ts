import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { get } from '../../../core/http/request';
import { backAt } from '../../../core/navigation/frontScreen';
import { confirm } from '../../../widgets/dialogs/confirm';
import type { WhileBusy } from '../../../widgets/dialogs/useBusy';

type Asked = { number: string; isKnown: Promise<boolean | null>; answer?: Promise<boolean> };

/**
 * Asks the broker whether to use a number that another customer already has, once for each number. Calls made
 * while the question is open get the same answer.
 */
export function useKnownNumber(typed: string, forget: () => void) {
  const { key: screen } = useRoute();
  const now = useRef<string>(undefined);
  useEffect(() => {
    now.current = typed;
    return () => {
      now.current = undefined;
    };
  }, [typed]);

  const asked = useRef<Asked>(undefined);
  function lookUp(number: string): Asked {
    if (asked.current?.number === number) return asked.current;
    const isKnown = get('/security/order/order/checkCallerNumberExist', { id: number }).catch(() => {
      // The number is looked up again when the form is saved.
      asked.current = undefined;
      return false;
    });
    return (asked.current = { number, isKnown });
  }

  async function ask(number: string) {
    const content = `${number}号码已经存在，是否创建重复订单？`;
    const question = { content, okText: '是', cancelText: '否', mustChoose: true, isSudden: true };
    if (await confirm(question)) return true;
    asked.current = undefined;
    forget();
    return false;
  }

  /** Whether the number may be used. */
  return async (number: string, whileBusy: WhileBusy = (work) => work(new AbortController().signal)) => {
    if (!number) return true;
    const found = lookUp(number);
    const isKnown = await whileBusy(() => found.isKnown);
    if (isKnown) await backAt(screen);
    // The broker may have left, or typed another number by now.
    if (!isKnown || now.current !== number) return true;
    return (found.answer ??= ask(number));
  };
}
