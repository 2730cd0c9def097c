import type { ComponentType } from 'react';
import { findNodeHandle, NativeModules, requireNativeComponent, type View } from 'react-native';

import { isWeb } from '../platform';

/** Whether the build has the company's own views. */
export const hasOwnViews = !!NativeModules.NativeHelper;

/** As with the rest of the native part, a build may bring the company's own views. */
export const nativeView = <Props extends object>(name: string, drawn: ComponentType<Props>) =>
  hasOwnViews ? requireNativeComponent<Props>(name) : drawn;

/** The number by which the phone finds the view that an operation is meant for. A browser has none. */
export const viewTagOf = (view: React.ComponentRef<typeof View> | null) =>
  isWeb || !view ? undefined : (findNodeHandle(view) ?? undefined);
