/*
 * Turns the texts that a chat's web page posts into actions of the app. A text is parsed into an
 * object, and its `type` picks an entry of a table that goes back, opens a screen or looks
 * something up first. Requests of an unknown type do nothing.
 */
import { useNavigation } from '@react-navigation/native';

import { push } from '../../core/navigation/navigation';
import { textId } from '../../core/tool/textId';
import { useOpening } from '../../widgets/dialogs/useOpening';
import { webContactFacts } from '../contacts/contactFacts';
import { loadBeginning, openCustomerForm } from '../contacts/findContact';
import { findCard } from '../houses/openCard';

/** A request of the page. */
type PageMessage = { type?: string; [field: string]: any };

/** Pages also post texts that aren't for the app. */
export function readMessage(text: string): PageMessage {
  try {
    // `Object` turns a bare null or number into an object, so that `type` can be read from it.
    return Object(JSON.parse(text, textId));
  } catch {
    return {};
  }
}

/** Handles the requests of a chat's web page while it is in front. */
export function usePageMessages({ linkmanId, userId }: { linkmanId?: string; userId?: string }) {
  const navigation = useNavigation();
  const open = useOpening();

  const answers: Record<string, (message: PageMessage) => void> = {
    goBack: () => navigation.goBack(),
    COLLECTION: () => push('CollectImTab'),
    MOREHOUSE: () => push('RoomListToImTab'),
    HOUSE_DETAIL: ({ roomId, houseType, roomType, gardenId, buildingName }) =>
      void open(() => findCard({ roomId, kind: houseType, roomType, gardenId, buildingName })),
    TRANSFER: (message) =>
      void open(async () => {
        const old = await loadBeginning(linkmanId, userId);
        // The facts of the loaded contact come last and replace the page's fields of the same
        // name.
        return () => openCustomerForm({ ...message, ...webContactFacts(old) }, message.clueId);
      }),
  };

  function answer(message: PageMessage) {
    const type = message.type ?? '';
    // Without `hasOwn`, a type such as 'toString' would find an inherited function in the table.
    if (navigation.isFocused() && Object.hasOwn(answers, type)) answers[type](message);
  }
  return answer;
}
