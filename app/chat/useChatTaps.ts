import type { ConversationRecord } from '../core/native/views/chatViews';
import { useTap } from '../core/native/views/useTap';
import { push } from '../core/navigation/navigation';
import { useOpening } from '../widgets/dialogs/useOpening';
import { findContact } from './contacts/findContact';
import { findCard } from './houses/openCard';

export function useChatTaps({ imAgentId }: ConversationRecord, openSettings: () => void) {
  const open = useOpening();
  useTap('TapImRoomButton', ({ type }) => {
    if (type === 'all') push('RoomListToImTab');
    if (type === 'collect') push('CollectImTab');
  });
  useTap('TapImCLButton', () => push('CommonLanguageIos'));
  useTap('TapIMCLAddButton', (item) => push('EditLanguageViewIos', { item, type: 'chatViewAdd' }));
  useTap('TapImUserSetting', openSettings);
  useTap(
    'TapIMRoomCard',
    ({ roomId, leaseTypeEnum }) => void open(() => findCard({ roomId, kind: leaseTypeEnum })),
  );
  useTap('TapCluePrivateButton', (contact) => {
    // Leads of a package have no `imUserId`, and the screen of leads handles their taps.
    if (contact.imUserId) void open(() => findContact(contact, `S-A-${imAgentId ?? ''}`));
  });
}
