/*
 * Invents the survey of a house: when it took place, who took the photos and what they show.
 * `surveyResultOf` settles the date and the people, `photosOf` lists the kinds of photos in order,
 * and `photoOf` turns each kind into a record with a picture address. The order matters, because
 * the first photo is the cover and also becomes the `imgUrl` of the house. Picture names build on
 * `sharedId`, so both listings of a house agree, while photo ids keep the `roomId` of their own
 * listing.
 */
import type { ActualUse, roomDecorations, roomDirections } from '../../../app/domain/houses/houses.ts';
import type { AppointConfirmation, RoomPicture, RoomVideo } from '../../../app/domain/houses/roomRecord.ts';
import { photoNeed } from '../../../app/domain/surveys/photoNeed.ts';
import type { Person } from '../../account/persons.ts';
import { atWork, DAY, momentBetween, whenRead } from '../../calendar.ts';
import { diceFor } from '../../invention/dice.ts';
import { picture } from '../../pictures/address.ts';
import { practiceVideo } from '../../pictures/recordings.ts';
import type { House } from './house.ts';
import { isOffered } from './isOffered.ts';
import { sharedId } from './twins.ts';

/**
 * Kinds that suit any use, and the pool from which a second broker's photos come. FACADE, GROUNDS
 * and NEIGHBOURHOOD have no entry in `drawings`, so `photoOf` shows the outside of the tower for
 * them.
 */
const around = {
  LOBBY: '大堂',
  LIFT_HALL: '电梯厅',
  CORRIDOR: '走廊',
  WASHROOM: '洗手间',
  FACADE: '外立面',
  CAR_PARK: '停车场',
  GROUNDS: '园区',
  NEIGHBOURHOOD: '周边',
};
/**
 * Also serves `photosOf` as the list of kinds that aren't peculiar to one use.
 */
const other = { ...around, OTHER: '其他' };

/**
 * The order of the keys counts: `photosOf` reads them with `Object.keys`, and the photos follow
 * it.
 */
const ofOffices = {
  OFFICE: '办公室',
  OFFICE_SPACE: '办公室开间',
  MEETING_ROOM: '会议室',
  RECEPTION: '前台',
  PANTRY: '茶水间',
  ...other,
};

/** What photos show, by the use of the house. */
export const photoKinds = {
  BUILDING: ofOffices,
  LIVINGBUILDING: ofOffices,
  SHOP: { FRONT: '门头', INSIDE: '店内', STREET: '周边街景', KITCHEN: '后厨', ...other },
  FACTORY: { OUTSIDE: '厂房外观', WORKSHOP: '车间', GOODS_LIFT: '货梯', YARD: '空地', ...other },
} satisfies Record<ActualUse, Record<string, string>>;

/** Which picture stands for such a photo. */
const drawings: Record<string, string> = {
  OFFICE: 'privateOffice',
  OFFICE_SPACE: 'openSpace',
  MEETING_ROOM: 'meetingRoom',
  RECEPTION: 'reception',
  LOBBY: 'reception',
  PANTRY: 'shopInside',
  KITCHEN: 'shopInside',
  INSIDE: 'shopInside',
  FRONT: 'shopFront',
  OUTSIDE: 'factory',
  YARD: 'factory',
  WORKSHOP: 'hall',
  CAR_PARK: 'carPark',
  GOODS_LIFT: 'corridor',
  LIFT_HALL: 'corridor',
  CORRIDOR: 'corridor',
  WASHROOM: 'washroom',
  OTHER: 'room',
};

type Decoration = keyof typeof roomDecorations;
type Looks = {
  actualUseEnum: ActualUse;
  roomDecorationEnum: Decoration;
  roomDirectionEnum: keyof typeof roomDirections;
};

/**
 * Only these two states are replaced. Any other decoration passes through unchanged.
 */
const furnished: Partial<Record<Decoration, Decoration>> = { WORKBLANK: 'NORMAL', DECORATING: 'HARDCOVER' };

/** Photos show furnished rooms with windows, except for factories. */
export const asPhotographed = (looks: Looks): Partial<Looks> =>
  looks.actualUseEnum === 'FACTORY'
    ? {}
    : {
        roomDecorationEnum: furnished[looks.roomDecorationEnum] ?? looks.roomDecorationEnum,
        roomDirectionEnum: looks.roomDirectionEnum === 'WINDOWLESS' ? 'NORTH' : looks.roomDirectionEnum,
      };

/**
 * The few fields that a photo depends on, so `photoOf` doesn't need a whole house.
 */
type Shown = Pick<House, 'roomId' | 'roomNo' | 'twinId' | 'actualUseEnum'>;

/** Both listings of a house show the same rooms. */
const nameOf = (house: Shown) => house.roomNo[1] + sharedId(house);

/** The front of a whole tower, and what lies around it. */
const outsideOf = ({ actualUseEnum }: Shown) => (actualUseEnum === 'FACTORY' ? 'factory' : 'building');

