import type { Asked } from '../core/navigation/openPicker';
import type { Screens } from '../core/navigation/Screens';
import type { HouseContact } from '../domain/house-entry/houseForm';
import type { HouseLease } from '../domain/houses/houses';
import type { RoomRecord } from '../domain/houses/roomRecord';
import type { SearchChoice } from '../widgets/pickers/search/searchTypes';
import type { FloorPickerParams, PickedEntry } from './floors/floorPicker';
import type { HouseEntryParams } from './params';

export type HouseEntryRoutes = {
  AddHouse: HouseEntryParams;
  HouseMaintain: { roomId: string; title?: string; detail?: Partial<RoomRecord> };
  /** Answers with the chosen entries: those of `selected` first, in that order. */
  CheckboxPickerFloor: Asked<{ items: readonly PickedEntry[]; type: string }> & FloorPickerParams;
  /** Answers with the changed or new contact. */
  AddContact: Asked<HouseContact> & {
    /** Names the contact within the form that opens this one. */
    record: string;
    type: 'add' | 'edit';
    contactData: readonly HouseContact[];
    leaseTypeEnum?: HouseLease;
    /** The contact to edit and its place in `contactData`. */
    index?: number;
    contactItem?: HouseContact;
    /** The house has passed its audits, so the relation of a stored contact can't change. */
    houseStatus2?: boolean;
  };
  /** `record` names the form of the house for which the company is entered. */
  AddRentalCompany: Asked<SearchChoice> & { roomId?: string; record?: string };
  HouseInvalid: { roomId: string; detail: RoomRecord };
};

export const screens: Screens<HouseEntryRoutes> = {
  load: {
    AddHouse: () => require('./form/AddHouse').AddHouse,
    HouseMaintain: () => require('./maintenance/HouseMaintain').HouseMaintain,
    CheckboxPickerFloor: () => require('./floors/CheckboxPickerFloor').CheckboxPickerFloor,
    AddContact: () => require('./contacts/AddContact').AddContact,
    AddRentalCompany: () => require('./owners/AddRentalCompany').AddRentalCompany,
    HouseInvalid: () => require('./ending/HouseInvalid').HouseInvalid,
  },
  swipeBack: ['AddHouse', 'HouseMaintain', 'HouseInvalid'],
  needs: {
    AddHouse: { pageType: true, leaseType: true, title: false },
    HouseMaintain: { roomId: true },
    CheckboxPickerFloor: { event: true, url: true, type: true, title: false },
    AddContact: { event: true, type: true, record: false, contactData: false },
    AddRentalCompany: { event: true },
    HouseInvalid: { roomId: true, detail: true },
  },
};
