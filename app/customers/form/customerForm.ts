import { settings } from '../../core/settings';
import { formatDate } from '../../core/time/dates';
import type { CustomerOrder, OrderContact } from '../../domain/customers/customerOrder';
import type { SearchChoice } from '../../widgets/pickers/search/searchTypes';
import type { Variant } from './params';

/** All that is chosen or typed as text, under the names of the customer's record. Numbers stay as they are typed. */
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
  /** The number itself, where `callerNumber` shows it with stars */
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

/** A number beside the one that the customer called from. Where none of them is the main one, that one is. */
export type Phone = OrderContact & {
  /** As the server has it */
  stored?: string;
  /** Found by a colleague with whom the customer is shared */
  isFixed?: boolean;
};

/** The form as the broker sees it. */
export type CustomerForm = typeof blank & {
  phones: Phone[];
  orderThirdPlatformEnum: 'WECHAT' | 'QQ';
  /** Which prices he enters: 0 totals, 1 unit prices */
  orderPriceEnum: 0 | 1;
  gardens: readonly SearchChoice[];
  websites: readonly SearchChoice[];

  /** The customer as the office has him, if he is known */
  order?: CustomerOrder;
  variant: Variant;
  /** The fields that can't be changed here */
  locked: readonly string[];
  /** The broker may say who brought the customer, and when. */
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

/** What a record says, under the form's names. Empty fields are left out. */
export const known = (record: object): Partial<typeof blank> =>
  Object.fromEntries(
    Object.entries(record)
      .filter(([name, value]) => name in blank && value != null && value !== '')
      .map(([name, value]) => [name, String(value)]),
  );

/** A number at home, or one abroad with its country's code. */
export const PHONE = /^(\d{2,4}[- ]?\d{6,8}|00[1-9]\d{6,14})$/;

const PORTALS = ['WUBA', 'NESTLE_CUSTOMER', 'THE_ROOM'];

/** Only customers of the portals came through the port of a colleague. */
export const hasPortPerson = ({ customerTypeEnum, orderChannelEnum }: CustomerForm) =>
  customerTypeEnum === 'PLATFORM' && PORTALS.includes(orderChannelEnum);

/** The number that the customer called from, in clear. */
export const callerOf = ({ callerNumber, callerNumberNature }: CustomerForm) =>
  callerNumberNature || callerNumber;

export const isMain = ({ major, phone }: Phone) => major && !!phone;

export const newPhone = (phone = ''): Phone => ({
  orderContactEnum: 'PHONE_FROM_BROKER',
  phone,
  major: false,
});
