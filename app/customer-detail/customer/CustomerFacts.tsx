/*
 * Builds the two tables of a customer's details: where he came from and what he is looking for.
 * Each table is a list of facts made from the order, with optional actions such as copying the
 * order number or asking for the full account. The wishes depend on whether he wants a shared
 * office, and those he hasn't named are hidden.
 */
import {
  areaText,
  businessTypeText,
  placeText,
  priceText,
  stationText,
} from '../../business/customers/customerTexts';
import { copyText } from '../../core/native/copyText';
import { joined, spread } from '../../core/tool/texts';
import type { CustomerOrder } from '../../domain/customers/customerOrder';
import { DetailSection } from '../../widgets/details/DetailSection';
import { type Fact, FactTable } from '../../widgets/details/FactTable';

type Props = {
  order: CustomerOrder;
  /** Asks for the unmasked account. */
  onLook: () => void;
};

export const CustomerFacts = ({ order, onLook }: Props) => (
  <>
    <DetailSection title="客户信息">
      <FactTable facts={originFacts(order, onLook)} />
    </DetailSection>
    <DetailSection title="客户意向:">
      <FactTable facts={demandFacts(order)} />
    </DetailSection>
  </>
);

/**
 * The colons are part of these labels, as in the rest of `originFacts`. `demandFacts` adds its own
 * at the end, after the labels are spaced.
 */
const messengers = { WECHAT: '微信:', QQ: 'QQ:' };

/**
 * `onLook` is passed through to the account's row, as the request for the full account belongs to
 * the parent.
 */
function originFacts(order: CustomerOrder, onLook: () => void): Fact[] {
  const { orderNo, orderThirdPlatformEnum: messenger, orderThirdPlatformAccount: account } = order;
  // A star in the account marks it as masked. Only then does its row get the action 查看; otherwise
  // the spread of `false` adds no fields. A missing account counts as not masked.
  const isMasked = !!account?.includes('*');
  // The messenger's row is built even if there is no messenger. `QQ` then merely gives the lookup
  // a valid key, and `shown` keeps the row hidden.
  return [
    { label: '订单编号:', text: orderNo, action: '复制', press: () => void copyText(orderNo, '复制成功') },
    { label: '来电时间:', text: order.callTimeDesc },
    { label: '渠道来源:', text: joined([order.orderChannelEnumDesc, order.orderSourceEnumDesc], '-') },
    { label: '进线方式:', text: order.orderLineTypeEnumDesc },
    { label: '公司行业:', text: order.orderCompanyIndustryEnumDesc },
    {
      label: messengers[messenger ?? 'QQ'],
      shown: !!messenger,
      text: account,
      ...(isMasked && { action: '查看', press: onLook }),
    },
    { label: '公司名称:', text: order.companyName },
  ];
}

/**
 * A shared office is described by seats and sites, other wishes by area and gardens. The pairs sit
 * at the same places in the list, so both kinds read in the same order.
 */
function demandFacts(order: CustomerOrder): Fact[] {
  const isShare = order.intentionType === 'SHARE';
  // `shown` is set only for the business type and the place, which therefore stay even with an
  // empty text. The other rows leave it out and get their default from the text in the last step:
  // an empty remark gives `false` and hides its row.
  const wanted: Fact[] = [
    { label: '业务类型', text: businessTypeText(order), shown: true },
    isShare ? { label: '工位', text: stationText(order) } : { label: '面积', text: areaText(order) },
    { label: '价格', text: priceText(order) },
    {
      label: '位置',
      shown: true,
      text: joined(
        [
          order.intentionCityName,
          placeText('区域', order.intentionRegionNames),
          placeText('商圈', order.intentionBusinessAreaNames),
        ],
        ';',
      ),
    },
    isShare
      ? { label: '网点', text: order.intentionWebsiteNames }
      : { label: '楼盘', text: order.intentionGardenNames },
    { label: '装修', text: order.roomDecorationEnumDesc },
    { label: '备注', text: order.requirement },
  ];
  // Leaves out wishes that the customer hasn't named.
  return wanted.map(({ label, text, shown = !!text }) => ({ label: spread(label) + ':', text, shown }));
}
