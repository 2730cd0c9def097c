/*
 * Tests what the map helpers make of awkward input: places without a station or coordinates, names
 * with reserved characters, and messages that aren't usable.
 */
import { practiceOffice } from '../../testing/practiceOffice';
import { mapApps } from './mapLauncher';
import { readMapMessage } from './MapWebPage';
import { getAddressFun } from './metroText';

it('names the nearest metro station with its first line', async () => {
  practiceOffice();
  expect(await getAddressFun({ lat: 22.5401, lng: 113.954 })).toBe('距离1号线高新园站11米');
  expect(await getAddressFun({ lat: 22.3, lng: '113.5' })).toBe('');
  expect(await getAddressFun({ lat: undefined, lng: null })).toBe('');
});

// In the name, `&` would start a new parameter, `|` would split the destination and `#` would end
// the query, so they must arrive as %26, %7C and %23. An empty destination still gives a link,
// with the substitute name.
it('escapes the name of a place in the addresses of map apps', () => {
  const place = { lon: 113.95, lat: 22.54, name: 'A&B大厦|1号#2' };
  const name = 'A%26B%E5%A4%A7%E5%8E%A6%7C1%E5%8F%B7%232';
  const [android, other] = mapApps(place, 'android').map(({ link }) => link);
  expect(android).toBe(
    `amapuri://route?sourceApplication=appname&dev=1&m=0&t=0&dlon=113.95&dlat=22.54&dname=${name}`,
  );
  expect(other).toContain(`destination=name:${name}|latlng:22.54,113.95&mode=transit&coord_type=bd09`);
  const [ios, otherOnIos] = mapApps({}, 'ios').map(({ link }) => link);
  expect(ios).toMatch(/^iosamap:\/\/path\?.*&dlon=&dlat=&dname=MapLinking$/);
  expect(otherOnIos).toContain('coord_type=gcj02');
});

// Some of these texts aren't JSON, others are JSON but not an object with fields.
it.each(['', 'null', '[1]', '7', '{"tabText"', 'back'])('ignores the message %p', (text) => {
  expect(readMapMessage(text)).toBeUndefined();
});
