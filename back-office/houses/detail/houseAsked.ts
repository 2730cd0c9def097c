import { type Ask, needRight, Refusal } from '../../answers.ts';
import type { Office } from '../../office.ts';

const rights = { RENT: 'KIV_ROOM_SELECT', SALE: 'KIV_SALE_ROOM_SELECT' } as const;

/** By its id or by its code. */
export function houseWith({ houses }: Pick<Office, 'houses'>, id: unknown) {
  const house = houses.list.find(({ roomId, roomNo }) => [roomId, roomNo].includes(String(id)));
  if (!house) throw new Refusal('E0001', '房源不存在');
  return house;
}

/** The house that a request names, for a broker who may see houses of its kind. */
export function houseAsked({
  office,
  person,
  query,
  body,
}: Pick<Ask, 'office' | 'person' | 'query' | 'body'>) {
  const { roomId, roomNo, id = roomId ?? roomNo } = { ...query, ...body };
  const house = houseWith(office, id);
  needRight(person, rights[house.leaseTypeEnum]);
  return house;
}
