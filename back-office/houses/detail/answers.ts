/*
 * Joins all that a house's detail page asks for into one table: the routes written out here, and
 * those for roles, looks, contacts and applications.
 */
import { type Answers, withRight } from '../../answers.ts';
import { joined } from '../../tables/joined.ts';
import { houseToRead } from '../whose.ts';
import { applicationAnswers } from './applications.ts';
import { contactAnswers } from './contacts.ts';
import { lookAnswers } from './looks.ts';
import { detailOf } from './record.ts';
import { roleAnswers } from './roles.ts';
import { surroundings } from './surroundings.ts';

const ownAnswers: Answers = {
  'GET /security/room/room/getRoomKivDetail': detailOf('RENT'),
  'GET /security/room/saleRoom/getSaleRoomKivDetail': detailOf('SALE'),
  'GET /security/room/room/getSurroundingRoomInfo': surroundings,
  'POST /security/room/room/updateGoodRoomStatusByRoomId': withRight('GOOD_ROOM_EDIT', (ask) => {
    // Sets the flag on the house that houseToRead returns. Boolean turns a missing isGoodRoom into
    // false, so leaving it out clears the mark.
    houseToRead(ask, ask.body.id).goodRoom = Boolean(ask.body.isGoodRoom);
    return true;
  }),
};

export const detailAnswers = joined(ownAnswers, roleAnswers, lookAnswers, contactAnswers, applicationAnswers);
