/*
 * Describes the rows for what the customer is looking for, and the remark row. Places are chosen
 * from the top down: city, then regions, then business areas, and an opener shows a toast instead
 * of a picker while the level it needs is empty. The intention type switches between workstations
 * with websites and area with gardens, and the price kind switches between total and unit rent.
 * Pickers write their answers back through `change`, ids together with the names to show.
 */
import { APIS } from '../../../core/http/apis';
import { openPicker } from '../../../core/navigation/openPicker';
import { globalToast } from '../../../core/toast';
import type { FormRow } from '../../../widgets/forms/FormRow';
import { pickOption } from '../../../widgets/pickers/pickOption';
import type { SearchChoice } from '../../../widgets/pickers/search/searchTypes';
import type { CustomerForm } from '../customerForm';
import { priceUnitOf } from '../saving/prices';

const isShared = ({ intentionType }: CustomerForm) => intentionType === 'SHARE';
/**
 * Defined as the negation, so an empty intention type counts as other. Customers outside LEASE,
 * who are not asked for a type, therefore get the area and garden rows.
 */
const isOther = (form: CustomerForm) => !isShared(form);
/**
 * Compares with 0 strictly, because 0 is a real choice here and a test for truthiness would take
 * it for an unset field.
 */
const isTotal = ({ orderPriceEnum }: CustomerForm) => orderPriceEnum === 0;

/**
 * Shared by the range rows. `as const` keeps the placeholders a pair, not a list of any length.
 */
const anything = { placeholders: ['请输入', '请输入'], separator: '-' } as const;

/**
 * An empty list gives an empty string, so the row has no text of its own to show.
 */
const namesOf = (choices: readonly SearchChoice[]) => choices.map(({ name }) => name).join(',');

/** Opens a picker for regions or business areas. */
function pickPlaces(
  title: string,
  url: '/openapi/combo/area/queryRegions' | '/openapi/combo/area/queryBusinessAreaByRegionIds',
  params: object,
  selected: string,
  take: (ids: string, names: string) => void,
) {
  // The form keeps several places as one string, the picker works with a list: '12,15' goes in as
  // ['12', '15'] and comes back joined. Ids and names are joined from the same items in the same
  // order, so the second name belongs to the second id. An empty string is split into a list with
  // one empty id.
  const query = { title, url, params: { ...params }, selected: selected.split(',') };
  openPicker('CheckboxPicker', query, ({ items }) =>
    take(items.map(({ id }) => id).join(','), items.map(({ name }) => name).join(',')),
  );
}

