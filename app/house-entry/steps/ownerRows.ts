/*
 * Describes the rows that say who holds the house: a rental company, a developer or a plain
 * company name. The lease type and the property right type decide which of them are shown. The two
 * pickers write the id and the name in one change, so that the name on the row matches the stored
 * id.
 */
import { APIS } from '../../core/http/apis';
import { openPicker } from '../../core/navigation/openPicker';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import { locksOf } from '../../domain/house-entry/locks';
import { isSublet } from '../../domain/houses/roomStates';
import type { FormRow } from '../../widgets/forms/FormRow';
import { recordOf } from '../params';
import type { RowsCase } from './RowsCase';
import { isOwnedBy, isRent } from './uses';

export function ownerRows(entry: RowsCase): FormRow<HouseForm>[] {
  const locks = locksOf(entry);
  return [
    {
      label: '包租公司',
      kind: 'pick',
      field: 'rentalCompanyId',
      nameField: 'rentalCompanyName',
      shown: (form) => isRent(form) && isSublet(form),
      required: true,
      // An invalidRoomEdit lifts the expander lock but not the outlet lock. With the expander lock
      // on and that flag set, a house owned by COMPANY is open, while a SHAEWDOFFICE still depends
      // on locks.outlet.
      locked: (form) =>
        (locks.expander && !form.invalidRoomEdit) || (isOwnedBy('SHAEWDOFFICE')(form) && locks.outlet(form)),
      // The picker gets empty strings when no company is chosen yet. The room and its record go
      // along, as does the right to add a company.
      open: ({ roomId, rentalCompanyId, rentalCompanyName }, change) =>
        openPicker(
          'RadioSearchGarden',
          {
            title: '选择包租公司',
            url: APIS.queryRentalCompanyForRoomKiv,
            params: { rentalCompanyId: '' },
            type: 'rentalCompany',
            selected: { id: rentalCompanyId ?? '', name: rentalCompanyName ?? '' },
            roomId,
            record: recordOf(entry.params, roomId),
            saveRentalCompany: entry.mayAddCompany,
          },
          ({ id, name }) => change({ rentalCompanyId: id, rentalCompanyName: name }),
        ),
    },
    {
      label: '开发商',
      kind: 'pick',
      field: 'developerId',
      nameField: 'developerName',
      shown: isOwnedBy('DEVELOPER'),
      required: true,
      // Unlike the rental company, the developer has no exception for an invalidRoomEdit.
      locked: () => locks.expander,
      open: ({ developerId, developerName }, change) =>
        openPicker(
          'RadioSearchGarden',
          {
            title: '选择开发商',
            url: APIS.getDeveloperList,
            params: { id: developerId },
            type: 'developer',
            selected: { id: developerId ?? '', name: developerName ?? '' },
          },
          ({ id, name }) => change({ developerId: id, developerName: name }),
        ),
    },
    { label: '公司名称', kind: 'text', field: 'companyName', maxLength: 30, shown: isOwnedBy('COMPANY') },
  ];
}
