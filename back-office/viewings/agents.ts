import type {
  LeasingAgent,
  LeasingAgentEntry,
  ReportListing,
} from '../../app/domain/viewings/bandReports.ts';
import { rentalCompanies } from '../houses/stock/companies.ts';
import { diceOf } from '../invention/dice.ts';
import { strangersName } from '../invention/names.ts';
import { inventedPhone } from '../invention/phones.ts';
import { idOf, isProduct, type Room } from './rooms.ts';

/** The building or outlet of a room. All its rooms are reported to the same agents. */
export const deskOf = (room: Room) => (isProduct(room) ? room.outlet.websiteId : room.tower.id);

/** The agents who let the rooms there, all from one company. */
export function agentsAt(deskId: string): LeasingAgent[] {
  const dice = diceOf(`agents ${deskId}`);
  const { rentalCompanyId, rentalCompanyName } = dice('company').pick(rentalCompanies);
  return Array.from({ length: dice('amount').between(1, 3) }, (_, index) => {
    const id = `${deskId}${index + 1}`;
    return {
      companyId: rentalCompanyId,
      companyName: rentalCompanyName,
      saasPersonId: id,
      saasPersonName: strangersName(dice(`name ${index}`)),
      saasPersonPhone: inventedPhone(dice(`phone ${index}`)),
    };
  });
}

/** Lists of agents show neither company nor phone. The first agent leads the others. */
export const agentEntry = (
  { saasPersonId: id, saasPersonName: name }: LeasingAgent,
  index: number,
): LeasingAgentEntry => ({ id, name, desc: index ? '招商专员' : '招商经理' });

/** Such owners want to hear of a viewing before it takes place. */
const wantsReport = (room: Room) =>
  isProduct(room) || ['RENTAL', 'DEVELOPER', 'SHAEWDOFFICE'].includes(room.roomPropertyRightTypeEnum);

export const nameOf = (room: Room) =>
  isProduct(room)
    ? `${room.outlet.websiteName}${room.name}`
    : `${room.garden.gardenName}${room.tower.name}${room.roomNumber}`;

/** The rooms that have to be reported, by building or outlet. */
export function listingsFor(chosen: Room[]): ReportListing[] {
  const rooms = chosen.filter(wantsReport);
  return [...new Set(rooms.map(deskOf))].map((deskId) => {
    const here = rooms.filter((room) => deskOf(room) === deskId);
    const [first] = here;
    const [agent] = agentsAt(deskId);
    const buildingId = isProduct(first) ? null : deskId;
    return {
      ...agent,
      roomTypeEnum: isProduct(first) ? 'SHARE' : first.leaseTypeEnum,
      gardenId: first.garden.gardenId,
      bildingId: buildingId,
      buildingId,
      websiteId: isProduct(first) ? deskId : null,
      bandReportRoomInfoList: here.map((room) => ({ roomId: idOf(room), roomName: nameOf(room) })),
    };
  });
}
