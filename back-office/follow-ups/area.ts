import type { RoomFollowRecord } from '../../app/domain/houses/roomFollows.ts';
import { type Answers, type Ask, page, Refusal } from '../answers.ts';
import type { Area } from '../area.ts';
import { DAY } from '../calendar.ts';
import { houseAsked } from '../houses/detail/houseAsked.ts';
import { followUpsOf, openFollowUps, writeFollowUp } from './books.ts';

/** A recorded call is its maker's own until he shares it. */
function heardBy({ office, person, query }: Ask, subject: string) {
  const { followInfoEnum, positionName, operatorName = '', verify } = query;
  return followUpsOf(office, subject)
    .filter((row) => !row.audioFileUrl || row.shareAudio || row.createOperatorId === person.id)
    .filter(({ audioFileUrl }) => followInfoEnum !== 'FOLLOW_AUDIO' || audioFileUrl)
    .filter(({ createOperatorName }) => createOperatorName?.includes(operatorName))
    .filter((row) => verify !== 'true' || isProof(row))
    .filter(({ peoplePositionName = '' }) => !positionName || isOfKind(peoplePositionName, positionName));
}

/** Only a call that was made lately, and to a contact of the house, proves anything. */
const isProof = ({ contactName, createTime }: RoomFollowRecord) =>
  !!contactName && createTime! > Date.now() - 7 * DAY;

/** Leaders and assistants are brokers, too. */
const isOfKind = (position: string | null, kind: string) =>
  kind === '经纪人' ? !['商务经理', '品质'].includes(position!) : position === kind;

const asShared = ({ followInfo, peopleOrgName, ...row }: RoomFollowRecord): RoomFollowRecord => ({
  ...row,
  info: followInfo,
  creator: peopleOrgName,
});

const shared = (id: unknown) => `share ${id}`;

const answers: Answers = {
  'GET /security/followinfo/followinfo/pageRoomFollowInfo': (ask) =>
    page(heardBy(ask, houseAsked(ask).roomId), ask.query),
  'POST /security/followinfo/followinfo/saveRoomFollowInfo'(ask) {
    const house = houseAsked(ask);
    writeFollowUp(ask.office, house.roomId, ask.person, ask.body.followInfo);
    house.followTime = Date.now();
    return true;
  },
  'GET /security/shareRoom/shareOffice/pageShareRoomFollow': (ask) =>
    page(heardBy(ask, shared(ask.query.shareRoomId)).map(asShared), ask.query),
  'POST /security/shareRoom/shareOffice/saveShareRoomFollowInfo'({ office, person, body }) {
    writeFollowUp(office, shared(body.shareRoomId), person, body.info);
    return true;
  },
  'POST /security/followinfo/followinfo/changeShareAudio'({ office, person, body }) {
    const { written } = office.followUps;
    for (const [subject, rows] of written) {
      const row = rows.find(({ id }) => id === body.id);
      if (!row) continue;
      if (row.createOperatorId !== person.id) throw new Refusal('E0007', '只能设置自己的录音');
      const changed = { ...row, shareAudio: body.shareAudio };
      written.set(
        subject,
        rows.map((each) => (each === row ? changed : each)),
      );
      return true;
    }
    throw new Refusal('E0001', '跟进不存在');
  },
};

/** What is written about houses and shared offices, and the calls that were recorded. */
export const followUps: Area<typeof openFollowUps> = { open: openFollowUps, answers };
