import { Linking, Platform } from 'react-native';

import { raise } from '../events';
import { tellPractice } from '../practice/tellPractice';

type Place = { name: string; latitude: number; longitude: number };

let destination: Place | undefined;

/** Map views set the place that they show, and `undefined` when they close. */
export function setDestination(place: Place | undefined) {
  destination = place;
}

/** Opens the phone's map app with the way to the destination. */
export async function startMapNavigation() {
  if (Platform.OS === 'web') return tellPractice('手机会打开地图并开始导航', destination?.name);
  if (!destination) return;

  const { name, latitude, longitude } = destination;
  const point = latitude + ',' + longitude;
  const address = Platform.select({
    ios: 'maps://?daddr=' + point,
    // Brackets end the name.
    default: `geo:${point}?q=${point}(${encodeURIComponent(name.replace(/[()]/g, ' '))})`,
  });
  await Linking.openURL(address).catch(() => raise('globalToastShow', { text: '没有可以导航的地图应用' }));
}
