import type { CustomerListQuery } from '../customers/customerQueries.ts';
import type { HouseListQuery, ProductQuery } from '../houses/houseQueries.ts';
import type { OutletListQuery } from '../houses/outlets/outletQueries.ts';
import type { Right } from '../rights.ts';
import type { AppointListQuery } from '../surveys/appointments.ts';

/** A field of the lists that are filtered */
export type FilterField = keyof (HouseListQuery &
  ProductQuery &
  OutletListQuery &
  CustomerListQuery &
  AppointListQuery);

/** One button of a section. */
export type FilterChoice = Readonly<{
  value: string | boolean;
  label: string;
  /** Brokers who hold this right find the button greyed out. */
  disabledBy?: Right;
  /** Asked right below while this is the chosen one. */
  children?: ChoiceSection;
}>;

/** Choices in an inner list exclude each other. */
export type FilterChoices = readonly (FilterChoice | readonly FilterChoice[])[];

/**
 * `fields` says where the choice goes: one name for a field that holds the chosen value or values, a list
 * for choices that are each a flag of their own, in the order of the choices.
 */
export type ChoiceSection = Readonly<{
  title: string;
  type: 'select' | 'selectRole';
  multiple: boolean;
  fields: FilterField | readonly string[];
  dataSource: FilterChoices;
}>;

/** Its choices come from the server; `request` is the operation that answers them. */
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
  /** The last one stands for whatever else there is, and narrows nothing. */
  withoutLast?: boolean;
}>;

export type RangeSection = Readonly<{
  title: string;
  type: 'range';
  fields: readonly [low: FilterField, high: FilterField];
  placeholders: readonly [low: string, high: string];
  integer: true;
  /** Two numbers that are no range: the first may be the greater one. */
  compare?: false;
  rangeSeparator?: string;
  /** The text after the boxes. An empty one keeps their place in line with other rows. */
  renderBefore?: string;
}>;

export type DateRangeSection = Readonly<{
  title: string;
  type: 'daterange';
  fields: readonly [start: FilterField, end: FilterField];
  placeholders: readonly [start: string, end: string];
  /** One date demands the other. */
  required: boolean;
  /** Told where the other one is missing. */
  missingText?: string;
  /** The dates may run backwards. */
  anyOrder?: boolean;
  /** Nothing after today is offered. */
  isPast?: boolean;
}>;

export type FilterSection = ChoiceSection | RequestSection | RangeSection | DateRangeSection;
export type FilterForm = readonly FilterSection[];

/** The choices in the order in which they are drawn, with inner lists opened in place. */
export const flatChoices = (choices: FilterChoices) => choices.flat() as FilterChoice[];
