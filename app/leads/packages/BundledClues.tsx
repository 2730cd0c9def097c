import { useRef } from 'react';
import type { View } from 'react-native';

import { useAppEvent } from '../../core/events';
import { nativeBridge } from '../../core/native/nativeBridge';
import { BundledCluesView } from '../../core/native/views/leadPackages';
import { viewTagOf } from '../../core/native/views/nativeView';

/** The packages that the broker has bought, in the phone's own list. */
export function BundledClues() {
  const view = useRef<React.ComponentRef<typeof View>>(null);
  useAppEvent('refreshClueList', () =>
    nativeBridge.refreshIMListData({ type: 'BundleClues', viewTag: viewTagOf(view.current) }),
  );
  return <BundledCluesView ref={view} />;
}