/** `number` tells photos of the same kind apart. */
export const photoOf = (house: Shown, kind: string, number: number | string = 0): RoomPicture => ({
  id: `${house.roomId}-${number}`,
  imgUrl: picture(drawings[kind] ?? outsideOf(house), `${nameOf(house)}-${number}`),
  appointImageTypeEnum: kind,
  appointImageTypeEnumDesc: (photoKinds[house.actualUseEnum] as Record<string, string>)[kind],
  cover: !number,
  remark: '',
  deleteFlag: 1,
});

type SurveyResult = {
  photos: readonly RoomPicture[];
  video: RoomVideo | null;
  /**
   * Empty when there is nothing to confirm.
   */
  confirmAppoint: AppointConfirmation | '';
  /** When the office got the photos. */
  surveyedAt: number | null;
};

export const notSurveyed: SurveyResult = { photos: [], video: null, confirmAppoint: '', surveyedAt: null };

/** What is photographed where a house has no such room. */
const instead: Record<string, string> = {
  MEETING_ROOM: 'LIFT_HALL',
  RECEPTION: 'LOBBY',
  PANTRY: 'CORRIDOR',
  KITCHEN: 'FACADE',
};

/** All photos that the house needs. Every fifth house has many more, from another broker. */
function photosOf(house: House, surveyedAt: number, surveyorId: string, helperId: string) {
  // Gives the numbers of offices and open spaces that need a photo.
  const { offices, spaces } = photoNeed(house, house);
  // One entry for each room, so kinds repeat. Their position in the final list later tells them
  // apart.
  const rooms = [...Array(spaces).fill('OFFICE_SPACE'), ...Array(offices).fill('OFFICE')];
  // Decides whether special rooms are shown or replaced through `instead`. One open space and two
  // offices make three rooms, so the meeting room stays; with two rooms the lift hall takes its
  // place. For a shop, `flame` decides.
  const isLarge = house.actualUseEnum === 'SHOP' ? house.flame : rooms.length > 2;
  // Comes first, so a building let as a whole has its facade as cover.
  const front = house.roomRentWayEnum === 'BUILDING' ? ['FACADE'] : [];
  // Kinds peculiar to this use. Those starting with OFFICE are left out because `rooms` has
  // counted them already.
  const more = Object.keys(photoKinds[house.actualUseEnum])
    .filter((kind) => !(kind in other) && !kind.startsWith('OFFICE'))
    .map((kind) => (isLarge ? kind : (instead[kind] ?? kind)));
  // Without the filter, a shop without `flame` that is let as a whole building would show its
  // facade twice, since KITCHEN turns into FACADE.
  const own = [...front, ...rooms, ...more.filter((kind) => !front.includes(kind))];
  // Adds only what is still lacking. A small office already has lift hall, lobby and corridor,
  // which leaves five: washroom, facade, car park, grounds and neighbourhood.
  const helped = Number(sharedId(house)) % 5 ? [] : Object.keys(around).filter((kind) => !own.includes(kind));
  const createTime = whenRead(surveyedAt);
  // Own photos precede the helper's, so the position alone tells whose a photo is.
  return [...own, ...helped].map((kind, number) => ({
    ...photoOf(house, kind, number),
    createTime,
    createOperatorId: number < own.length ? surveyorId : helperId,
  }));
}

export function surveyResultOf(house: House, staff: Person[]): Partial<House> {
  const { roomId, appointOperatorId, expandTime, invalidTime, roomSurveyStatusEnum: status } = house;
  // An empty `imgUrl` means no survey, and then there can't be a video either.
  if (!house.imgUrl) return { ...notSurveyed, hasVideo: false };
  // The survey falls within a week of `expandTime`, but not after `invalidTime` or, without one,
  // the present.
  const soon = Math.min(expandTime + 7 * DAY, invalidTime ?? atWork(Date.now()));
  const surveyedAt = momentBetween(diceFor(`${roomId} surveyedAt`), expandTime, soon);
  // Some photos come from before today's brokers: one of them has to confirm them.
  const isHistory = !appointOperatorId && isOffered(house) && diceFor(`${roomId} history`).chance(0.6);
  const helperId = diceFor(`${roomId} helper`).pick(staff).id;
  // History photos carry no surveyor. Otherwise the helper stands in where nobody has the survey
  // role.
  const photos = photosOf(house, surveyedAt, isHistory ? '' : appointOperatorId || helperId, helperId);
  // Reading the first photo needs a list that isn't empty. Each use has kinds of its own that
  // `photosOf` always includes, so there is at least one.
  return {
    imgUrl: photos[0].imgUrl,
    photos,
    surveyedAt,
    // Only newer photos still wait for the office, or for better ones.
    roomSurveyStatusEnum: appointOperatorId && surveyedAt < Date.now() - 60 * DAY ? 'END_SURVEY' : status,
    video: house.hasVideo ? { videoUrl: practiceVideo, waterVideoUrl: practiceVideo } : null,
    confirmAppoint: isHistory ? 'NON_CONFIRM' : '',
  };
}
