/*
 * Gives `describer` one table of labels for each enum field of leads and customers.
 */
import {
  customerTypes,
  extensionChannels,
  orderChannels,
  orderLineTypes,
  orderSources,
  businessSegments,
  requirementTypes,
} from '../../app/domain/customers/customers.ts';
import { clueTypes, ticketDispositions } from '../../app/domain/leads/leads.ts';
import { describer } from '../tables/described.ts';

/**
 * Where tables are merged, the later entry wins for a key that both hold, so the BUILDING label
 * must stay behind the spread of `requirementTypes`.
 */
export const described = describer({
  clueTypeEnum: clueTypes,
  ticketDispositionEnum: ticketDispositions,
  customerTypeEnum: customerTypes,
  orderChannelEnum: { ...orderChannels, ...extensionChannels },
  orderSourceEnum: orderSources,
  orderLineTypeEnum: orderLineTypes,
  businessSegmentsEnum: businessSegments,
  requirementTypeEnum: { ...requirementTypes, BUILDING: '写字楼' },
  leaseTypeEnum: {
    RENT: '出租',
    SALE: '出售',
    SHARE: '共享办公',
    FACTORY_RENT: '租厂房',
    FACTORY_SALE: '买厂房',
  },
});
