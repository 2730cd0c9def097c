/*
 * Builds the first facts of a house as rows: lease type, state, source and ownership, with the
 * rows for owner and outlet set in between. What depends on the entry is settled when the list is
 * built, such as the kind of the first row. What depends on the form is passed as functions of it,
 * so options, texts and visibility follow the input without a new list.
 */
import { APIS } from '../../core/http/apis';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import { locksOf } from '../../domain/house-entry/locks';
import {
  hasLeaseList,
  leaseTypeEnumList,
  propertyTypeList,
  roomRentWayEnumList,
  roomSaleWayEnumList,
  roomStatusEnumData,
  roomStatusEnumList,
  roomStatusEnumSaleData,
  roomStatusEnumSaleList,
  ropertyRightStatusEnumList,
} from '../../domain/houses/houseFormLists';
import { leaseTypes } from '../../domain/houses/houses';
import { isSublet } from '../../domain/houses/roomStates';
import type { FormRow } from '../../widgets/forms/FormRow';
import { outletRows } from './outletRows';
import { ownerRows } from './ownerRows';
import type { RowsCase } from './RowsCase';
import { isRent, isSale } from './uses';

/**
 * The outer key is the lease type in the form, so switching from rent to sale also switches the
 * states on offer.
 */
const states = {
  /** `back` is for houses that return to the market. */
  RENT: { all: roomStatusEnumData, back: roomStatusEnumList },
  SALE: { all: roomStatusEnumSaleData, back: roomStatusEnumSaleList },
};

/** The broker can choose only these two sources. The platform sets the others. */
const ownSources = ['ONESELF', 'OTHRERS'];

export function basicRows(entry: RowsCase): FormRow<HouseForm>[] {
  const locks = locksOf(entry);
  const isLocked = () => locks.expander;
  // Both conditions count: an edit that was opened from "HOME" still can't change the lease type.
  const isFromHome = entry.params.entrance === 'HOME' && entry.pageType === 'add';

  // The lease type has three cases. A new house from "HOME" gets a free choice, an edited house
  // gets the same row locked, and any other new house gets a plain fact.
  return [
    isFromHome || entry.pageType === 'edit'
      ? {
          label: '租售类型',
          kind: 'select',
          field: 'leaseTypeEnum',
          options: leaseTypeEnumList,
          required: true,
          // Only an edit can reach this row without coming from "HOME", so this locks exactly the
          // edits.
          locked: () => !isFromHome,
        }
      : { label: '租售类型', kind: 'fact', text: (form) => leaseTypes[form.leaseTypeEnum], required: true },
    {
      label: '房源状态',
      kind: 'select',
      field: 'roomStatusEnum',
      nameField: 'roomStatusEnumDesc',
      // For example, an invalid house for sale gets `roomStatusEnumSaleList`, a valid one
      // `roomStatusEnumSaleData`.
      options: (form) => states[form.leaseTypeEnum][entry.isInvalid ? 'back' : 'all'],
      required: true,
      locked: isLocked,
    },
    {
      label: '出租方式',
      kind: 'select',
      field: 'roomRentWayEnum',
      // Rent and sale share this field; only the list differs.
      options: (form) => (isSale(form) ? roomSaleWayEnumList : roomRentWayEnumList),
      required: true,
      locked: () => locks.status,
    },
    {
      label: '房屋来源',
      title: '选择房屋来源',
      kind: 'select',
      field: 'roomSourceEnum',
      nameField: 'roomSourceEnumDesc',
      url: APIS.queryRoomSourceEnum,
      canChoose: ({ id }) => ownSources.includes(String(id)),
      required: true,
      // A claimed house keeps its source even where the broker could otherwise choose it.
      locked: () => locks.expander || !!entry.params.putRoom,
    },
    {
      label: '产权类型',
      kind: 'select',
      field: 'roomPropertyRightTypeEnum',
      // A stored house for sale may have a type that isn't offered here.
      nameField: 'roomPropertyRightTypeEnumDesc',
      // A sale offers the first three types by position, so the order of `propertyTypeList`
      // matters: a type inserted at its front would push another out of the sale.
      options: (form) => (isSale(form) ? propertyTypeList.slice(0, 3) : propertyTypeList),
      required: true,
      locked: locks.owner,
    },
    ...ownerRows(entry),
    {
      label: '产权状态',
      kind: 'radio',
      field: 'propertyRightStatusEnum',
      options: ropertyRightStatusEnumList,
      canClear: true,
      shown: isSale,
      locked: isLocked,
    },
    ...outletRows(entry, locks.outlet),
    {
      label: '是否直租',
      kind: 'fact',
      required: true,
      shown: isRent,
      placeholder: '由产权类型决定',
      // Derived from the ownership type: a sublet house gives 否, any other type 是. Without a type
      // the text is empty, which leaves room for the placeholder.
      text: (form) => (form.roomPropertyRightTypeEnum ? (isSublet(form) ? '否' : '是') : ''),
    },
    {
      label: '有租约',
      kind: 'radio',
      field: 'hasLease',
      options: hasLeaseList,
      canClear: true,
      shown: isSale,
      locked: isLocked,
    },
  ];
}
