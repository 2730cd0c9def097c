/*
 * Draws a bar button together with the sheet that it opens. A press either shows a toast, when
 * there are no contacts, or opens the sheet and reports the usage.
 */
import { useState } from 'react';

import { colors } from '../../../core/theme/theme';
import { globalToast } from '../../../core/toast';
import { sendBuryingPointAndSave } from '../../../core/usage';
import { BarButton } from '../../../widgets/details/BarButton';
import { ContactSheet } from './ContactSheet';
import type { ContactSource } from './contactSource';

/** Opens the contacts whom the broker can call. */
export function ContactButton({ source, label }: { source: ContactSource; label: string }) {
  // The sheet stays mounted while this is false, so the counts it has loaded survive closing and
  // reopening.
  const [isCalling, setIsCalling] = useState(false);

  function call() {
    // Returns before the sheet opens and before the usage is sent, so a press without contacts
    // isn't tracked.
    if (!source.contacts.length) return globalToast.show('暂无联系人信息');
    setIsCalling(true);
    sendBuryingPointAndSave('ROOM', 'CONTACT_ROOM', 'CLICK_CONTACT_ROOM', source.usage);
  }

  return (
    <>
      <BarButton label={label} color={colors.active} onPress={call} />
      <ContactSheet source={source} visible={isCalling} onClose={() => setIsCalling(false)} />
    </>
  );
}
