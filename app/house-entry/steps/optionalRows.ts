/*
 * Builds the rows of the listing step that mostly may stay empty, and the row of shop features.
 * The rows are listed once for all houses, and their conditions on use and lease type pick the
 * ones to show, so a change of use needs no new list. steps.ts puts them after the place and space
 * rows.
 */
import { APIS } from '../../core/http/apis';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import { locksOf } from '../../domain/house-entry/locks';
import {
  elevatorList,
  keyTypeEnumList,
  managementStatusEnumList,
  recordList,
  roomLeaseTaxEnumList,
  waterList,
} from '../../domain/houses/houseFormLists';
import type { FormRow } from '../../widgets/forms/FormRow';
import { factoryExtras } from './factoryRows';
import type { RowsCase } from './RowsCase';
import { isOffice, isRent, isSale, isShop, isTower } from './uses';

type Rows = FormRow<HouseForm>[];
type Condition = (form: HouseForm) => boolean;

/**
 * The arrears rows are added twice, under conditions that exclude each other, so at most one pair
 * is shown though both write the same fields. The arrears helper is a const declared below, which
 * works because it is first called when this function runs.
 */
export function optionalRows(entry: RowsCase): Rows {
  const locks = locksOf(entry);
  const locked = () => locks.expander;

  // Both key rows depend on this. They appear only while editing a house for sale that already has
  // a key type and isn't a SHAEWDOFFICE, so a new house never shows them.
  const hasKey: Condition = (form) =>
    isSale(form) &&
    entry.pageType === 'edit' &&
    form.roomPropertyRightTypeEnum !== 'SHAEWDOFFICE' &&
    !!form.keyTypeEnum;

  return [
    {
      label: '套内面积',
      kind: 'number',
      field: 'insideArea',
      maxLength: 9,
      unit: '平米',
      shown: isSale,
      locked,
    },
    {
      label: '净层高',
      kind: 'number',
      field: 'floorHeight',
      maxLength: 9,
      unit: '米',
      // Shops have a required row for the same field in spaceRows, and showing both would ask for
      // the height twice.
      shown: (form) => !isShop(form),
      locked,
    },
    {
      label: '使用率',
      kind: 'number',
      field: 'usageRate',
      maxLength: 6,
      unit: '%',
      // Six characters are enough for three digits, a point and two decimals, such as 100.25.
      // Homes used as offices are left out, because isTower accepts only BUILDING.
      shown: (form) => isRent(form) && (isShop(form) || isTower(form)),
    },
    ...arrears((form) => isSale(form) && !isTower(form), locked),
    {
      label: '朝向',
      kind: 'select',
      field: 'roomDirectionEnum',
      nameField: 'roomDirectionEnumDesc',
      url: APIS.queryRoomDirectionEnum,
      shown: (form) => isShop(form) || isTower(form),
    },
    {
      label: '经营状态',
      kind: 'radio',
      field: 'managementStatusEnum',
      options: managementStatusEnumList,
      shown: isShop,
    },
    {
      label: '格局',
      kind: 'range',
      field: 'officePattern',
      upTo: 'openPattern',
      keys: 'digits',
      placeholders: ['办公室', '办公室开间'],
      maxLength: 3,
      shown: isOffice,
      // Either lock is enough to close the row, as with the decoration in spaceRows.
      locked: () => locks.expander || locks.survey,
    },
    {
      label: '电梯口',
      kind: 'radio',
      field: 'elevator',
      options: elevatorList,
      canClear: true,
      shown: isOffice,
    },
    { label: '上下水', kind: 'radio', field: 'water', options: waterList, canClear: true, shown: isOffice },
    {
      label: '租赁税',
      kind: 'radio',
      field: 'roomLeaseTaxEnum',
      options: roomLeaseTaxEnumList,
      canClear: true,
      shown: isRent,
    },
    { label: '租赁备案', kind: 'radio', field: 'record', options: recordList, canClear: true, shown: isRent },
    {
      label: '进场费/转让费',
      kind: 'number',
      field: 'entranceFees',
      maxLength: 9,
      unit: '元',
      shown: (form) => isRent(form) && isShop(form),
    },
    {
      label: '钥匙类型',
      kind: 'radio',
      field: 'keyTypeEnum',
      options: keyTypeEnumList,
      canClear: true,
      shown: hasKey,
      locked,
    },
    {
      label: '钥匙备注',
      kind: 'text',
      field: 'keyRemark',
      required: true,
      shown: hasKey,
      // Keys have a form of their own.
      locked: () => true,
    },
    // Offices have these rows further down.
    ...arrears((form) => isSale(form) && isTower(form), locked),
    ...factoryExtras,
  ];
}

/** What the owner still owes for the house. */
const arrears = (shown: Condition, locked: Condition): Rows => [
  { label: '按揭欠款', kind: 'number', field: 'mortgageArrears', maxLength: 9, unit: '元', shown, locked },
  {
    label: '欠款银行',
    kind: 'select',
    field: 'bankArrearEnum',
    nameField: 'bankArrearEnumDesc',
    url: APIS.queryBankArrearEnum,
    placeholder: '请选择欠款银行',
    shown,
    locked,
  },
];

/**
 * steps.ts adds this card only for a shop and only when there are features to choose from, so the
 * options aren't empty there.
 */
export const featureRows = ({ features }: RowsCase): Rows => [
  { label: '配套特色', kind: 'multi', field: 'shopFeaturesTypeEnum', options: features },
];
