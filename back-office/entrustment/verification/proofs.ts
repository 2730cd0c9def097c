/*
 * Takes the evidence that a house exists and lets the office decide on it. A house goes from
 * `TO_VERIFY` to `TO_AUDIT` with its proof, to `LACK_OF_EVIDENCE` if the office wants more, and on
 * to `TO_DOUBLE_AUDIT` once that is sent. Acceptance ends in `verifyHouse`, while rejection
 * deletes the proof and lets the house wait again. The status stands on the house and in its
 * proof, so both have to change together.
 */
import type { RelatedRoomItem, SentProof, VerifyStatus } from '../../../app/domain/houses/verification.ts';
import { type Acts, type Answers, type Asker, page, Refusal } from '../../answers.ts';
import { DAY } from '../../calendar.ts';
import type { House } from '../../houses/stock/house.ts';
import { houseToRead, houseWith } from '../../houses/whose.ts';
import type { Office } from '../../office.ts';
import { aboutHouse, placeOf } from '../../workbench/houseTexts.ts';
import { notifyBroker } from '../../workbench/notifications/notifyBroker.ts';
import { houseToVerify, mayVerify } from '../whose.ts';
import { housesOfContact, relatedRoom } from './relatedRooms.ts';
import { verifyHouse } from './verifyHouse.ts';

/**
 * Replaces any earlier proof of the house, including its files and the office's remark. The id
 * comes from the room, 100036 giving `V100036`, and so stays the same from round to round.
 */
function keepProof(
  office: Office,
  house: House,
  proof: SentProof,
  roomVOS: readonly RelatedRoomItem[],
  verifyStatusEnum: VerifyStatus,
) {
  const { imageModels, videoModels, audioModels } = proof;
  // Each of the three lists may be empty, but not all of them. The check comes before the first
  // write, so a refusal leaves the house as it was.
  if (![...imageModels, ...videoModels, ...audioModels].length)
    throw new Refusal('E0001', '至少上传一种证据（图片/视频/音频）');
  house.verifyStatusEnum = verifyStatusEnum;
  office.entrustment.proofs.set(house.roomId, {
    id: `V${house.roomId}`,
    verifyStatusEnum,
    verifyRemark: '',
    imageModels,
    videoModels,
    audioModels,
    roomVOS,
  });
}

const waits = ({ verifyStatusEnum }: House) => verifyStatusEnum === 'TO_VERIFY';

/** The other houses for which the proof is meant. He hears which of them he has to leave out. */
const relatedHouses = (ask: Asker, roomIds: readonly string[]) =>
  roomIds.map((roomId) => {
    const house = houseToRead(ask, roomId);
    const isHis = mayVerify(house, ask.person);
    if (isHis && waits(house)) return house;
    // Others have to look up the number of the room.
    const name = isHis ? placeOf(house) : house.roomNo;
    throw new Refusal('E0001', `关联房源“${name}”已无法一起验真，请移除后重新提交`);
  });

export const proofAnswers: Answers = {
  'GET /security/verify/room/getVerifyDetailByRoomId': (ask) =>
    ask.office.entrustment.proofs.get(houseToVerify(ask, ask.query.id).roomId) ?? null,
  'POST /security/verify/room/verifyRoomProof'(ask) {
    const { office, body } = ask;
    const house = houseToVerify(ask, body.roomId);
    if (!waits(house)) throw new Refusal('E0001', '该房源不在待验真状态');
    // Checks all related houses before anything is stored, so one that does not fit refuses the
    // proof for all.
    const related = relatedHouses(ask, body.roomIds);
    keepProof(office, house, body, related.map(relatedRoom), 'TO_AUDIT');
    // Each related house gets a record of its own with the same files, and can be audited by its
    // own id. Only the house first named lists the others.
    for (const other of related) keepProof(office, other, body, [], 'TO_AUDIT');
    return true;
  },
  'POST /security/verify/room/complaintRoomProof'(ask) {
    const { office, body } = ask;
    const house = houseToVerify(ask, body.roomId);
    const known = office.entrustment.proofs.get(house.roomId);
    if (house.verifyStatusEnum !== 'LACK_OF_EVIDENCE' || known?.id !== body.id)
      throw new Refusal('E0001', '该房源无需补充证据');
    // The related houses are carried over from the first round; `roomIds` in the body is not read
    // here.
    keepProof(office, house, body, known.roomVOS ?? [], 'TO_DOUBLE_AUDIT');
    return true;
  },
  'GET /security/verify/room/pageVerifyRoomByContact': (ask) =>
    page(housesOfContact(ask, ask.query.roomId).map(relatedRoom), ask.query),
  'GET /security/verify/room/checkVerifyRoomByContact'(ask) {
    const { roomId, roomIds } = ask.query;
    // Leaves out the house itself, which the contact's list can contain.
    const allowed = housesOfContact(ask, roomId).filter((house) => house.roomId !== roomId);
    return page(allowed.filter((house) => roomIds.includes(house.roomId)).map(relatedRoom), ask.query);
  },
};

export const proofActs: Acts = {
  /** The office accepts the proof of `roomId`, asks for more (`remark`), or rejects it (`passes: false`). */
  auditProof(office, { roomId, remark, passes = true }) {
    const house = houseWith(office, roomId);
    const proof = office.entrustment.proofs.get(house.roomId);
    if (!proof || !['TO_AUDIT', 'TO_DOUBLE_AUDIT'].includes(house.verifyStatusEnum))
      throw new Error('No proof of this house is in audit.');
    const about = aboutHouse(house);
    // A remark takes precedence, whatever `passes` says.
    if (remark) {
      house.verifyStatusEnum = 'LACK_OF_EVIDENCE';
      house.verifyTime = Date.now() + DAY;
      // The proof keeps its id and files while more is awaited, because `complaintRoomProof`
      // compares that id.
      const answer = { verifyStatusEnum: house.verifyStatusEnum, verifyRemark: String(remark) };
      office.entrustment.proofs.set(house.roomId, { ...proof, ...answer });
      notifyBroker(office, house.expandId, 'LACK_OF_EVIDENCE', about);
    } else if (passes) {
      verifyHouse(office, house);
      notifyBroker(office, house.expandId, 'VERIFY_PASS', about);
    } else {
      // The broker can send another proof until his time has run out.
      house.verifyStatusEnum = 'TO_VERIFY';
      // With the proof gone, `getVerifyDetailByRoomId` answers null until a new one is sent.
      office.entrustment.proofs.delete(house.roomId);
      notifyBroker(office, house.expandId, 'VERIFY_REJECT', about);
    }
  },
};
