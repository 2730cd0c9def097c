import type { ComponentType } from 'react';
import { NativeModules, requireNativeComponent } from 'react-native';

import * as drawn from '../../../phone/maps/MapMatchHouseView';

export type { MapPlace, MapRoomQuery } from '../../../phone/maps/houses/mapRoomQuery';

/** As with the rest of the native part, a build may bring the company's own views. */
const view = <Props extends object>(name: string, otherwise: ComponentType<Props>) =>
  NativeModules.NativeHelper ? requireNativeComponent<Props>(name) : otherwise;

export const MapMatchHouseView = view('MapMatchHouseView', drawn.MapMatchHouseView);
