import { useEffect, useRef } from 'react';

import { get } from '../../core/http/request';
import { confirm } from '../../widgets/dialogs/confirm';

/**
 * Asks whether to go on with a number that a customer already has. Each number is asked about once, and whoever asks
 * meanwhile hears the same answer.
 */
export function useKnownNumber(forget: () => void) {
  const asked = useRef<{ number: string; answer: Promise<boolean> }>(undefined);

  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  async function ask(number: string) {
    const isKnown = await get('/security/order/order/checkCallerNumberExist', { id: number }).catch(() => {
      // It is asked again when the form is saved.
      asked.current = undefined;
    });
    if (!isKnown || !isOpen.current) return true;
    const content = `${number}号码已经存在，是否创建重复订单？`;
    if (await confirm({ content, okText: '是', cancelText: '否', mustChoose: true })) return true;
    asked.current = undefined;
    forget();
    return false;
  }

  /** Whether the number may be used. */
  return (number: string) => {
    if (asked.current?.number !== number) asked.current = { number, answer: ask(number) };
    return asked.current.answer;
  };
}
