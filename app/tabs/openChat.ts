import type { AppEvents } from '../core/events';
import { navigationRef, push } from '../core/navigation/navigation';
import { loadPerson } from '../core/session/person';

type Chat = AppEvents['TapImDetailPage'];

/** In ms. A double tap in the phone's own list reaches the app as two taps. */
const DOUBLE_TAP = 400;
let latest = 0;

function isInFront({ imUserId }: Chat) {
  const front = navigationRef.getCurrentRoute();
  return front?.name === 'MobileChatIos' && !!imUserId && front.params.detail.imUserId === imUserId;
}

/** Opens a chat that was tapped in the list, or in a message that the phone shows above any screen. */
export async function openChat(chat: Chat) {
  const before = latest;
  latest = Date.now();
  if (latest - before < DOUBLE_TAP) return;
  const { id: imAgentId } = await loadPerson();
  if (!isInFront(chat)) push('MobileChatIos', { detail: { ...chat, imAgentId } });
}
