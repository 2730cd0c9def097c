import type { AlertButton } from 'react-native';

import { practicePhone } from '../../../phone/practicePhone';
import { callsTo } from './calls';

const { ask } = callsTo(practicePhone);

/** Browsers know no such alert, so the phone folder draws one. */
export async function systemAlert(
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: '确定' }],
) {
  const shown = buttons.map(({ text = '', style }) => ({ text, style }));
  const pressed = await ask('systemAlert', { title, message, buttons: shown });
  buttons[pressed]?.onPress?.();
}
