import { useQuery } from '@tanstack/react-query';
import axios from 'axios';

import { settings } from '../../core/settings';

type Coordinate = number | string | null | undefined;
type Station = { name: string; address: string; detail_info: { distance: number | string } };

/** The nearest metro station within a kilometre, as a text. Empty if there is none or it can't be found. */
export async function getAddressFun({ lat, lng }: { lat: Coordinate; lng: Coordinate }) {
  const { host, key } = settings.placeSearch;
  const params = {
    query: '地铁站',
    location: [lat, lng].join(),
    radius: 1000,
    output: 'json',
    scope: 2,
    filter: 'sort_name:distance|sort_rule:1',
    ak: key,
  };
  try {
    // Uses axios directly: this service isn't ours and mustn't get the session.
    const { data } = await axios.get<{ results: Station[] }>(host + '/place/v2/search', { params });
    const [station] = data.results;
    if (!station) return '';
    const { name, address, detail_info: detail } = station;
    return `距离${address.split(';')[0]}${name}站${detail.distance}米`;
  } catch {
    return '';
  }
}

/** In ms: a page that has found it lends it to the texts and cards that he makes there. */
const WHILE_HERE = 300_000;

/** Loaded after the record, which doesn't wait for it. */
export function useMetroText(lat: Coordinate, lng: Coordinate) {
  const { data = '' } = useQuery({
    queryKey: ['metro', lat, lng],
    enabled: !!lat && !!lng,
    queryFn: () => getAddressFun({ lat, lng }),
    // Without one, the line may only have been broken.
    staleTime: ({ state }) => (state.data ? WHILE_HERE : 0),
  });
  return data;
}
