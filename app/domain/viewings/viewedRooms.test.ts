/*
 * Checks the text shown for a room in four cases: a single house, whole floors with and without
 * their list, and a shared office's product.
 */
import { viewedRoomText } from './viewedRooms';

const house = { gardenName: '鸿栖大厦，鸿栖中心', buildingName: 'A座', roomNumber: '801' };
const floors = { ...house, roomNumber: '整层', floors: [{ name: '3层' }, { name: '4层' }] };
const office = { ...house, roomNumber: null, websiteName: '听潮社区', shareName: '4人间' };

it.each([
  [house, '鸿栖大厦A座801'],
  [floors, '鸿栖大厦A座整层(3层,4层)'],
  [{ ...floors, floors: null }, '鸿栖大厦A座整层'],
  [office, '鸿栖大厦A座听潮社区4人间'],
])('names what is looked at: %#', (room, text) => expect(viewedRoomText(room)).toBe(text));
