/*
 * Holds its own open state, which a parent sets through `show` on the ref instead of a prop;
 * either answer closes it.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { Linking } from 'react-native';

import { nativeBridge } from '../../core/native/nativeBridge';
import { isIOS, isWeb } from '../../core/native/platform';
import { AlertDialog } from './AlertDialog';

export type AlbumPermissionDialogRef = { show: (visible: boolean) => void };

/** Explains how to give the app access to the photo album. On an iPhone its button opens the settings. */
export function AlbumPermissionDialog({ ref }: { ref: Ref<AlbumPermissionDialogRef> }) {
  const [isOpen, setIsOpen] = useState(false);
  useImperativeHandle(ref, () => ({ show: setIsOpen }));

  async function answer(isConfirmed: boolean) {
    // Closing waits for the settings to open. If that fails, the error is swallowed by the caller
    // and the dialog stays open.
    if (isConfirmed && isIOS) await openSettings();
    setIsOpen(false);
  }

  return (
    <AlertDialog
      visible={isOpen}
      text="请在“设置-隐私-照片”开启相册"
      confirmText={isIOS ? '设置' : '确定'}
      hideCancel={!isIOS}
      onChangeDialog={(isConfirmed) => answer(isConfirmed).catch(() => {})}
    />
  );
}

/**
 * In a browser the native bridge opens them, otherwise React Native's `Linking`.
 */
const openSettings = async () =>
  isWeb ? nativeBridge.openAppSettingPage() : Linking.openURL('app-settings:');
