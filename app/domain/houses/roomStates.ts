import type { RoomRecord } from './roomRecord.ts';

type Room<Field extends keyof RoomRecord> = Pick<RoomRecord, Field>;

const closedStates = ['RENTED', 'INFORMATION', 'PUBLIC', 'SOLD', 'PUBLIC_SALE'];

/** It has left the market, for good or for a while. */
export const isClosed = ({ roomProcessStatusEnum }: Room<'roomProcessStatusEnum'>) =>
  closedStates.includes(roomProcessStatusEnum!);

/** What was told of it is no longer true. Little of it is shown, and nothing can be done with it. */
export const isInvalidData = ({ roomStatusEnum }: Room<'roomStatusEnum'>) =>
  roomStatusEnum === 'INVALID_DATA';

/** In sale and rent alike, the state of one that can still be had. */
export const isOnMarket = (room: Room<'roomProcessStatusEnum' | 'roomStatusEnum'>) =>
  !isClosed(room) && !isInvalidData(room);

export const isOfficeOrShop = ({ actualUseEnum }: Room<'actualUseEnum'>) =>
  ['BUILDING', 'LIVINGBUILDING', 'SHOP'].includes(actualUseEnum);

/** Brokers write down what they have seen of it. */
export const hasNotes = (room: Room<'actualUseEnum' | 'roomStatusEnum'>) =>
  isOfficeOrShop(room) && !isInvalidData(room);

/** It belongs to the platform and not to a broker. */
export const isPlatformHouse = ({ roomPropertyEnum }: Room<'roomPropertyEnum'>) =>
  roomPropertyEnum === 'COMPANY';

export const isSharedOffice = ({ roomPropertyRightTypeEnum }: Room<'roomPropertyRightTypeEnum'>) =>
  roomPropertyRightTypeEnum === 'SHAEWDOFFICE';

/** Shenzhen registers sales contracts (委卖); elsewhere owners entrust a broker (委托). */
export const hasCommittees = ({ cityCode }: Room<'cityCode'>) => cityCode === 'SHENZHEN';

const audits = ['TO_AUDIT', 'TO_CHECK', 'TO_DOUBLE_CHECK'];

/** The office looks at what was entered. */
export const isInAudit = ({ roomProcessStatusEnum }: Room<'roomProcessStatusEnum'>) =>
  audits.includes(roomProcessStatusEnum!);

const verifications = ['TO_VERIFY', 'TO_AUDIT', 'LACK_OF_EVIDENCE', 'TO_DOUBLE_AUDIT'];

/** The platform waits for proof that the house is real. */
export const isInVerification = ({ verifyStatusEnum }: Room<'verifyStatusEnum'>) =>
  verifications.includes(verifyStatusEnum!);

/** What the server hides until the broker looks it up. */
export const MASK = '**';
