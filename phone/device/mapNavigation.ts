import { Linking, Platform } from 'react-native';

import { raise } from '../events';
import { tellPractice } from '../practice/tellPractice';

type Place = { name: string; latitude: number; longitude: number };

/** The open maps, the front one last. One may have no place to show. */
const open: { place?: Place }[] = [];

export function enterMap(place?: Place) {
  const map = { place };
  open.push(map);
  return () => void open.splice(open.indexOf(map), 1);
}

/** Opens the phone's map app with the way to the place in front. */
export async function startMapNavigation() {
  const destination = open.at(-1)?.place;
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
