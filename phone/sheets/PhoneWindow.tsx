import { Modal, type ModalProps } from 'react-native';

import { app } from '../app';

type Props = Pick<ModalProps, 'transparent' | 'animationType' | 'children'> & {
  /** The hardware back key. Without it the key does nothing while the window is open. */
  onBack?: () => void;
};

/** A window of the phone's own above the whole app. */
export function PhoneWindow({ onBack, ...look }: Props) {
  // Until the window is open the key still goes to the app.
  app.useHardwareBack(() => {
    onBack?.();
    return true;
  });
  return <Modal visible statusBarTranslucent onRequestClose={onBack} {...look} />;
}
