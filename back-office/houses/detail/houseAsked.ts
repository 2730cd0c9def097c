import { type Ask, Refusal } from '../../answers.ts';
import type { Office } from '../../office.ts';

/** The house that a request names, by its id or by its code. */
export function houseAsked({ office, query, body }: Pick<Ask, 'office' | 'query' | 'body'>) {
  const { roomId, roomNo, id = roomId ?? roomNo } = { ...query, ...body };
  const house = office.houses.list.find((each) => [each.roomId, each.roomNo].includes(String(id)));
  if (!house) throw new Refusal('E0001', '房源不存在');
  return house;
}

export const houseWith = (office: Office, roomId: unknown) =>
  houseAsked({ office, query: { roomId }, body: {} });
