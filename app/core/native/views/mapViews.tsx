import type { ComponentProps } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';

import * as around from '../../../../phone/maps/IosMapView';
import * as detail from '../../../../phone/maps/MapDetailView';
import * as houses from '../../../../phone/maps/MapMatchHouseView';
import { nativeView } from './nativeView';

export type { MapRoomQuery } from '../../../../phone/maps/houses/mapRoomQuery';
export type { PlaceOnMap } from '../../../../phone/maps/surroundings/placeOnMap';

type HousesProps = ComponentProps<typeof houses.MapMatchHouseView>;
type DetailProps = ComponentProps<typeof detail.MapDetailView>;
type AroundProps = ComponentProps<typeof around.IosMapView>;

const Houses = nativeView<HousesProps & ViewProps>('MapMatchHouseView', houses.MapMatchHouseView);
const Detail = nativeView<DetailProps & ViewProps>('MapDetailView', detail.MapDetailView);
const Around = nativeView<AroundProps & ViewProps>('IosMapView', around.IosMapView);

// All fill their box.

/** Houses on a map. Raises events for what is tapped and switched there. */
export const MapMatchHouseView = (props: HousesProps) => <Houses {...props} style={styles.filling} />;

/** A house and what lies around it. */
export const MapDetailView = (props: DetailProps) => <Detail {...props} style={styles.filling} />;

/** The same as a part of the house's own page, on an iPhone. It brings its own title. */
export const IosMapView = (props: AroundProps) => <Around {...props} style={styles.filling} />;

const styles = StyleSheet.create({ filling: { flex: 1 } });
