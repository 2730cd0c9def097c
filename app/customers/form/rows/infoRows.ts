/*
 * Describes the rows that say who a customer is and how he reached the broker. The rows are data:
 * their functions are asked with the form, so a choice in one row, such as the customer type,
 * decides which rows follow and what they offer. Locks come from the `locked` list that is worked
 * out when the form is loaded. The phone rows are spliced in between the line type and the
 * company. The fields stand in the same order as in `customerChecks`, so the first fault reported
 * belongs to the topmost faulty row.
 */
import { openPicker } from '../../../core/navigation/openPicker';
import { digitsOf } from '../../../core/tool/texts';
import { customerTypes, orderChannels } from '../../../domain/customers/customers';
import { items } from '../../../domain/enumItems';
import type { FormRow } from '../../../widgets/forms/FormRow';
import { type CustomerForm, hasPortPerson } from '../customerForm';
import { phoneRows } from './phoneRows';

type Row = FormRow<CustomerForm>;

/**
 * Takes the field first and the form later, so that a row can name its field once. `locked` was
 * filled from the loaded values and leaves out fields that were empty then: a known customer
 * without a channel gets an open channel row, one with a channel a locked row.
 */
const isLocked =
  (field: keyof CustomerForm) =>
  ({ locked }: CustomerForm) =>
    locked.includes(field);

/**
 * An empty type is not from the platform here, whereas the source row is hidden only for ONESELF
 * and so shows for an empty type.
 */
const isFromPlatform = ({ customerTypeEnum }: CustomerForm) => customerTypeEnum === 'PLATFORM';
/**
 * The same four variants for which `loadTypeRight` answers true without asking for the broker's
 * right. A new kind of lead has to be added in both places.
 */
const LEADS = ['dillAdd', 'dillAddIm', 'SHARE_CLUE', 'dillAddClue'];
/**
 * Goes by the variant, not by the customer type, so a lead keeps its line type and house rows
 * whatever type it carries.
 */
const isFromLead = ({ variant }: CustomerForm) => LEADS.includes(variant);

/** The channels by which a broker finds customers himself. */
const ownChannels = items(
  orderChannels,
  ...(['WUBA', 'NESTLE_CUSTOMER', 'REGULAR_CUSTOMER', 'OTHERS_INTRODUCTION', 'MARKETING', 'OTHER'] as const),
);

export const infoRows: Row[] = [
  {
    label: '客户类型',
    kind: 'select',
    field: 'customerTypeEnum',
    nameField: 'customerTypeEnumDesc',
    options: items(customerTypes, 'ONESELF', 'PLATFORM'),
    required: true,
    locked: isLocked('customerTypeEnum'),
  },
  {
    label: '客户姓名',
    kind: 'text',
    field: 'customerName',
    placeholder: '输入客户姓名',
    maxLength: 10,
    required: true,
  },
  {
    label: '业务板块',
    kind: 'select',
    field: 'businessSegmentsEnum',
    nameField: 'businessSegmentsEnumDesc',
    url: '/openapi/combo/order/queryBusinessSegmentsEnum',
    placeholder: '选择业务板块',
    required: true,
    locked: isLocked('businessSegmentsEnum'),
  },
  {
    label: '需求类型',
    kind: 'select',
    field: 'requirementTypeEnum',
    nameField: 'requirementTypeEnumDesc',
    url: '/openapi/combo/order/queryRequirementTypeEnum',
    placeholder: '选择需求类型',
    locked: isLocked('requirementTypeEnum'),
    cleared: { requirementTypeEnum: '', requirementTypeEnumDesc: '' },
  },
  {
    label: '渠道',
    kind: 'select',
    field: 'orderChannelEnum',
    nameField: 'orderChannelEnumDesc',
    // Only the broker's own customers get the fixed list. For other types this gives undefined,
    // which leaves the row with just its `url`.
    options: ({ customerTypeEnum }) => (customerTypeEnum === 'ONESELF' ? ownChannels : undefined),
    url: '/openapi/combo/order/queryOrderChannelEnum',
    placeholder: '选择渠道',
    required: true,
    locked: isLocked('orderChannelEnum'),
  },
  {
    label: '来源',
    kind: 'select',
    field: 'orderSourceEnum',
    nameField: 'orderSourceEnumDesc',
    url: '/openapi/combo/order/queryOrderSourceEnum',
    placeholder: '选择客户来源',
    required: true,
    // ONESELF customers have no source to choose. The check for a missing source goes by
    // `mayChangeType` instead, so the two conditions must be kept in step.
    shown: ({ customerTypeEnum }) => customerTypeEnum !== 'ONESELF',
    locked: isLocked('orderSourceEnum'),
  },
  {
    label: '进线方式',
    kind: 'select',
    field: 'orderLineTypeEnum',
    nameField: 'orderLineTypeEnumDesc',
    url: '/openapi/combo/order/queryOrderLineTypeEnum',
    placeholder: '选择进线方式',
    required: true,
    // A known customer who is neither from the platform nor a lead still shows a line type that he
    // already has. Without one the row stays away, so that nobody is asked for it.
    shown: (form) =>
      isFromPlatform(form) || isFromLead(form) || (form.variant === 'edit' && !!form.orderLineTypeEnum),
    locked: isLocked('orderLineTypeEnum'),
  },
  ...phoneRows,
  {
    label: '公司行业',
    kind: 'select',
    field: 'orderCompanyIndustryEnum',
    nameField: 'orderCompanyIndustryEnumDesc',
    url: '/openapi/combo/enums/queryOrderCompanyIndustryEnum',
    placeholder: '选择公司行业',
    required: true,
  },
  { label: '公司名称', kind: 'text', field: 'companyName', placeholder: '输入公司名称', maxLength: 30 },
  {
    key: 'messenger',
    label: '社交账号',
    kind: 'radio',
    field: 'orderThirdPlatformEnum',
    options: [
      { id: 'WECHAT', name: '微信' },
      { id: 'QQ', name: 'QQ' },
    ],
  },
  {
    label: '微信',
    kind: 'text',
    field: 'orderThirdPlatformAccountWexin',
    placeholder: '请输入',
    maxLength: 20,
    shown: ({ orderThirdPlatformEnum }) => orderThirdPlatformEnum === 'WECHAT',
  },
  {
    label: 'QQ',
    kind: 'digits',
    field: 'orderThirdPlatformAccountQQ',
    clean: digitsOf,
    placeholder: '请输入',
    maxLength: 20,
    shown: ({ orderThirdPlatformEnum }) => orderThirdPlatformEnum === 'QQ',
  },
  {
    label: '来电时间',
    kind: 'dateTime',
    field: 'callTime',
    // Only this variant demands the time. If the lead brings one, `lockedIn` locks it; if not, the
    // row stays open to be filled in.
    required: ({ variant }) => variant === 'dillAdd',
    locked: isLocked('callTime'),
    cleared: { callTime: '' },
  },
  {
    label: '进线房源',
    kind: 'text',
    field: 'lineRoom',
    placeholder: '请输入',
    maxLength: 100,
    // Unlike the line type, there is no exception for known customers: with the type ONESELF the
    // row is hidden in the edit variant.
    shown: (form) => isFromPlatform(form) || isFromLead(form),
  },
  {
    label: '端口人',
    kind: 'pick',
    nameField: 'portPersonName',
    placeholder: '请选择端口人',
    shown: hasPortPerson,
    // `change` itself is the callback, so the picker's answer goes into the form as it is and must
    // use the form's own field names.
    open: (_, change) => openPicker('PortPersonSearch', {}, change),
    cleared: { portPersonId: '', portPersonName: '' },
  },
];
