/*
 * Lets brokers file, change and ask to revoke the sales contract that a house carries as
 * `committee`, and lets the office decide. A filed contract starts as `TO_AUDIT`; the audit turns
 * it into `PASS` and verifies the house, or into `MODIFIED` with reasons, and an edit puts it back
 * in audit. Revocation runs beside this: the request waits in `office.entrustment.revocations`
 * while the contract stays on the house until the office grants it.
 */
import type {
  CommitteeAuditReason,
  CommitteeImage,
  JoiningImage,
  SaleCommitteeRecord,
  SentCommittee,
} from '../../../app/domain/contracts/saleContracts.ts';
import { type Acts, type Answers, type Ask, type Asker, Refusal, withRight } from '../../answers.ts';
import { midnightInChina } from '../../calendar.ts';
import type { House } from '../../houses/stock/house.ts';
import { houseToRead, houseWith } from '../../houses/whose.ts';
import { aboutHouse } from '../../workbench/houseTexts.ts';
import { notifyBroker } from '../../workbench/notifications/notifyBroker.ts';
import { typedNumber } from '../../typed.ts';
import { verifyHouse } from '../verification/verifyHouse.ts';
import { committeeToChange, committeeToRead } from '../whose.ts';
import { filed } from './filed.ts';

/**
 * Builds the whole record anew from the form, so an edit goes through the same checks as a first
 * filing and returns to `TO_AUDIT`. The id is derived from the room, 101009 giving `6101009`, and
 * therefore survives edits.
 */
function recordOf({ office }: Ask<unknown, unknown>, house: House, form: SentCommittee): SaleCommitteeRecord {
  const { saleCommitteeTypeEnum, propertyNumber, certificationNumber, images } = form;
  const { committeePrice, committeeStarttime, committeeEndtime } = form;
  if (!saleCommitteeTypeEnum || !certificationNumber || !committeePrice || !images?.length)
    throw new Refusal('E0001', '委卖信息不完整');
  return {
    committeeId: `6${house.roomId}`,
    roomId: house.roomId,
    roomNo: house.roomNo,
    saleCommitteeTypeEnum,
    propertyNumber: propertyNumber ?? null,
    committeePrice: typedNumber(committeePrice) ?? 0,
    committeeStarttime: midnightInChina(committeeStarttime),
    committeeEndtime: midnightInChina(committeeEndtime),
    certificationNumber,
    saleCommitteeAuditTypeEnum: 'TO_AUDIT',
    images: filed(office, images),
  };
}

/**
 * Writes three fields that have to agree. With a null contract and no operator it empties the
 * house, which is how a granted revocation ends.
 */
const keep = (house: House, committee: SaleCommitteeRecord | null, operatorId = '') =>
  Object.assign(house, {
    committee,
    committeeOperatorId: operatorId,
    exclusiveCommittee: committee?.saleCommitteeTypeEnum === 'EXCLUSIVE',
  } satisfies Partial<House>);

/** The kind of a new file may come under either name. */
const joined = ({
  entrustImageTypeEnum,
  entrustImageTypeEnumDesc,
  ...file
}: JoiningImage): CommitteeImage => ({
  ...file,
  committeeImageTypeEnum: file.committeeImageTypeEnum ?? entrustImageTypeEnum,
});

/** The contract holds until the office has decided. */
function askToRevoke(ask: Asker, { roomId, revokeRemark, images }: SentCommittee) {
  const { entrustment } = ask.office;
  const { house } = committeeToChange(ask, roomId);
  if (!revokeRemark || !images?.length) throw new Refusal('E0001', '请填写撤销理由并上传证据');
  // The entry in the map is what marks a request as open. It blocks a second one until
  // `auditRevocation` deletes it, whichever way the office decides.
  if (entrustment.revocations.has(house.roomId))
    throw new Refusal('E0001', '撤销申请正在审核中，请勿重复提交');
  entrustment.revocations.set(house.roomId, { revokeRemark, images });
  return true;
}

