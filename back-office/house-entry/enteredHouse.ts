import type { RoomSaveForm } from '../../app/domain/house-entry/houseForm.ts';
import type { Person } from '../account/persons.ts';
import { needState } from '../houses/knownWords.ts';
import { closedStates } from '../houses/lists/pages.ts';
import { type House, openHouse } from '../houses/stock/house.ts';
import { factsIn, siteOf } from './enteredFacts.ts';

/** A new house has no photos, key or contracts, and nothing in the fields that its form may leave out. */
const nothingYet = {
  imgUrl: '',
  hasVideo: false,
  hasPlaneImg: false,
  appointOperatorId: '',
  keyOperatorId: '',
  entrustOperatorId: '',
  committeeOperatorId: '',
  noteAuthorIds: [],
  collectorIds: [],
  shopKeeperIds: [],
  goodRoom: false,
  primaryAgent: false,
  evidence: false,
  exclusiveEntrust: false,
  exclusiveCommittee: false,
  entrust: null,
  entrustTime: null,
  committee: null,
  committeeTime: null,
  awaitsEntrust: false,
  verifyStatusEnum: '',
  verifyTime: null,
  application: null,
  twinId: '',
  contacts: [],
  officePattern: null,
  openPattern: null,
  water: false,
  elevator: false,
  division: false,
  transferShop: false,
  // Unanswered, where the form leaves them out.
  particulars: { water: null, elevator: null },
} satisfies Partial<House>;

/** Makes him the house's broker, from now on. Whoever had claimed it no longer has. */
export const broughtInBy = ({ id, name }: Person) => ({
  roomPropertyEnum: 'PERSONAL',
  expandId: id,
  expandName: name,
  expandTime: Date.now(),
  claimantId: '',
  claimTime: null,
  followTime: Date.now(),
});

/** The form says whether the house is on the market: its state is then RENT or SALE, as its lease type. */
export function stateOf({ roomStatusEnum, leaseTypeEnum }: RoomSaveForm) {
  needState([leaseTypeEnum, ...closedStates[leaseTypeEnum]], roomStatusEnum);
  const isOffered = roomStatusEnum === leaseTypeEnum;
  return {
    roomStatusEnum,
    roomProcessStatusEnum: isOffered ? 'TO_AUDIT' : roomStatusEnum,
    invalidTime: isOffered ? null : Date.now(),
    ...(!isOffered && { verifyStatusEnum: '' }),
  } as Partial<House>;
}

export function enteredHouse(roomId: string, form: RoomSaveForm, person: Person): House {
  const { leaseTypeEnum: lease } = form;
  const blank: House = {
    ...openHouse({ roomId, ...siteOf(form), lease, status: lease, twinId: '' }, [person]),
    ...nothingYet,
    roomSurveyStatusEnum: 'TO_SURVEY',
    isOnSite: true,
  };
  return { ...blank, ...factsIn(form, blank), ...broughtInBy(person), ...stateOf(form) };
}
