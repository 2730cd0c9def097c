/*
 * Records that the broker has confirmed the call, then dials the number from the settings without
 * waiting for the outcome.
 */
import { dial } from '../../core/native/other-apps/dial';
import { settings } from '../../core/settings';
import { sendBuryingPointAndSave } from '../../core/usage';

export function dialHotline() {
  sendBuryingPointAndSave('MY', 'HOTLINE', '确认拨打服务热线');
  void dial(settings.hotline);
}
