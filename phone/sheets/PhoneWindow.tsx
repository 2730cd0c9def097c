import { Modal, type ModalProps } from 'react-native';

import { app } from '../app';

type Props = Pick<ModalProps, 'transparent' | 'animationType' | 'children'> & {
  /** Called for the hardware back key. Without it the key does nothing while the window is open. */
  onBack?: () => void;
};

/** A window above the whole app. */
export function PhoneWindow({ onBack, ...look }: Props) {
  // While the window is still opening, the key would otherwise reach the app.
  app.useHardwareBack(() => {
    onBack?.();
    return true;
  });
  return <Modal visible statusBarTranslucent onRequestClose={onBack} {...look} />;
}
