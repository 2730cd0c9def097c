import type { RoomContact } from '../../../app/domain/houses/roomRecord.ts';
import { type Answers, needRight, type Posted, Refusal } from '../../answers.ts';
import { HOUR } from '../../calendar.ts';
import type { Office } from '../../office.ts';
import { described } from '../labels.ts';
import { masked } from '../masked.ts';
import { contactsFor } from '../shared-offices/contacts.ts';
import type { House } from '../stock/house.ts';
import { houseToRead, productToRead } from '../whose.ts';
import { countNumber } from './looks.ts';

const EXPANDER = 'expander';

/** The house's own broker, as the first contact. Colleagues see his number unmasked. */
function expanderOf({ account }: Office, { expandId }: House): RoomContact[] {
  const expander = account.persons.find(({ id }) => id === expandId);
  if (!expander) return [];
  const { id, name, phone, photoUrl } = expander;
  return [
    {
      // Only he has an `id`. The app tells him from the owner's side by it.
      id,
      contactId: EXPANDER,
      name,
      phone,
      roomContactRelationEnumDesc: '拓房人',
      operatorPhotoUrl: photoUrl,
    },
  ];
}

/** A number of the exchange, which leads to the contact. */
export const exchanged = (number: string) => `170${number.slice(3)}`;

export const contactModels = (office: Office, house: House, shown = masked): RoomContact[] => [
  ...expanderOf(office, house),
  ...house.contacts.map(({ number, ...contact }) => described({ ...contact, phone: shown(number) })),
];

/** The number of a contact, of a house or of a shared office's product. */
function numberAsked(ask: Posted<'/security/room/room/saveRoomContactRecord'>) {
  const { id, roomId, roomRentSaleTypeEnum } = ask.body;
  const isShared = roomRentSaleTypeEnum === 'SHARE';
  needRight(ask.person, isShared ? 'KIV_SHARE_ROOM_CALL' : 'ROOM_CALL');
  const contact = isShared
    ? contactsFor(productToRead(ask, roomId)).find((one) => one.id === id)
    : houseToRead(ask, roomId).contacts.find(({ contactId }) => contactId === id);
  if (!contact) throw new Refusal('E0001', '联系人不存在');
  return contact.number;
}

export const contactAnswers: Answers = {
  'POST /security/room/room/saveRoomContactRecord'(ask) {
    const { roomId, roomContactTypeEnum } = ask.body;
    const number = numberAsked(ask);
    if (roomContactTypeEnum === 'REAL_NUMBER') {
      needRight(ask.person, 'REAL_NUMBER_PARAMETER_SELECT');
      countNumber(ask, 'REAL_NUMBER', String(roomId));
      return { virtualNumber: number, unbindTime: null };
    }
    countNumber(ask, 'VIRTUAL_NUMBER', String(roomId));
    return { virtualNumber: exchanged(number), unbindTime: Date.now() + 2 * HOUR };
  },
  'POST /security/room/room/getContactCountDesc': ({ body }) =>
    ['', '近30天被联系2次', '近30天被联系5次，接通1次'][Number(body.id) % 3],
};
