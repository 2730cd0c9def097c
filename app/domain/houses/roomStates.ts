import type { Nullable } from '../nullable.ts';
import type { RoomRecord } from './roomRecord.ts';

type Room<Field extends keyof RoomRecord> = Pick<RoomRecord, Field>;

const closedStates = ['RENTED', 'INFORMATION', 'PUBLIC', 'SOLD', 'PUBLIC_SALE'];

/** Off the market. */
export const isClosed = ({ roomProcessStatusEnum }: Room<'roomProcessStatusEnum'>) =>
  closedStates.includes(roomProcessStatusEnum!);

/** The data was found to be false. Lists show little of such a house, and nothing can be done with it. */
export const isInvalidData = ({ roomStatusEnum }: Room<'roomStatusEnum'>) =>
  roomStatusEnum === 'INVALID_DATA';

export const isOnMarket = (room: Room<'roomProcessStatusEnum' | 'roomStatusEnum'>) =>
  !isClosed(room) && !isInvalidData(room);

export const isOfficeOrShop = ({ actualUseEnum }: Room<'actualUseEnum'>) =>
  ['BUILDING', 'LIVINGBUILDING', 'SHOP'].includes(actualUseEnum);

/** Only these houses can have notes. */
export const hasNotes = (room: Room<'actualUseEnum' | 'roomStatusEnum'>) =>
  isOfficeOrShop(room) && !isInvalidData(room);

/** Whether it belongs to the platform, not to a broker. */
export const isPlatformHouse = ({ roomPropertyEnum }: Room<'roomPropertyEnum'>) =>
  roomPropertyEnum === 'COMPANY';

export const isSharedOffice = ({ roomPropertyRightTypeEnum }: Room<'roomPropertyRightTypeEnum'>) =>
  roomPropertyRightTypeEnum === 'SHAEWDOFFICE';

/** Let by a company that isn't the owner. */
export const isSublet = ({ roomPropertyRightTypeEnum: type }: Nullable<Room<'roomPropertyRightTypeEnum'>>) =>
  type === 'RENTAL' || type === 'SHAEWDOFFICE';

/** Shenzhen registers sales contracts (委卖). In other cities owners entrust a broker (委托). */
export const hasCommittees = ({ cityCode }: Room<'cityCode'>) => cityCode === 'SHENZHEN';

const audits = ['TO_AUDIT', 'TO_CHECK', 'TO_DOUBLE_CHECK'];

/** Whether the office still has to check what was entered. */
export const isInAudit = ({ roomProcessStatusEnum }: Room<'roomProcessStatusEnum'>) =>
  audits.includes(roomProcessStatusEnum!);

const verifications = ['TO_VERIFY', 'TO_AUDIT', 'LACK_OF_EVIDENCE', 'TO_DOUBLE_AUDIT'];

/** Whether the platform wants proof that the house is real. */
export const isInVerification = ({ verifyStatusEnum }: Room<'verifyStatusEnum'>) =>
  verifications.includes(verifyStatusEnum!);

/** What the server sends in place of a fact that the broker hasn't looked up. */
export const MASK = '**';
