import { useRef } from 'react';

import type { ConversationRecord } from '../core/native/views/chatViews';
import { useTap } from '../core/native/views/useTap';
import { push } from '../core/navigation/navigation';
import { useOpening } from '../widgets/dialogs/useOpening';
import { findContact } from './contacts/findContact';
import { findCard } from './houses/openCard';

/** Returns a function that tells whether the chat is with this contact. */
export function useChatTaps({ imAgentId, imUserId }: ConversationRecord, openSettings: () => void) {
  // The record is the phone's own: the id may be a number, or come only with a tap.
  const contactId = useRef(String(imUserId ?? ''));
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
    if (!contact.imUserId) return;
    contactId.current = contact.imUserId;
    void open(() => findContact(contact, `S-A-${imAgentId ?? ''}`));
  });
  return (id: string) => !!id && id === contactId.current;
}
