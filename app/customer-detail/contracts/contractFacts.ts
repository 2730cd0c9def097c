/*
 * Turns a contract record into the texts and rows that its page shows. `premisesFacts` and
 * `termFacts` build the two tables from the helpers for premises, counts and amounts, and pass
 * them through `lined` to space the labels. Missing values become empty texts here rather than
 * placeholders, which leaves the page free to drop them or to show `--`.
 */
import { sizedImage } from '../../core/http/pictureAddress';
import { isSome } from '../../core/tool/numbers';
import { joined, spread } from '../../core/tool/texts';
import type { BrokerShare, ContractRecord } from '../../domain/contracts/dealContracts';
import { firstName } from '../../domain/houses/names';
import { maskPhone } from '../../domain/persons/phoneMasks';
import type { Fact } from '../../widgets/details/FactTable';

/** The text for "成交楼盘": a house, or a product of a shared office. */
export function premisesText({ clinchType, gardenName, ...place }: ContractRecord) {
  const { buildingName, roomNumber, websiteName, name } = place;
  // A shared office has no room number and shows site and product as one word, such as 听潮社区 and
  // 4人间. Without a site the value stays empty, even if there is a product name.
  const room = clinchType === 'SHARE' ? websiteName && websiteName + (name ?? '') : roomNumber;
  return joined([firstName(gardenName), buildingName, room], ',');
}

/**
 * Units by product type. 平米 holds for customizable products that are let by area; `dealCount`
 * handles those let by seat.
 */
const counted = { PRIVATE_OFFICE: '间', OPEN_STATION: '个', CUSTOMIZABLE: '平米' };

/** How much of a shared office was let, in the unit of its product. */
export function dealCount({ clinchCount, contractOfShareRoomInfoVOs }: ContractRecord) {
  // Only the first product decides on the unit.
  const product = contractOfShareRoomInfoVOs?.[0];
  // The order of the checks matters: no count gives no text at all, while a count without a
  // product is still shown as a bare number.
  if (!isSome(clinchCount)) return '';
  if (!product) return String(clinchCount);
  const isBySeat = product.type === 'CUSTOMIZABLE' && product.customWay === 'STATION';
  // The unit is a string, so `+` joins: 3 and 间 give 3间. A type that `counted` doesn't know adds
  // nothing.
  return clinchCount + (isBySeat ? '个' : (counted[product.type] ?? ''));
}

/**
 * An amount of 0 counts as missing, too, and gives an empty text.
 */
export const yuan = (amount?: number | null) => (isSome(amount) ? `${amount}元` : '');

const lined = (facts: Fact[]) => facts.map((fact) => ({ ...fact, label: spread(fact.label) }));

/**
 * The second row depends on the kind of deal: a shared office states how much was let, a house its
 * area.
 */
export const premisesFacts = (contract: ContractRecord) =>
  lined([
    { label: '楼盘', text: premisesText(contract) },
    contract.clinchType === 'SHARE'
      ? { label: '成交数量', text: dealCount(contract) }
      : { label: '面积', text: contract.area, unit: '㎡' },
    { label: '月租金', text: yuan(contract.monthRentMoney) },
    { label: '位置', text: joined([contract.cityName, contract.regionName], ',') },
  ]);

/**
 * The two dates are joined with `~`, and the length of the lease takes its unit from the contract
 * itself.
 */
export const termFacts = (contract: ContractRecord) =>
  lined([
    { label: '承租人', text: contract.tenant },
    { label: '证件类型', text: contract.identificationEnumDesc },
    { label: '佣金', text: yuan(contract.commission) },
    { label: '合同期', text: joined([contract.contractMinDateDesc, contract.contractMaxDateDesc], '~') },
    { label: '租期', text: contract.rentYear, unit: contract.rentTypeEnumDesc ?? '' },
    { label: '合同编号', text: contract.contractNo },
    { label: '联系方式', text: maskPhone(contract.contactInformation, 'contract') },
    { label: '证件号码', text: contract.identificationNumber },
    { label: '签约日期', text: contract.signDateDesc },
    { label: '租金', text: yuan(contract.rentMoney) },
    { label: '备注', text: contract.remark },
  ]);

/**
 * Must match `participationRoleEnumDesc` letter for letter, since roles are compared by their
 * displayed text.
 */
const UNPAID = ['拓房人', '维护人', '摄影师', '分配客服'];

/** A broker's share of the deal. `OLD` contracts have shares only of the brokers who closed the deal. */
export function shareText(
  { orgName, proportion, performance, participationRoleEnumDesc }: BrokerShare,
  { contractTypeEnum }: ContractRecord,
) {
  // Both conditions must hold. The photographer 摄影师 gets no text in an `OLD` contract but the full
  // one in a `NEW` contract, and 成交人 gets it in both.
  if (contractTypeEnum === 'OLD' && UNPAID.includes(participationRoleEnumDesc)) return '';
  return [
    `所属部门：${orgName ?? ''}`,
    `比例：${proportion ?? 0}%`,
    `业绩：${yuan(performance) || '--'}`,
  ].join('\u2002');
}

/** The picture in the size of the viewer. Without the suffix the server crops it. */
export const wholePicture = (url: string) =>
  sizedImage(url, '750x556') + (url.indexOf('!vmra_') > 0 ? '_scale' : '?tailor=false');
