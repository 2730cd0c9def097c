import type { RoomPicture, RoomRecord } from '../houses/roomRecord.ts';

export const MOST_PHOTOS = 20;
const LEAST_PHOTOS = 4;
/** Photos of this many offices are enough, however many there are. */
const MOST_OFFICES = 3;

/** Numbers of rooms. Forms hold them as text. */
type Pattern = { [Rooms in 'officePattern' | 'openPattern']?: number | string | null };

/** The least number of photos: of all kinds together, of offices, and of open-plan spaces. */
export type PhotoNeed = { photos: number; offices: number; spaces: number; hint: string };

export const isOffice = ({ actualUseEnum }: Pick<RoomRecord, 'actualUseEnum'>) =>
  actualUseEnum === 'BUILDING' || actualUseEnum === 'LIVINGBUILDING';

export const roomsIn = ({ officePattern, openPattern }: Pattern) => ({
  offices: Number(officePattern) || 0,
  spaces: Number(openPattern) || 0,
});

/** The photos that a house needs, by its use and its rooms. */
export function photoNeed(house: Pick<RoomRecord, 'actualUseEnum'>, pattern: Pattern): PhotoNeed {
  const least = `至少${LEAST_PHOTOS}张图片`;
  if (!isOffice(house)) return { photos: LEAST_PHOTOS, offices: 0, spaces: 0, hint: least };

  const rooms = roomsIn(pattern);
  const offices = Math.min(rooms.offices, MOST_OFFICES);
  const spaces = Math.min(rooms.spaces, MOST_PHOTOS - offices);
  const ofOffices = `至少${offices}张办公室图片`;
  const ofSpaces = `至少${spaces}张办公室开间图片`;
  const hint = !spaces
    ? `${least}，且包含${ofOffices}，不得上传办公室开间`
    : !offices
      ? `${least}，且包含${ofSpaces}，不得上传办公室`
      : `${least}，且${rooms.offices < MOST_OFFICES ? '包含' : ''}${ofOffices}，${ofSpaces}`;
  return { photos: LEAST_PHOTOS, offices, spaces, hint };
}

export function meetsNeed(photos: readonly RoomPicture[], { offices, spaces, ...need }: PhotoNeed) {
  const amountOf = (kind: string) =>
    photos.filter(({ appointImageTypeEnum }) => appointImageTypeEnum === kind).length;
  return photos.length >= need.photos && amountOf('OFFICE') >= offices && amountOf('OFFICE_SPACE') >= spaces;
}
