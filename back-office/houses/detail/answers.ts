import { type Answers, withRight } from '../../answers.ts';
import { joined } from '../../tables/joined.ts';
import { applicationAnswers } from './applications.ts';
import { contactAnswers } from './contacts.ts';
import { houseAsked } from './houseAsked.ts';
import { lookAnswers } from './looks.ts';
import { detailOf } from './record.ts';
import { roleAnswers } from './roles.ts';
import { surroundings } from './surroundings.ts';

const ownAnswers: Answers = {
  'GET /security/room/room/getRoomKivDetail': withRight('KIV_ROOM_SELECT', detailOf('RENT')),
  'GET /security/room/saleRoom/getSaleRoomKivDetail': withRight('KIV_SALE_ROOM_SELECT', detailOf('SALE')),
  'GET /security/room/room/getSurroundingRoomInfo': surroundings,
  'POST /security/room/room/updateGoodRoomStatusByRoomId': withRight('GOOD_ROOM_EDIT', (ask) => {
    houseAsked(ask).goodRoom = Boolean(ask.body.isGoodRoom);
    return true;
  }),
};

export const detailAnswers = joined(ownAnswers, roleAnswers, lookAnswers, contactAnswers, applicationAnswers);