export const committeeAnswers: Answers = {
  'GET /security/sale/committee/getSaleCommitteeDetail': (ask) => {
    // The contract is found by its own id, but the right to read it is checked by its room. An
    // unknown id gives null, not a refusal.
    const house = ask.office.houses.list.find(({ committee }) => committee?.committeeId === ask.query.id);
    return house ? committeeToRead(ask, house.roomId) : null;
  },
  'GET /security/sale/committee/getSaleCommitteeDetailByRoomId': (ask) => committeeToRead(ask, ask.query.id),
  'POST /security/sale/committee/saveSaleCommittee': withRight('KVV_SALE_COMMITTEE_EDIT', (ask) => {
    const { person, body } = ask;
    // Requests to revoke come in by this same route and have to branch off first, because the
    // check below refuses a house that has a contract.
    if (body.revoke) return askToRevoke(ask, body);
    const house = houseToRead(ask, body.roomId);
    if (house.committee) throw new Refusal('E0001', '该房源已有委卖信息');
    keep(house, recordOf(ask, house, body), person.id);
    house.committeeTime = Date.now();
    return true;
  }),
  'POST /security/sale/committee/editSaleCommittee': withRight('KVV_SALE_COMMITTEE_EDIT', (ask) => {
    const { person, body } = ask;
    const { house, committee } = committeeToChange(ask, body.roomId);
    if (committee.committeeId !== body.committeeId) throw new Refusal('E0001', '委卖信息不存在');
    // An edit sends its files as differences, and the list made here overrides `images` from the
    // body. With F1 and F2 stored, F1 deleted and one file added, the record keeps F2 and numbers
    // the new file. If nothing remains, `recordOf` refuses the edit.
    const dropped = body.deleteImages.map(({ id }) => id);
    const kept = (committee.images ?? []).filter(({ id }) => !dropped.includes(id));
    const added = body.saveImages.map(joined);
    if (added.some(({ committeeImageTypeEnum: kind }) => !kind)) throw new Refusal('E0001', '请选择文件类型');
    keep(house, recordOf(ask, house, { ...body, images: [...kept, ...added] }), person.id);
    return true;
  }),
};

export const committeeActs: Acts = {
  /** The office accepts the contract of `roomId`, or sends it back with `reasons`. */
  auditCommittee(office, { roomId, reasons }) {
    const house = houseWith(office, roomId);
    const { committee, committeeOperatorId } = house;
    if (committee?.saleCommitteeAuditTypeEnum !== 'TO_AUDIT')
      throw new Error('No contract of this house is in audit.');
    const about = aboutHouse(house);
    // A missing or empty list of reasons means that the contract is accepted.
    if (reasons?.length) {
      const reasonTypeEnumList = reasons as CommitteeAuditReason[];
      house.committee = { ...committee, saleCommitteeAuditTypeEnum: 'MODIFIED', reasonTypeEnumList };
      const ids = { ...about.ids, roomNo: house.roomNo, committeeId: committee.committeeId };
      const text = '的委卖信息有误，请修改后重新提交';
      notifyBroker(office, committeeOperatorId, 'COMMITTEE_UPDATE', { ...about, ids, text });
      return;
    }
    house.committee = { ...committee, saleCommitteeAuditTypeEnum: 'PASS', reasonTypeEnumList: null };
    verifyHouse(office, house);
    notifyBroker(office, committeeOperatorId, 'COMMITTEE_PASS', about);
  },
  /** The office lets the contract of `roomId` end early, or keeps it with `passes: false`. */
  auditRevocation(office, { roomId, passes = true }) {
    const house = houseWith(office, roomId);
    // `delete` tells whether there was a request and closes it in the same step, so after a
    // rejection the broker can ask again.
    if (!office.entrustment.revocations.delete(house.roomId))
      throw new Error('Nobody has asked to revoke a contract of this house.');
    // Has to be read before `keep`, which clears the operator; otherwise there would be nobody
    // left to notify.
    const operatorId = house.committeeOperatorId;
    if (passes) keep(house, null);
    const type = passes ? 'COMMITTEE_REVOKED' : 'COMMITTEE_REVOKE_REJECT';
    notifyBroker(office, operatorId, type, aboutHouse(house));
  },
};
