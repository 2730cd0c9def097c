import { openPicker } from '../core/navigation/openPicker';
import { checkPermission, guard } from '../core/session/permissions';
import { usePickerAnswer } from '../widgets/pickers/usePickerAnswer';
import type { ScreenProps } from '../core/navigation/ScreenProps';

// Slips that the type check has to catch. It fails here as soon as it lets one of them pass. Nothing runs this.

export function usePickerSlips({ route }: ScreenProps<'SelectTeam'>) {
  // @ts-expect-error -- not a picker
  openPicker('Setting', {}, () => {});
  // @ts-expect-error -- a parameter that the picker doesn't know
  openPicker('SelectTeam', { team: '1' }, () => {});
  // @ts-expect-error -- a parameter is missing
  openPicker('SelectPicker', { url: '/regions' }, () => {});
  // @ts-expect-error -- a team has no `name`
  openPicker('SelectTeam', {}, ({ name }) => name);
  // @ts-expect-error -- half a team
  void usePickerAnswer(route.params.event)({ teamId: '1' });
}

export function nameSlips() {
  // @ts-expect-error -- the server spells it "SLAE"
  void checkPermission('KIV_SALE_ROOM_CLAIM');
  // @ts-expect-error -- nothing is told to a broker without this right
  void guard('KIV_ORDER_ADD', () => {});
}
