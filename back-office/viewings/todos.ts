import { bandLookTodoTypes, type BandLookTodo } from '../../app/domain/viewings/bandLookTodos.ts';
import { nameOf, type Person } from '../account/persons.ts';
import type { Answers } from '../answers.ts';
import type { Office } from '../office.ts';
import { isAgain } from './isAgain.ts';
import { isProduct, roomWith } from './rooms.ts';
import { type Viewing, viewingRecord } from './viewing.ts';
import { viewingToRead } from './whose.ts';

function typeFor({ id }: Person, viewing: Viewing): BandLookTodo['todoTypeEnum'] | null {
  const isBooked = viewing.bandLookStatus === 'APPOINT_BAND_LOOK';
  if (viewing.operatorId === id) return isBooked ? 'APPOINT_BAND_LOOK' : null;
  if (!viewing.companionIds.includes(id)) return null;
  if (isBooked) return 'COMPANION_BAND_LOOK';
  return viewing.answeredIds.includes(id) ? null : 'AFFIRM_BAND_LOOK';
}

function todoOf(office: Office, person: Person, viewing: Viewing): BandLookTodo[] {
  const type = typeFor(person, viewing);
  if (!type) return [];
  const record = viewingRecord(office, viewing, person);
  // Splits the rooms into three lists without overlap: a product is SHARE, a house goes by its
  // leaseTypeEnum.
  const rooms = (kind: 'RENT' | 'SALE' | 'SHARE') =>
    record.bandLookRoomDetailVOS.filter(({ roomId }) => {
      const room = roomWith(office, roomId);
      return (isProduct(room) ? 'SHARE' : room.leaseTypeEnum) === kind;
    });
  return [
    {
      todoId: `${viewing.bandLookId}${person.id}`,
      todoTypeEnum: type,
      todoTypeEnumDesc: bandLookTodoTypes[type],
      jsonStr: {
        orderId: viewing.orderId,
        bandLookId: viewing.bandLookId,
        bandLookTime: { time: viewing.time },
        bandLookTimeDesc: record.bandLookTime,
        customerName: record.customerName,
        callerNumber: record.customerPhone,
        bandLookName: nameOf(office, viewing.operatorId),
        bandLookTypeEnum: isAgain(office, viewing.orderId, viewing.time)
          ? 'AGAIN_BAND_LOOK'
          : 'FIRST_BAND_LOOK',
        bandLookLocation: record.meetLocation,
        latitude: record.latitude,
        longitude: record.longitude,
        remark: record.remark,
        bandLookRoomDetailVOS: rooms('RENT'),
        bandLookSaleRoomDetailVOS: rooms('SALE'),
        bandLookShareRoomDetailVOS: rooms('SHARE'),
      },
    },
  ];
}

export const todoAnswers: Answers = {
  'GET /security/order/order/pageTodoForAppBandLook': ({ office, person, query }) =>
    office.viewings.list
      .toSorted((one, other) => one.time - other.time)
      .flatMap((viewing) => todoOf(office, person, viewing))
      .slice(0, Number(query.pageSize) || 20),
  'POST /security/order/order/affirmCompanionBandLook'(ask) {
    const { person } = ask;
    const viewing = viewingToRead(ask, ask.body.bandLookId);
    // A second confirmation ends here, because typeFor gives null once the id is in answeredIds.
    if (typeFor(person, viewing) !== 'AFFIRM_BAND_LOOK') return false;
    viewing.answeredIds = [...viewing.answeredIds, person.id];
    return true;
  },
};
