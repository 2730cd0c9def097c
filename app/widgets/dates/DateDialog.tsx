import type { ReactNode } from 'react';

import { DialogBox } from '../dialogs/DialogBox';

type Props = { visible: boolean; onClose: () => void; onConfirm: () => void; children: ReactNode };

/** The window in which a date is chosen where the system has none of its own. */
export function DateDialog({ visible, onClose, onConfirm, children }: Props) {
  const buttons = [
    { text: '取消', onPress: onClose },
    { text: '确认', onPress: onConfirm },
  ];
  return (
    // A tap beside it may only have been meant to close a browser's calendar, and would lose what was chosen.
    <DialogBox visible={visible} buttons={buttons} onBack={onClose}>
      {children}
    </DialogBox>
  );
}
