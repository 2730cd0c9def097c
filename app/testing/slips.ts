import { openPicker } from '../core/navigation/openPicker';
import type { ScreenProps } from '../core/navigation/ScreenProps';
import { checkPermission, guard } from '../core/session/permissions';
import { storage } from '../core/storage/storage';
import { IconFont } from '../core/theme/IconFont';
import { usePickerAnswer } from '../widgets/pickers/usePickerAnswer';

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
  // @ts-expect-error -- the glyph is called "xiala-down"
  IconFont({ name: 'xiala_down' });
  // @ts-expect-error -- a session id under this key would lie outside secure storage
  void storage.save({ key: 'managerSId', data: '' });
}
