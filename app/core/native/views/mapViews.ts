import * as around from '../../../../phone/maps/IosMapView';
import * as detail from '../../../../phone/maps/MapDetailView';
import * as houses from '../../../../phone/maps/MapMatchHouseView';
import { nativeView } from './nativeView';

export type { MapRoomQuery } from '../../../../phone/maps/houses/mapRoomQuery';
export type { PlaceOnMap } from '../../../../phone/maps/surroundings/placeOnMap';

/** Houses on a map. Raises events for what is tapped and switched there. */
export const MapMatchHouseView = nativeView('MapMatchHouseView', houses.MapMatchHouseView);

/** A house and what lies around it. */
export const MapDetailView = nativeView('MapDetailView', detail.MapDetailView);

/** The same as a part of the house's own page, on an iPhone. */
export const IosMapView = nativeView('IosMapView', around.IosMapView);
