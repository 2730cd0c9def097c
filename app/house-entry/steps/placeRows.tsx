/*
 * Describes the rows that locate a house, from the city down to the room number. Each picker needs
 * the choice above it and shows a toast if that is missing: a garden needs a city, a tower needs a
 * garden and a floor needs a tower. Choosing a tower or a floor also sets the actual use, which
 * the last row only displays and which decides, through uses.ts, what other rows the form shows.
 */
import { Text } from 'react-native';

import { APIS } from '../../core/http/apis';
import { openPicker } from '../../core/navigation/openPicker';
import { globalToast } from '../../core/toast';
import { narrowed } from '../../domain/copiedSigns';
import { actualUseOf } from '../../domain/house-entry/changes';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import { locksOf } from '../../domain/house-entry/locks';
import { actualUses } from '../../domain/houses/houses';
import type { Change, FormRow } from '../../widgets/forms/FormRow';
import { FormStyles } from '../../widgets/forms/FormStyles';
import { pickOption } from '../../widgets/pickers/pickOption';
import type { RowsCase } from './RowsCase';

/**
 * Serves both as the placeholder of the floor row and as the toast when that row is pressed.
 */
const wholeTower = '出租方式为整栋，无需选择楼层';
const isWholeTower = ({ roomRentWayEnum }: HouseForm) => roomRentWayEnum === 'BUILDING';

export function placeRows(entry: RowsCase): FormRow<HouseForm>[] {
  const locks = locksOf(entry);
  // Shared by the four pick rows; the room number follows a rule of its own.
  const locked = () => locks.status;
  // Present only when a house is being claimed. Without it the titles stay plain and nothing is
  // shown beside the room number.
  const source = entry.params.putRoom ? entry.params.roomItem : undefined;
  /** For a claimed house the owner's own words are shown beside the label. */
  const titled = (title: string, told?: string | null) => (source ? `${title}(源信息:${told ?? ''})` : title);

  return [
    {
      label: '城市',
      kind: 'pick',
      field: 'cityId',
      nameField: 'cityName',
      required: true,
      locked,
      open: openCities,
    },
    {
      label: '楼盘',
      kind: 'pick',
      field: 'gardenId',
      nameField: 'gardenName',
      placeholder: '选择楼盘',
      required: true,
      locked,
      open: (form, change) => openGardens(titled('选择楼盘', source?.gardenName), form, change),
    },
    {
      label: '楼栋',
      kind: 'pick',
      field: 'buildingId',
      nameField: 'buildingName',
      required: true,
      locked,
      open: (form, change) => openTowers(titled('选择楼栋', source?.buildingName), form, change),
    },
    {
      label: '楼层',
      kind: 'pick',
      field: 'floors',
      nameField: 'floorName',
      placeholder: (form) => (isWholeTower(form) ? wholeTower : '请选择楼层'),
      // listingChecks makes the same exception for BUILDING. The two must agree, or the row and
      // its check would contradict each other.
      required: (form) => !isWholeTower(form),
      locked,
      open: (form, change) => openFloors(titled('选择楼层', source?.floor), form, change),
    },
    {
      label: '房号',
      kind: 'text',
      field: 'roomNumber',
      // He may type behind the stars of a hidden number. Brackets and commas stay wide, as in the stored houses.
      clean: (typed) =>
        typed
          .replace(/[－０-９Ａ-Ｚａ-ｚ]/g, narrowed)
          .replaceAll('*', '')
          .trim(),
      maxLength: 50,
      required: true,
      // A new house takes a number only when it is let by ROOM, so FLOOR and BUILDING lock the
      // row. In other cases it opens only if the entry is invalid and the room status equals the
      // lease type; failing either one locks it.
      locked: ({ roomRentWayEnum, roomStatusEnum, leaseTypeEnum }) =>
        entry.pageType === 'add'
          ? roomRentWayEnum !== 'ROOM'
          : !entry.isInvalid || roomStatusEnum !== leaseTypeEnum,
      end: () => !!source && <Text style={FormStyles.photoText}>{`源信息:${source.roomNumber ?? ''}`}</Text>,
    },
    {
      label: '房产用途',
      kind: 'fact',
      required: true,
      placeholder: '由楼栋、楼层决定',
      // Stays empty until a tower or a floor has set the use.
      text: ({ actualUseEnum }) => (actualUseEnum ? actualUses[actualUseEnum] : ''),
    },
  ];
}

type Open = (title: string, form: HouseForm, change: Change<HouseForm>) => void;

/**
 * The code is stored beside the id because the requests for gardens, towers and floors go by the
 * code.
 */
async function openCities({ cityId }: HouseForm, change: Change<HouseForm>) {
  const city = await pickOption({ title: '城市', url: APIS.queryCitiesForCityCompany, selected: cityId });
  if (city) change({ cityId: String(city.id), cityCode: city.code, cityName: city.name });
}

/**
 * Tests the city code rather than the id, since the code is what the request needs.
 */
const openGardens: Open = (title, { cityCode, gardenId, gardenName }, change) => {
  if (!cityCode) return globalToast.show('请选择城市');
  openPicker(
    'RadioSearchGarden',
    {
      title,
      url: APIS.queryGardensForLocalPerfect,
      params: { cityCode },
      type: 'garden',
      selected: { id: gardenId ?? '', name: gardenName ?? '' },
    },
    ({ id, name }) => change({ gardenId: id, gardenName: name }),
  );
};

/**
 * The use of the tower is a first value, which a floor with a use of its own replaces later.
 */
const openTowers: Open = (title, { cityCode, gardenId, buildingId }, change) => {
  if (!gardenId) return globalToast.show('请选择楼盘');
  openPicker(
    'SelectPicker',
    {
      title,
      url: APIS.queryBuildingList,
      params: { cityCode, gardenId },
      type: 'building',
      selected: buildingId,
    },
    ({ id, name, actualUse }) =>
      change({ buildingId: String(id), buildingName: name, actualUseEnum: actualUseOf(actualUse) }),
  );
};

/**
 * The whole tower is tested first, so a broker who lets all of it is told that he needs no floor
 * rather than asked for a tower. Several floors can be ticked only when the house is let by FLOOR.
 */
const openFloors: Open = (title, form, change) => {
  const { cityCode, buildingId, floors, actualUseEnum, roomPropertyRightTypeEnum, roomRentWayEnum } = form;
  if (isWholeTower(form)) return globalToast.show(wholeTower);
  if (!buildingId) return globalToast.show('请选择楼栋');
  openPicker(
    'CheckboxPickerFloor',
    {
      title,
      url: APIS.queryFloorList,
      params: { cityCode, buildingId },
      type: 'floor',
      multiple: roomRentWayEnum === 'FLOOR',
      actualUseEnum,
      roomPropertyRightTypeEnum,
      selected: floors.map(({ id }) => id),
    },
    ({ items }) => {
      // The last floor in the list decides: of three floors, the use of the third is taken. If the
      // list is empty or that floor has no use, the spread adds nothing and the use in the form
      // stays. The names are joined with commas, so floors 3 and 4 read "3,4".
      const use = items.at(-1)?.actualUse;
      change({
        floors: items,
        floorName: items.map(({ name }) => name).join(),
        ...(use && { actualUseEnum: actualUseOf(use) }),
      });
    },
  );
};
