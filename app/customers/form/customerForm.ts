import { settings } from '../../core/settings';
import { formatDate } from '../../core/time/dates';
import type { CustomerOrder, OrderContact } from '../../domain/customers/customerOrder';
import type { SearchChoice } from '../../widgets/pickers/search/searchTypes';
import type { Variant } from './params';

/** Text fields, named as in the customer's record. Numbers stay as they are typed. */
const blank = {
  customerTypeEnum: '',
  customerTypeEnumDesc: '',
  customerName: '',
  businessSegmentsEnum: '',
  businessSegmentsEnumDesc: '',
  requirementTypeEnum: '',
  requirementTypeEnumDesc: '',
  orderChannelEnum: '',
  orderChannelEnumDesc: '',
  orderSourceEnum: '',
  orderSourceEnumDesc: '',
  orderLineTypeEnum: '',
  orderLineTypeEnumDesc: '',

  callerNumber: '',
  /** The full number if `callerNumber` is masked with stars. */
  callerNumberNature: '',
  orderCompanyIndustryEnum: '',
  orderCompanyIndustryEnumDesc: '',
  companyName: '',
  orderThirdPlatformAccountWexin: '',
  orderThirdPlatformAccountQQ: '',
  callTime: '',
  lineRoom: '',
  portPersonId: '',
  portPersonName: '',
  requirement: '',

  intentionType: '',
  intentionTypeDesc: '',
  intentionCityId: '',
  intentionCityCode: '',
  intentionCityName: '',
  intentionRegionIds: '',
  intentionRegionNames: '',
  intentionBusinessAreaIds: '',
  intentionBusinessAreaNames: '',
  minWorkStation: '',
  maxWorkStation: '',
  minArea: '',
  maxArea: '',
  minTotalRent: '',
  maxTotalRent: '',
  minUnitRent: '',
  maxUnitRent: '',
  roomDecorationEnum: '',
  roomDecorationEnumDesc: '',
};

/** A further number of the customer. If none of them is `major`, the caller's number is the main one. */
export type Phone = OrderContact & {
  /** The number as the server has it. Unset for a new one. */
  stored?: string;
  /** Can't be changed here: it wasn't entered by a broker, or the customer is a colleague's. */
  isFixed?: boolean;
};

export type CustomerForm = typeof blank & {
  phones: Phone[];
  orderThirdPlatformEnum: 'WECHAT' | 'QQ';
  /** The prices that the broker enters: 0 totals, 1 unit prices. */
  orderPriceEnum: 0 | 1;
  gardens: readonly SearchChoice[];
  websites: readonly SearchChoice[];

  /** The stored record of a known customer. */
  order?: CustomerOrder;
  variant: Variant;
  /** Names of the fields that can't be changed. */
  locked: readonly string[];
  /** Whether the broker may change the customer's type and the time of his call. */
  mayChangeType: boolean;
  mayAddPhones: boolean;
};

export const emptyForm = (variant: Variant): CustomerForm => ({
  ...blank,
  callTime: formatDate(Date.now(), 'yyyy-MM-dd hh:mm'),
  intentionCityId: settings.homeCity.id,
  intentionCityCode: settings.homeCity.code,
  intentionCityName: settings.homeCity.name,
  phones: [],
  orderThirdPlatformEnum: 'WECHAT',
  orderPriceEnum: 0,
  gardens: [],
  websites: [],
  variant,
  locked: [],
  mayChangeType: false,
  mayAddPhones: true,
});

/** The fields of a record that the form knows, without the empty ones. */
export const known = (record: object): Partial<typeof blank> =>
  Object.fromEntries(
    Object.entries(record)
      .filter(([name, value]) => name in blank && value != null && value !== '')
      .map(([name, value]) => [name, String(value)]),
  );

/** A Chinese number, or one abroad that begins with "00" or "+" and the country code. */
export const PHONE = /^(\d{2,4}[- ]?\d{6,8}|(00|\+)[1-9]\d{6,14})$/;

const PORTALS = ['WUBA', 'NESTLE_CUSTOMER', 'THE_ROOM'];

/** Portal customers come through the portal account ("port") of a colleague. */
export const hasPortPerson = ({ customerTypeEnum, orderChannelEnum }: CustomerForm) =>
  customerTypeEnum === 'PLATFORM' && PORTALS.includes(orderChannelEnum);

/** The unmasked number that the customer called from. */
export const callerOf = ({ callerNumber, callerNumberNature }: CustomerForm) =>
  callerNumberNature || callerNumber;

export const isMain = ({ major, phone }: Phone) => major && !!phone;

export const newPhone = (phone = ''): Phone => ({
  orderContactEnum: 'PHONE_FROM_BROKER',
  phone,
  major: false,
});
