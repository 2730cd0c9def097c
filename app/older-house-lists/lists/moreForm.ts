/*
 * Decides which filters a list offers under 更多. Sections that don't depend on the list are built
 * once as constants, and `moreForm` picks from them by page type, lease, use and `isBrief`. The
 * features are put together for each call, because `featuresOf` removes those that don't apply to
 * the lease or to brief lists.
 */
import { options } from '../../domain/enumItems';
import type { FilterForm } from '../../domain/filters/FilterForm';
import { flagLabels } from '../../domain/filters/flags';
import { actualUse, features, floor, officePattern, oneOf } from '../../domain/filters/sections';
import {
  roomDecorations,
  roomRentWays,
  roomSaleWays,
  roomStatuses,
  shopTypes,
} from '../../domain/houses/houses';
import type { ListedHouses, ListUse } from './houseKinds';

const labels = { ...flagLabels, record: '有备案', havingEntrust: '有委托', customPattern: '定制格局' };
/**
 * Taken from the keys of `labels`, so a feature without a label can't be listed in `byUse`.
 */
type Feature = keyof typeof labels;

const byUse: Record<ListUse, Feature[]> = {
  BUILDING: [
    'havingImg',
    'noImg',
    'hasPlaneImg',
    'havingKey',
    'elevator',
    'record',
    'doubleStructure',
    'directRent',
    'water',
    'roomNote',
    'highQualityRoom',
    'havingEntrust',
    'primaryAgent',
  ],
  SHOP: [
    'havingImg',
    'noImg',
    'hasPlaneImg',
    'havingKey',
    'record',
    'doubleStructure',
    'directRent',
    'water',
    'transferShop',
    'havingEntrust',
    'primaryAgent',
  ],
  FACTORY: [
    'havingImg',
    'noImg',
    'hasPlaneImg',
    'havingKey',
    'record',
    'directRent',
    'havingEntrust',
    'primaryAgent',
  ],
};

/**
 * A missing use gets the features of offices here, even in a brief list, which `moreForm` doesn't
 * otherwise treat as one of offices.
 */
function featuresOf({ lease, pageType, use = 'BUILDING', isBrief }: ListedHouses) {
  if (pageType === 'BUSINESS_AREA') {
    return features(options({ record: '可租赁备案', customPattern: '定制格局' }));
  }
  // What is named here is taken away from the features of the use. Offices to let have 13 and lose
  // `havingEntrust`, which leaves 12. A brief list of shops for sale loses five of its 11 and
  // keeps six.
  const unknown: Feature[] = lease === 'SALE' ? ['record', 'directRent'] : ['havingEntrust'];
  if (isBrief) unknown.push('noImg', 'hasPlaneImg', 'primaryAgent');
  const known = byUse[use].filter((feature) => !unknown.includes(feature));
  const isPicture = (feature: Feature) => feature === 'havingImg' || feature === 'noImg';
  return features([
    // Alternatives: a house can't both have and lack pictures.
    options(labels, ...known.filter(isPicture)),
    ...options(labels, ...known.filter((feature) => !isPicture(feature))),
  ]);
}

const surveyStates = { TO_SURVEY: '待实勘', TO_AUDIT: '待审核', END_SURVEY: '已通过', AUDIT_REJECT: '驳回' };
const survey = oneOf('实勘状态', 'roomSurveyStatusEnum', options(surveyStates));
const state = {
  RENT: oneOf('房源状态', 'roomProcessStatusEnum', options(roomStatuses, 'PUBLIC', 'RENTED', 'INFORMATION')),
  SALE: oneOf(
    '房源状态',
    'roomProcessStatusEnum',
    options(roomStatuses, 'PUBLIC_SALE', 'SOLD', 'INFORMATION'),
  ),
};
/**
 * `false` is a choice of its own here and differs from a missing value, which doesn't filter at
 * all.
 */
const primaryAgent = oneOf('一手代理', 'primaryAgent', [
  { value: true, label: '是' },
  { value: false, label: '否' },
]);
const way = {
  RENT: oneOf('租赁方式', 'roomRentWayEnum', options(roomRentWays)),
  SALE: oneOf('出售方式', 'roomRentWayEnum', options(roomSaleWays)),
};
const decoration = oneOf('装修', 'roomDecorationEnum', options(roomDecorations));
const shopType = oneOf('商铺类型', 'shopTypeEnum', options(shopTypes));
const factoryUse = oneOf(
  '厂房用途',
  'factoryUseTypeEnum',
  options({ PRODUCTION: '生产', DEPOSITORY: '仓库' }),
);
/**
 * Built like the features, but under a title of its own, so that it doesn't appear as a second 特色.
 */
const pattern = { ...features(options(labels, 'customPattern')), title: '格局筛选' };

/** The filters of a list under "更多". */
export function moreForm(list: ListedHouses): FilterForm {
  const { lease, pageType, use, isBrief } = list;
  // A full list without a use covers all uses and still gets the sections of offices; a brief one
  // doesn't.
  const isOffice = use === 'BUILDING' || (!use && !isBrief);
  const isCentre = pageType === 'BUSINESS_AREA';
  // The order here is the order of the sections. The filter at the end removes only `false`, so a
  // condition that gave `undefined` would leave a hole in the form.
  return [
    pageType === 'myHouse' && survey,
    pageType === 'noHouse' && state[lease],
    !isBrief && primaryAgent,
    way[lease],
    isOffice && decoration,
    featuresOf(list),
    isOffice && !isBrief && actualUse,
    use === 'SHOP' && shopType,
    use === 'FACTORY' && factoryUse,
    isOffice && !isCentre && floor,
    isOffice && !isCentre && pattern,
    isOffice && !isCentre && officePattern,
  ].filter((section) => section !== false);
}
