/*
 * Builds the search forms that look up a room by its place: rows that fill a `WantedRoom`, and a
 * function that turns it into a list query. The rows for garden, building and outlet open a picker
 * and hand id and name back together through `change`, while the last row is typed text. Picking a
 * garden empties building and outlet, so a form is filled from the top down. `roomSearches` holds
 * fixed forms for RENT and SHARE, and `houseSearch` makes one for a given lease type and use.
 */
import { openPicker } from '../../../../core/navigation/openPicker';
import { globalToast } from '../../../../core/toast';
import type { HouseListQuery } from '../../../../domain/houses/houseQueries';
import type { HouseKind } from '../../../../domain/houses/houseTypeTabs';
import { firstName } from '../../../../domain/houses/names';
import type { Sent } from '../../../../domain/replies/replies';
import type { FormRow } from '../../../../widgets/forms/FormRow';
import type { SearchPath } from '../../../../widgets/pickers/search/searchTypes';

/**
 * Ids and names are kept in pairs, because a picker marks its selected entry by id while the rows
 * show names. An empty string means that nothing is chosen.
 */
type WantedRoom = {
  gardenId: string;
  gardenName: string;
  buildingId: string;
  buildingName: string;
  websiteId: string;
  websiteName: string;
  /** The number of a room or the name of a product. */
  text: string;
};

const anyBuilding = { buildingId: '', buildingName: '' };
const anyOutlet = { websiteId: '', websiteName: '' };
/**
 * Covers garden, building and outlet but not `text`, so resetting the place says nothing about a
 * typed number.
 */
const anywhere = { gardenId: '', gardenName: '', ...anyBuilding, ...anyOutlet };

type Screen = 'RadioSearchGarden' | 'SearchHouse';

export const anyRoom: WantedRoom = { ...anywhere, text: '' };

/** Each of the two paths on which a house's place is searched for knows one of them. */
const bothWords = ['keyWord', 'keyword'] as const;

type Search = {
  url: SearchPath;
  type: string;
  params?: Record<string, unknown>;
  keywordType?: typeof bothWords;
};

const gardenRow = (search: Search, screen: Screen = 'RadioSearchGarden'): FormRow<WantedRoom> => ({
  label: '楼盘',
  kind: 'pick',
  // The row shows what `firstName` makes of the name, but the state and the queries keep the name
  // as it was picked.
  text: ({ gardenName }) => firstName(gardenName),
  placeholder: '请输入楼盘名',
  cleared: anywhere,
  // A building or outlet belongs to the garden chosen before it, so each pick empties both. Going
  // from garden 1 with building 5 to garden 2 gives `gardenId` 2 and an empty `buildingId`.
  open: ({ gardenId }, change) =>
    openPicker(
      screen,
      { title: '请输入楼盘名', typeText: '搜索楼盘名称', selected: gardenId, ...search },
      ({ id, name }) => change({ ...anywhere, gardenId: id, gardenName: name }),
    ),
});

/**
 * With a kind, the picker is `SearchHouse` and the request also carries `searchEnum`, lease type
 * and use. Without one, `params` holds just the garden.
 */
const buildingRow = (kind?: HouseKind): FormRow<WantedRoom> => ({
  label: '楼栋',
  kind: 'pick',
  nameField: 'buildingName',
  placeholder: '请输入楼栋名称',
  cleared: anyBuilding,
  open({ gardenId, buildingId }, change) {
    // Buildings are looked up within a garden, so without its id a toast asks for the garden and
    // no picker opens.
    if (!gardenId) return globalToast.show('请输入楼盘名');
    openPicker(
      kind ? 'SearchHouse' : 'RadioSearchGarden',
      {
        title: '请输入楼栋名称',
        url: '/security/room/room/queryBandLookRoomBuilding',
        params: { gardenId, ...(kind && { searchEnum: 'BUILDING_NAME', ...kind }) },
        keywordType: kind && bothWords,
        type: 'build',
        typeText: '搜索楼栋名称',
        selected: buildingId,
      },
      ({ id, name }) => change({ buildingId: id, buildingName: name }),
    );
  },
});

const numberRow: FormRow<WantedRoom> = {
  label: '房号',
  kind: 'text',
  field: 'text',
  placeholder: '请输入房号',
  maxLength: 50,
};

const outletRow: FormRow<WantedRoom> = {
  label: '网点',
  kind: 'pick',
  nameField: 'websiteName',
  placeholder: '请输入网点信息',
  cleared: anyOutlet,
  // Unlike the building row, this one also opens without a garden, and then sends an empty
  // `gardenId`.
  open: ({ gardenId, websiteId }, change) =>
    openPicker(
      'RadioSearchGarden',
      {
        title: '请输入网点信息',
        url: '/security/website/shareOffice/queryWebsiteByName',
        params: { gardenId },
        type: 'website',
        keywordType: 'name',
        typeText: '搜索网点名称',
        selected: websiteId,
      },
      ({ id, name }) => change({ websiteId: id, websiteName: name }),
    ),
};

export type RoomSearchFields<Query> = {
  rows: FormRow<WantedRoom>[];
  /** Contains every field, so that cleared ones replace the old filter. */
  query: (wanted: WantedRoom) => Query;
};

type RoomSearches = {
  RENT: RoomSearchFields<Sent<'/security/room/room/pageBandLookRoom'>>;
  SHARE: RoomSearchFields<Sent<'/security/shareRoom/shareOffice/queryShareRoom'>>;
};

/** Search forms for the rooms of a viewing, by kind: houses, or products of shared offices. */
export const roomSearches: RoomSearches = {
  RENT: {
    rows: [
      gardenRow({ url: '/security/room/room/queryBandLookRoomGarden', type: 'office' }),
      buildingRow(),
      numberRow,
    ],
    // This query filters by names. The ids only serve the pickers here.
    query: ({ gardenName, buildingName, text }) => ({
      gardenName,
      buildingName,
      roomNumber: text,
      roomNo: '',
    }),
  },
  SHARE: {
    rows: [
      gardenRow({ url: '/openapi/combo/garden/queryGardensForLocalPerfect', type: 'shareGarden' }),
      outletRow,
      { label: '房源名称', kind: 'text', field: 'text', placeholder: '请输入房源名称', maxLength: 50 },
    ],
    // The reverse of RENT: the place goes out as ids, and the typed text as the name of the
    // product.
    query: ({ gardenId, websiteId, text }) => ({ gardenId, websiteId, name: text, roomNo: '' }),
  },
};

/** The search form for houses of one kind. */
export const houseSearch = ({
  leaseTypeEnum,
  actualUseEnum,
}: HouseKind): RoomSearchFields<HouseListQuery> => ({
  rows: [
    gardenRow(
      {
        url: '/security/room/room/roomSearchStatistics',
        params: { searchEnum: 'GARDEN_NAME', leaseTypeEnum, actualUseEnum },
        keywordType: bothWords,
        type: 'gardenInFull',
      },
      'SearchHouse',
    ),
    buildingRow({ leaseTypeEnum, actualUseEnum }),
    numberRow,
  ],
  // An unset id has to become an empty list, not a list with an empty string: '7' gives ['7'], and
  // '' gives []. The garden's name goes out twice, as `keyword` and as `gardenName`.
  query: ({ gardenId, gardenName, buildingId, buildingName, text }) => ({
    gardenIds: gardenId ? [gardenId] : [],
    buildingIds: buildingId ? [buildingId] : [],
    keyword: gardenName,
    gardenName,
    buildingName,
    roomNumber: text,
    roomNo: '',
  }),
});
