import type { ComponentType } from 'react';
import { NativeModules, requireNativeComponent } from 'react-native';

/** As with the rest of the native part, a build may bring the company's own views. */
export const nativeView = <Props extends object>(name: string, drawn: ComponentType<Props>) =>
  NativeModules.NativeHelper ? requireNativeComponent<Props>(name) : drawn;
