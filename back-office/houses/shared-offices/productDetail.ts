/*
 * Builds the full record of one product for its detail page. It lays three sets of fields over
 * each other: the facts of the outlet, the record that lists show, and the particulars invented
 * here. The person who entered the product, the city's id and the contacts are then looked up and
 * added.
 */
import type { ShareRoomRecord } from '../../../app/domain/houses/outlets/shareRoomRecord.ts';
import { cities } from '../../geography/cities.ts';
import { diceOf } from '../../invention/dice.ts';
import type { Office } from '../../office.ts';
import { labels } from '../labels.ts';
import { contactsFor } from './contacts.ts';
import { outletFacts } from './outletRecord.ts';
import type { Product } from './product.ts';
import { productRecord } from './products.ts';

const remarks = ['', '', '可免费试用一天，含两小时会议室。'];
const commissions = ['', '签约一年以上：佣金一个月租金。\n签约半年：佣金半个月租金。'];

/** The fields that lists of products leave out. */
export function particularsOf({
  shareRoomId,
  type,
  stationAmount,
  incStation,
  keyType,
  outlet,
}: Product): Partial<ShareRoomRecord> {
  const dice = diceOf(shareRoomId);
  // Structure and decoration belong to the building, so they are rolled with the outlet's dice and
  // agree for all its products.
  const ofOutlet = diceOf(`outlet ${outlet.websiteId}`);
  // Needed twice: the remark about the increase is only rolled when there is one.
  const increasePoint = dice('increase').pick([0, 5, 8]);
  // Only private offices name a range of seats, from their own size to two more: 6 gives 6 to 8.
  // For other types the spread adds no fields at all.
  return {
    structureDesc: ofOutlet('structure').pick(Object.values(labels.roomStructureEnum)),
    decorationDesc: ofOutlet('decoration').pick(['精装修', '普通装修', '']),
    incStationNeedPay: incStation === 'Y' ? dice('paidSeats').pick(['Y', 'N']) : null,
    ...(type === 'PRIVATE_OFFICE' && {
      minStorageStation: stationAmount,
      maxStorageStation: stationAmount + 2,
    }),
    keyTypeRemark: keyType && dice('keyRemark').pick(['', '前台领取，报产品编号']),
    leaseTaxDesc: dice('tax').pick(Object.values(labels.roomLeaseTaxEnum)),
    paymentWayDesc: dice('deposit').pick(['押一', '押二', '']),
    paymentMoneyDesc: dice('payment').pick(['付一', '付三']),
    minLeasePeriod: dice('leasePeriod').pick([0, 3, 6, 12]),
    freeDays: dice('freeDays').pick([0, 7, 30]),
    increasePoint,
    increasePointRemark: increasePoint ? dice('increaseRemark').pick(['', '第二年起']) : '',
    commissionContent: dice('commission').pick(commissions),
    remark: dice('remark').pick(remarks),
  };
}

export function productDetail({ account }: Office, product: Product): ShareRoomRecord {
  // May find nobody, and then position and organisation stay undefined.
  const expander = account.persons.find(({ id }) => id === product.expandId);
  const facts = outletFacts(product.outlet);
  // Later spreads win. The outlet's facts may name two floors, but the product's record replaces
  // them with its single one. Contacts lose their number here, since phone may be masked or null
  // and the full number would give it away.
  return {
    ...facts,
    ...productRecord(product),
    ...particularsOf(product),
    shareAreaImages: facts.websiteShareAreaModelList?.flatMap(({ images }) => images ?? []),
    cityId: cities.find(({ code }) => code === product.garden.cityCode)?.id,
    expandPositionName: expander?.positionName,
    expandOrgName: expander?.orgName,
    websiteContactModels: contactsFor(product).map(({ number, ...contact }) => contact),
  };
}
