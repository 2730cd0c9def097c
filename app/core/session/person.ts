import { loadOr, storage } from '../storage/storage';

/** The signed-in broker as the server sends it. */
export type PersonRecord = {
  id: string;
  name: string;
  phone?: string;
  cardId?: string;
  shortId?: string;
  photoUrl?: string;
  squarePhotoUrl?: string;
  positionId?: string;
  positionName?: string;
  orgId?: string;
  orgName?: string;
  parentOrgName?: string;
  cityCode?: string;
  addPositionLinkModelList?: { positionId: string; positionName: string; orgId: string; orgName: string }[];
  currentAuthMap?: string[];
  verifySwitch?: unknown;
};

export const loadPerson = () => loadOr<Partial<PersonRecord>>('personInfo', {});

export const savePerson = (person: PersonRecord) => storage.save({ key: 'personInfo', data: person, expires: null });
