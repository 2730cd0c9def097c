import type { CustomerListQuery } from '../customers/customerQueries.ts';
import type { HouseListQuery, ProductQuery } from '../houses/houseQueries.ts';
import type { OutletListQuery } from '../houses/outlets/outletQueries.ts';
import type { Right } from '../rights.ts';
import type { AppointListQuery } from '../surveys/appointments.ts';

export type FilterField = keyof (HouseListQuery &
  ProductQuery &
  OutletListQuery &
  CustomerListQuery &
  AppointListQuery);

/** A button of a filter section. */
export type FilterChoice = Readonly<{
  value: string | boolean;
  label: string;
  /** The button is greyed out for brokers who hold this right. */
  disabledBy?: Right;
  /** A section that appears below while this choice is selected. */
  children?: ChoiceSection;
}>;

/** Choices of an inner list exclude each other. */
export type FilterChoices = readonly (FilterChoice | readonly FilterChoice[])[];

/**
 * `fields` is one name if that field gets the chosen value or values. It is a list of names, in the order of
 * the choices, if each choice is a flag of its own.
 */
export type ChoiceSection = Readonly<{
  title: string;
  type: 'select' | 'selectRole';
  multiple: boolean;
  fields: FilterField | readonly string[];
  dataSource: FilterChoices;
}>;

/** The choices come from the server. `request` is the name of the request in `APIS`. */
export type RequestSection = Readonly<{
  title: string;
  type: 'request';
  multiple: boolean;
  fields: FilterField;
  request:
    | 'queryRoomDecorationEnum'
    | 'queryRoomRentWayEnum'
    | 'queryShopDetailTypeEnum'
    | 'queryShopIndustryTypeEnum'
    | 'getFactoryUseTypeEnum'
    | 'queryFactoryTypeEnum'
    | 'querySharedFacilityEnum';
  /** Leaves out the server's last choice, which means everything else. */
  withoutLast?: boolean;
}>;

export type RangeSection = Readonly<{
  title: string;
  type: 'range';
  fields: readonly [low: FilterField, high: FilterField];
  placeholders: readonly [low: string, high: string];
  integer: true;
  /** Two separate numbers, not a range: the first may be greater. */
  compare?: false;
  rangeSeparator?: string;
  /** The text after the boxes. An empty text keeps the space for it, so that rows stay aligned. */
  renderBefore?: string;
}>;

export type DateRangeSection = Readonly<{
  title: string;
  type: 'daterange';
  fields: readonly [start: FilterField, end: FilterField];
  placeholders: readonly [start: string, end: string];
  /** If one date is set, the other has to be set, too. */
  required: boolean;
  /** The message if one date is missing. */
  missingText?: string;
  /** The first date may be later than the second. */
  anyOrder?: boolean;
  /** No date after today can be chosen. */
  isPast?: boolean;
}>;

export type FilterSection = ChoiceSection | RequestSection | RangeSection | DateRangeSection;
export type FilterForm = readonly FilterSection[];

/** All choices in the order in which they are shown. */
export const flatChoices = (choices: FilterChoices) => choices.flat() as FilterChoice[];