export const intentionRows: FormRow<CustomerForm>[] = [
  {
    label: '意向类型',
    kind: 'select',
    field: 'intentionType',
    nameField: 'intentionTypeDesc',
    url: '/openapi/combo/enums/queryRentTypeEnum',
    placeholder: '选择意向类型',
    required: true,
    // Only a lease has an intention type. The check for a missing one is not reported while the
    // row is hidden: the same form passes as TRANSACTION and fails as LEASE.
    shown: ({ businessSegmentsEnum }) => businessSegmentsEnum === 'LEASE',
  },
  {
    label: '城市',
    kind: 'pick',
    field: 'intentionCityId',
    nameField: 'intentionCityName',
    placeholder: '选择城市',
    required: true,
    // `loadKnownCustomer` locks the city of customers from the office and of brokers who may not
    // change it, but only if a city is set, so that an empty one can still be chosen.
    locked: ({ locked }) => locked.includes('intentionCityId'),
    async open({ intentionCityId: selected }, change) {
      // Waits for the choice. If the picker gives no city, the form stays as it was.
      const city = await pickOption({ title: '选择城市', url: APIS.queryCitiesForCityCompany, selected });
      if (!city) return;
      // The three fields must change together: regions are looked up by the id, gardens by the
      // code, and the row shows the name. The id is turned into a string, as the form holds it.
      change({
        intentionCityId: String(city.id),
        intentionCityCode: city.code ?? '',
        intentionCityName: city.name,
      });
    },
  },
  {
    label: '区域',
    kind: 'pick',
    field: 'intentionRegionIds',
    nameField: 'intentionRegionNames',
    placeholder: '选择区域',
    required: true,
    // Regions are asked for by the id of their city, so without one there is nothing to list.
    open({ intentionCityId, intentionRegionIds: selected }, change) {
      if (!intentionCityId) return globalToast.show('请先选择城市');
      const url = '/openapi/combo/area/queryRegions';
      pickPlaces('选择区域', url, { parentId: intentionCityId }, selected, (ids, names) =>
        change({ intentionRegionIds: ids, intentionRegionNames: names }),
      );
    },
  },
  {
    label: '商圈',
    kind: 'pick',
    field: 'intentionBusinessAreaIds',
    nameField: 'intentionBusinessAreaNames',
    placeholder: '选择商圈',
    required: true,
    // The chosen regions are sent as the joined string the form holds, such as '12,15', so the
    // areas of several regions can be listed at once.
    open({ intentionRegionIds, intentionBusinessAreaIds: selected }, change) {
      if (!intentionRegionIds) return globalToast.show('请先选择区域');
      pickPlaces('选择商圈', APIS.queryBusiness, { ids: intentionRegionIds }, selected, (ids, names) =>
        change({ intentionBusinessAreaIds: ids, intentionBusinessAreaNames: names }),
      );
    },
  },
  {
    label: '意向网点',
    kind: 'pick',
    field: 'websites',
    // Websites are kept as whole choices, not as a string of ids beside a string of names, so the
    // text has to be made from the list.
    text: ({ websites }) => namesOf(websites),
    placeholder: '选择意向网点',
    shown: isShared,
    // The picker takes the choices and gives them back whole, so nothing is split or joined here,
    // and its `item` replaces the earlier list.
    open({ intentionRegionIds, websites: selected }, change) {
      if (!intentionRegionIds) return globalToast.show('请先选择区域');
      const search = { url: APIS.queryWebsiteByName, type: 'intentionWebsite' } as const;
      openPicker('CheckBoxSearchGarden', { ...search, selected }, ({ item }) => change({ websites: item }));
    },
  },
  {
    label: '需求工位',
    kind: 'range',
    field: 'minWorkStation',
    upTo: 'maxWorkStation',
    ...anything,
    maxLength: 6,
    unit: '个',
    shown: isShared,
  },
  {
    label: '需求面积',
    kind: 'range',
    field: 'minArea',
    upTo: 'maxArea',
    ...anything,
    maxLength: 7,
    unit: '平米',
    shown: isOther,
  },
  {
    label: '价格',
    kind: 'radio',
    field: 'orderPriceEnum',
    options: [
      { id: 0, name: '总价' },
      { id: 1, name: '单价' },
    ],
  },
  {
    label: '总价',
    kind: 'range',
    field: 'minTotalRent',
    upTo: 'maxTotalRent',
    ...anything,
    maxLength: 9,
    unit: (form) => priceUnitOf(form, 'total'),
    shown: isTotal,
  },
  {
    label: '单价',
    kind: 'range',
    field: 'minUnitRent',
    upTo: 'maxUnitRent',
    ...anything,
    maxLength: 10,
    unit: (form) => priceUnitOf(form, 'unit'),
    // The exact opposite of `isTotal`, so one of the two rent rows is always shown, the unit rent
    // also when no kind is set. Bounds in the hidden row stay unchecked.
    shown: (form) => !isTotal(form),
  },
  {
    label: '楼盘',
    kind: 'pick',
    field: 'gardens',
    text: ({ gardens }) => namesOf(gardens),
    placeholder: '选择楼盘',
    shown: isOther,
    // Needs the city's code, not its id, because the garden search is limited by `cityCode`.
    open({ intentionCityCode: cityCode, gardens: selected }, change) {
      if (!cityCode) return globalToast.show('请先选择城市');
      const search = {
        url: APIS.queryGardensForLocalPerfect,
        params: { cityCode },
        type: 'intentionGarden',
      } as const;
      openPicker('CheckBoxSearchGarden', { ...search, selected }, ({ item }) => change({ gardens: item }));
    },
  },
  {
    label: '装修',
    kind: 'select',
    field: 'roomDecorationEnum',
    nameField: 'roomDecorationEnumDesc',
    url: APIS.queryRoomDecorationEnum,
    placeholder: '选择装修',
  },
];

/** Separate, because the remark has a card of its own. */
export const remarkRows: FormRow<CustomerForm>[] = [
  {
    key: '客户备注',
    label: '',
    kind: 'longText',
    field: 'requirement',
    placeholder: '请输入客户备注',
    maxLength: 300,
    // Locked for customers from the office even when the remark is empty, since
    // `loadKnownCustomer` adds it after `lockedIn` has dropped the empty fields.
    locked: ({ locked }) => locked.includes('requirement'),
  },
];
