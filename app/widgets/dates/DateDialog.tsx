import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

import { DialogBox } from '../dialogs/DialogBox';

type Props = {
  visible: boolean;
  title?: string;
  onClose: () => void;
  onConfirm: () => void;
  children: ReactNode;
};

/** In points: an iPhone's wheels for day and time, with the minutes at their right end. */
const WHEELS = 330;

/** The window in which a date is chosen where the system has none of its own. */
export function DateDialog({ visible, title, onClose, onConfirm, children }: Props) {
  const { width } = useWindowDimensions();
  const buttons = [
    { text: '取消', onPress: onClose },
    { text: '确认', onPress: onConfirm },
  ];
  return (
    // A tap beside it may only have been meant to close a browser's calendar, and would lose what was chosen.
    <DialogBox
      visible={visible}
      title={title}
      buttons={buttons}
      onBack={onClose}
      style={{ minWidth: Math.min(WHEELS, width) }}
    >
      {children}
    </DialogBox>
  );
}
