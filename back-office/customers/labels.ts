/*
 * Brings together the labels for the codes in customer records and uses them in two ways.
 * `described` ties each field of a record to its table of labels, while `choiceAnswers` offers the
 * tables as lists to choose from. Channels and sources are offered in a shorter form than they are
 * described, so a code can have a label without being a choice.
 */
import { orderContactKinds } from '../../app/domain/customers/customerOrder.ts';
import {
  businessSegments,
  customerTypes,
  extensionChannels,
  intentionTypes,
  orderChannels,
  orderFollowStatuses,
  orderFollowTypes,
  orderLineTypes,
  orderPutOffReasons,
  orderRequirementTypes,
  orderSources,
  requirementTypes,
} from '../../app/domain/customers/customers.ts';
import { items } from '../../app/domain/enumItems.ts';
import type { Answers } from '../answers.ts';
import { labels } from '../houses/labels.ts';
import { describer } from '../tables/described.ts';

/**
 * The codes are also the type of the trades in companies.ts, so removing one that is used there no
 * longer compiles.
 */
export const industries = {
  INTERNET: '互联网/软件',
  FINANCE: '金融/投资',
  TRADE: '贸易/批发',
  EDUCATION: '教育/培训',
  CATERING: '餐饮',
  DESIGN: '设计/传媒',
  MANUFACTURE: '生产制造',
  LOGISTICS: '物流/仓储',
  OTHER: '其他',
};

/**
 * The keys must match the field names in the records. Two fields share requirementTypes. For
 * orderChannelEnum two tables are merged, and if both had the same code, the extension channel's
 * label would win.
 */
export const described = describer({
  customerTypeEnum: customerTypes,
  orderFollowTypeEnum: orderFollowTypes,
  orderFollowStatusEnum: orderFollowStatuses,
  orderPutOffReasonEnum: orderPutOffReasons,
  orderRequirementTypeEnum: orderRequirementTypes,
  businessSegmentsEnum: businessSegments,
  requirementTypeEnum: requirementTypes,
  newRequirementTypeEnum: requirementTypes,
  intentionType: intentionTypes,
  orderChannelEnum: { ...orderChannels, ...extensionChannels },
  orderSourceEnum: orderSources,
  orderLineTypeEnum: orderLineTypes,
  orderCompanyIndustryEnum: industries,
  orderContactEnum: orderContactKinds,
  roomDecorationEnum: labels.roomDecorationEnum,
});

// Left out of the choices: their labels stand there already, with another code.
const { MARKETING_TOOL, ...channels } = orderChannels;
/**
 * What remains is a new object; orderSources itself keeps the three codes, and `described` goes on
 * using it whole.
 */
const { EXTRANET_PC, EXTRANET_WAP, EXTRANET_KIV, ...sources } = orderSources;

/**
 * A code added to one of these tables becomes a choice by itself, unless it is taken out above.
 * The extension channels are not offered here.
 */
export const choiceAnswers: Answers = {
  'GET /openapi/combo/order/queryBusinessSegmentsEnum': () => items(businessSegments),
  'GET /openapi/combo/order/queryRequirementTypeEnum': () => items(requirementTypes),
  'GET /openapi/combo/order/queryOrderChannelEnum': () => items(channels),
  'GET /openapi/combo/order/queryOrderSourceEnum': () => items(sources),
  'GET /openapi/combo/order/queryOrderLineTypeEnum': () => items(orderLineTypes),
  'GET /openapi/combo/enums/queryRentTypeEnum': () => items(intentionTypes),
  'GET /openapi/combo/enums/queryOrderCompanyIndustryEnum': () => items(industries),
};
