/*
 * Describes the rows for size, layout and fittings that follow the place of a house. The covered
 * area and the decoration are asked for every house, and the rest appear once the actual use makes
 * it an office, a shop or a factory. One lock is shared with the factory rows, which are appended
 * at the end.
 */
import { APIS } from '../../core/http/apis';
import { openPicker } from '../../core/navigation/openPicker';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import { locksOf } from '../../domain/house-entry/locks';
import {
  roomDecorationEnumList,
  roomStructureEnumList,
  shopTypeEnumList,
  transferShopList,
} from '../../domain/houses/houseFormLists';
import type { Change, FormRow } from '../../widgets/forms/FormRow';
import { factoryRows } from './factoryRows';
import type { RowsCase } from './RowsCase';
import { isFactory, isOffice, isShop } from './uses';

/**
 * Decides between two sources of decoration options, and both properties of that row must ask it.
 */
const isPlain = (form: HouseForm) => isShop(form) || isFactory(form);

/** Sizes, and what else depends on the use. */
export function spaceRows(entry: RowsCase): FormRow<HouseForm>[] {
  const locks = locksOf(entry);
  // Passed on as a function, so the rows read the lock when they are asked and not when the list
  // is built.
  const isLocked = () => locks.expander;
  // Common part of the three shop measures; each adds its label and field. The const assertion
  // keeps kind as the literal 'number', as a row demands.
  const metres = { kind: 'number', maxLength: 9, unit: '米', required: true, shown: isShop } as const;

  return [
    { label: '建筑面积', kind: 'number', field: 'coveredArea', maxLength: 9, unit: '平米', required: true },
    {
      label: '装修',
      kind: 'select',
      field: 'roomDecorationEnum',
      nameField: 'roomDecorationEnumDesc',
      // Exactly one of options and url is set. A SHOP gets the fixed list and no url, while a
      // BUILDING gets no list and loads its options from the server.
      options: (form) => (isPlain(form) ? roomDecorationEnumList : undefined),
      url: (form) => (isPlain(form) ? undefined : APIS.queryRoomDecorationEnum),
      required: true,
      locked: () => locks.expander || locks.survey,
    },
    {
      label: '结构',
      kind: 'radio',
      field: 'roomStructureEnum',
      options: roomStructureEnumList,
      required: true,
      // Hidden for a factory, and also while the use is still unknown.
      shown: (form) => isOffice(form) || isShop(form),
      locked: isLocked,
    },
    { ...metres, label: '门面宽度', field: 'facadeWidth' },
    { ...metres, label: '净层高', field: 'floorHeight' },
    { ...metres, label: '商铺进深', field: 'shopDeep' },
    {
      label: '容纳工位',
      kind: 'range',
      field: 'minStation',
      upTo: 'maxStation',
      keys: 'digits',
      separator: '至',
      placeholders: ['请输入', '请输入'],
      maxLength: 4,
      unit: '位',
      required: true,
      shown: isOffice,
    },
    {
      label: '商铺类型',
      kind: 'radio',
      field: 'shopTypeEnum',
      options: shopTypeEnumList,
      required: true,
      shown: isShop,
      locked: isLocked,
    },
    {
      label: '商铺子类型',
      kind: 'select',
      field: 'shopDetailTypeEnum',
      nameField: 'shopDetailTypeEnumDesc',
      url: APIS.queryShopDetailTypeEnum,
      required: true,
      shown: isShop,
      locked: isLocked,
    },
    {
      label: '转角铺',
      kind: 'radio',
      field: 'transferShop',
      options: transferShopList,
      canClear: true,
      required: true,
      shown: isShop,
    },
    {
      label: '适合行业',
      kind: 'pick',
      field: 'shopIndustryTypeEnum',
      nameField: 'shopIndustryTypeEnumDesc',
      lines: 2,
      required: true,
      shown: isShop,
      open: openIndustries,
    },
    ...factoryRows(isLocked),
  ];
}

/**
 * The answer replaces the former selection as a whole. Ids and names come from the same items and
 * so keep the same order; with nothing ticked the form gets an empty list and an empty text, which
 * the missing check then has to catch.
 */
const openIndustries = ({ shopIndustryTypeEnum }: HouseForm, change: Change<HouseForm>) =>
  openPicker(
    'CheckboxPickerFloor',
    {
      title: '选择适合行业',
      url: APIS.queryShopIndustryTypeEnum,
      type: 'shopIndustryTypeEnum',
      multiple: true,
      selected: shopIndustryTypeEnum,
    },
    ({ items }) =>
      change({
        shopIndustryTypeEnum: items.map(({ id }) => id),
        shopIndustryTypeEnumDesc: items.map(({ name }) => name).join(),
      }),
  );
