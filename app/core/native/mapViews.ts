import type { ComponentType } from 'react';
import { NativeModules, requireNativeComponent } from 'react-native';

import * as detail from '../../../phone/maps/MapDetailView';
import * as houses from '../../../phone/maps/MapMatchHouseView';

export type { MapPlace, MapRoomQuery } from '../../../phone/maps/houses/mapRoomQuery';
export type { PlaceOnMap } from '../../../phone/maps/MapDetailView';

/** As with the rest of the native part, a build may bring the company's own views. */
const view = <Props extends object>(name: string, drawn: ComponentType<Props>) =>
  NativeModules.NativeHelper ? requireNativeComponent<Props>(name) : drawn;

/** Houses on a map. What is tapped and switched there arrives as events. */
export const MapMatchHouseView = view('MapMatchHouseView', houses.MapMatchHouseView);

/** A house and what lies around it. */
export const MapDetailView = view('MapDetailView', detail.MapDetailView);
