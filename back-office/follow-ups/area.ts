/*
 * Lists, writes and shares follow-ups, for houses as well as for shared offices. Requests that
 * name a house or product pass `houseToRead` or `productToRead` first, and what comes back gives
 * the subject under which `books.ts` keeps the rows. Sharing a recording names only the row, so
 * `ownFollowUp` has to search for its subject.
 */
import type { RoomFollowRecord } from '../../app/domain/houses/roomFollows.ts';
import { type Answers, type Asker, page } from '../answers.ts';
import type { Area } from '../area.ts';
import { DAY } from '../calendar.ts';
import { houseToRead, productToRead } from '../houses/whose.ts';
import { openFollowUps, subjectOfProduct, writeFollowUp } from './books.ts';
import { followUpsFor, ownFollowUp } from './whose.ts';

type Filter = { followInfoEnum?: string; positionName?: string; operatorName?: string; verify?: string };

function listed(ask: Asker & { query: Filter }, subject: string) {
  const { followInfoEnum, positionName, operatorName = '', verify } = ask.query;
  // `followUpsFor` has already left out calls that this broker may not hear. The filters then
  // narrow one after the other, and one that was not asked for lets rows pass: the default `''` is
  // part of every name.
  return followUpsFor(ask, subject)
    .filter(({ audioFileUrl }) => followInfoEnum !== 'FOLLOW_AUDIO' || audioFileUrl)
    .filter(({ createOperatorName }) => createOperatorName?.includes(operatorName))
    .filter((row) => verify !== 'true' || isProof(row))
    .filter(({ peoplePositionName = '' }) => !positionName || isOfKind(peoplePositionName, positionName));
}

/** A call proves that a house exists if it went to one of the house's contacts in the last 7 days. */
const isProof = ({ contactName, createTime }: RoomFollowRecord) =>
  !!contactName && createTime! > Date.now() - 7 * DAY;

/** Everybody outside these two departments counts as a broker. */
const isOfKind = (position: string | null, kind: string) =>
  kind === '经纪人' ? !['商务经理', '品质'].includes(position!) : position === kind;

/**
 * Shared offices use other names for the text and the writer's department. The old names are taken
 * out of the row, not sent twice.
 */
const asShared = ({ followInfo, peopleOrgName, ...row }: RoomFollowRecord): RoomFollowRecord => ({
  ...row,
  info: followInfo,
  creator: peopleOrgName,
});

const answers: Answers = {
  'GET /security/followinfo/followinfo/pageRoomFollowInfo': (ask) =>
    page(listed(ask, houseToRead(ask, ask.query.roomId).roomId), ask.query),
  'POST /security/followinfo/followinfo/saveRoomFollowInfo'(ask) {
    const house = houseToRead(ask, ask.body.roomId);
    writeFollowUp(ask.office, house.roomId, ask.person, ask.body.followInfo);
    // This does not move the invented rows, as `openFollowUps` read the earlier time when the
    // office opened.
    house.followTime = Date.now();
    return true;
  },
  'GET /security/shareRoom/shareOffice/pageShareRoomFollow': (ask) =>
    page(listed(ask, subjectOfProduct(productToRead(ask, ask.query.shareRoomId))).map(asShared), ask.query),
  'POST /security/shareRoom/shareOffice/saveShareRoomFollowInfo'(ask) {
    const subject = subjectOfProduct(productToRead(ask, ask.body.shareRoomId));
    writeFollowUp(ask.office, subject, ask.person, ask.body.info);
    return true;
  },
  'POST /security/followinfo/followinfo/changeShareAudio'(ask) {
    const { id, shareAudio } = ask.body;
    // Throws before anything changes if the row is unknown or somebody else's. It searches only
    // `written`, so the list must have been asked for once before.
    const { subject, rows } = ownFollowUp(ask, id);
    // Puts a changed copy in the same place, which keeps the rows newest first.
    const changed = rows.map((row) => (row.id === id ? { ...row, shareAudio } : row));
    ask.office.followUps.written.set(subject, changed);
    return true;
  },
};

export const followUps: Area<typeof openFollowUps> = { open: openFollowUps, answers };
