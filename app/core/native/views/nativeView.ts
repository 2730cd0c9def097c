import type { ComponentType } from 'react';
import { findNodeHandle, NativeModules, requireNativeComponent, type View } from 'react-native';

import { isIOS, isWeb } from '../platform';

/** As with the rest of the native part, a build may bring the company's own views. */
export const nativeView = <Props extends object>(name: string, drawn: ComponentType<Props>) =>
  NativeModules.NativeHelper ? requireNativeComponent<Props>(name) : drawn;

/** The number by which an Android phone finds the view that an operation is meant for. */
export const viewTagOf = (view: React.ComponentRef<typeof View> | null) =>
  isIOS || isWeb || !view ? undefined : (findNodeHandle(view) ?? undefined);
