/*
 * Turns the two kinds of sale contract into labelled rows for FactTable. Both write their period
 * through term, so missing days look the same.
 */
import { contractDay } from '../../../core/time/dates';
import type { RoomEntrustRecord, SaleCommitteeRecord } from '../../../domain/contracts/saleContracts';
import type { Fact } from '../../../widgets/details/FactTable';

/**
 * A missing day becomes '--' and keeps its side, so a contract without an end reads as its first
 * day followed by 至 --.
 */
const term = (start: number | null, end: number | null) =>
  [start, end].map((day) => contractDay(day) ?? '--').join(' 至 ');

export const entrustFacts = (entrust: RoomEntrustRecord): Fact[] => [
  { label: '委托价格', text: entrust.entrustPrice, unit: '万元' },
  { label: '房产证价', text: entrust.propertyPrice, unit: '万元' },
  { label: '评估价', text: entrust.evaluationPrice, unit: '万元' },
  { label: '委托起止时间', text: term(entrust.entrustStartime, entrust.entrustEndtime) },
  { label: '委托备注', text: entrust.remark },
];

/**
 * Any type other than EXCLUSIVE is called 普通委卖. The row for the property number has shown set to
 * false when there is no number.
 */
export const committeeFacts = (committee: SaleCommitteeRecord): Fact[] => [
  { label: '委卖类型', text: committee.saleCommitteeTypeEnum === 'EXCLUSIVE' ? '独家委卖' : '普通委卖' },
  { label: '房产编号', text: committee.propertyNumber, shown: !!committee.propertyNumber },
  { label: '委卖价格', text: committee.committeePrice, unit: '万元' },
  { label: '委卖起止时间', text: term(committee.committeeStarttime, committee.committeeEndtime) },
  { label: '认证编码', text: committee.certificationNumber },
];
