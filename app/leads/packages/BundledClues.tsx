/*
 * Hosts the phone's list of lead packages and has it reload on `refreshClueList`. The view's tag
 * is looked up when the event arrives, since the ref is empty until the view is mounted.
 */
import { useRef } from 'react';
import type { View } from 'react-native';

import { useAppEvent } from '../../core/events';
import { nativeBridge } from '../../core/native/nativeBridge';
import { BundledCluesView } from '../../core/native/views/leadPackages';
import { viewTagOf } from '../../core/native/views/nativeView';

/** The broker's lead packages, in a list that the phone draws. */
export function BundledClues() {
  const view = useRef<React.ComponentRef<typeof View>>(null);
  useAppEvent('refreshClueList', () =>
    nativeBridge.refreshIMListData({ type: 'BundleClues', viewTag: viewTagOf(view.current) }),
  );
  return <BundledCluesView ref={view} />;
}
